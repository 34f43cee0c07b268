/*
 * Shows picks as a looping stack that can be swiped, stepped by keys or adjusted by assistive
 * technology. All of these move one shared page held by useCarousel, and the cells and dots derive
 * their looks from it in worklets, without a React render. React state changes only when the
 * nearest card changes, and this updates the spoken name, the card that peeks out on the left and
 * the pick that opens. The positions and poses come from stackMath.
 */
import { type ReactNode, useState } from 'react';
import { type AccessibilityActionEvent, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { carouselKeys } from '@/components/carousel/carouselKeys';
import { normalizeCarouselPage } from '@/components/carousel/carouselMath';
import { type CarouselManner, useCarousel } from '@/components/carousel/useCarousel';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { useWindowHeight } from '@/components/layout/useWindowHeight';
import { useAnimationCleanup } from '@/components/motion/animated';
import { S, V } from '@/platform/display/scaling';
import { ExplorePickCard } from './ExplorePickCard';
import type { ExplorePick } from './explorePicks';
import { PaginationDot } from './PaginationDot';
import { pickCardSize, STACK_INTERVAL, STACK_SCALE, stackPose, stackPosition } from './stackMath';

interface PickStackProps {
  picks: readonly ExplorePick[];
  onPickPress: (pick: ExplorePick) => void;
}

const PEEK_FADE_MS = 220;
const STACK_OPACITY = 1;
/**
 * Turns off the carousel's own advance, so the page moves only by swipes and steps.
 */
const WITHOUT_AUTOPLAY = { isActive: false, isFocused: false, autoPlayInterval: 0 };
/**
 * The names that act tells apart; it opens on 'activate', steps forward on 'increment' and back on
 * anything else.
 */
const ACTIONS = [{ name: 'activate' }, { name: 'increment' }, { name: 'decrement' }];

const MANNER: CarouselManner = {
  settle: (target, velocity, onEnd) => {
    'worklet';
    // A damping ratio of 1 with overshoot clamped lets a card come to rest without swinging past
    // its place, while the velocity carries on the speed of the swipe.
    const spring = { duration: 500, dampingRatio: 1, overshootClamping: true, velocity };
    return withSpring(target, spring, onEnd);
  },
  stopsAtOnce: false,
  slack: 10,
};

/** An endless stack of cards over its dots; to assistive technology, one adjustable element. */
export function PickStack({ picks, onPickPress }: PickStackProps) {
  const total = picks.length;
  // One size serves the cards, the peeking card and the carousel's stride, so a page is one card
  // width of dragging.
  const size = pickCardSize(useColumnWidth(), useWindowHeight());
  const { page, gesture, moveBy } = useCarousel(
    { ...WITHOUT_AUTOPLAY, dataLength: total, stride: size.width },
    MANNER,
  );
  const { currentIndex, peekStyle } = useCurrentCard(page, total);
  const current = picks[currentIndex];
  // at() counts from the end for −1, so before the first pick comes the last one. With a single
  // pick, this is that same pick.
  const previous = picks.at(currentIndex - 1);
  // Of two picks each is drawn twice, so that one can peek out while it also waits on the left.
  const cells = total === 2 ? [...picks, ...picks] : picks;

  const onOpen = () => current && onPickPress(current);
  // A single pick has nowhere to go, so steps from keys and actions are left out while opening
  // still works.
  const onStep = total > 1 ? moveBy : undefined;
  const act = ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
    if (actionName === 'activate') onOpen();
    else onStep?.(actionName === 'increment' ? 1 : -1);
  };

  // The peeking card comes first so that it lies beneath the stack, and it is hidden from touches
  // and screen readers. The slider's values and the dots count picks, not cells: two picks make
  // four cells but two dots. As picks can repeat among the cells, the keys are indexes.
  return (
    <View style={styles.area}>
      <View style={size}>
        <Animated.View aria-hidden pointerEvents="none" style={[styles.peek, peekStyle]}>
          {previous && <ExplorePickCard {...size} item={previous} />}
        </Animated.View>
        <GestureDetector gesture={gesture} touchAction="pan-y">
          <View
            testID="explore_picks_stack"
            accessible
            role="slider"
            aria-label={current?.name}
            aria-valuemin={1}
            aria-valuemax={total}
            aria-valuenow={currentIndex + 1}
            accessibilityActions={ACTIONS}
            onAccessibilityAction={act}
            {...carouselKeys({ onOpen, onStep })}
            style={styles.stack}
          >
            {cells.map((pick, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: picks repeat
              <StackCell key={index} index={index} count={cells.length} page={page}>
                <ExplorePickCard {...size} item={pick} onPress={onPickPress} />
              </StackCell>
            ))}
          </View>
        </GestureDetector>
      </View>
      <View style={styles.dots}>
        {picks.map((_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          <PaginationDot key={index} index={index} progress={page} total={total} />
        ))}
      </View>
    </View>
  );
}

/** The card changes half-way through a swipe. From the first change on, the one before it shows. */
function useCurrentCard(page: SharedValue<number>, total: number) {
  const [currentIndex, setCurrentIndex] = useState(0);
  const hasSwiped = useSharedValue(0);
  useAnimationCleanup(hasSwiped);

  // The page may run past either end, so it is rounded and then wrapped. With four picks, page 3.4
  // gives 3, while 3.6 rounds to 4 and wraps to 0.
  useAnimatedReaction(
    () => normalizeCarouselPage(Math.round(page.get()), total),
    (index, before) => {
      // The first run has nothing to compare with and only sets the baseline; without this check
      // the fade would start before any swipe.
      if (before === null || index === before) return;
      // The reaction runs on the UI thread, so the React state has to be set through the RN
      // thread.
      scheduleOnRN(setCurrentIndex, index);
      // Starts the fade only from 0, so further swipes neither restart it nor hide the peeking
      // card again.
      if (hasSwiped.get() === 0) hasSwiped.set(withTiming(1, { duration: PEEK_FADE_MS }));
    },
  );

  const peekStyle = useAnimatedStyle(() => ({ opacity: hasSwiped.get() * STACK_OPACITY }));
  return { currentIndex, peekStyle };
}

interface StackCellProps {
  index: number;
  /**
   * The number of cells, not of picks. With a count of 2 the second card would wait at −1, out on
   * the left, and nothing would peek out on the right; with 4 the cells start at 0, 1, 2 and −1.
   */
  count: number;
  page: SharedValue<number>;
  children: ReactNode;
}

function StackCell({ index, count, page, children }: StackCellProps) {
  const columnWidth = useColumnWidth();
  // With four cells at page 3.5, cell 3 is at −0.5 and leaving to the left, while cell 0 is at 0.5
  // and growing into its place.
  const position = useDerivedValue(() => stackPosition(index, page.get(), count));
  // The distance to the left is measured in column widths, not card widths, so a card at −1 has
  // moved a whole column away.
  const pose = useAnimatedStyle(() => {
    const { translateX, scale, zIndex } = stackPose(position.get(), columnWidth);
    return { zIndex, transform: [{ translateX }, { scale }] };
  });
  return <Animated.View style={[styles.cell, pose]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  peek: {
    position: 'absolute',
    transform: [{ translateX: -STACK_INTERVAL }, { scale: STACK_SCALE }],
  },
  stack: { flex: 1, borderRadius: S(18), outlineOffset: 4 },
  // A layer of its own, which a browser moves without painting it again.
  cell: { position: 'absolute', backfaceVisibility: 'hidden' },
  dots: { flexDirection: 'row', gap: S(8), marginTop: V(16) },
});
