/*
 * Shows a sheet that invites the user to a challenge, with one button to play and one to put it
 * off. `useDismissal` turns the prompt's props into a dismissal, which drives the sheet and which
 * both buttons end in the same way. Playing tells the parent first. The looks shared with the
 * other introduction come from `introStyles`, and the styles below add to them.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import left from '@/assets/challenge/left.webp';
import right from '@/assets/challenge/right.webp';
import target from '@/assets/challenge/target.webp';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { PromptButton } from '@/components/promptSheet/PromptButton';
import { PromptSheet } from '@/components/promptSheet/PromptSheet';
import { type PromptProps, useDismissal } from '@/components/promptSheet/useDismissal';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { introStyles } from './introStyles';

/** Introduces the chats in which a score must be reached. */
export function ChallengeModal({ onPlay, ...prompt }: PromptProps & { onPlay?: () => void }) {
  const dismissal = useDismissal(prompt);
  const { bottom } = useSafeAreaInsets();
  // Only begins the exit. Telling the parent that the prompt is closed is left to the dismissal,
  // so this does not call `onDismiss` itself.
  const handleDismiss = () => dismissal.leave('close');
  // Without `onPlay` the button still closes the sheet, just as "Later" does.
  const handlePlay = () => {
    onPlay?.();
    handleDismiss();
  };

  // The bottom padding replaces the general one on that side and adds the safe area: an inset of
  // 34 gives 34 + S(20). The `{' '}` in the text keeps a space that JSX would drop at the end of a
  // line.
  return (
    <PromptSheet
      dismissal={dismissal}
      label="Can you win the Challenge?"
      stops="#002434, #00030B 70%"
      style={[styles.sheet, { paddingBottom: bottom + S(20) }]}
    >
      <View style={styles.header}>
        <OptimizedImage source={left} resizeMode="contain" style={styles.side} />
        <OptimizedImage source={target} resizeMode="contain" style={styles.middle} />
        <OptimizedImage source={right} resizeMode="contain" style={styles.side} />
      </View>
      <View style={styles.content}>
        <Text role="heading" style={introStyles.title}>
          Can you win the <Text style={styles.accent}>Challenge?</Text>
        </Text>
        <Text style={introStyles.text}>
          Score <Text style={styles.number}>10</Text> points before your{' '}
          <Text style={styles.number}>50</Text>
          {' messages run out. Every smart reply counts.'}
        </Text>
        <PromptButton
          title="Let's PLAY"
          aria-label="Let's play the challenge"
          style={[introStyles.button, styles.play]}
          titleStyle={introStyles.buttonTitle}
          onPress={handlePlay}
        />
        <PromptButton
          title="Later"
          activeOpacity={0.7}
          style={styles.later}
          titleStyle={styles.laterTitle}
          onPress={handleDismiss}
        />
      </View>
    </PromptSheet>
  );
}

/**
 * A transform enlarges what is drawn but not the room it takes: a side picture of 120 by 80 is
 * drawn 138 by 92. The middle one gives up 8 on either side through its negative margins, so the
 * row needs only 120 + 32 + 120 = 272 units, and the pictures may overlap.
 */
const enlarged = { transform: [{ scale: 1.15 }] };

const styles = StyleSheet.create({
  sheet: { gap: spacing.md, padding: spacing.md },
  header: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  side: { ...enlarged, width: S(120), height: S(80) },
  middle: { ...enlarged, width: S(48), height: S(48), marginHorizontal: S(-8) },
  content: { alignSelf: 'stretch', gap: spacing.sm },
  accent: { color: palette.info[400] },
  number: { ...typographyTokens.body2Strong, color: palette.white },
  play: { borderRadius: S(12) },
  later: { height: S(30) },
  laterTitle: { ...typographyTokens.body2, color: palette.neutral[500] },
});
