export type Axis = 'x' | 'y';

/** The latest places of something that moves, oldest first. */
export type Trail = readonly { place: number; at: number }[];

/** Only movement this recent counts for the speed of a release. */
const SPEED_WINDOW_MS = 100;

const recent = (trail: Trail, now: number) => trail.filter(({ at }) => now - at < SPEED_WINDOW_MS);

export function extendTrail(trail: Trail, place: number, at: number): Trail {
  return [...recent(trail, at), { place, at }];
}

/** In points per millisecond; 0 for what has stood still before `now`. */
export function speedAt(trail: Trail, now: number): number {
  const [first, ...later] = recent(trail, now);
  const last = later.at(-1);
  return first && last && now > first.at ? (last.place - first.place) / (now - first.at) : 0;
}

/** A pointer must travel this far before a press becomes a drag. */
const DRAG_SLOP = 8;

interface Point {
  clientX: number;
  clientY: number;
}

/** How far a pointer has come along `axis`, and the axis on which it moves once that is clear. */
export function travelBetween(from: Point, to: Point, axis: Axis) {
  const travel = { x: to.clientX - from.clientX, y: to.clientY - from.clientY };
  const main: Axis = Math.abs(travel.x) >= Math.abs(travel.y) ? 'x' : 'y';
  return { along: travel[axis], heading: Math.abs(travel[main]) > DRAG_SLOP ? main : null };
}
