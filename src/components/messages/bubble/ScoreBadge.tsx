/*
 * Shows a signed score in a green or red pill that fades in, and draws nothing for a score that is
 * missing or zero.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useEntryFade } from '@/components/motion/animated';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { typographyTokens } from '@/theme/typography';

/** The points that a line won or lost in a challenge. */
export function ScoreBadge({ scoreDelta }: { scoreDelta?: number }) {
  // Has to stay above the early return: React needs the same hooks in the same order on each
  // render, with or without a score.
  const entry = useEntryFade(180);
  if (!scoreDelta) return null;
  // A negative number brings its own sign, so only a gain gets one added: 3 reads "+3 Point" and
  // -2 reads "-2 Point".
  const isGain = scoreDelta > 0;

  return (
    <Animated.View style={[styles.pill, isGain ? styles.gain : styles.loss, entry.style]}>
      <Text style={isGain ? styles.gainText : styles.lossText}>
        {`${isGain ? '+' : ''}${scoreDelta} Point`}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: S(6),
    borderRadius: S(6),
  },
  gain: { backgroundColor: '#03683D' },
  loss: { backgroundColor: '#991F0F' },
  gainText: { ...typographyTokens.body4Demi, color: '#E9FFF6' },
  lossText: { ...typographyTokens.body4Demi, color: '#FFF3F1' },
});
