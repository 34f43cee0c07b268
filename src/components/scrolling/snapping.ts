import type { ScrollViewProps } from 'react-native';

/** A released row glides as far as its speed would carry it in this time. */
const GLIDE_MS = 250;

export type SnapProps = Pick<ScrollViewProps, 'snapToInterval' | 'snapToOffsets'>;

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
  const free = Math.min(Math.max(offset + speed * GLIDE_MS, 0), end);
  const distance = (point: number) => Math.abs(point - free);
  return [...points].sort((a, b) => distance(a) - distance(b))[0] ?? free;
}
