import { normalizeCarouselPage } from '@/components/carousel/carouselMath';
import { forText, S } from '@/platform/display/scaling';
import { clamp } from '@/values/clamp';

/** How far, and how large, the cards peek out behind the current one. */
export const STACK_INTERVAL = S(24);
export const STACK_SCALE = 0.9;
const CARD_ASPECT = 0.64;
/** Of the badge and the texts below it. */
const LEAST_HEIGHT = forText(S(230));

export function pickCardSize(columnWidth: number, windowHeight: number) {
  const width = Math.min(0.88 * columnWidth, S(340));
  const height = Math.min(width / CARD_ASPECT, 0.62 * windowHeight);
  return { width, height: Math.max(height, LEAST_HEIGHT) };
}

/** 0 for the current card and 1 for the next. One that is swiped beyond −1 joins the stack's back. */
export function stackPosition(index: number, page: number, count: number): number {
  'worklet';
  return count <= 1 ? 0 : normalizeCarouselPage(index - page + 1, count) - 1;
}

/** Cards leave to the left, over the stack, from which the next one grows. */
export function stackPose(position: number, columnWidth: number) {
  'worklet';
  const whole = Math.floor(Math.abs(position));
  const part = Math.abs(position) - whole;
  const easedPart = part < 0.5 ? 4 * part ** 3 : 1 - (2 - 2 * part) ** 3 / 2;
  const eased = Math.sign(position) * (whole + easedPart);
  const depth = clamp(eased, 0, 1);
  return {
    translateX: eased < 0 ? Math.max(eased, -1) * columnWidth : depth * STACK_INTERVAL,
    scale: 1 - depth * (1 - STACK_SCALE),
    zIndex: Math.round(100 * (eased < -1 ? 2 * eased + 3 : 0 - eased)),
  };
}
