/*
 * Shows the store's current toast over the chat and takes it through its life: fade in, stay, fade
 * out, then removal from the store. A tap or a swipe up does not remove it directly but starts the
 * fade-out early, and the timer of that phase does the rest. Leaving the screen cuts this short
 * and removes it at once.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { useAnimationCleanup } from '@/components/motion/animated';
import { Text } from '@/components/text/Text';
import { useNotificationBannerStore } from '@/notifications/bannerStore';
import { BANNERS_END } from '@/notifications/NotificationStack';
import { M, S, V } from '@/platform/display/scaling';
import { CHAT_HEADER_HEIGHT } from '@/theme/layout';
import { type ChatToast, useChatToastStore } from '../chatToastStore';

const FADE_IN_MS = 220;
/**
 * Counted from the start of the fade-in, so a toast left alone stands at full opacity for 2500 -
 * 220 = 2280 ms and is dismissed after 2500 + 180 = 2680 ms.
 */
const STAYS_MS = 2500;
const FADE_OUT_MS = 180;
const SWIPE_DISTANCE = V(20);

/** The notice at the top of the chat in front. */
export function ChatResponseToast() {
  const toast = useChatToastStore((state) => state.current);
  const isFocused = useIsFocused();
  // The key gives a new toast a fresh item with its own timer, opacity and leaving flag. Losing
  // focus unmounts the item, and its cleanup then dismisses the toast.
  return toast && isFocused ? <ChatResponseToastItem key={toast.id} item={toast} /> : null;
}

function ChatResponseToastItem({ item: { id, text, textColor, bgColor } }: { item: ChatToast }) {
  const dismiss = useChatToastStore((state) => state.dismiss);
  const [isLeaving, setIsLeaving] = useState(false);
  // A second tap during the fade-out sets the same value again, so the effect does not rerun and
  // the timer is not put back.
  const leave = () => setIsLeaving(true);
  // While banners are up the toast moves down to clear them. The header's height is taken off that
  // distance, as this layer starts below the header.
  const isUnderBanners = useNotificationBannerStore(({ items }) => items.length > 0);
  const opacity = useSharedValue(0);
  useAnimationCleanup(opacity);

  // Runs once for each phase. A tap at 1000 ms makes the cleanup clear the timer due at 2500 ms,
  // and the new run sets one of 180 ms in its place.
  useEffect(() => {
    opacity.set(withTiming(isLeaving ? 0 : 1, { duration: isLeaving ? FADE_OUT_MS : FADE_IN_MS }));
    const timer = isLeaving
      ? setTimeout(() => dismiss(id), FADE_OUT_MS)
      : setTimeout(() => setIsLeaving(true), STAYS_MS);
    return () => clearTimeout(timer);
  }, [isLeaving, id, dismiss, opacity]);

  // A toast that is left before its time must not show again in the next chat.
  useEffect(() => () => dismiss(id), [dismiss, id]);

  // The callback sets React state, so the gesture has to run on the JS thread and not as a
  // worklet.
  const swipe = Gesture.Pan()
    .runOnJS(true)
    .onEnd(({ translationY }) => {
      // Up is negative: a drag must end more than SWIPE_DISTANCE above its start. A shorter one,
      // or one downwards, leaves the toast as it was.
      if (translationY < -SWIPE_DISTANCE) leave();
    });
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Animated.View
      role="alert"
      pointerEvents="box-none"
      style={[styles.layer, isUnderBanners && styles.lower, fade]}
    >
      <GestureDetector gesture={swipe}>
        <Pressable
          testID="chat_response_toast"
          onPress={leave}
          style={[styles.pill, { backgroundColor: bgColor || '#1F1F1FEE' }]}
        >
          <Text numberOfLines={2} style={[styles.text, { color: textColor || '#FFFFFF' }]}>
            {text}
          </Text>
        </Pressable>
      </GestureDetector>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 50,
    alignItems: 'center',
    paddingHorizontal: S(16),
    paddingTop: V(8),
  },
  lower: { paddingTop: BANNERS_END - S(CHAT_HEADER_HEIGHT) },
  pill: { maxWidth: '92%', paddingHorizontal: S(14), paddingVertical: V(8), borderRadius: S(999) },
  text: { fontSize: M(13), lineHeight: M(18), fontWeight: '600', textAlign: 'center' },
});
