import type { ListShift } from './useListShift';

/** A browser reports a layout after painting it, so its list shifts itself: `glideThroughChange`. */
const NO_SHIFT: ListShift = {
  shiftList: (_distance, _duration, onRest) => onRest(),
  glidesByItself: true,
};

export function useListShift(): ListShift {
  return NO_SHIFT;
}
