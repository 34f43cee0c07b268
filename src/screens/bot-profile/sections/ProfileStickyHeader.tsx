/*
 * Draws the bar that fades in over the page while the hero scrolls away. The scroll offset drives
 * two things apart from each other: the opacity, worked out anew in the animated style, and a gate
 * that says whether the bar takes touches. The gate is React state and changes just when the
 * offset leaves a band round the start of the reveal. Both rest on the helpers in `reveal`, so the
 * parent must pass offsets on the same scale as `scrollY`.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { setFocusable } from '@/components/dialogs/focus';
import { useHeaderMetrics } from '@/components/header/headerMetrics';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { RoundBackButton, RoundShareButton } from '../roundButtons';
import { headerTakesTouches, progressBetween } from './reveal';

interface ProfileStickyHeaderProps {
  title: string;
  scrollY: SharedValue<number>;
  revealStart: number;
  /**
   * Must lie beyond `revealStart`, since the progress is divided by the distance between the two.
   */
  revealEnd: number;
  onBack: () => void;
  onShare?: () => void;
}

/**
 * No fill of their own, as the bar behind them is already opaque once revealed.
 */
const BUTTON = { size: S(35), fill: palette.transparent };

/** Takes the place of the hero's buttons and of the title as they scroll away. */
export function ProfileStickyHeader({
  title,
  scrollY,
  revealStart,
  revealEnd,
  onBack,
  onShare,
}: ProfileStickyHeaderProps) {
  const { topInset, cardHeight } = useHeaderMetrics();
  const takesTouches = useTouchGate(scrollY, revealStart);
  const barRef = useRef<View>(null);
  // A layout effect, so the focus setting is applied before the frame with the new gate is
  // painted.
  useLayoutEffect(() => setFocusable(barRef.current, takesTouches), [takesTouches]);
  // With a reveal from 300 to 364, an offset of 332 gives an opacity of 0.5.
  const fading = useAnimatedStyle(() => ({
    opacity: progressBetween(scrollY.get(), revealStart, revealEnd),
  }));

  // The bar stays mounted even when it is invisible. While the gate is shut it is therefore hidden
  // from screen readers and lets touches through to the hero's buttons beneath.
  return (
    <View
      ref={barRef}
      testID="profile_sticky_header"
      aria-hidden={!takesTouches}
      style={[styles.place, !takesTouches && styles.untouchable]}
    >
      <Animated.View
        style={[
          styles.bar,
          { height: cardHeight, paddingTop: Math.max(0, topInset - S(10)) },
          fading,
        ]}
      >
        <RoundBackButton {...BUTTON} arrowSize={theme.iconSizes[16]} onPress={onBack} />
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {onShare && <RoundShareButton {...BUTTON} onPress={onShare} />}
      </Animated.View>
    </View>
  );
}

/**
 * Keeps the gate twice: as a shared value, which the reaction can read and write at once, and as
 * state, which renders the header. Both start as false and have to agree.
 */
function useTouchGate(scrollY: SharedValue<number>, revealStart: number): boolean {
  const [takesTouches, setTakesTouches] = useState(false);
  const gate = useSharedValue(false);
  useAnimatedReaction(
    () => scrollY.get(),
    (y) => {
      const isOpen = headerTakesTouches(y, revealStart, gate.get());
      // Most offsets change nothing, and returning here spares the React side a call for each of
      // them.
      if (isOpen === gate.get()) return;
      // Set before the state is scheduled, so the next offset is compared with the new gate even
      // if React has not rendered yet.
      gate.set(isOpen);
      scheduleOnRN(setTakesTouches, isOpen);
    },
  );
  return takesTouches;
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10, elevation: 10 },
  untouchable: { pointerEvents: 'none' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(8),
    paddingHorizontal: S(17),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: 'rgba(255,255,255,0.08)',
    backgroundColor: palette.neutral[1000],
  },
  title: { ...typographyTokens.heading3, flex: 1, color: palette.white },
});
