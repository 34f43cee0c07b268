/*
 * Draws the row of round buttons under a message. The states are worked out twice, once as things
 * stand and once as if no regeneration ran. The second decides whether there is a row and which
 * places read aloud and continue have in it; the first decides whether those places hold a button
 * or an empty space. Presses go to the handlers that come in with the actions, and a button
 * without its handler is not drawn.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Pressable, type PressableProps } from '@/components/controls/Pressable';
import { usePausableRepeat } from '@/components/motion/animated';
import { S, V } from '@/platform/display/scaling';
import { useIsReadAloudPlaying } from '@/services/audio/audioPlaybackStore';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import type { MessageActions } from '../messageProps';
import { beginningOf } from '../spokenText';
import { ContinueGlyph, RegenerateGlyph } from './actionGlyphs';
import { actionStatesOf } from './actionRules';
import { ReadAloudButtonIcon } from './ReadAloudButtonIcon';

const SPIN_MS = 900;

interface MessageActionButtonsProps extends MessageActions {
  item: ChatMessage;
  /** It stands under a story's turn, which has no bubble. */
  isStory?: boolean;
  isLastMessage?: boolean;
}

/** Read aloud, continue and regenerate, as far as the message offers them. */
export function MessageActionButtons({
  item,
  isStory,
  isLastMessage,
  ...actions
}: MessageActionButtonsProps) {
  const styles = useStyles();
  const color = useTheme().colors.text;
  const { onReadAloudPress, onPlayButtonPress, onRegeneratePress } = actions;
  // `isReplaced` concerns the regenerate button alone: it stays in place, disabled, and its glyph
  // spins.
  const { isReplaced, isSynthesizing, ...shown } = actionStatesOf(item, actions);
  // What gives way to a regeneration keeps its room, or all rows of the list would move twice.
  const usual = actionStatesOf(item, { ...actions, isRegenerating: false });
  // Judged by the usual state, so that a regeneration cannot take the whole row away. A message
  // that offers nothing gets no row, and so no margin either.
  if (!usual.showsReadAloud && !usual.showsContinue && !usual.showsRegenerate) return null;
  // It shares the `button` style, so its size and top margin match those of the button it
  // replaces. As a plain view it takes no press.
  const room = <View style={[styles.button, styles.room]} />;

  return (
    <View style={[styles.row, isStory && styles.underStory, isLastMessage && styles.last]}>
      {usual.showsReadAloud &&
        onReadAloudPress &&
        (shown.showsReadAloud ? (
          <ReadAloudButton item={item} isSynthesizing={isSynthesizing} onPress={onReadAloudPress} />
        ) : (
          room
        ))}
      {usual.showsContinue &&
        onPlayButtonPress &&
        (shown.showsContinue ? (
          <ActionButton aria-label="Continue" onPress={() => onPlayButtonPress()}>
            <ContinueGlyph color={color} />
          </ActionButton>
        ) : (
          room
        ))}
      {shown.showsRegenerate && onRegeneratePress && (
        <ActionButton
          aria-label="Regenerate"
          disabled={isReplaced}
          onPress={() => onRegeneratePress()}
        >
          {isReplaced ? <SpinningGlyph color={color} /> : <RegenerateGlyph color={color} />}
        </ActionButton>
      )}
    </View>
  );
}

interface ReadAloudButtonProps {
  item: ChatMessage;
  isSynthesizing: boolean;
  onPress: (messageId: string) => void;
}

function ReadAloudButton({ item, isSynthesizing, onPress }: ReadAloudButtonProps) {
  // Asks about this message's id, so the label turns to "Pause reading" only on the message being
  // read.
  const isPlaying = useIsReadAloudPlaying(item.id);
  const { colors } = useTheme();
  return (
    <ActionButton
      aria-label={`${isPlaying ? 'Pause reading' : 'Read aloud'}: ${beginningOf(item)}`}
      aria-busy={isSynthesizing}
      onPress={() => onPress(item.id)}
    >
      <ReadAloudButtonIcon
        isSynthesizing={isSynthesizing}
        isPlaying={isPlaying}
        hasAudio={Boolean(item.readAloudUrl)}
        color={colors.text}
      />
    </ActionButton>
  );
}

/**
 * `style` stands before the spread, so a style passed in would replace the round look, not add to
 * it.
 */
function ActionButton(props: PressableProps) {
  return <Pressable activeOpacity={0.7} style={useStyles().button} {...props} />;
}

function SpinningGlyph({ color }: { color: string }) {
  const degrees = useSharedValue(0);
  usePausableRepeat(() => {
    // Each repeat begins again from the value at the start, so that must be 0. Begun at 90, every
    // turn would run from 90 to 360 and then jump back. From 0 the jump is unseen, as 360 degrees
    // look like 0, and the even speed hides the join.
    degrees.set(0);
    degrees.set(withRepeat(withTiming(360, { duration: SPIN_MS, easing: Easing.linear }), -1));
  }, [degrees]);
  const spin = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.get()}deg` }] }));

  return (
    <Animated.View style={spin}>
      <RegenerateGlyph color={color} />
    </Animated.View>
  );
}

/**
 * `underStory` and `last` change only the row's outer margins. The buttons' own top margin of S(6)
 * stays, so under a story the row is drawn up by V(10) with that margin included.
 */
const useStyles = themedStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    maxWidth: '70%',
    marginBottom: S(8),
  },
  underStory: { marginTop: -V(10) },
  last: { marginBottom: 0 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(32),
    height: S(32),
    marginTop: S(6),
    borderRadius: S(16),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(0, 0, 0, 0.05)',
    backgroundColor: colors.botBubble,
  },
  room: { opacity: 0 },
}));
