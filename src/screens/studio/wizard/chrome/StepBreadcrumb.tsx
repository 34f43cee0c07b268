/*
 * Renders the steps as a wrapping row of pressable labels with chevrons between them. The parent
 * owns the position: a press only reports an index, and the highlight moves once a new current
 * index comes back.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface StepBreadcrumbProps {
  steps: readonly { key: string; label: string }[];
  currentIndex: number;
  /** Without it every step can be pressed. */
  maxReachableIndex?: number;
  onStepPress: (index: number) => void;
}

/**
 * On one row the labels are at least 4 + 7 + 4 = 15 units apart, so sideways reaches of 6 + 6 = 12
 * do not overlap.
 */
const REACH = { top: S(10), bottom: S(10), left: S(6), right: S(6) };

export function StepBreadcrumb({
  steps,
  currentIndex,
  maxReachableIndex,
  onStepPress,
}: StepBreadcrumbProps) {
  // The current step stays pressable even beyond the given limit: a limit of 1 with current index
  // 2 gives 2. With no limit, four steps give 4, above the last index 3, so nothing is disabled.
  const furthest = Math.max(maxReachableIndex ?? steps.length, currentIndex);

  return (
    <View style={styles.row}>
      {steps.map(({ key, label }, index) => (
        <Fragment key={key}>
          {index > 0 && <Separator />}
          <Pressable
            aria-selected={index === currentIndex}
            disabled={index > furthest}
            hitSlop={REACH}
            activeOpacity={0.7}
            onPress={() => onStepPress(index)}
          >
            <Text numberOfLines={1} style={index <= currentIndex ? styles.reached : styles.ahead}>
              {label}
            </Text>
          </Pressable>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The path's currentColor stroke takes its value from the color set on the Svg.
 */
function Separator() {
  return (
    <Svg aria-hidden color={palette.neutral[700]} width={S(7)} height={S(12)} viewBox="0 0 7 12">
      <Path
        d="M1 1l5 5-5 5"
        fill="none"
        stroke="currentColor"
        strokeWidth={1.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: S(4),
    paddingHorizontal: spacing.md,
    paddingVertical: S(10),
    borderBottomWidth: S(1),
    borderBottomColor: palette.border,
  },
  reached: { ...typographyTokens.body2Strong, color: palette.white },
  ahead: { ...typographyTokens.body2, color: palette.neutral[500] },
});
