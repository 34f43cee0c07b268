/*
 * Lists the reasons for a report as a group of radio buttons, in a view that scrolls when they do
 * not fit. The choice lives with the caller: a press passes the reason's text to onChoose, and the
 * row is ticked once that text comes back as chosen. The text is thus also the identity of a row.
 */
import { ScrollView, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { radioKeys } from '@/components/controls/radioKeys';
import { CheckIcon } from '@/components/icons/lineIcons';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';

const BUILT_IN_REASONS = [
  'Inappropriate content',
  'Spam or harassment',
  'False information',
  'Technical issues',
  'Privacy concerns',
  'Other',
];

interface ReportReasonsProps {
  /** The chat's own reasons, if it has any. */
  offered?: readonly string[];
  chosen: string;
  onChoose: (reason: string) => void;
}

export function ReportReasons({ offered, chosen, onChoose }: ReportReasonsProps) {
  const styles = useStyles();
  // A missing list and an empty one both fall back to the built-in reasons. The Set drops repeats
  // and keeps the first place of each, so Spam, Other, Spam becomes Spam, Other; a repeat would
  // give two rows the same key and tick both.
  const reasons = offered?.length ? [...new Set(offered)] : BUILT_IN_REASONS;

  return (
    <ScrollView bounces={false} style={styles.list}>
      <View role="radiogroup" aria-label="Reason" {...radioKeys}>
        {reasons.map((reason, index) => (
          <Pressable
            key={reason}
            role="radio"
            aria-checked={reason === chosen}
            testID={`report_option_${index}`}
            activeOpacity={0.7}
            onPress={() => onChoose(reason)}
            style={[styles.row, index < reasons.length - 1 && styles.parted]}
          >
            <View style={[styles.mark, reason === chosen && styles.chosenMark]}>
              {reason === chosen && <CheckIcon size={S(12)} color={palette.white} width={4} />}
            </View>
            <Text style={styles.reason}>{reason}</Text>
          </Pressable>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Without flexGrow 0 a ScrollView would stretch beyond its rows. The outline is drawn 2 inside the
 * row, where the scrolling view cannot cut it off.
 */
const useStyles = themedStyles(({ mode, colors }) => ({
  list: { flexGrow: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(12),
    paddingVertical: S(12),
    outlineOffset: -2,
  },
  parted: {
    borderBottomWidth: 0.5,
    borderBottomColor: mode === 'light' ? colors.border : palette.neutral[900],
  },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(22),
    height: S(22),
    borderWidth: 1.5,
    borderColor: palette.neutral[mode === 'light' ? 400 : 600],
    borderRadius: S(11),
  },
  chosenMark: { borderColor: colors.primary, backgroundColor: colors.primary },
  reason: { ...typographyTokens.body1, flex: 1 },
}));
