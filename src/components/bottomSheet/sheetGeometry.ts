import { V } from '@/platform/display/scaling';

/** A sheet dragged this far below its lowest resting place is dismissed. */
export const SNAP_DISMISS_DISTANCE = V(72);

/** Drags released faster than this (points per second) decide by their direction. */
export const SNAP_VELOCITY_THRESHOLD = 900;

export interface SnapMetrics {
  /** How far the collapsed sheet lies below its expanded place. */
  collapsedOffset: number;
  /** From the overlay's top to the content of an expanded sheet. */
  contentTopOffset: number;
  /** Of the expanded sheet, in the overlay. */
  sheetTop: number;
}

export function getSnapMetrics(rootHeight: number, topInset: number): SnapMetrics {
  const topGap = topInset + V(8);
  return {
    collapsedOffset: Math.max(V(96), 0.22 * rootHeight - topGap),
    contentTopOffset: topGap + V(32),
    sheetTop: topGap,
  };
}

/** Full above the collapsed place, fading to 0 at the bottom edge. */
export function getBackdropOpacity(
  translateY: number,
  collapsedOffset: number,
  rootHeight: number,
): number {
  'worklet';
  const sunk = Math.max(0, translateY - collapsedOffset) / (rootHeight - collapsedOffset);
  return 1 - Math.min(sunk, 1);
}

interface Release {
  start: number;
  current: number;
  velocity: number;
  /** 0 for a sheet with a single resting place. */
  collapsedOffset: number;
}

/** Where a released sheet goes: the translation of a resting place, or null when it is dismissed. */
export function getReleaseTarget({
  start,
  current,
  velocity,
  collapsedOffset,
}: Release): number | null {
  'worklet';
  const isThrownDown = start >= 0.75 * collapsedOffset && velocity > SNAP_VELOCITY_THRESHOLD;
  if (isThrownDown || current > collapsedOffset + SNAP_DISMISS_DISTANCE) return null;
  const expands = velocity < -SNAP_VELOCITY_THRESHOLD || current < collapsedOffset / 2;
  return expands ? 0 : collapsedOffset;
}
