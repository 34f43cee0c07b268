/*
 * Holds the styles that the banner's views share, and derives the text styles of title and
 * subtitle from a variant's config. The sheet is built once when the module loads, so values that
 * depend on the top inset or on motion are missing here and are added by the views, such as the
 * clip's `top` and `height`.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { MOVING_LAYER } from '@/components/motion/ownLayer';
import { M, S, V } from '@/platform/display/scaling';
import { CARD_OVERLAP } from '@/screens/home/chrome/bannerMotion';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import type { StreakBannerVariantConfig } from '../offer/variants';

/**
 * Shared by the claim label and the spinner that covers it, so that the two match.
 */
export const CLAIM_INK = '#0D0D0D';

const { body1Demi, body1Strong, body2, body2Strong, body3Demi, heading2 } = typographyTokens;

/**
 * Each pair carries a title colour, which `copyStyles` falls back on if the variant names none.
 */
const REGULAR = { title: { ...body2Strong, color: theme.colors.text }, subtitle: body3Demi };
const PROMINENT = {
  title: { ...heading2, color: '#FFFFFF' },
  subtitle: { ...body2, lineHeight: M(20), letterSpacing: -0.28 },
};

/**
 * The typography is spread first, so the config's alignment and colours win over it. A prominent
 * title without a `titleColor` comes out as '#FFFFFF', while the subtitle's colour is taken from
 * the config alone.
 */
export function copyStyles({
  alignment: textAlign,
  copyEmphasis,
  titleColor,
  subtitleColor,
}: StreakBannerVariantConfig): Record<'title' | 'subtitle', TextStyle> {
  // Anything other than 'prominent', a missing value included, gets the regular pair.
  const { title, subtitle } = copyEmphasis === 'prominent' ? PROMINENT : REGULAR;
  return {
    title: { ...title, textAlign, color: titleColor ?? title.color },
    subtitle: { ...subtitle, textAlign, color: subtitleColor },
  };
}

/**
 * The root's bottom padding keeps the band out of the lowest `CARD_OVERLAP` of the banner, the
 * part that lies below the parent's top edge at rest. `elevation` repeats the `zIndex` because
 * Android also orders views by it. The broken coin derives its height from its width, to keep a
 * ratio of 48 to 53.
 */
export const streakBannerStyles = StyleSheet.create({
  // Under the header and its tab strip, over the scenes.
  clip: {
    ...MOVING_LAYER,
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 8,
    elevation: 8,
    overflow: 'hidden',
  },
  root: {
    ...MOVING_LAYER,
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingBottom: CARD_OVERLAP,
    overflow: 'hidden',
  },
  fill: { position: 'absolute', inset: 0 },
  backdrop: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  band: { flex: 1 },

  row: {
    ...MOVING_LAYER,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: V(4),
    paddingBottom: V(8),
  },
  content: { paddingHorizontal: S(16), gap: S(10) },
  successRow: { justifyContent: 'center' },
  successLabel: { ...body1Strong, color: theme.colors.text },

  message: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(10),
    pointerEvents: 'none',
  },
  leadingFlame: { fontSize: M(20), lineHeight: M(24) },
  brokenCoin: { width: S(30), height: (S(30) * 53) / 48 },
  copy: { flex: 1, alignItems: 'flex-start' },
  copyCentered: { alignItems: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  titleLine: { gap: S(8) },
  subtitleRow: { gap: S(4), marginTop: V(1) },
  shrinking: { flexShrink: 1 },
  rigid: { flexShrink: 0 },
  copyArrow: { flexShrink: 0, marginLeft: S(6) },

  claimButton: {
    minWidth: S(64),
    maxWidth: S(220),
    paddingHorizontal: S(14),
    paddingVertical: V(4),
    borderRadius: S(10),
    backgroundColor: '#FFFFFF',
  },
  claimButtonPending: { opacity: 0.5 },
  claimLabel: { ...body1Demi, color: CLAIM_INK, textAlign: 'center' },
  claimLabelPending: { opacity: 0 },
});
