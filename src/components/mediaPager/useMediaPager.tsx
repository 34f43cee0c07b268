import { useState } from 'react';
import { MediaPager, type MediaPagerProps } from './MediaPager';

/** `pager` belongs in the owner's tree. It is nothing until `open`, and new at every opening. */
export function useMediaPager(props: Pick<MediaPagerProps, 'assets' | 'tier' | 'controls'>) {
  const [opening, setOpening] = useState({ count: 0, index: 0, isOpen: false });
  const open = (index: number) =>
    setOpening(({ count }) => ({ count: count + 1, index, isOpen: true }));

  const pager = opening.count > 0 && (
    <MediaPager
      key={opening.count}
      {...props}
      visible={opening.isOpen}
      initialIndex={opening.index}
      onClose={() => setOpening({ ...opening, isOpen: false })}
    />
  );
  return { pager, open };
}
