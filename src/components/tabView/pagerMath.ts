'worklet';

import { clamp } from '@/values/clamp';

export function clampIndex(index: number, count: number): number {
  return count <= 0 ? 0 : clamp(Math.round(index), 0, count - 1);
}

/** The row's scroll offset turned into the distance from its first page, and back. */
export function logicalOffsetFromPager(
  x: number,
  width: number,
  count: number,
  mirrored: boolean,
): number {
  return mirrored ? Math.max(count - 1, 0) * width - x : x;
}

export function pagerOffsetForIndex(
  index: number,
  width: number,
  count: number,
  mirrored: boolean,
): number {
  return logicalOffsetFromPager(index * width, width, count, mirrored);
}

export function pageIndexFromOffset(x: number, width: number, count: number): number {
  return width <= 0 ? 0 : clampIndex(x / width, count);
}

/** Like `pageIndexFromOffset`, but with the fraction of the way to the next page. */
export function positionFromOffset(x: number, width: number, count: number): number {
  return width <= 0 ? 0 : clamp(x / width, 0, Math.max(count - 1, 0));
}

export function isAtPageBoundary(x: number, width: number, page: number, tolerance = 0.5): boolean {
  return Math.abs(x - page * width) < tolerance;
}

interface SettleQuestion {
  x: number;
  width: number;
  count: number;
  pendingTarget: number;
}

/** The pending target once the row has reached it, else null. */
export function resolveSettle({ x, width, count, pendingTarget }: SettleQuestion): number | null {
  if (pendingTarget < 0 || pendingTarget > count - 1) return null;
  return isAtPageBoundary(x, width, pendingTarget) ? pendingTarget : null;
}

/** 1 on the tab's own page, falling to 0 at its neighbours. */
export function labelFocusProgress(position: number, index: number): number {
  return Math.max(1 - Math.abs(position - index), 0);
}
