/*
 * Draws the top of a multi-step page: Back and the title on the left, Skip on the right and a
 * segmented progress bar underneath. It keeps no state; the screen decides which buttons show and
 * hears of their presses. The zero-based step becomes a count from one for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Pressable } from '@/components/controls/Pressable';
import { BackArrowIcon } from '@/components/icons/lineIcons';
import { Text } from '@/components/text/Text';
import { S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { COPY, TOTAL_STEPS } from './steps';

interface OnboardingHeaderProps {
  currentStep: number;
  showBack: boolean;
  showSkip: boolean;
  /**
   * Turns off Back and Skip together; the screen sets it while a submission runs.
   */
  disabled: boolean;
  onBack: () => void;
  onSkip: () => void;
}

/**
 * Back shows only an icon and so needs a label, while Skip is named by its text. The hitSlop
 * enlarges the area that takes a touch without moving anything in the row.
 */
export function OnboardingHeader({
  currentStep,
  showBack,
  showSkip,
  disabled,
  onBack,
  onSkip,
}: OnboardingHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <View style={styles.start}>
          {showBack && (
            <Pressable
              aria-label="Back"
              activeOpacity={0.7}
              disabled={disabled}
              hitSlop={8}
              onPress={onBack}
            >
              <BackArrowIcon size={S(22)} color={theme.colors.text} />
            </Pressable>
          )}
          <Text role="heading" style={styles.title}>
            {COPY.headerTitle}
          </Text>
        </View>
        {showSkip && (
          <Pressable disabled={disabled} hitSlop={8} onPress={onSkip} style={styles.skip}>
            <Text style={[styles.skipText, disabled && styles.disabledText]}>{COPY.skip}</Text>
            <SkipArrowIcon color={disabled ? theme.colors.text200 : theme.colors.text} />
          </Pressable>
        )}
      </View>
      <ProgressBar currentStep={currentStep} />
    </View>
  );
}

/**
 * A segment is filled when its index is at most currentStep, so the current step counts as
 * reached. With three steps and currentStep 1, segments 0 and 1 are filled, the value is 2 and the
 * label reads 'Step 2 of 3'.
 */
function ProgressBar({ currentStep }: { currentStep: number }) {
  return (
    <View
      role="progressbar"
      aria-label={`Step ${currentStep + 1} of ${TOTAL_STEPS}`}
      aria-valuemin={0}
      aria-valuemax={TOTAL_STEPS}
      aria-valuenow={currentStep + 1}
      style={styles.progress}
    >
      {Array.from({ length: TOTAL_STEPS }, (_, step) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the steps are what is counted
          key={step}
          style={[styles.segment, step <= currentStep && styles.reachedSegment]}
        />
      ))}
    </View>
  );
}

/**
 * The viewBox is twice as wide as it is high, so the height is half the size and the arrow keeps
 * its proportions. The stroke follows the color given, which lets the header grey it with the
 * text.
 */
function SkipArrowIcon({ color, size = S(16) }: { color: string; size?: number }) {
  return (
    <Svg aria-hidden color={color} width={size} height={size / 2} viewBox="0 0 16 8" fill="none">
      <Path
        d="M1 3.6667h13.3333M11.6667 6.3333l2.6666-2.6666L11.6667 1"
        stroke="currentColor"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/**
 * Both start and title need flexShrink, as React Native views do not shrink by default; without it
 * a long title could push Skip out of the row. The later entry in a style array wins, so
 * reachedSegment replaces the grey of segment.
 */
const styles = StyleSheet.create({
  header: { gap: V(12) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  start: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: S(10) },
  title: { ...typographyTokens.heading1, flexShrink: 1, color: palette.neutral[50] },
  skip: { flexDirection: 'row', alignItems: 'center', gap: S(4), opacity: 0.5 },
  skipText: { ...typographyTokens.body2, fontWeight: '700', color: palette.neutral[50] },
  disabledText: { color: theme.colors.text200 },
  progress: { flexDirection: 'row', gap: S(4) },
  segment: {
    flex: 1,
    height: V(6),
    borderRadius: S(3),
    backgroundColor: palette.neutral[800],
  },
  reachedSegment: { backgroundColor: theme.colors.primary },
});
