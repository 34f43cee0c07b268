'worklet';

import { clamp } from '@/values/clamp';

/** A tab's box within the scrolled content of the strip. */
export interface TabGeometry {
  x: number;
  width: number;
}

export function lerp(a: number, b: number, t: number): number {
  return a + (b - a) * t;
}

/** Null until both tabs around the position have been measured. */
export function getIndicatorGeometry(
  position: number,
  items: readonly (TabGeometry | null)[],
  ratio = 1,
): { translateX: number; width: number } | null {
  const last = items.length - 1;
  const clamped = clamp(position, 0, last);
  const before = Math.floor(clamped);
  const a = items[before];
  const b = items[Math.min(before + 1, last)];
  if (!a || !b) return null;

  const t = clamped - before;
  const inset = (1 - ratio) / 2;
  return {
    translateX: lerp(a.x + a.width * inset, b.x + b.width * inset, t),
    width: lerp(a.width * ratio, b.width * ratio, t),
  };
}

/** The scroll offset that centres a tab in the strip, as far as the content reaches. */
export function getStripScrollTarget(
  item: TabGeometry,
  stripWidth: number,
  contentWidth: number,
): number {
  const centred = item.x + item.width / 2 - stripWidth / 2;
  return clamp(centred, 0, Math.max(contentWidth - stripWidth, 0));
}
