import { clamp } from '@/values/clamp';
import { resolveBannerSnap } from './collapseMath';

/*
 * The streak banner shows in full at one scroll offset, its base. The first `pushMax` of scrolling
 * beyond it tucks the banner away; only the rest counts for the header. A negative base is none.
 */

/** The next scroll of the shown tab sets the base. */
export const BANNER_SCROLL_UNANCHORED = -1;
/** The banner is coming in: nothing tucks, collapses or snaps. */
export const BANNER_SCROLL_LANDING = -2;

/** The base follows a list that scrolls back above it. */
export function ratchetScrollBase(base: number, scrollY: number): number {
  'worklet';
  return base < 0 ? base : clamp(scrollY, 0, base);
}

export function bannerScrollTuck(scrollY: number, base: number): number {
  'worklet';
  return base < 0 ? 0 : Math.max(0, scrollY - base);
}

/** The scroll that is left for the header. */
export function bannerFreeScroll(scrollY: number, base: number, pushMax: number): number {
  'worklet';
  if (base === BANNER_SCROLL_LANDING) return 0;
  const y = Math.max(scrollY, 0);
  return pushMax <= 0 ? y : y - Math.min(bannerScrollTuck(y, base), pushMax);
}

/** The offset at which a partly tucked banner is whole or gone; null for any other banner. */
export function resolveBannerSnapTarget(
  scrollY: number,
  base: number,
  pushMax: number,
): number | null {
  'worklet';
  const tuck = resolveBannerSnap(bannerScrollTuck(scrollY, base), pushMax);
  return tuck === null ? null : ratchetScrollBase(base, scrollY) + tuck;
}

export function bannerTailClip(progress: number, cardOverlap: number, minTopPad: number): number {
  'worklet';
  return clamp(progress, 0, 1) * Math.max(0, cardOverlap - minTopPad);
}

/** The part of a push that the header's own top padding absorbs. */
export function clampLift(value: number, liftMax: number): number {
  'worklet';
  return clamp(value, 0, liftMax);
}

export function bannerSceneShift(
  enabled: boolean,
  enterPush: number,
  reserveMax: number,
  liftMax: number,
): number {
  'worklet';
  if (!enabled) return 0;
  const push = Math.max(0, enterPush);
  return Math.min(reserveMax, push - clampLift(push, liftMax));
}

/** The two add up to the shift, so nothing moves when `reserve` turns it into padding. */
export function bannerSceneOffsets(
  enabled: boolean,
  enterPush: number,
  reserveMax: number,
  liftMax: number,
  reserve: number,
): { paddingTop: number; translateY: number } {
  'worklet';
  const paddingTop = enabled ? reserve : 0;
  return {
    paddingTop,
    translateY: bannerSceneShift(enabled, enterPush, reserveMax, liftMax) - paddingTop,
  };
}
