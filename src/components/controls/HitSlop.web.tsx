import type { HitSlopView } from './HitSlop';

/**
 * An unseen box beneath a pressable's content that reaches beyond its edges and catches presses for
 * it. `overflow: 'hidden'` on the pressable cuts it off: round the corners of a child instead.
 */
export const HitSlop: HitSlopView = ({ reach }) => {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof reach === 'number' ? { top: reach, right: reach, bottom: reach, left: reach } : reach;

  return (
    <span
      style={{
        position: 'absolute',
        zIndex: -1,
        top: -top,
        right: -right,
        bottom: -bottom,
        left: -left,
      }}
    />
  );
};
