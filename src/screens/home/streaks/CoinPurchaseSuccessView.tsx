/*
 * Fills the screen with a celebration of coins received, optionally with a streak below them. It
 * ends through the button, the back action or a timer, which share one `goOn` that lets the first
 * of them through. Sizes are worked out from the window: the constants at the bottom add up the
 * height of everything but the coin, and `useFit` gives the coin what is left. Whoever changes a
 * margin or a text style here has to keep that sum in step.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties, cubicBezier } from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { useLayer } from '@/components/dialogs/useLayer';
import { CoinIcon } from '@/components/icons/CoinIcon';
import { useRibbonTop } from '@/components/layout/bottomEdge';
import { useWindowHeight } from '@/components/layout/useWindowHeight';
import { useLatest } from '@/components/lifecycle/useLatest';
import { useEntryFade } from '@/components/motion/animated';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { forText, M, S, V } from '@/platform/display/scaling';
import { playCoinSound } from '@/screens/home/prompts/coinSound';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { FontFamily, typographyTokens } from '@/theme/typography';
import { clamp } from '@/values/clamp';
import { LightRays } from './LightRays';
import type { CelebrationCoinInfo, StreakCelebrationInfo } from './paymentSuccessOverlayStore';
import { STREAK_COUNT_HEIGHT, StreakCount } from './StreakCount';
import { StreakFlame } from './StreakFlame';

interface CoinPurchaseSuccessViewProps {
  info: CelebrationCoinInfo;
  /** Called once. */
  onContinue: () => void;
  /**
   * In milliseconds, and without effect when `autoContinue` is false.
   */
  autoContinueMs?: number;
  autoContinue?: boolean;
  /** Absent, it shows while the view is going to continue by itself. */
  showCountdown?: boolean;
  /**
   * Brings its own title, subtitle and button label; without it the view says "You Got", "Coins"
   * and "Continue".
   */
  streak?: StreakCelebrationInfo | null;
}

/** Celebrates credited coins, and the streak that earned them. */
export function CoinPurchaseSuccessView({
  info: { coins, bonusCoins, newTotalBalance },
  onContinue,
  autoContinueMs = 3000,
  autoContinue = true,
  showCountdown = autoContinue,
  streak = null,
}: CoinPurchaseSuccessViewProps) {
  const view = useRef<View>(null);
  const { style: fade } = useEntryFade();
  // Null stands for no timer, and the view then waits for the reader.
  const { goOn, secondsLeft } = useContinuation(onContinue, autoContinue ? autoContinueMs : null);
  const { coinSize, fitting } = useFit();
  const title = streak?.title ?? 'You Got';
  const subTitle = streak?.subTitle ?? 'Coins';

  // Runs on mount alone, so new amounts in the props make no second sound.
  useEffect(playCoinSound, []);
  // Going back counts as continuing, so the caller hears of it in the same way as of a press.
  useLayer(true, { onBack: goOn, view });

  return (
    <Animated.View
      ref={view}
      role="dialog"
      aria-modal
      aria-label={`${title} ${coins} ${subTitle}`}
      tabIndex={-1}
      style={[styles.view, fade]}
    >
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <View style={styles.rays}>
        <LightRays height={S(400)} />
      </View>
      <View style={[styles.content, fitting]}>
        <View style={styles.coins}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.amount}>{coins}</Text>
          {bonusCoins > 0 && <Text style={styles.bonus}>{`(Bonus +${bonusCoins})`}</Text>}
          <Text style={styles.title}>{subTitle}</Text>
          <Animated.View style={[styles.coin, POPPING_UP]}>
            <CoinIcon size={coinSize} />
          </Animated.View>
        </View>

        {streak && (
          <View style={styles.streak}>
            <StreakFlame size={STREAK_FLAME_SIZE} />
            <View style={styles.count}>
              <StreakCount value={String(streak.streakCount)} />
            </View>
            <Text style={styles.caption}>{streak.streakLabel}</Text>
          </View>
        )}

        {newTotalBalance !== undefined && (
          <View style={styles.total}>
            <CoinIcon size={S(16)} />
            <Text style={styles.totalText}>{newTotalBalance}</Text>
          </View>
        )}

        <View style={styles.footer}>
          {showCountdown && <Text style={styles.countdown}>{`${secondsLeft}sec..`}</Text>}
          <Pressable activeOpacity={0.7} hitSlop={S(8)} onPress={goOn}>
            <Text style={styles.action}>{streak?.ctaLabel ?? 'Continue'}</Text>
          </Pressable>
        </View>
      </View>
    </Animated.View>
  );
}

/** In a low window the coin is smaller, and in a very low one everything is. */
function useFit() {
  // Leaves out the part of the window that `useRibbonTop` reports.
  const height = useWindowHeight() - useRibbonTop();
  // The coin's height is its width times the aspect, so the free height is divided by it. If the
  // rest needs 500, a height of 650 leaves 150 and a width of 137.5. The result is kept between
  // the smallest and the full size.
  const coinSize = clamp((height - HEIGHT_WITHOUT_COIN) / COIN_ASPECT, SMALLEST_COIN, COIN_SIZE);
  // Below 1 just when even the smallest coin does not fit. With a rest of 500 and a coin 60 wide,
  // 565.5 is needed; a height of 500 gives a scale of about 0.88.
  const scale = Math.min(1, height / (HEIGHT_WITHOUT_COIN + coinSize * COIN_ASPECT));
  // Made larger by as much as the scale makes it smaller, so that the content still fills the
  // window: at 0.8 it is laid out 125% wide and drawn at 100%.
  const width = `${100 / scale}%` as const;
  return { coinSize, fitting: { width, height: height / scale, transform: [{ scale }] } };
}

