/*
 * Holds the sizes and the themed styles that the modal, the preview and the menu share. The same
 * metrics feed the layout arithmetic and the styles, so that the computed heights match what is
 * drawn.
 */
import { StyleSheet } from 'react-native';
import { forText, M, S, V } from '@/platform/display/scaling';
import { spacing } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';
import type { MessageOptionsMetrics } from './messageOptionsLayout';

/**
 * Worked out once, when the module loads. The menu padding of 0 matches the menu style, which sets
 * none, and the preview padding is the spacing.sm of the preview style; change each pair together.
 */
export const METRICS: MessageOptionsMetrics = {
  horizontalMargin: S(20),
  verticalMargin: V(12),
  previewMenuGap: V(12),
  optionRowHeight: Math.max(V(44), forText(M(32))),
  menuPadding: 0,
  separatorHeight: StyleSheet.hairlineWidth,
  previewVerticalPadding: spacing.sm,
  previewLineHeight: forText(M(24)),
  minimumPreviewWidth: S(48),
  preferredMenuWidth: forText(S(152)),
};

/**
 * Rows and separators take their heights from METRICS because the menu has a computed height and
 * hides its overflow: a row made taller here alone would push the last one out of sight.
 */
export const useMessageOptionsStyles = themedStyles(({ colors, borderRadius, shadows }) => ({
  group: { gap: METRICS.previewMenuGap },
  beside: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  preview: { padding: spacing.sm, borderRadius: borderRadius.lg, overflow: 'hidden' },
  botPreview: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(0, 0, 0, 0.05)',
    backgroundColor: colors.botBubble,
  },
  userPreview: { backgroundColor: colors.userBubble },
  // The finger of the long press may still lie where the preview appears.
  text: { ...typographyTokens.para1, userSelect: 'none' },
  userText: { color: colors.userBubbleText },
  italic: { fontStyle: 'italic' },
  menu: {
    borderRadius: borderRadius.md,
    backgroundColor: colors.cardBackground,
    overflow: 'hidden',
    ...shadows.sm,
  },
  row: { height: METRICS.optionRowHeight },
  separator: { height: METRICS.separatorHeight, backgroundColor: colors.border },
}));
