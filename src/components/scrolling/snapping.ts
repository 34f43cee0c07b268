import type { ScrollViewProps } from 'react-native';
import { clamp } from '@/values/clamp';

/** A released row glides as far as its speed would carry it in this time. */
const GLIDE_MS = 250;

export type SnapProps = Pick<
  ScrollViewProps,
  'snapToInterval' | 'snapToOffsets' | 'disableIntervalMomentum'
>;

/** The offsets up to `end` at which a list may rest, `end` among them; none if it rests anywhere. */
export function snapPoints({ snapToInterval = 0, snapToOffsets }: SnapProps, end: number) {
  const offsets =
    snapToOffsets ??
    (snapToInterval > 0
      ? Array.from({ length: Math.ceil(end / snapToInterval) }, (_, k) => k * snapToInterval)
      : []);
  if (offsets.length === 0) return [];
  return [...new Set([0, ...offsets.filter((offset) => offset > 0 && offset < end), end])];
}

/** Where a row that is let go at `offset` comes to rest. */
export function glideTarget(offset: number, speed: number, end: number, points: number[]): number {
  const free = clamp(offset + speed * GLIDE_MS, 0, end);
  const distance = (point: number) => Math.abs(point - free);
  return [...points].sort((a, b) => distance(a) - distance(b))[0] ?? free;
}

/** From this speed on (points per millisecond) a release turns the page, however short the drag. */
const TURNING_SPEED = 0.25;

/** The same for a list that stops at each of its points. */
export function stepTarget(offset: number, speed: number, end: number, points: number[]): number {
  if (speed >= TURNING_SPEED) return points.find((point) => point >= offset) ?? end;
  if (speed <= -TURNING_SPEED) return points.findLast((point) => point <= offset) ?? 0;
  return glideTarget(offset, 0, end, points);
}
