/*
 * Draws the round button at the end of the input bar from a look worked out in barRules, and
 * passes presses on without deciding anything itself. The face picks the accessible name, the
 * glyph and the recording colour, while the opacities and takesPresses come in ready-made. Two
 * shared values from the parent animate it: pressScale sizes the whole button, nudge moves the
 * icon inside.
 */
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { fieldHabits } from '@/components/fields/fieldHabits';
import { Icon } from '@/components/icons/Icon';
import { S } from '@/platform/display/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import type { ActionFace, ActionLook } from './barRules';
import { roundButton } from './barSizes';
import { MicrophoneIcon, PaperPlaneIcon } from './composerIcons';

/**
 * Typed as a Record over ActionFace, so a new face does not compile until it has a name for screen
 * readers.
 */
const NAMES: Record<ActionFace, string> = {
  microphone: 'Speak a message',
  stop: 'Stop dictation',
  send: 'Send',
  voiceSend: 'Send recording',
};

interface ActionButtonProps extends ActionLook {
  pressScale: SharedValue<number>;
  /** Tips the icon forward as it goes from 0 to 1. */
  nudge: SharedValue<number>;
  onPress(): void;
}

/** Records, dictates or sends. */
export function ActionButton({ pressScale, nudge, onPress, ...look }: ActionButtonProps) {
  const styles = useStyles();
  const bounced = useAnimatedStyle(() => ({ transform: [{ scale: pressScale.get() }] }));
  // At 1 the icon is turned 15 degrees anticlockwise and moved 8 along its own tilted axis,
  // because the rotation stands first; at 0.5 it is 7.5 degrees and 4. Swapping the two would move
  // it straight sideways.
  const nudged = useAnimatedStyle(() => ({
    transform: [{ rotate: `${-15 * nudge.get()}deg` }, { translateX: 8 * nudge.get() }],
  }));

  return (
    <View {...fieldHabits.keepsFocus} style={styles.place}>
      <Animated.View style={bounced}>
        <Pressable
          testID={look.testID}
          aria-label={NAMES[look.face]}
          disabled={!look.takesPresses}
          style={[
            styles.circle,
            look.face === 'voiceSend' && styles.recording,
            { opacity: look.circleOpacity },
          ]}
          onPress={onPress}
        >
          <Animated.View style={[styles.icon, { opacity: look.iconOpacity }, nudged]}>
            <Face face={look.face} isBlocked={look.isBlocked} />
          </Animated.View>
        </Pressable>
      </Animated.View>
    </View>
  );
}

/**
 * Being blocked changes the colour of the microphone alone. The other faces show it through the
 * circle's opacity, which the button sets.
 */
function Face({ face, isBlocked }: Pick<ActionLook, 'face' | 'isBlocked'>) {
  const { chatActionIcon, chatDisabled } = useTheme().colors;
  if (face === 'microphone') {
    return <MicrophoneIcon size={S(24)} color={isBlocked ? chatDisabled : chatActionIcon} />;
  }
  if (face === 'voiceSend') return <PaperPlaneIcon size={S(22)} color={chatActionIcon} />;
  // What is left is 'send' or 'stop', and the face doubles as the glyph name. A new face needs a
  // glyph of the same name or a branch above.
  return <Icon name={face} size={S(24)} color={chatActionIcon} />;
}

const useStyles = themedStyles(({ colors, spacing }) => ({
  place: { marginLeft: spacing.sm },
  circle: { ...roundButton, backgroundColor: colors.chatActionButtonBg },
  recording: { backgroundColor: colors.chatActionButton },
  icon: {
    width: S(24),
    height: S(24),
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
}));
