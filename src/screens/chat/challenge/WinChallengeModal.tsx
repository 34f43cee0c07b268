/*
 * Fills the ending dialog for a won challenge: glow, rings and cup behind the text, a line with
 * the points, a line of praise, and confetti in front. The owner controls it through the same
 * actions as the lost one, and they pass unchanged to `EndingDialog`.
 */
import { StyleSheet, View } from 'react-native';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Animation } from '@/components/lottie/Animation';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { confetti } from './confetti';
import { type EndingActions, EndingDialog } from './EndingDialog';
import { WIN_LOOK } from './endingLooks';

interface WinChallengeModalProps extends EndingActions {
  /**
   * Shown as the points reached; nothing here compares it with a target.
   */
  points?: number;
  characterName?: string;
}

const OUTCOME = { word: 'Completed!', color: palette.success[400] };

/**
 * Defaults stand in only for undefined, so an empty name would be shown as empty. `visible` stays
 * inside `actions` because the dialog and the confetti both need it.
 */
export function WinChallengeModal({
  points = 10,
  characterName = 'Fennick',
  ...actions
}: WinChallengeModalProps) {
  // The confetti is mounted only while the owner's `visible` is true, so each new opening plays it
  // from the start. The dialog's own dismissal does not remove it; that waits until the owner
  // lowers the flag.
  return (
    <EndingDialog
      {...actions}
      look={WIN_LOOK}
      outcome={OUTCOME}
      topColor="#072900"
      testID="challenge_win"
      pictures={
        <>
          <OptimizedImage source={WIN_LOOK.glow} resizeMode="stretch" style={styles.glow} />
          <OptimizedImage source={WIN_LOOK.backdrop} resizeMode="contain" style={styles.rings} />
          <OptimizedImage source={WIN_LOOK.icon} resizeMode="contain" style={styles.cup} />
        </>
      }
      foreground={
        actions.visible && (
          <View aria-hidden style={styles.confetti}>
            <Animation source={confetti} autoPlay style={styles.fill} />
          </View>
        )
      }
    >
      <Text style={styles.result}>{`${points} reached. You won the challenge!`}</Text>
      <Text style={styles.praise}>
        {`You cracked ${characterName}. Not everyone can do that. 🍕`}
      </Text>
    </EndingDialog>
  );
}

/**
 * The confetti layer reaches above the card's top and lies over the buttons, so it must let
 * touches through. The glow and rings are out of the layout, and only the cup takes up room.
 */
const styles = StyleSheet.create({
  glow: { position: 'absolute', top: 0, width: '100%', height: '70%' },
  rings: { position: 'absolute', top: 0, alignSelf: 'center', width: S(225), height: S(125) },
  cup: { alignSelf: 'center', width: S(160), height: S(140) },
  confetti: {
    position: 'absolute',
    top: -S(80),
    width: '100%',
    height: '80%',
    transform: [{ scale: 1.2 }],
    pointerEvents: 'none',
  },
  fill: { width: '100%', height: '100%' },
  result: { ...typographyTokens.body2Strong, color: palette.success[500], textAlign: 'center' },
  praise: {
    ...typographyTokens.para2,
    maxWidth: S(225),
    color: palette.neutral[400],
    textAlign: 'center',
  },
});
