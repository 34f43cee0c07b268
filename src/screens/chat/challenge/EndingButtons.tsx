/*
 * Draws the two choices under a challenge's end, side by side: an outlined "Go Home" and a filled
 * "Play Again". The look supplies the two colours, and both buttons share one private component
 * for shape, label and press handling.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import type { EndingLook } from './endingLooks';

interface EndingButtonsProps {
  look: EndingLook;
  onGoHome: () => void;
  onPlayAgain: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * `style` is applied after the row's own style, so a caller can override the layout.
 */
export function EndingButtons({ look, onGoHome, onPlayAgain, style }: EndingButtonsProps) {
  const home = { borderWidth: 1, borderColor: look.homeBorder };
  const again = { backgroundColor: look.playAgainFill };
  return (
    <View style={[styles.row, style]}>
      <EndingButton label="Go Home" onPress={onGoHome} style={home} />
      <EndingButton label="Play Again" onPress={onPlayAgain} style={again} />
    </View>
  );
}

interface EndingButtonProps {
  label: string;
  onPress: () => void;
  style: ViewStyle;
}

/**
 * The label doubles as the accessible name. The press event is dropped, so the callbacks run
 * without arguments.
 */
function EndingButton({ label, onPress, style }: EndingButtonProps) {
  return (
    <Pressable
      aria-label={label}
      activeOpacity={0.8}
      onPress={() => onPress()}
      style={[styles.button, style]}
    >
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

/**
 * `flex: 1` gives both buttons the same width whatever their labels' lengths.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: S(16) },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: S(44),
    borderRadius: S(12),
  },
  label: { ...typographyTokens.body1Strong, color: palette.white },
});
