/*
 * Slides wide banners through the centre of a looping carousel and dims, shrinks and lowers those
 * beside it. `useCarousel` supplies the shared `page` and the active index: the first drives each
 * card's motion on the UI thread, the second decides which card takes touches and what the frame
 * announces. Swipes, keys and assistive technology all go through `CarouselFrame`, while a tap
 * reaches the centre card itself.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { getCircularCarouselPosition } from '@/components/carousel/carouselMath';
import {
  type CarouselInputs,
  type CarouselManner,
  useCarousel,
} from '@/components/carousel/useCarousel';
import { AfterFirstFrame } from '@/components/lifecycle/AfterFirstFrame';
import { S } from '@/platform/display/scaling';
import { activationProps } from '@/screens/home/cards/activationProps';
import { actionLabelOf, FeatureCard } from '@/screens/home/cards/FeatureCard';
import type { ItemPress } from '@/screens/home/widgets/widgetProps';
import type { HomeItem } from '@/services/home/homeFormat';
import { CarouselFrame } from './CarouselFrame';
import type { FeatureCarouselLayout } from './carouselLayout';
import { type CarouselProps, featureOf } from './carouselProps';

const AUTOPLAY_CONFIG = { duration: 320, easing: Easing.out(Easing.cubic) };
/**
 * Critical damping for this mass and stiffness is 2 × √300, about 34.6. At 32 the spring stays
 * just below it, so a banner may pass its place very slightly before it rests.
 */
const SNAP_SPRING_CONFIG = { damping: 32, mass: 1, stiffness: 300 };
const INACTIVE_OPACITY = 0.72;
const INACTIVE_SCALE = 0.96;
const INACTIVE_TRANSLATE_Y = S(6);

const MANNER: CarouselManner = {
  settle: (target, velocity, onEnd) => {
    'worklet';
    // Without a starting speed the banner eases over in a fixed 320 ms. After a swipe the spring
    // takes up the finger's velocity, which a timed movement could not do.
    return velocity === 0
      ? withTiming(target, AUTOPLAY_CONFIG, onEnd)
      : withSpring(target, { ...SNAP_SPRING_CONFIG, velocity }, onEnd);
  },
  stopsAtOnce: false,
};

export const useFullBannerCarousel = (inputs: CarouselInputs) => useCarousel(inputs, MANNER);

/** Two or more wide banners. Only the one in the centre can be pressed. */
export function FullBannerCarousel({ data, layout, onItemPress, ...play }: CarouselProps) {
  const { page, gesture, activeIndex, moveBy, onHold } = useFullBannerCarousel({
    ...play,
    dataLength: data.length,
    stride: layout.stride,
  });
  // Also guards `open` and the label, should the index point past the end of `data`.
  const active = data[activeIndex];
  const open = () => active && onItemPress?.(active);

  return (
    <CarouselFrame
      testID="home-full-banner-carousel"
      accessible
      role="button"
      aria-label={active && nameOf(active, activeIndex, data.length)}
      {...activationProps(open)}
      data={data}
      layout={layout}
      gesture={gesture}
      onHold={onHold}
      onOpen={open}
      onStep={moveBy}
    >
      {data.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: ids may repeat
        <AfterFirstFrame key={`${item.id}-${index}`} isInSight={index === activeIndex}>
          <FullBannerCard
            item={item}
            index={index}
            isActive={index === activeIndex}
            itemCount={data.length}
            layout={layout}
            page={page}
            onPress={onItemPress}
          />
        </AfterFirstFrame>
      ))}
    </CarouselFrame>
  );
}

/**
 * Puts the place last, as in "Summer stories, Open, 2 of 5". Parts that are missing or empty drop
 * out along with their comma, so the place is all that remains for a banner with neither title nor
 * action.
 */
function nameOf(item: HomeItem, index: number, count: number): string {
  const place = `${index + 1} of ${count}`;
  return [featureOf(item).title, actionLabelOf(item), place].filter(Boolean).join(', ');
}

interface FullBannerCardProps {
  item: HomeItem;
  index: number;
  /**
   * Follows the rounded index from React and not the moving `page`, so touches change over from
   * one card to the next as a whole.
   */
  isActive: boolean;
  itemCount: number;
  layout: FeatureCarouselLayout;
  page: SharedValue<number>;
  onPress?: ItemPress;
}

const FullBannerCard = memo(function FullBannerCard({
  item,
  index,
  isActive,
  itemCount,
  layout: { cardWidth, cardHeight, stride },
  page,
  onPress,
}: FullBannerCardProps) {
  const isMotionReduced = useReducedMotion();
  const motion = useAnimatedStyle(() => {
    const position = getCircularCarouselPosition(index, page.get(), itemCount);
    // Runs from 0 in the centre to 1 a full stride away and stays there for cards further out.
    // With reduced motion it is held at 0: cards still slide, but keep full opacity, size and
    // height.
    const distance = isMotionReduced ? 0 : Math.min(Math.abs(position), 1);
    // Halfway out, at a distance of 0.5, a card has opacity 0.86 and scale 0.98 and is lowered by
    // half of `INACTIVE_TRANSLATE_Y`. `translateX` comes before `scale` so that the stride is not
    // shrunk too, which would pull the neighbours inwards.
    return {
      opacity: 1 - (1 - INACTIVE_OPACITY) * distance,
      transform: [
        { translateX: position * stride },
        { scale: 1 - (1 - INACTIVE_SCALE) * distance },
        { translateY: INACTIVE_TRANSLATE_Y * distance },
      ],
    };
  });

  return (
    <Animated.View
      aria-hidden={!isActive}
      pointerEvents={isActive ? 'auto' : 'none'}
      style={[styles.card, motion]}
    >
      <FeatureCard
        item={item}
        {...featureOf(item)}
        width={cardWidth}
        height={cardHeight}
        onPress={onPress}
      />
    </Animated.View>
  );
});

const styles = StyleSheet.create({ card: { position: 'absolute' } });
