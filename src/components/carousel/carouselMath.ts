import { clamp } from '@/values/clamp';

/* A carousel's whole position is its page: k has card k in the centre, and it grows to the left. */

const SWIPE_DISTANCE_RATIO = 0.18;
/** Points a second. */
const SWIPE_VELOCITY_THRESHOLD = 500;
/** Pages a second. */
const MAX_SNAP_VELOCITY_PAGES = 8;
export const FEATURE_IMAGE_PARALLAX_FACTOR = 0.545;

export function normalizeCarouselPage(page: number, itemCount: number): number {
  'worklet';
  return itemCount <= 0 ? 0 : ((page % itemCount) + itemCount) % itemCount;
}

/** How many strides right of the centre a card is, by the shorter way round the ring. */
export function getCircularCarouselPosition(
  itemIndex: number,
  page: number,
  itemCount: number,
): number {
  'worklet';
  if (itemCount <= 1) return 0;
  const position = itemIndex - normalizeCarouselPage(page, itemCount);
  if (position > itemCount / 2) return position - itemCount;
  return position < -itemCount / 2 ? position + itemCount : position;
}

/** Where a swipe ends: at most one page from where it began. */
export function getCarouselSnapPage(
  startPage: number,
  translationX: number,
  velocityX: number,
  stride: number,
): number {
  'worklet';
  const origin = Math.round(startPage);
  if (stride <= 0) return origin;
  const hasTravelled = Math.abs(translationX) >= SWIPE_DISTANCE_RATIO * stride;
  const isFlung = Math.abs(velocityX) >= SWIPE_VELOCITY_THRESHOLD;
  if (!hasTravelled) return isFlung ? origin - Math.sign(velocityX) : origin;
  const isFlungBack = isFlung && translationX * velocityX < 0;
  return isFlungBack ? origin : origin - Math.sign(translationX);
}

/** In pages a second. */
export function getCarouselSnapVelocity(velocityX: number, stride: number): number {
  'worklet';
  if (stride <= 0) return 0;
  return clamp(-velocityX / stride, -MAX_SNAP_VELOCITY_PAGES, MAX_SNAP_VELOCITY_PAGES);
}

/** Makes a picture lag behind its displaced card. */
export function getFeatureImageParallaxStyle(displacement: number) {
  'worklet';
  return { transform: [{ translateX: -FEATURE_IMAGE_PARALLAX_FACTOR * displacement }] };
}
