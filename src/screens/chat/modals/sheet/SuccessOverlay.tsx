/*
 * Shows a tick and a line of thanks on a card with rounded upper corners. The outer view carries
 * the plain ground colour, and an inner one with the gradient, the tick and the text fades in over
 * it. The colours follow isLight, which the caller passes in, and not the theme.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { CheckIcon } from '@/components/icons/lineIcons';
import { useEntryFade } from '@/components/motion/animated';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { S, V } from '@/platform/display/scaling';
import { darkColors, lightColors } from '@/theme/colors';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';

interface SuccessOverlayProps {
  message?: string;
  isLight?: boolean;
}

/**
 * In each set, ground colours the card and is also where the gradient ends, so the two layers must
 * share it.
 */
const LIGHT = { top: '#E4F8EE', ground: lightColors.background, text: lightColors.text };
const DARK = { top: '#002113', ground: darkColors.cardBackground, text: palette.white };

/** The card that thanks for a report or a rating. */
export function SuccessOverlay({
  message = "Thanks! We've received your feedback",
  isLight = false,
}: SuccessOverlayProps) {
  const entry = useEntryFade(300);
  const { top, ground, text } = isLight ? LIGHT : DARK;
  // A linear gradient without an angle runs from top to bottom. It reaches the ground colour at
  // 70%, which is 175 of the card's height of 250, and the rest blends into the card.
  const gradient = gradientBackground(`linear-gradient(${top} 0%, ${ground} 70%)`);

  // The ground stands at once, so that the chat does not flash between form and card.
  return (
    <View style={[styles.card, { backgroundColor: ground }]}>
      <Animated.View style={[styles.content, gradient, entry.style]}>
        <View style={styles.disc}>
          <CheckIcon size={S(32)} color={palette.white} />
        </View>
        <Text role="alert" style={[styles.message, { color: text }]}>
          {message}
        </Text>
      </Animated.View>
    </View>
  );
}

/**
 * The card has to clip its content, or the square corners of the gradient would stick out past the
 * round ones. The disc's radius is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  card: {
    height: 250,
    borderTopLeftRadius: S(20),
    borderTopRightRadius: S(20),
    overflow: 'hidden',
  },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: V(12),
    paddingBottom: spacing.xl,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(50),
    height: S(50),
    borderWidth: 2.07,
    borderColor: palette.success[400],
    borderRadius: S(25),
    backgroundColor: palette.success[500],
  },
  message: {
    width: '90%',
    fontFamily: FontFamily.archivo.bold,
    fontSize: S(18),
    lineHeight: S(24),
    textAlign: 'center',
  },
});
