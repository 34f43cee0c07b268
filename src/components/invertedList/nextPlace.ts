import { clamp } from '@/values/clamp';
import { NEAR_END_OFFSET } from './invertedListTypes';

/** How the list stood when its reader or the app had placed it. */
export interface Anchor {
  offset: number;
  height: number;
  /** How far above the list's lower edge the row began that is held in its place. */
  rowAbove: number;
  /** The offset that an animated scroll is heading for. */
  aim: number | null;
}

/** What has become of that. */
export interface Sizes {
  height: number;
  /** From the end of all rows up to the beginning of the held one, and of the newest. */
  rowDepth: number;
  newestDepth: number;
  /** Left below the rows by what has gone. */
  room: number;
  /** Whatever goes leaves its room to what comes next. */
  keepsRoom: boolean;
  /** What goes from below a reader brings them no nearer to the end. 0 for everybody else. */
  leastOffset: number;
}

export type ListEvent =
  | 'resized'
  /** What has come or gone moves no row, at the very end either. */
  | 'held'
  /** Nobody is scrolling, and room that nobody needs can go. */
  | 'rested';

/** Where the list stands next, where it is heading, and the room below its rows. */
export function nextPlace(anchor: Anchor, sizes: Sizes, event: ListEvent) {
  const lost = heightLost(anchor, sizes);
  // Here the row would keep its distance from the lower edge, if there were no room.
  const still = sizes.rowDepth - anchor.rowAbove;
  // A list that has grown shows more of its end: no room is kept open for that.
  const leastOfReader = Math.min(anchor.offset, sizes.leastOffset) + Math.min(0, lost);
  const least = sizes.keepsRoom ? anchor.offset : leastOfReader;
  const room = clamp(least - still, 0, mostRoom(anchor, sizes, event));
  const moved = still + room + lost - anchor.offset;
  const followsEnd = (anchor.offset < 1 || anchor.aim === 0) && event !== 'held';
  return {
    offset: followsEnd ? anchor.offset : Math.max(0, anchor.offset + moved),
    aim: anchor.aim && Math.max(0, anchor.aim + moved),
    room,
  };
}

function mostRoom({ offset }: Anchor, sizes: Sizes, event: ListEvent): number {
  // A long answer leaves more than a screen, from which the line that it answered must not be gone.
  if (sizes.keepsRoom) return Math.max(0, offset + sizes.height - sizes.newestDepth);
  if (sizes.leastOffset > 0) return Number.POSITIVE_INFINITY;
  return event === 'rested' ? 0 : sizes.room;
}

/** Rows keep their distance from the upper edge. A keyboard lifts only what is near the end. */
function heightLost(anchor: Anchor, { height }: Sizes): number {
  const lost = anchor.height - height;
  return lost > 0 && anchor.offset <= NEAR_END_OFFSET ? 0 : lost;
}
