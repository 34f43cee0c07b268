/*
 * Shows that an answer is on its way, either as a bubble for ordinary chats or as bare dots for
 * stories. The bubble outlives its visible flag while the transition hook plays the exit, whereas
 * the story's dots go in the same render. Both wear the same role, label and test id, so a screen
 * reader or a test finds either in the same way.
 */
import { type LayoutChangeEvent, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useScaleCollapseTransition } from '@/components/motion/animated';
import { S, V } from '@/platform/display/scaling';
import { themedStyles } from '@/theme/themedStyles';
import { TypingDots } from './TypingDots';

interface StoryTypingIndicatorProps {
  visible: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
}

interface TypingIndicatorProps extends StoryTypingIndicatorProps {
  instantExit?: boolean;
}

const DOTS = { role: 'img', 'aria-label': 'Typing', testID: 'typing_indicator' } as const;

/** A bubble of dots that grows out of its corner, and shrinks back into it. */
export function TypingIndicator({ visible, instantExit = false, onLayout }: TypingIndicatorProps) {
  const styles = useStyles();
  // The hook's style goes on the outer host, while the height is measured on the inner box. The
  // box keeps its natural size, so the animation does not feed back into its own measure.
  const { rendered, style, onMeasureHeight } = useScaleCollapseTransition(visible, {
    estimatedHeight: S(40),
    instantExit,
  });
  // With an instant exit the bubble is gone in the very render where visible turns false, without
  // waiting for the hook to lower its rendered flag.
  if (!rendered || (!visible && instantExit)) return null;

  return (
    <Animated.View {...DOTS} style={[styles.host, style]} onLayout={onLayout}>
      <View
        style={styles.box}
        onLayout={({ nativeEvent }) => onMeasureHeight(nativeEvent.layout.height)}
      >
        <View style={styles.bubble}>
          <TypingDots />
        </View>
      </View>
    </Animated.View>
  );
}

/** A story has no bubbles: its dots stand in the middle of the page. */
export function StoryTypingIndicator({ visible, onLayout }: StoryTypingIndicatorProps) {
  const styles = useStyles();
  if (!visible) return null;

  return (
    <View {...DOTS} style={styles.story} onLayout={onLayout}>
      <TypingDots />
    </View>
  );
}

const useStyles = themedStyles(({ colors, spacing, borderRadius }) => ({
  host: { alignSelf: 'flex-start', overflow: 'hidden', transformOrigin: 'left bottom' },
  box: { alignSelf: 'flex-start', paddingBottom: spacing.sm },
  bubble: {
    borderRadius: borderRadius.md,
    borderBottomLeftRadius: S(2),
    backgroundColor: colors.botBubble,
  },
  story: { alignItems: 'center', paddingVertical: V(8), pointerEvents: 'none' },
}));
