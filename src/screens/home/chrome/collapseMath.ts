import { clamp } from '@/values/clamp';

/** Scrolling moves the chrome only once this much has come together in one direction. */
export const DIRECTION_DEAD_ZONE = 6;
/** Beyond this share, what is let go half-way runs to its far end. */
export const SNAP_THRESHOLD = 0.5;
/** A faster release is a fling, which snaps at its end. */
export const SNAP_VELOCITY_THRESHOLD = 0.05;
/** Up to this offset a list is at its top. */
export const TOP_THRESHOLD = 2;

export function stepAccumulate(
  prevAcc: number,
  prevPending: number,
  delta: number,
  max: number,
  deadZone: number,
): { acc: number; pending: number } {
  'worklet';
  if (max <= 0) return { acc: 0, pending: 0 };
  const combined = prevPending + delta;
  if (Math.abs(combined) < deadZone) return { acc: prevAcc, pending: combined };
  return { acc: clamp(prevAcc + combined, 0, max), pending: 0 };
}

export function toProgress(acc: number, max: number): number {
  'worklet';
  return max <= 0 ? 0 : clamp(acc / max, 0, 1);
}

export function resolveSnap(progress: number, threshold?: number | null): 0 | 1 {
  'worklet';
  return progress > (threshold ?? SNAP_THRESHOLD) ? 1 : 0;
}

/** The nearer end of a way of length `max`; null where `y` is not strictly inside it. */
export function resolveBannerSnap(y: number, max: number): number | null {
  'worklet';
  if (y <= 0 || y >= max) return null;
  return y > max * SNAP_THRESHOLD ? max : 0;
}

export function shouldDeferSnap(velocity?: number | null, threshold?: number | null): boolean {
  'worklet';
  return Math.abs(velocity ?? 0) > (threshold ?? SNAP_VELOCITY_THRESHOLD);
}
