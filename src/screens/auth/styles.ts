/*
 * Collects the styles of the sign-in screens in one sheet, from the screen frame and the picture
 * grid through the phone and code steps to the country picker. A few plain objects at the top hold
 * layouts that recur, and entries spread them and add their own values. Order inside an entry
 * matters, since a later key replaces an earlier one of the same name. The band behind the status
 * bar is a function instead of an entry, because its height depends on the device's inset.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { forText, M, S } from '@/platform/display/scaling';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { DEFAULT_CTA_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

/**
 * Read once, when the module loads. The sheet below copies these values into its entries, so
 * replacing `theme.colors` while the app runs wouldn't reach the styles, and a style that has to
 * follow the light or dark mode can't be built from them here.
 */
const { colors, spacing, typography } = theme;
/**
 * The sheet uses these steps: 1000 for the text on the white button, 900 for outlines, 800 for the
 * handle of the country sheet, 700 for the badge, the checkbox border and disabled text, and 500
 * for the border of the focused number box. The badge's pill and its caret must use the same step,
 * or the caret no longer looks like a part of the pill.
 */
const { neutral } = palette;

/**
 * Shared by the full-width buttons, the country and number boxes and the country search box, so
 * that they match where they stand together. The square Google and Apple buttons use `S(10)`, the
 * badge `S(8)` and the checkbox `S(4)` on their own, so a change here leaves those as they are.
 */
const CTA_RADIUS = S(12);
/**
 * Used as a `minHeight` for the primary social button and the phone button, so a label enlarged by
 * the system's text size can make them taller instead of being cut off. `continueButton` has the
 * fixed `DEFAULT_CTA_HEIGHT` instead. Where a style with a fixed `height` is combined with this
 * minimum, the larger of the two wins.
 */
const SOCIAL_CTA_HEIGHT = S(50);
/**
 * The last two of the eight digits are the alpha: hex 99 is 153, and 153 / 255 = 0.6, so the text
 * is 60% opaque and takes on some of what lies behind it. React Native reads the alpha at the end,
 * unlike Android's own colour strings, which put it first. The splash subtext and both terms
 * styles use it.
 */
const DIMMED_WHITE = '#F4F4F699';

/**
 * Stretches a box between its parent's side edges, so it needs no width. The vertical place is
 * left to the entry: `gridContainer` and `authLogoGlide` add `top: 0`, `termsText` adds `bottom:
 * 0`. With neither, the parent's own alignment would decide where the box sits. An absolute box
 * also takes no room in the layout, so its neighbours have to leave space for it themselves.
 */
const pinnedAcross: ViewStyle = { position: 'absolute', left: 0, right: 0 };
/**
 * With all four edges at 0 the box covers its parent and needs no size of its own. `splashOverlay`
 * adds `pointerEvents: 'box-none'` to it, so that touches beside its children still reach what
 * lies behind; without that, the overlay would take them. `splashGridContainer` uses this object
 * as it stands, so a key added here shows up there too.
 */
const filling: ViewStyle = { ...pinnedAcross, top: 0, bottom: 0 };
/**
 * Centres on both axes, so it gives the same result for a single child whether the box is a column
 * or a row. It sets no size, and the entries add one. `logoCircle`, for example, is 120 wide and
 * high with a radius of 60, half its side, which makes it round; change one of these numbers and
 * the others have to follow.
 */
const centered: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
/**
 * For an icon with its label. The row swaps the axes: `justifyContent` now centres the pair from
 * side to side and `alignItems` lines the two up in height. It shares no key with `outlined`, so
 * an entry that spreads both, such as `countryCodeBox`, may do so in either order.
 */
const centeredRow: ViewStyle = { ...centered, flexDirection: 'row' };
/**
 * Puts the first child at the left edge and the last at the right. A lone child lands at the start
 * and not in the middle, and the middle one of three is centred only if the outer two are equally
 * wide, so a header that loses one side needs a spacer in its place. Padding and margins are left
 * to the entries.
 */
