import type { SharedValue } from 'react-native-reanimated';
import { forText, linesFor, S, V } from '@/platform/display/scaling';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

/** Of its title and of its subtitle: enlarged, each may take another one. */
export const BANNER_LINES = Math.min(linesFor(1), 2);
/** In the larger of the banner's looks. */
const BANNER_TEXT_H = 2 * BANNER_LINES * forText(typographyTokens.heading2.lineHeight);
export const BANNER_CONTENT_H = Math.max(V(52), V(12) + BANNER_TEXT_H);
/** The banner's tail, which lies under the header's rounded top. */
export const CARD_OVERLAP = S(28);
/** The banner's room above the screen's edge, for a spring that goes too far. */
export const PUSH_OVERSHOOT = V(8);
/** Without a status bar above it, as in a browser, the banner's title would touch the edge. */
export const BANNER_MIN_TOP_INSET = V(6);
export const HEADER_MIN_TOP_PAD = S(8);
/** Of the header's top corners, once the banner has pushed it down by `CARD_RADIUS_RAMP`. */
export const CARD_RADIUS = theme.borderRadius.xxl;
export const CARD_RADIUS_RAMP = CARD_RADIUS * 1.5;

export const BANNER_ENTRANCE_SPRING = { stiffness: 220, damping: 22 };
/** Opens the chrome when the banner arrives. */
export const BANNER_CHROME_SPRING = { ...BANNER_ENTRANCE_SPRING, mass: 1, overshootClamping: true };

/** How far a banner that shows in full pushes the content down. */
export const bannerPushMax = (topInset: number) => topInset + BANNER_CONTENT_H;

export const bannerHeight = (topInset: number) =>
  PUSH_OVERSHOOT + bannerPushMax(topInset) + CARD_OVERLAP;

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