/** The button and the timer may both call `goOn`; only the first call counts. */
function useContinuation(onContinue: () => void, delayMs: number | null) {
  // The callback is read when it is called, so a new `onContinue` from the parent need not be a
  // dependency of the timer.
  const latestOnContinue = useLatest(onContinue);
  const hasContinued = useRef(false);
  const [secondsLeft, setSecondsLeft] = useState(0);

  const goOn = useCallback(() => {
    if (hasContinued.current) return;
    // Set before the callback runs, so a call of `goOn` from within it is ignored too.
    hasContinued.current = true;
    latestOnContinue.current();
  }, [latestOnContinue]);

  // Runs on mount and again when the delay changes, which opens the way for one more continuation
  // and starts a new timer.
  useEffect(() => {
    hasContinued.current = false;
    if (delayMs === null) return;
    // Rounded up, so that 2500 ms starts at 3 and the display does not begin below the time left.
    setSecondsLeft(Math.ceil(delayMs / 1000));
    const end = setTimeout(goOn, delayMs);
    // Serves the display alone; the timeout above decides when to go on. The count stops at 0,
    // should a tick come late.
    const countdown = setInterval(() => setSecondsLeft((left) => Math.max(0, left - 1)), 1000);
    // Without this the timer would still call `goOn` after the view has been closed.
    return () => {
      clearTimeout(end);
      clearInterval(countdown);
    };
  }, [delayMs, goOn]);

  return { goOn, secondsLeft };
}

/**
 * The coin grows from half its size. The curve's second value, 1.6, lies above 1, so it swells a
 * little past full size before it settles.
 */
const POPPING_UP: CSSAnimationProperties = {
  animationName: { from: { transform: [{ scale: 0.5 }] }, to: { transform: [{ scale: 1 }] } },
  animationDuration: 450,
  animationTimingFunction: cubicBezier(0.3, 1.6, 0.5, 1),
};

const GRADIENT_TOP = '#362F00';
const GRADIENT_BOTTOM = '#121212';
const GOLD = '#F5C535';
const COIN_SIZE = S(180);
const SMALLEST_COIN = S(60);
/** A coin is a little taller than wide. */
const COIN_ASPECT = 60 / 55;
const STREAK_FLAME_SIZE = S(100);
/**
 * Used twice, in the height sum and as room kept free under the streak, so the two cannot drift
 * apart.
 */
const ACTION_HEIGHT = forText(typographyTokens.heading2.lineHeight);
/**
 * How far the count is drawn up over the flame. It is a negative margin in the styles and is
 * therefore subtracted in the sum below.
 */
const COUNT_OVERLAP = S(50);
const CAPTION_HEIGHT = M(18);
/**
 * Adds up, from top to bottom, the upper margin, the title, amount and subtitle, the gap above the
 * coin, the streak and the footer. The streak is included even when there is none, so the coin has
 * the same size either way.
 */
const HEIGHT_WITHOUT_COIN =
  V(40) +
  forText(2 * typographyTokens.heading1.lineHeight + typographyTokens.display1.lineHeight) +
  spacing.xl +
  (STREAK_FLAME_SIZE - COUNT_OVERLAP + STREAK_COUNT_HEIGHT + V(5) + forText(CAPTION_HEIGHT)) +
  (spacing.md + ACTION_HEIGHT + spacing.xl);

/**
 * `content` is scaled from its top left corner, because the enlarged box of `useFit` starts there
 * and would be shifted if it shrank towards its centre. The footer is placed absolutely and takes
 * no room, so `streak` keeps its height free with padding.
 */
const styles = StyleSheet.create({
  view: {
    flex: 1,
    ...NO_FOCUS_RING,
    ...gradientBackground(`linear-gradient(${GRADIENT_TOP}, ${GRADIENT_BOTTOM})`),
  },
  content: { transformOrigin: 'top left' },
  rays: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  coins: { alignItems: 'center', marginTop: V(40) },
  title: { ...typographyTokens.heading1, color: palette.white },
  amount: { ...typographyTokens.display1, color: GOLD },
  bonus: { ...typographyTokens.heading1, color: GOLD },
  coin: { marginTop: spacing.xl },
  streak: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: spacing.xl + ACTION_HEIGHT,
  },
  count: { marginTop: -COUNT_OVERLAP },
  caption: {
    ...typographyTokens.body3Strong,
    lineHeight: CAPTION_HEIGHT,
    letterSpacing: S(2.5),
    marginTop: V(5),
    color: palette.neutral[500],
  },
  total: {
    position: 'absolute',
    top: V(40),
    right: spacing.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderRadius: S(14),
    backgroundColor: palette.background,
  },
  totalText: {
    fontFamily: FontFamily.basierCircle.semiBold,
    fontSize: M(13),
    color: palette.white,
  },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: spacing.xl,
    alignItems: 'center',
  },
  countdown: { ...typographyTokens.body1, color: palette.neutral[600] },
  action: { ...typographyTokens.heading2, textAlign: 'center', color: palette.white },
});
