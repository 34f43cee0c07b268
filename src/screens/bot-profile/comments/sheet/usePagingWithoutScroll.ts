import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * A list looks for its end only when it scrolls or changes its size. One whose first page fits into
 * a tall window does neither once paging is allowed, and would never get its second.
 */
export function usePagingWithoutScroll(isAllowed: boolean, onEndReached?: () => void) {
  // The content's height changes all through a scroll, which must not draw the sheet again.
  const heightsRef = useRef({ list: 0, content: Number.POSITIVE_INFINITY });
  const [fits, setFits] = useState(false);
  const measured = (part: 'list' | 'content', height: number) => {
    heightsRef.current[part] = height;
    setFits(heightsRef.current.content <= heightsRef.current.list);
  };

  useEffect(() => {
    if (isAllowed && fits) onEndReached?.();
  }, [isAllowed, fits, onEndReached]);

  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measured('list', nativeEvent.layout.height),
    onContentSizeChange: (_width: number, height: number) => measured('content', height),
  };
}
