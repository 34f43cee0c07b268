/*
 * Fills the ending dialog for a lost challenge: a hammer over a glow, the rule for losing, and a
 * box with the score and the messages left. It holds no state and decides nothing; the figures
 * come from the owner, and opening, closing and the button actions pass straight through to
 * `EndingDialog`.
 */
import { StyleSheet, View } from 'react-native';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { type EndingActions, EndingDialog } from './EndingDialog';
import { FAIL_LOOK } from './endingLooks';

interface FailChallengeModalProps extends EndingActions {
  scoredPoints?: number;
  totalPoints?: number;
  minScore?: number;
  messagesLeft?: number;
  /**
   * Not read here: it travels in the rest props to the dialog, which treats a missing value as
   * true.
   */
  isDismissable?: boolean;
}

/**
 * "Failed" is both the coloured word of the heading and part of the dialog's label, "Challenge
 * Failed".
 */
const OUTCOME = { word: 'Failed', color: palette.error[400] };

/**
 * The defaults replace only undefined, so a real 0 is shown: 0 of 30 points reads "0/30". One
 * message left reads "1 message left.", while 0 reads "0 messages left."
 */
export function FailChallengeModal({
  scoredPoints = 7,
  totalPoints = 10,
  minScore = -10,
  messagesLeft = 0,
  ...actions
}: FailChallengeModalProps) {
  return (
    <EndingDialog
      {...actions}
      look={FAIL_LOOK}
      outcome={OUTCOME}
      topColor="#290900"
      testID="challenge_fail"
      pictures={
        <>
          <OptimizedImage source={FAIL_LOOK.glow} resizeMode="stretch" style={styles.glow} />
          <OptimizedImage source={FAIL_LOOK.icon} resizeMode="contain" style={styles.hammer} />
        </>
      }
    >
      <Text style={styles.dimmed}>
        {`You lose when you reach ${minScore} points or have no messages left.`}
      </Text>
      <View style={styles.scoreBox}>
        <Text style={styles.score}>
          You scored <Text style={styles.points}>{`${scoredPoints}/${totalPoints}`}</Text> Points.
        </Text>
        <Text style={styles.dimmed}>
          {`${messagesLeft} ${messagesLeft === 1 ? 'message' : 'messages'} left.`}
        </Text>
      </View>
    </EndingDialog>
  );
}

/**
 * The glow is taken out of the layout, so the hammer is placed as if it were not there and is
 * drawn over it.
 */
const styles = StyleSheet.create({
  glow: { position: 'absolute', top: 0, width: '100%', height: '60%' },
  hammer: { alignSelf: 'center', width: S(160), height: S(120) },
  dimmed: {
    ...typographyTokens.para2,
    maxWidth: S(250),
    color: palette.neutral[400],
    textAlign: 'center',
  },
  scoreBox: {
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: S(2),
    marginTop: S(4),
    padding: S(12),
    borderRadius: S(12),
    backgroundColor: palette.divider,
  },
  score: { ...typographyTokens.body1Strong, color: palette.white },
  points: { color: palette.warning[500] },
});
