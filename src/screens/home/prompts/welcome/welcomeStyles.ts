/*
 * Holds the measures and colours that the sheet, its two bodies and the avatar cluster share.
 * Sizes pass through `S` and font sizes through `M`, so a new value should use the same helper as
 * its neighbours. Several entries depend on each other, above all the side padding and the nested
 * card corners.
 */
import { StyleSheet } from 'react-native';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { M, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { FontFamily, typographyTokens } from '@/theme/typography';

/**
 * Used three times: the sheet pads by it, the scroller cancels that with a negative margin, and
 * the body pads again. The content stays aligned with the header, but the scroller clips only at
 * the sheet's edge.
 */
const SIDE = S(18);
const GAP = S(16);
/**
 * `as const` keeps `center` a literal type, which the text styles require once this is spread into
 * them.
 */
const quiet = { fontSize: M(14), textAlign: 'center', color: palette.neutral[400] } as const;

/**
 * Worked through with unscaled numbers: each slot has a margin of -11 on both sides, so neighbours
 * overlap by 22 and five faces take 60 + 74 + 92 + 74 + 60 - 110 = 250. The card's face has a
 * radius of 14 - 1 = 13, which follows the rim's corner at a distance of 1. The label's block is
 * at least one line of 50 high, so it keeps its room even without text.
 */
export const welcomeStyles = StyleSheet.create({
  sheet: {
    maxHeight: '100%',
    paddingTop: GAP,
    paddingHorizontal: SIDE,
    borderTopLeftRadius: S(14),
    borderTopRightRadius: S(14),
    overflow: 'hidden',
    ...gradientBackground(`linear-gradient(#3D0507, ${palette.neutral[1000]} 60%)`),
  },
  decoration: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    aspectRatio: 0.8812729498164015,
    opacity: 0.03,
    pointerEvents: 'none',
  },
  filling: { flex: 1 },

  header: { alignItems: 'center' },
  logo: { width: S(110), height: S(34) },
  coinsLogo: { width: S(130), height: S(30) },
  close: { position: 'absolute', top: S(-2), right: 0 },

  // It scrolls only where long texts meet a low window. Its padding leaves the sparkles room.
  scroller: { flexGrow: 0, marginHorizontal: -SIDE },
  body: { gap: GAP, paddingVertical: GAP, paddingHorizontal: SIDE },
  title: { fontSize: M(20), fontWeight: '700', textAlign: 'center', color: palette.white },
  description: { ...quiet, marginTop: S(4) },
  badge: { alignSelf: 'center', width: '78%', height: S(24) },
  labelBlock: { alignSelf: 'center', width: S(320), minHeight: M(50) },
  label: {
    fontFamily: FontFamily.archivo.extraBold,
    fontSize: M(44),
    lineHeight: M(50),
    letterSpacing: -0.02 * M(44),
    textAlign: 'center',
    color: palette.yellow[400],
  },

  cluster: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  slot: { marginHorizontal: S(-22) / 2 },
  avatar: {
    borderWidth: S(3),
    borderColor: palette.neutral[1000],
    borderRadius: 999,
    overflow: 'hidden',
    backgroundColor: palette.neutral[900],
  },

  cards: { flexDirection: 'row', gap: S(12) },
  cardRim: {
    flex: 1,
    minHeight: S(125),
    padding: 1,
    borderRadius: S(14),
    ...gradientBackground('linear-gradient(#EA292D59, #EA292D00)'),
  },
  cardFace: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: S(10),
    paddingHorizontal: S(4),
    borderRadius: S(14) - 1,
    ...gradientBackground('linear-gradient(#231314, #131112)'),
  },
  cardIcon: { width: S(48), height: S(48), marginBottom: S(10) },
  cardTitle: {
    alignSelf: 'stretch',
    fontSize: M(16),
    fontWeight: '600',
    textAlign: 'center',
    color: palette.white,
  },
  cardSubtitle: { ...quiet, alignSelf: 'stretch', marginTop: S(2) },

  button: { backgroundColor: palette.white },
  buttonTitle: { fontSize: M(16), fontWeight: '700', color: palette.black },
  claim: { borderRadius: S(12), backgroundColor: palette.primary[500] },
  claimTitle: { ...typographyTokens.body2Strong, color: palette.white },
});
