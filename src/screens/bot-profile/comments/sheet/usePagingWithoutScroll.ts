import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * A list looks for its end only when it scrolls or changes its size. One whose first page fits into
 * a tall window does neither once paging is allowed, and would never get its second.
 */
export function usePagingWithoutScroll(isAllowed: boolean, onEndReached?: () => void) {
  const [listHeight, setListHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(Number.POSITIVE_INFINITY);
  const fits = contentHeight <= listHeight;

  useEffect(() => {
    if (isAllowed && fits) onEndReached?.();
  }, [isAllowed, fits, onEndReached]);

  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setListHeight(nativeEvent.layout.height),
    onContentSizeChange: (_width: number, height: number) => setContentHeight(height),
  };
}
