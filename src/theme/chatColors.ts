/*
 * Derives the chat's two palettes from the app's. The light one spreads the app's light colours
 * first and then overrides some, so a key that is not listed follows the app, and a listed one no
 * longer does. The order matters: a spread at the end would undo the overrides.
 */
import { darkColors, lightColors, type ThemeColors } from './colors';
import { palette } from './palette';

/**
 * The same object and not a copy: a change to the app's dark colours shows in the chat too.
 */
export const chatDarkColors: ThemeColors = darkColors;

/** White bubbles on paper, where the rest of the light app is grey on white. */
export const chatLightColors: ThemeColors = {
  ...lightColors,
  background: '#EEEBE4',
  chatMessagesBackground: '#EEEBE4',
  neutral300: '#636564',
  textSecondary: '#636564',
  placeholderText: '#4F5661',
  userBubble: '#365BCF',
  botBubble: '#FFFFFF',
  gridBackground: '#FFFFFF',
  waveformUser: 'rgba(20, 47, 77, 0.5)',
  waveformBot: 'rgba(99, 102, 241, 0.67)',
  glassyBackground: 'rgba(255, 255, 255, 0.7)',
  glassyBorder: 'rgba(0, 0, 0, 0.04)',
  cardOverlayDark: 'rgba(255, 255, 255, 0.7)',
  dotInactive: 'rgba(0, 0, 0, 0.25)',
  overlayLight: 'rgba(0, 0, 0, 0.05)',
  chatInputBackground: '#FFFFFF',
  chatActionButton: '#FFFFFF',
  chatActionButtonBg: '#FFFFFF',
  chatActionIcon: '#696969',
  chatDisabled: '#B8B8B8',
  chatRecordingBackground: '#FBE4E2',
  chatRecordingHint: '#C0241F',
  audioWaveformIdleBot: palette.neutral[400],
  audioWaveformIdleUser: 'rgba(255, 255, 255, 0.5)',
  audioWaveformProgressUser: '#FFFFFF',
  audioIconUser: '#FFFFFF',
};