const spreadRow: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
};
/**
 * The border takes up room inside the box, so a state that changed its width would shift the
 * content. `focusedPhoneNumberBox` therefore changes nothing but the colour, and has to come after
 * the box's own style to win. An entry that spreads this and wants a fill must set
 * `backgroundColor` after the spread.
 */
const outlined: ViewStyle = {
  borderWidth: 1,
  borderColor: neutral[900],
  backgroundColor: palette.transparent,
};

/** The look that all sign-in screens share. They are dark in either mode. */
export const styles = StyleSheet.create({
  // Screen frame
  rootContainer: { flex: 1, backgroundColor: colors.background },
  container: { flex: 1, backgroundColor: palette.transparent },
  flexOne: { flex: 1 },
  transparentFlex: { flex: 1, backgroundColor: palette.transparent },
  keyboardView: { flex: 1 },
  scrollContent: { flexGrow: 1, paddingHorizontal: spacing.md, paddingBottom: spacing.xxl },
  scrollContentFlush: { flexGrow: 1, paddingHorizontal: spacing.md },
  backButton: { width: S(40), height: S(40), justifyContent: 'center' },
  backButtonSpacer: { height: S(24) },
  headerRow: { ...spreadRow, paddingVertical: spacing.sm },
  headerTitle: { ...typographyTokens.heading2, color: colors.text, textAlign: 'center' },
  // Lifts the content off the pictures as far as the keyboard leaves room.
  authTopSpace: { flexGrow: 1000, maxHeight: S(134) },
  authContent: { flexGrow: 1 },
  authContentFade: { flexGrow: 1 },
  authLogoGlide: { ...pinnedAcross, top: 0, alignItems: 'center' },
  formContainer: { width: '100%' },
  bottomContainer: { flex: 1, justifyContent: 'flex-end' },
  bottomContainerCentered: { flex: 1, justifyContent: 'center' },
  // At the bottom edge, but never over other content.
  footer: { alignItems: 'center', marginTop: 'auto', paddingVertical: spacing.md },
  footerText: { ...typographyTokens.body3, color: colors.textMuted, textAlign: 'center' },

  // Start view and logo
  splashContainer: { flex: 1, backgroundColor: palette.black },
  splashSpacer: { flex: 1 },
  splashOverlay: { ...filling, pointerEvents: 'box-none' },
  splashSafeArea: { flex: 1, justifyContent: 'flex-end' },
  splashLogoContainer: { alignItems: 'center' },
  splashBottomContainer: {
    alignItems: 'center',
    paddingHorizontal: spacing.md,
    paddingBottom: spacing.xxl,
    gap: spacing.md,
    pointerEvents: 'box-none',
  },
  splashTagline: { ...typographyTokens.heading1, color: palette.white, textAlign: 'center' },
  splashSubtext: { ...typographyTokens.body2, color: DIMMED_WHITE, textAlign: 'center' },
  logoContainer: {
    ...centered,
    minHeight: S(150),
    marginTop: spacing.xl,
    // Keeps the name readable where pictures pass behind it.
    ...gradientBackground(
      'radial-gradient(closest-side,rgba(0,0,0,0.7),rgba(0,0,0,0.6) 40%,rgba(0,0,0,0))',
    ),
  },
  logoCircle: { ...centered, width: S(120), height: S(120), borderRadius: S(60) },
  logoImage: { width: S(120), height: S(120) },
  appName: { ...typographyTokens.display2, color: colors.text, textAlign: 'center' },
  tagline: { ...typographyTokens.body1, color: colors.textSecondary, textAlign: 'center' },

  // Picture grid
  gridContainer: {
    ...pinnedAcross,
    top: 0,
    height: S(325),
    // The form moves up with the keyboard, and stays on a dark ground.
    maxHeight: '55%',
    overflow: 'hidden',
  },
  gridContainerFullBleed: { ...filling, overflow: 'hidden' },
  splashGridContainer: filling,

  // Phone step
  title: {
    ...typographyTokens.heading1,
    color: colors.text,
    textAlign: 'center',
    marginBottom: spacing.md,
  },
  label: { ...typographyTokens.body2, color: colors.textSecondary, marginBottom: spacing.sm },
  input: { ...typographyTokens.body1, flex: 1, color: colors.text },
  inputNameContainer: { width: '100%', marginBottom: spacing.md },
  // An enlarged number goes below the country's.
  inputRow: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  countryCodeBox: {
    ...centeredRow,
    ...outlined,
    minWidth: S(60),
    height: S(50),
    borderRadius: CTA_RADIUS,
  },
  phoneNumberBox: {
    ...outlined,
    flexGrow: 1,
    flexBasis: forText(S(150)),
    height: S(50),
    justifyContent: 'center',
    borderRadius: CTA_RADIUS,
  },
  focusedPhoneNumberBox: { borderColor: neutral[500] },
  phoneNumberInput: {
    ...typographyTokens.body1,
    fontSize: typography.fontSize.lg,
    letterSpacing: 0.5,
    color: colors.text,
  },
  countryCode: { flexDirection: 'row', alignItems: 'center' },
  countryCodeText: { ...typographyTokens.body1Demi, color: colors.text },
  countryCodeDropdownIcon: { marginLeft: spacing.xs },
  inputField: { flex: 1, borderWidth: 0, backgroundColor: palette.transparent },
  checkboxContainer: { flexDirection: 'row', alignItems: 'center', marginTop: spacing.md },
  checkbox: {
    ...centered,
    width: S(20),
    height: S(20),
    borderRadius: S(4),
    borderWidth: 1,
    borderColor: neutral[700],
  },
  checkboxActive: { backgroundColor: colors.success, borderColor: colors.success },
  checkboxLabel: {
    ...typographyTokens.body3,
    flex: 1,
    color: colors.textSecondary,
    marginLeft: spacing.sm,
  },
  phoneBadgeWrapper: { alignItems: 'center', marginTop: spacing.md },

  // Buttons
  button: { ...centered, width: '100%', height: DEFAULT_CTA_HEIGHT, borderRadius: CTA_RADIUS },
  continueButton: {
    ...centered,
    width: '100%',
    height: DEFAULT_CTA_HEIGHT,
    marginTop: spacing.md,
    marginBottom: spacing.sm,
    borderRadius: CTA_RADIUS,
    backgroundColor: colors.primary,
  },
  continueButtonText: { ...typographyTokens.body1Strong, color: palette.white },
  continueButtonWithBadge: { marginTop: 0 },
  disabledButton: { backgroundColor: '#191919', opacity: 1 },
  disabledButtonText: { color: neutral[700] },
  anotherMethodButton: { alignItems: 'center', paddingVertical: spacing.md },
  anotherMethodText: {
    ...typographyTokens.body2,
    width: '80%',
    alignSelf: 'center',
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: colors.text,
  },

  // Code step
  otpFormContainer: { width: '100%', paddingTop: spacing.sm },
  inputOtpContainer: { width: '100%', marginTop: spacing.lg },
  otpHeader: { flexDirection: 'row', alignItems: 'center' },
  otpTitleContainer: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  otpTitle: { ...typographyTokens.heading1, color: colors.text },
  otpSubtitleContainer: { marginTop: spacing.md },
  otpSubtitle: { ...typographyTokens.body1, color: colors.textSecondary },
  otpDescription: { ...typographyTokens.body1, color: colors.text, marginTop: spacing.md },
  otpPhoneNumber: { ...typographyTokens.body1, color: colors.textSecondary },
  changeBtnText: {
    ...typographyTokens.body1Demi,
    color: colors.text,
    textDecorationLine: 'underline',
  },
  changeOptionText: {
    ...typographyTokens.body2Demi,
    color: colors.text,
    textDecorationLine: 'underline',
  },
  backText: { ...typographyTokens.body2, color: colors.text },
  otpInputContainer: { width: '100%', marginTop: spacing.lg, marginBottom: spacing.sm },
  otpInput: {},
  resendRow: { ...spreadRow, marginTop: spacing.md },
  resendButton: { paddingVertical: spacing.xs },
  resendButtonDisabled: { opacity: 0.6 },
  resendText: { ...typographyTokens.body2, color: colors.textSecondary },
  resendTextActive: { color: colors.text, textDecorationLine: 'underline' },
  resendTimerText: { fontWeight: '700', color: colors.text },
  errorText: { ...typographyTokens.body2, color: colors.errorText },
  autoSubmitText: {
    ...typographyTokens.body3,
    color: colors.textMuted,
    textAlign: 'center',
    marginTop: spacing.sm,
  },
  autoDetectText: {
    ...typographyTokens.body3,
    color: colors.textMuted,
    fontStyle: 'italic',
    textAlign: 'center',
  },

  // Primary method
  primarySocialContent: { flex: 1, justifyContent: 'flex-end' },
  primarySocialSpacer: { flex: 1, minHeight: S(40) },
  // Room for the badge, its caret and a gap.
  primarySocialLogo: { alignItems: 'center', marginBottom: S(32 + 8 + 4) },
  primarySocialContainer: { width: '100%' },
  primarySocialContainerWithBadge: { marginTop: S(28) },
  primarySocialCtaBlock: { width: '100%' },
  // Stands in the two margins above the button; a label that outgrows them pushes the logo up.
  primarySocialBadge: {
    marginTop: -S(44 + 28),
    minHeight: S(64),
    marginBottom: S(8),
    paddingTop: S(8),
    justifyContent: 'flex-end',
  },
  primarySocialButton: {
    ...centeredRow,
    width: '100%',
    minHeight: SOCIAL_CTA_HEIGHT,
    borderRadius: CTA_RADIUS,
    backgroundColor: palette.white,
  },
  primarySocialButtonText: { ...typographyTokens.body1Demi, color: neutral[1000] },
  primaryPhoneButton: { minHeight: SOCIAL_CTA_HEIGHT, marginTop: spacing.md },

  // Badge
  loginBadgeWrapper: { alignItems: 'center', marginBottom: S(4), pointerEvents: 'none' },
  loginBadgePill: {
    ...centeredRow,
    flexWrap: 'wrap',
    columnGap: S(6),
    paddingHorizontal: S(12),
    paddingVertical: S(6),
    borderRadius: S(8),
    backgroundColor: neutral[700],
  },
  loginBadgeText: { ...typographyTokens.body3Demi, color: palette.white, textAlign: 'center' },
  loginBadgeCaret: {
    width: 0,
    height: 0,
    borderLeftWidth: S(7),
    borderRightWidth: S(7),
    borderTopWidth: S(8),
    borderLeftColor: palette.transparent,
    borderRightColor: palette.transparent,
    borderTopColor: neutral[700],
  },

  // Other methods
  socialLoginContainer: { width: '100%', alignItems: 'center', gap: spacing.md },
  socialLoginTitle: { ...typographyTokens.heading2, color: colors.text, textAlign: 'center' },
  socialLoginButton: {
    ...centeredRow,
    ...outlined,
    width: '100%',
    minHeight: S(56),
    paddingHorizontal: spacing.sm,
    borderRadius: CTA_RADIUS,
  },
  socialLoginButtonText: {
    ...typographyTokens.body1Demi,
    flexShrink: 1,
    color: palette.white,
    marginLeft: spacing.sm,
  },
  googleButton: { ...centered, ...outlined, width: S(56), height: S(56), borderRadius: S(10) },
  googleButtonText: { ...typographyTokens.body1Demi, color: colors.text },
  appleButton: { ...centered, ...outlined, width: S(56), height: S(56), borderRadius: S(10) },
  authButtonsContainer: { ...centeredRow, gap: spacing.md },
  dividerRow: { flexDirection: 'row', alignItems: 'center', marginVertical: spacing.lg },
  divider: { flex: 1, height: 1, backgroundColor: colors.seperator },
  orText: { ...typographyTokens.body3, color: colors.muted, marginHorizontal: spacing.sm },
  truecallerText: { ...typographyTokens.body1Demi, color: palette.white },
  truecallerLabelRow: { ...centeredRow, gap: S(6) },
  truecallerWordmark: { width: S(72.5), height: S(20) },

  // Terms
  termsText: {
    ...typographyTokens.body3,
    ...pinnedAcross,
    bottom: 0,
    marginBottom: spacing.md,
    textAlign: 'center',
    color: DIMMED_WHITE,
  },
  termsTextStatic: {
    ...typographyTokens.body3,
    position: 'relative',
    marginBottom: 0,
    textAlign: 'center',
    color: DIMMED_WHITE,
  },
  termsLink: { color: colors.text, textDecorationLine: 'underline' },

  // Methods sheet
  modalContent: {
    padding: spacing.md,
    borderTopLeftRadius: theme.borderRadius.xxl,
    borderTopRightRadius: theme.borderRadius.xxl,
    backgroundColor: colors.cardBackground,
  },
  modalTitle: {
    ...typographyTokens.heading2,
    color: colors.text,
    textAlign: 'center',
    marginBottom: spacing.md,
  },
  modalGoogleButton: { ...centeredRow, ...outlined, height: S(56), borderRadius: CTA_RADIUS },
  modalGoogleButtonText: { ...typographyTokens.body1Demi, color: colors.text },
  modalCloseButton: { alignItems: 'center', paddingVertical: spacing.md },
  modalCloseButtonText: { ...typographyTokens.body2, color: colors.textSecondary },

  // Country choice
  countryModalPanel: { height: '95%' },
  countryModalContent: {
    flex: 1,
    borderTopLeftRadius: theme.borderRadius.xxl,
    borderTopRightRadius: theme.borderRadius.xxl,
    backgroundColor: colors.background,
  },
  countryModalHandle: {
    alignSelf: 'center',
    width: S(74),
    height: S(3),
    marginTop: spacing.sm,
    borderRadius: S(2),
    backgroundColor: neutral[800],
  },
  countryModalHeader: { ...spreadRow, paddingHorizontal: spacing.md, paddingVertical: spacing.sm },
  countryModalTitle: { ...typographyTokens.heading2, color: colors.text },
  countryModalCloseButton: { ...centered, width: S(40), height: S(40) },
  countryModalCloseIcon: { fontSize: M(24), lineHeight: M(28), color: colors.text },
  countrySearchContainer: { paddingHorizontal: spacing.md, paddingBottom: spacing.sm },
  countrySearchInputWrapper: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: S(48),
    paddingHorizontal: spacing.md,
    borderWidth: 2,
    borderColor: colors.inputBorder,
    borderRadius: CTA_RADIUS,
  },
  countrySearchIcon: { marginRight: spacing.sm },
  countrySearchInput: {
    ...typographyTokens.body1,
    flex: 1,
    // The box around it shows the focus.
    ...NO_FOCUS_RING,
    color: colors.text,
  },
  countryListContainer: { flex: 1 },
  countryListItem: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.md,
    paddingVertical: S(14),
  },
  countryFlag: { fontSize: typography.fontSize.xxl, marginRight: spacing.md },
  countryInfo: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  countryName: { ...typographyTokens.body1, flexShrink: 1, color: colors.text },
  countryListItemCode: { ...typographyTokens.body2, color: colors.textMuted },
  countryPhoneCode: { ...typographyTokens.body1, color: colors.textSecondary },
  countrySectionHeader: { paddingHorizontal: spacing.md, paddingTop: spacing.md },
  countrySectionHeaderText: {
    ...typographyTokens.body3Demi,
    color: colors.textMuted,
    textTransform: 'uppercase',
    letterSpacing: 0.5,
  },
  countrySectionDivider: { height: 1, marginTop: spacing.sm, backgroundColor: colors.seperator },
});

/** The dark band that keeps the status bar readable above the pictures. */
export function getTopGradientStyle(topInset: number): ViewStyle {
  // The inset is added outside `S`, since it is already a measured length on this device and
  // scaling it would miss the real edge of the status bar. With an inset of 47 and a scale of 1
  // the band is 47 + 120 = 167 high; with an inset of 0 it still has the scaled 120. The style
  // gives place and size only, so the gradient has to come from the component that uses it. Each
  // call returns a new object.
  return { ...pinnedAcross, top: 0, height: topInset + S(120) };
}

/**
 * The same object as the named export, which `otpTheme.ts` imports, so both ways of importing give
 * one sheet.
 */
export default styles;
