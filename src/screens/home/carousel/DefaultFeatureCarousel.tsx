/*
 * Runs a looping carousel of feature cards. `useCarousel` owns the shared `page` value, the
 * gesture and the active index; each cell works out its own offset from `page` on the UI thread,
 * so sliding needs no React render. The active index serves the React side: what the frame
 * announces, opens and exposes. `CarouselFrame` takes keys and swipes, and both lead back into the
 * same hook.
 */
import { memo } from 'react';
import { type AccessibilityActionEvent, StyleSheet } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withSpring,
} from 'react-native-reanimated';
import {
  getCircularCarouselPosition,
  getFeatureImageParallaxStyle,
} from '@/components/carousel/carouselMath';
import {
  type CarouselInputs,
  type CarouselManner,
  useCarousel,
} from '@/components/carousel/useCarousel';
import { AfterFirstFrame } from '@/components/lifecycle/AfterFirstFrame';
import { FeatureCard } from '@/screens/home/cards/FeatureCard';
import type { ItemPress } from '@/screens/home/widgets/widgetProps';
import type { HomeItem } from '@/services/home/homeFormat';
import { clamp } from '@/values/clamp';
import { CarouselFrame } from './CarouselFrame';
import type { FeatureCarouselLayout } from './carouselLayout';
import { type CarouselProps, featureOf } from './carouselProps';

export const CAROUSEL_SETTLE_MS = 560;
/** Further cells wait here, out of sight, and change sides unseen. */
const PARKED_STRIDES = 1.5;

/**
 * Kept outside the component, so that the hook gets the same object on every render.
 */
const MANNER: CarouselManner = {
  settle: (target, velocity, onEnd) => {
    'worklet';
    // A damping ratio of 1 with clamping brings the card to its place without swinging past it,
    // however fast the swipe. The swipe's velocity is passed on so that the movement does not jump
    // when the finger lifts.
    const spring = { duration: CAROUSEL_SETTLE_MS, dampingRatio: 1, overshootClamping: true };
    return withSpring(target, { ...spring, velocity }, onEnd);
  },
  stopsAtOnce: true,
};

const OPEN = { name: 'activate', label: 'Open featured card' };
const RING_ACTIONS = [OPEN, { name: 'increment' }, { name: 'decrement' }];

export const useLoopedCarousel = (inputs: CarouselInputs) => useCarousel(inputs, MANNER);

/** An endless ring of cards; to assistive technology, one adjustable element. */
export function DefaultFeatureCarousel({
  data,
  layout,
  parallax = false,
  onItemPress,
  ...play
}: CarouselProps & { parallax?: boolean }) {
  const { page, gesture, activeIndex, moveBy, onHold } = useLoopedCarousel({
    ...play,
    dataLength: data.length,
    stride: layout.stride,
  });
  // Two cards are drawn twice, so that the one in the centre has a neighbour on each side.
  const cells = data.length === 2 ? [...data, ...data] : data;
  // Judged by the data and not by the drawn cells. A single card is announced as a button, offers
  // just the open action and takes no steps.
  const isRing = data.length > 1;
  // Undefined while `data` is empty, which `open` and the label allow for.
  const active = data[activeIndex];

  const open = () => active && onItemPress?.(active);
  // The actions named in `RING_ACTIONS` arrive here; a name added there needs a branch here too.
  const act = ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
    if (actionName === 'activate') open();
    if (actionName === 'increment') moveBy(1);
    if (actionName === 'decrement') moveBy(-1);
  };

  return (
    <CarouselFrame
      testID="home-feature-carousel"
      accessible
      role={isRing ? 'slider' : 'button'}
      aria-label={active?.title ?? active?.name ?? undefined}
      aria-valuemin={1}
      aria-valuemax={data.length}
      aria-valuenow={activeIndex + 1}
      accessibilityActions={isRing ? RING_ACTIONS : [OPEN]}
      onAccessibilityAction={act}
      onAccessibilityTap={open}
      data={data}
      layout={layout}
      gesture={gesture}
      onHold={onHold}
      onOpen={open}
      onStep={isRing ? moveBy : undefined}
    >
      {cells.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: items repeat
        <AfterFirstFrame key={`${item.id}-${index}`} isInSight={parallax || index === activeIndex}>
          <FeatureCarouselItem
            item={item}
            index={index}
            itemCount={cells.length}
            isAccessible={index === activeIndex}
            page={page}
            layout={layout}
            parallax={parallax}
            onPress={onItemPress}
          />
        </AfterFirstFrame>
      ))}
    </CarouselFrame>
  );
}

interface FeatureCarouselItemProps {
  item: HomeItem;
  index: number;
  /**
   * The number of cells drawn, which is 4 for two items; positions wrap around this count.
   */
  itemCount: number;
  isAccessible: boolean;
  page: SharedValue<number>;
  layout: FeatureCarouselLayout;
  parallax: boolean;
  onPress?: ItemPress;
}

const FeatureCarouselItem = memo(function FeatureCarouselItem({
  item,
  index,
  itemCount,
  isAccessible,
  page,
  layout: { cardWidth, cardHeight, stride },
  parallax,
  onPress,
}: FeatureCarouselItemProps) {
  // The position is the cell's signed distance from the centre in strides, taken the short way
  // around the ring. With a stride of 300, a neighbour at 1 stands at 300, while a cell at 2 is
  // held at 450 instead of 600.
  const displacement = useDerivedValue(() => {
    const position = getCircularCarouselPosition(index, page.get(), itemCount);
    return clamp(position, -PARKED_STRIDES, PARKED_STRIDES) * stride;
  });
  const motion = useAnimatedStyle(() => ({ transform: [{ translateX: displacement.get() }] }));
  // Worked out even without parallax, because a hook cannot be called conditionally; the style is
  // then simply not handed to the card.
  const lag = useAnimatedStyle(() => getFeatureImageParallaxStyle(displacement.get()));

  return (
    <Animated.View aria-hidden={!isAccessible} style={[styles.cell, motion]}>
      <FeatureCard
        item={item}
        {...featureOf(item)}
        width={cardWidth}
        height={cardHeight}
        imageLayerStyle={parallax ? lag : undefined}
        onPress={onPress}
      />
    </Animated.View>
  );
});

/**
 * Out of the layout flow, all cells start from the same spot and `translateX` alone spreads them.
 */
const styles = StyleSheet.create({ cell: { position: 'absolute' } });
