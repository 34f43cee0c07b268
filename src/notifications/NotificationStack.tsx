/*
 * Shows the banners of the store as a pile of cards and can take them away as a group. Tapping a
 * card reports the tap, empties the store and opens the chat; an upward fling, or six seconds
 * without a change, starts a fly-out whose end empties the store. A ref says whether the fly-out
 * is running: it keeps a second start out, and a change that leaves banners in the store lowers it
 * and puts the pile back.
 */
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Directions, Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useAnimationCleanup } from '@/components/motion/animated';
import { V } from '@/platform/display/scaling';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { spacing } from '@/theme/theme';
import { type NotificationBanner, useNotificationBannerStore } from './bannerStore';
import { NotificationCard } from './NotificationCard';

const PILE_TOP = V(8);
const PILE_HEIGHT = V(100);
/** Below the status bar. Whatever else has to be read at the top stands under it. */
export const BANNERS_END = PILE_TOP + PILE_HEIGHT;

const SHOWN_FOR_MS = 6000;
const FLY_OUT_OFFSET = -150;
const FLY_OUT = { duration: 250, easing: Easing.bezier(0.4, 0, 1, 1) };
const FLY_OUT_FADE = { duration: 175, easing: Easing.in(Easing.quad) };

/** The banners for answers in other chats: a pile under the status bar, over every screen. */
export function NotificationStack({ onOpen }: { onOpen: (item: NotificationBanner) => void }) {
  const items = useNotificationBannerStore((state) => state.items);
  const dismiss = useNotificationBannerStore((state) => state.dismiss);
  const { top } = useSafeAreaInsets();
  const { flyOut, motion } = useFlyOut(items);

  const openChat = (item: NotificationBanner) => {
    trackEvent(ANALYTICS_EVENTS.IN_APP_NOTIFICATION_CLICKED, { bot_id: item.botId });
    useNotificationBannerStore.getState().clear();
    onOpen(item);
  };

  // Stands after the hooks, which must run in the same order in every render. The component stays
  // mounted when the pile is empty, so the state of the fly-out outlives the cards.
  if (items.length === 0) return null;
  const flingUp = Gesture.Fling()
    .direction(Directions.UP)
    .onStart(() => scheduleOnRN(flyOut));
  // With box-none the pile's own area takes no touches, so those that miss a card can reach the
  // screen below.
  return (
    <GestureDetector gesture={flingUp}>
      <Animated.View
        aria-live="polite"
        pointerEvents="box-none"
        style={[styles.pile, { top: top + PILE_TOP }, motion]}
      >
        {items.map((item, index) => (
          <NotificationCard
            key={item.id}
            item={item}
            index={index}
            isTopCard={index === 0}
            onDismiss={dismiss}
            onPress={openChat}
          />
        ))}
      </Animated.View>
    </GestureDetector>
  );
}

/** Clears the pile a while after its last change; whatever arrives meanwhile brings it back. */
function useFlyOut(items: readonly NotificationBanner[]) {
  const offset = useSharedValue(0);
  const opacity = useSharedValue(1);
  useAnimationCleanup(offset, opacity);
  const isFlyingOut = useRef(false);

  const finish = useCallback(() => {
    // The end of the fade is reported from the UI thread with a delay. If a banner came in
    // between, the flag is already down and the new pile must not be cleared.
    if (isFlyingOut.current) useNotificationBannerStore.getState().clear();
  }, []);
  const flyOut = useCallback(() => {
    if (isFlyingOut.current) return;
    isFlyingOut.current = true;
    offset.set(withTiming(FLY_OUT_OFFSET, FLY_OUT));
    opacity.set(
      withTiming(0, FLY_OUT_FADE, (isFinished) => {
        if (isFinished) scheduleOnRN(finish);
      }),
    );
  }, [finish, offset, opacity]);

  // After a fly-out has emptied the store, the flag is still up and the pile still stands at -150
  // with opacity 0. The next banner finds it so and resets the values, before the paint because
  // this is a layout effect.
  useLayoutEffect(() => {
    if (items.length === 0 || !isFlyingOut.current) return;
    isFlyingOut.current = false;
    offset.set(0);
    opacity.set(1);
  }, [items, offset, opacity]);

  // A new items array restarts the 6000 ms, after a dismissal too. Dismissing an unknown id leaves
  // the array in the store as it is, and the timer runs on.
  useEffect(() => {
    if (items.length === 0) return;
    const timer = setTimeout(flyOut, SHOWN_FOR_MS);
    return () => clearTimeout(timer);
  }, [items, flyOut]);

  const motion = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));
  return { flyOut, motion };
}

const styles = StyleSheet.create({
  pile: {
    position: 'absolute',
    left: spacing.md,
    right: spacing.md,
    height: PILE_HEIGHT,
    zIndex: 1001,
  },
});
