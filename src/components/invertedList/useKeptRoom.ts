import { type RefObject, useLayoutEffect, useState } from 'react';
import { LayoutAnimation } from 'react-native';

const RELEASE_MS = 220;
/** Of the list's height. A long answer leaves more, but the line that it answered must stay in sight. */
const MOST_ROOM = 0.6;

/**
 * Keeps the content as high as it was, so that what leaves the newest end leaves its room there. The
 * rest of the room glides away in the end.
 */
export function useKeptRoom(
  isKept: boolean,
  sizesRef: RefObject<{ height: number; contentHeight: number }>,
) {
  const [keptHeight, setKeptHeight] = useState<number | null>(null);

  useLayoutEffect(() => {
    if (isKept === (keptHeight !== null)) return;
    if (!isKept) {
      LayoutAnimation.configureNext({ duration: RELEASE_MS, update: { type: 'easeInEaseOut' } });
    }
    setKeptHeight(isKept ? sizesRef.current.contentHeight : null);
  }, [isKept, keptHeight, sizesRef]);

  const noteRoom = (room: number) => {
    const surplus = room - MOST_ROOM * sizesRef.current.height;
    if (surplus > 0) setKeptHeight((height) => height && height - surplus);
  };

  return { keptHeight, noteRoom };
}
