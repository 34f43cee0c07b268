/*
 * Draws the lower part of a story: who it is about, the way into the chat and the description.
 * Whether the chat bar shows, and in which look, is decided by the story's state and arrives as
 * `callToAction`. This component adds the bar's entrance, a short fade and rise driven by one
 * shared value.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { ExpandableText } from '@/components/text/ExpandableText';
import { Text } from '@/components/text/Text';
import type { RouteBot } from '@/navigation/routes';
import { linesFor, S } from '@/platform/display/scaling';
import { ChatBar } from '@/screens/discover/ChatBar';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { FontFamily, typographyTokens } from '@/theme/typography';
import { CTA_ENTRANCE_MS } from './storyFlowConstants';
import type { callToActionOf } from './storyMachine';

interface StoryFooterProps {
  bot: RouteBot;
  description?: string | null;
  /**
   * Derived from the function that makes the value, so a look renamed or removed there breaks the
   * comparisons below at compile time.
   */
  callToAction: ReturnType<typeof callToActionOf>;
  onStartTalking: () => void;
}

const ENTRANCE = { duration: CTA_ENTRANCE_MS, easing: Easing.out(Easing.cubic) };
/**
 * How far below its place the bar starts. With the entrance at 0 it is 8 down and transparent, at
 * 0.5 it is 4 down and half visible, and at 1 it is in place.
 */
const RISE = 8;

export function StoryFooter({ bot, description, callToAction, onStartTalking }: StoryFooterProps) {
  // "dark" and "primary" both count as shown. A change between them leaves this value as it was,
  // so the effect does not run again and the bar just changes its look.
  const isShown = callToAction !== 'hidden';
  // It never goes back, so only the first showing moves.
  const entrance = useSharedValue(0);
  // If a step back hides the bar, it is unmounted but the shared value stays. On its return the
  // timing runs from 1 to 1, and the bar is simply there.
  useEffect(() => {
    if (isShown) entrance.set(withTiming(1, ENTRANCE));
  }, [isShown, entrance]);
  const entering = useAnimatedStyle(() => ({
    opacity: entrance.get(),
    transform: [{ translateY: RISE * (1 - entrance.get()) }],
  }));

  return (
    <View style={styles.footer}>
      <View style={styles.bot}>
        <View style={styles.avatar}>
          <OptimizedImage uri={bot.avatar || bot.image} style={StyleSheet.absoluteFill} />
        </View>
        <Text numberOfLines={linesFor(1)} style={styles.name}>
          {bot.name || 'Bot'}
        </Text>
      </View>
      {isShown && (
        <Animated.View style={entering}>
          <ChatBar
            label="Start Talking"
            isPrimary={callToAction === 'primary'}
            onPress={onStartTalking}
          />
        </Animated.View>
      )}
      {description ? (
        <ExpandableText
          text={description}
          collapsedLength={75}
          style={styles.description}
          linkStyle={styles.link}
        />
      ) : null}
    </View>
  );
}

/**
 * With `box-none` the footer itself takes no touches, so a tap between its children reaches the
 * zones beneath. The row with the bot is closed to touches altogether, while the chat bar and the
 * description keep theirs.
 */
const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: S(8),
    right: S(8),
    bottom: S(20),
    gap: S(8),
    pointerEvents: 'box-none',
  },
  bot: { flexDirection: 'row', alignItems: 'center', gap: S(8), pointerEvents: 'none' },
  avatar: {
    width: S(45),
    height: S(45),
    margin: S(2.5),
    overflow: 'hidden',
    borderRadius: S(22.5),
    backgroundColor: theme.colors.gray,
  },
  name: {
    maxWidth: '80%',
    color: palette.white,
    fontFamily: FontFamily.basierCircle.medium,
    fontSize: theme.typography.fontSize.lg,
  },
  description: { ...typographyTokens.body3, color: palette.neutral[100] },
  link: { fontFamily: FontFamily.basierCircle.semiBold, color: palette.white },
});
