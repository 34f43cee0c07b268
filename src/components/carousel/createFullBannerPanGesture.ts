import { Gesture } from 'react-native-gesture-handler';
import { cancelAnimation, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getCarouselSnapPage, getCarouselSnapVelocity } from './carouselMath';

interface PanInputs {
  page: SharedValue<number>;
  gestureStartPage: SharedValue<number>;
  /** The finger's travel before the pan began, by which the cards must not jump. */
  gestureOffsetX: SharedValue<number>;
  gestureCompleted: SharedValue<boolean>;
  isInteracting?: SharedValue<boolean>;
  stride: number;
  /** How far a finger travels before it is a swipe, or a scroll. */
  slack?: number;
  onBegin: () => void;
  /** A worklet. The velocity is in pages a second. */
  settleToPage: (target: number, velocity: number) => void;
}

/** Lets the page follow a finger. Every touch ends with a settle, one that never panned too. */
export function createFullBannerPanGesture({
  page,
  gestureStartPage,
  gestureOffsetX,
  gestureCompleted,
  isInteracting,
  stride,
  slack = 12,
  onBegin,
  settleToPage,
}: PanInputs) {
  const takeHold = (translationX: number) => {
    'worklet';
    cancelAnimation(page);
    gestureStartPage.set(page.get());
    gestureOffsetX.set(translationX);
  };

  return Gesture.Pan()
    .activeOffsetX([-slack, slack])
    .failOffsetY([-slack, slack])
    .onBegin(() => {
      'worklet';
      isInteracting?.set(true);
      takeHold(0);
      gestureCompleted.set(false);
      scheduleOnRN(onBegin);
    })
    .onStart(({ translationX }) => {
      'worklet';
      takeHold(translationX);
    })
    .onUpdate(({ translationX }) => {
      'worklet';
      page.set(gestureStartPage.get() - (translationX - gestureOffsetX.get()) / stride);
    })
    .onEnd(({ translationX, velocityX }) => {
      'worklet';
      gestureCompleted.set(true);
      const travel = translationX - gestureOffsetX.get();
      settleToPage(
        getCarouselSnapPage(gestureStartPage.get(), travel, velocityX, stride),
        getCarouselSnapVelocity(velocityX, stride),
      );
    })
    .onFinalize(() => {
      'worklet';
      isInteracting?.set(false);
      if (!gestureCompleted.get()) settleToPage(Math.round(page.get()), 0);
    });
}
