import { M, S, V } from '@/platform/display/scaling';

/** The developer panels look the same in light and dark, and unlike the app. */
export const DEV_COLORS = {
  panelBg: '#0E0F13',
  headerBg: '#16181E',
  rowBg: '#0E0F13',
  rowBgExpanded: '#16181E',
  border: '#2A2D36',
  inputBg: '#22252E',
  textPrimary: '#F1F3F7',
  textSecondary: '#B4BAC6',
  textMuted: '#868D9B',
  accent: '#4EA1FF',
  directionOut: '#4EA1FF',
  directionIn: '#4ADE80',
  danger: '#F87171',
  segmentActiveBg: '#4EA1FF',
  segmentActiveText: '#0E0F13',
  codeBg: '#08090C',
} as const;

export const DEV_METRICS = {
  gutter: S(12),
  gap: S(8),
  rowPaddingV: V(8),
  radius: S(6),
  fontSm: M(11),
  fontMd: M(13),
  fontLg: M(15),
  glyph: M(14),
  /** A longer payload scrolls inside its box. */
  codeMaxHeight: V(220),
  inputHeight: V(34),
  emptyPadding: V(48),
} as const;

export const MONO_FONT = 'monospace';
