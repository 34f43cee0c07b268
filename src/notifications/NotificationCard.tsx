/*
 * Draws one banner of a pile and animates its life: it drops in from above while fading in,
 * follows a sideways drag, and leaves to one side. Three shared values hold the motion, and the
 * animated style adds the place in the pile to them. A long swipe and the close button end in the
 * same function, which starts the exit; the parent is told when the fade has finished. Gesture
 * callbacks run on the UI thread, so they hand that call over to the React Native thread.
 */
import { memo, useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { useAnimationCleanup } from '@/components/motion/animated';
import { Text } from '@/components/text/Text';
import { linesFor, S, V, windowWidth } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import type { NotificationBanner } from './bannerStore';

interface NotificationCardProps {
  item: NotificationBanner;
  /** 0 is the newest, which lies on top. */
  index: number;
  isTopCard: boolean;
  /** Called when the card has left. */
  onDismiss: (id: string) => void;
  onPress: (item: NotificationBanner) => void;
}

const ENTRANCE_OFFSET = -100;
const ENTRANCE = { duration: 350, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };
const ENTRANCE_FADE = { duration: 210 };
const EXIT = { duration: 200, easing: Easing.bezier(0.4, 0, 1, 1) };
/**
 * Shorter than the slide of 200 ms, and the dismissal hangs on this fade: onDismiss is called
 * about 140 ms after the exit starts, with the slide still under way.
 */
const EXIT_FADE = { duration: 140, easing: Easing.in(Easing.quad) };
const RETURN = { duration: 150, easing: Easing.out(Easing.cubic) };

/** So deep in the pile, the card above no longer covers the texts. */
const FIRST_BARE_INDEX = 2;

/** A shorter drag lets the card return. */
const SWIPE_DISTANCE = S(60);
/** Leaves taps to the card, and flings to the pile. */
const DRAG_START = 8;

/** One banner; the top one can be swiped away to either side. */
export const NotificationCard = memo(function NotificationCard({
  item,
  index,
  isTopCard,
  onDismiss,
  onPress,
}: NotificationCardProps) {
  const offsetX = useSharedValue(0);
  const offsetY = useSharedValue(ENTRANCE_OFFSET);
  const opacity = useSharedValue(0);
  useAnimationCleanup(offsetX, offsetY, opacity);

  // Shared values keep their identity, so this runs on mount and not when the index changes: a
  // card that moves down the pile does not drop in again.
  useEffect(() => {
    offsetY.set(withTiming(0, ENTRANCE));
    opacity.set(withTiming(1, ENTRANCE_FADE));
  }, [offsetY, opacity]);

  const isLeaving = useRef(false);
  const { id, botName, botAvatar, lastMessage } = item;
  const leave = useCallback(
    (side: -1 | 1) => {
      // A second tap on close, or a tap after a swipe, would otherwise restart the exit. A ref
      // holds the flag because it has to count at once, without a render.
      if (isLeaving.current) return;
      isLeaving.current = true;
      offsetX.set(withTiming(side * windowWidth, EXIT));
      opacity.set(
        withTiming(0, EXIT_FADE, (isFinished) => {
          // A fade that is cancelled or replaced reports false, and then no dismissal is sent.
          if (isFinished) scheduleOnRN(onDismiss, id);
        }),
      );
    },
    [id, onDismiss, offsetX, opacity],
  );

  const drag = Gesture.Pan()
    .enabled(isTopCard)
    .activeOffsetX([-DRAG_START, DRAG_START])
    .onUpdate(({ translationX }) => {
      offsetX.set(translationX);
    })
    .onEnd(({ translationX }) => {
      // The comparison is strict, so a drag of exactly S(60) returns. One of -S(70) gives side -1,
      // and the card runs on from where it is to -windowWidth.
      if (Math.abs(translationX) > SWIPE_DISTANCE) scheduleOnRN(leave, translationX < 0 ? -1 : 1);
      else offsetX.set(withTiming(0, RETURN));
    });

  // With index 2 and the entrance over, the card has opacity 0.6, lies V(16) lower and has scale
  // 0.96. The index is applied directly, so a change of place shows without a transition.
  const motion = useAnimatedStyle(
    () => ({
      opacity: opacity.get() * (1 - 0.2 * index),
      transform: [
        { translateX: offsetX.get() },
        { translateY: offsetY.get() + index * V(8) },
        { scale: 1 - 0.02 * index },
      ],
    }),
    [index],
  );

  // Later siblings are drawn over earlier ones, so the falling zIndex is what puts index 0 on top.
  // The initial lies under the image and shows until a picture covers it.
  return (
    <GestureDetector gesture={drag}>
      <Animated.View
        testID="notification_card"
        style={[styles.card, { zIndex: 100 - index }, motion]}
      >
        <Pressable
          aria-label={`${botName}: ${lastMessage}`}
          accessibilityHint="Opens the chat"
          onPress={() => onPress(item)}
          style={[styles.content, index >= FIRST_BARE_INDEX && styles.bare]}
        >
          <View style={styles.avatar}>
            <Text style={styles.initial}>{botName.slice(0, 1)}</Text>
            <OptimizedImage uri={botAvatar} style={StyleSheet.absoluteFill} />
          </View>
          <View style={styles.texts}>
            <Text numberOfLines={linesFor(1)} style={styles.name}>
              {botName}
            </Text>
            <Text numberOfLines={1} style={styles.message}>
              {lastMessage}
            </Text>
          </View>
        </Pressable>
        <Pressable
          aria-label="Dismiss notification"
          hitSlop={8}
          onPress={() => leave(1)}
          style={styles.close}
        >
          <Icon name="close" size={theme.iconSizes[10]} color={palette.error[500]} />
        </Pressable>
      </Animated.View>
    </GestureDetector>
  );
});

/**
 * Cards are absolute, so they overlap and take their height from their content. The bare style
 * hides by opacity, which keeps avatar and texts in the layout and with them the height.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: S(16),
    borderWidth: 1,
    borderColor: palette.ctaOutlineBorder,
    backgroundColor: palette.floatingMenuSurface,
    ...theme.shadows.xl,
  },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(12),
    padding: S(12),
    paddingRight: S(8),
  },
  bare: { opacity: 0 },
  avatar: {
    width: S(40),
    height: S(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: S(20),
    overflow: 'hidden',
    backgroundColor: palette.ctaBackground,
  },
  initial: { ...typographyTokens.heading3, color: palette.neutral[300] },
  texts: { flex: 1 },
  name: { ...typographyTokens.heading3, color: palette.white },
  message: { ...typographyTokens.body2, color: palette.neutral[300] },
  close: {
    width: S(24),
    height: S(24),
    marginRight: S(12),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: S(12),
    backgroundColor: palette.ctaBackground,
  },
});
