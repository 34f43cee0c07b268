/*
 * Shows the round button that throws a recording away, growing and fading in with the shared
 * transition value. The outer slot is animated and the button inside keeps its full size.
 */
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { S } from '@/platform/display/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { spacing } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { BAR_HEIGHT, roundButton } from '../barSizes';
import { BinIcon } from '../composerIcons';

const GAP = spacing.sm;

interface DeleteButtonProps {
  transition: SharedValue<number>;
  onPress(): void;
}

/** Makes room for itself beside the recording view as that comes in. */
export function DeleteButton({ transition, onPress }: DeleteButtonProps) {
  const styles = useStyles();
  const { mode, colors } = useTheme();
  // At 0 the slot takes neither width nor margin, so the row is not pushed aside. At 0.5 it is
  // half of BAR_HEIGHT wide, with half the gap, half the opacity and half the scale.
  const entry = useAnimatedStyle(() => ({
    width: BAR_HEIGHT * transition.get(),
    marginRight: GAP * transition.get(),
    opacity: transition.get(),
    transform: [{ scale: transition.get() }],
  }));

  return (
    <Animated.View style={[styles.slot, entry]}>
      <Pressable
        testID="voice_delete_button"
        aria-label="Delete recording"
        style={styles.button}
        onPress={onPress}
      >
        <BinIcon size={S(20)} color={mode === 'light' ? colors.error : '#E6F8FA'} />
      </Pressable>
    </Animated.View>
  );
}

/**
 * The slot clips the full-sized button while it is still narrow. It would clip an outer focus ring
 * too, hence the negative offset.
 */
const useStyles = themedStyles(({ mode, colors }) => ({
  slot: { overflow: 'hidden' },
  button: {
    ...roundButton,
    backgroundColor: mode === 'light' ? colors.chatRecordingBackground : colors.primaryMuted,
    outlineOffset: -2,
  },
}));
