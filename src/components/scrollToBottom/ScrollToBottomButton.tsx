/*
 * Draws a round button with a double chevron at the lower right of its container. It holds no
 * scroll state: the caller says when it shows and what a press does, `useVisibilityTransition`
 * decides whether it is rendered and how it slides, and `useFloatingChip` gives its colours.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Path } from 'react-native-svg';
import { Pressable } from '@/components/controls/Pressable';
import { LineIcon } from '@/components/icons/lineIcons';
import { useVisibilityTransition } from '@/components/motion/animated';
import { S, V } from '@/platform/display/scaling';
import { spacing } from '@/theme/theme';
import { useFloatingChip } from './useFloatingChip';

/**
 * The keys are the values that `iconName` accepts. In the first path the pen goes from 7,6 to
 * 12,11 and on to 17,6, which points down; the second chevron repeats this 7 lower.
 */
const ICONS = {
  'chevrons-down': 'm7 6 5 5 5-5M7 13l5 5 5-5',
  'chevrons-up': 'm7 11 5-5 5 5M7 18l5-5 5 5',
};
const TRANSITION = { duration: 200, slideOffset: V(12) };

interface ScrollToBottomButtonProps {
  showScrollToBottom: boolean;
  onPress: () => void;
  /** The distance from its container's lower edge. */
  bottom: number;
  iconName?: keyof typeof ICONS;
  inverted?: boolean;
}

export function ScrollToBottomButton({
  showScrollToBottom,
  onPress,
  bottom,
  iconName = 'chevrons-down',
  inverted = false,
}: ScrollToBottomButtonProps) {
  const { rendered, slideStyle } = useVisibilityTransition(showScrollToBottom, TRANSITION);
  const { surface, contentColor } = useFloatingChip(inverted);
  // This has to stay below the hooks, which React needs in the same order on every render.
  if (!rendered) return null;

  return (
    <Animated.View style={[surface, styles.button, { bottom }, slideStyle]}>
      <Pressable
        aria-label="Scroll to latest messages"
        activeOpacity={0.8}
        onPress={onPress}
        style={styles.touchable}
      >
        <LineIcon size={18} color={contentColor} width={2}>
          <Path d={ICONS[iconName]} />
        </LineIcon>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: spacing.md, width: S(32), height: S(32) },
  touchable: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: S(100) },
});
