/*
 * Draws the pill that starts a generation. While one runs, a spinner replaces the sparkle, the
 * loading label replaces the label, and the button refuses presses. It keeps no state: the caller
 * starts the work in onPress and must set isGenerating itself.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { linesFor, M } from '@/platform/display/scaling';
import { DEFAULT_CTA_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { SparkleIcon } from './SparkleIcon';

/**
 * One dark colour for spinner, sparkle and label, all of which stand on the white pill.
 */
const INK = palette.neutral[1000];

interface AIGenerateButtonProps {
  label: string;
  loadingLabel?: string;
  onPress: () => void;
  isGenerating: boolean;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function AIGenerateButton({
  label,
  loadingLabel = 'Generating…',
  onPress,
  isGenerating,
  disabled = false,
  containerStyle,
}: AIGenerateButtonProps) {
  // Running work blocks the button even when the caller leaves disabled unset. The spoken label
  // stays the same throughout, and aria-busy tells of the work.
  const isDisabled = disabled || isGenerating;

  return (
    <Pressable
      aria-label={label}
      aria-busy={isGenerating}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.pill, isDisabled && styles.disabled, containerStyle]}
    >
      {isGenerating ? (
        <ActivityIndicator size="small" color={INK} aria-hidden />
      ) : (
        <SparkleIcon size={M(14)} color={INK} />
      )}
      <Text style={styles.label} numberOfLines={linesFor(1)}>
        {isGenerating ? loadingLabel : label}
      </Text>
    </Pressable>
  );
}

/**
 * The pill has a minimum height rather than a fixed one, and the label may shrink, so a long text
 * stays beside its icon.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: DEFAULT_CTA_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
    borderRadius: M(12),
    backgroundColor: palette.white,
  },
  disabled: { opacity: 0.6 },
  label: { ...typographyTokens.body2Demi, color: INK, flexShrink: 1 },
});
