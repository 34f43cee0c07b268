import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { S, V } from '@/platform/display/scaling';
import { theme } from '@/theme/theme';
import { BANNER_SCROLL_UNANCHORED } from './sceneBannerReserve';

export const BANNER_CONTENT_H = V(52);
export const HEADER_MIN_TOP_PAD = S(8);
/** Of the header's top corners, once the banner has pushed it down by `CARD_RADIUS_RAMP`. */
export const CARD_RADIUS = theme.borderRadius.xxl;
export const CARD_RADIUS_RAMP = CARD_RADIUS * 1.5;

/** Opens the chrome when the banner arrives. */
export const BANNER_CHROME_SPRING = {
  stiffness: 220,
  damping: 22,
  mass: 1,
  overshootClamping: true,
};

/** How far a banner that shows in full pushes the content down. */
export const bannerPushMax = (topInset: number) => topInset + BANNER_CONTENT_H;

/** What the home screen's chrome and scenes follow of a banner above them. */
export interface BannerMotion {
  rendered: boolean;
  /** Its entrance is over. */
  landed: boolean;
  /** How far its entrance pushes the content. */
  enterPush: SharedValue<number>;
  /** The same, less what scrolling has tucked away. */
  bannerPush: SharedValue<number>;
  /** The scroll offset at which it shows in full; see `sceneBannerReserve.ts`. */
  scrollBase: SharedValue<number>;
  /** Changes when the styles are to be worked out anew. */
  resync: SharedValue<number>;
}

/** The motion of a home screen without a banner. */
export function useRestingBanner(): BannerMotion {
  const zero = useSharedValue(0);
  const scrollBase = useSharedValue(BANNER_SCROLL_UNANCHORED);
  return {
    rendered: false,
    landed: false,
    enterPush: zero,
    bannerPush: zero,
    scrollBase,
    resync: zero,
  };
}
