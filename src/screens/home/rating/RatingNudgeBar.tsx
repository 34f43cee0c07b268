/*
 * Shows a card with a title, five stars and a close button while the nudge store says it is
 * visible. The store supplies the title and the event name, and a press on a star goes through the
 * useRating hook, which sends the rating, starts a close timer and makes the pressed star play its
 * animation. Whichever comes first, the end of the animation or the timer, shows the thanks and
 * hides the bar through the store. The close button hides it directly, with its own analytics
 * event and no thanks.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { Icon } from '@/components/icons/Icon';
import { BottomBar } from '@/components/layout/BottomBar';
import { useTimer } from '@/components/lifecycle/useTimer';
import { useEntrySlide } from '@/components/motion/animated';
import { LottieStar } from '@/components/ratingStars/LottieStar';
import { LOTTIE_SOURCES } from '@/components/ratingStars/ratingAnimations';
import { starsName } from '@/components/ratingStars/starsName';
import { Text } from '@/components/text/Text';
import { useTabBarVisibility } from '@/navigation/tabBarVisibility';
import { linesFor, S } from '@/platform/display/scaling';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { apiService } from '@/services/api/apiService';
import { emitToastEvent } from '@/services/appEvents';
import { logError } from '@/services/crashReporting';
import { askForStoreReview } from '@/services/rating/askForStoreReview';
import { useRatingNudgeStore } from '@/services/rating/ratingNudgeStore';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { clamp } from '@/values/clamp';

interface RatingNudgeBarProps {
  bottomOffset: number;
  /** How far the bar follows the tab bar down. */
  collapseDistance: number;
}

const STARS = [1, 2, 3, 4, 5];
const STAR_DIMENSION = S(18);
/**
 * The animation is drawn about a fifth larger than the plain star: a star of 18 gives 21.96,
 * rounded to 22.
 */
const LOTTIE_DIMENSION = Math.round(STAR_DIMENSION * 1.22);
/**
 * Counted from the press on a star, not from the moment the bar appears.
 */
const CLOSE_DELAY_MS = 2500;
const THANKS = { message: 'Thank you for the feedback!', durationMs: 2000 };

/** Asks for one to five stars, just above the tab bar. */
export function RatingNudgeBar({ bottomOffset, collapseDistance }: RatingNudgeBarProps) {
  const visible = useRatingNudgeStore((state) => state.visible);
  const title = useRatingNudgeStore((state) => state.title);
  const event = useRatingNudgeStore((state) => state.event);
  const dismissSession = useRatingNudgeStore((state) => state.dismissSession);
  const { rating, rate, finish } = useRating(visible, event);

  const { chromeProgress } = useTabBarVisibility();
  // The progress is clamped, so an overshoot cannot carry the bar too far: with a distance of 60,
  // a progress of 0.5 moves it down by 30, and 1.2 still by 60.
  const collapseStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: clamp(chromeProgress.get(), 0, 1) * collapseDistance }],
  }));
  const { style: entryStyle } = useEntrySlide(260, 16);

  // This has to stay below all the hooks, since React needs the same hooks to run in each render,
  // shown or not.
  if (!visible) return null;

  const dismiss = () => {
    trackEvent(ANALYTICS_EVENTS.RATING_NUDGE_DISMISSED, { event });
    dismissSession();
  };

  return (
    <BottomBar pointerEvents="box-none" standsOn={bottomOffset} style={styles.place}>
      <Animated.View pointerEvents="box-none" style={collapseStyle}>
        <Animated.View style={[styles.card, entryStyle]}>
          <Text style={styles.title} numberOfLines={linesFor(2)}>
            {title}
          </Text>
          <View role="group" aria-label="Rate the app" style={styles.stars}>
            {STARS.map((star) => {
              // With a rating of 3, star 3 gets the animation, 1 and 2 turn yellow, and 4 and 5
              // stay grey. Before a rating the value is 0, which matches no star.
              const lottieSource = star === rating ? LOTTIE_SOURCES[star] : undefined;
              return (
                <Pressable
                  key={star}
                  activeOpacity={0.7}
                  aria-label={`Rate ${starsName(star)}`}
                  aria-selected={star === rating}
                  hitSlop={{ top: 8, bottom: 8, left: 2, right: 2 }}
                  testID={`rating_nudge_star_${star}`}
                  onPress={() => rate(star)}
                >
                  {lottieSource ? (
                    <LottieStar
                      isActive
                      lottieSource={lottieSource}
                      starSize={STAR_DIMENSION}
                      lottieSize={LOTTIE_DIMENSION}
                      onAnimationFinish={finish}
                    />
                  ) : (
                    <Icon
                      name="star"
                      size={STAR_DIMENSION}
                      color={star < rating ? palette.yellow[500] : palette.neutral[600]}
                    />
                  )}
                </Pressable>
              );
            })}
          </View>
          <CloseIcon size={20} testID="rating_nudge_close" style={styles.close} onPress={dismiss} />
        </Animated.View>
      </Animated.View>
    </BottomBar>
  );
}

/** One rating for each showing, and the close that follows it. */
function useRating(visible: boolean, event: string) {
  // Zero means that no star has been chosen.
  const [rating, setRating] = useState(0);
  // A ref and not state, because a second press can arrive before the next render and must already
  // see the change.
  const hasRated = useRef(false);
  // The timer and the animation can both call finish; this lets only the first call of a showing
  // through.
  const hasFinished = useRef(false);
  const closeTimer = useTimer();

  // Begins a new showing when the bar appears or when its event changes while it is visible.
  // Nothing is reset on hiding, so the old rating stays in place until the next showing.
  useEffect(() => {
    if (!visible) return;
    trackEvent(ANALYTICS_EVENTS.RATING_NUDGE_VIEWED, { event });
    setRating(0);
    hasRated.current = false;
    hasFinished.current = false;
  }, [visible, event]);

  // Stops the timer so that it does not fire after the animation has already ended the showing.
  // When the timer itself is the caller, the animation's later call stops at the guard.
  const finish = () => {
    if (hasFinished.current) return;
    hasFinished.current = true;
    closeTimer.stop();
    emitToastEvent(THANKS);
    useRatingNudgeStore.getState().dismissSession();
  };

  const rate = (star: number) => {
    // Set before anything else happens, so one showing sends at most one rating; a change of mind
    // is not taken.
    if (hasRated.current) return;
    hasRated.current = true;
    setRating(star);
    trackEvent(ANALYTICS_EVENTS.RATING_NUDGE_SUBMITTED, { rating: star, event });
    // Not awaited: the thanks and the close do not depend on the request. The submitted flag is
    // stored only after success, and a failure is logged without telling the user.
    apiService
      .submitAppRating(star, event)
      .then(() => useRatingNudgeStore.getState().persistSubmitted())
      .catch((error) => logError(error));
    // Only the highest rating, 5, leads on to the store review.
    if (star === STARS.length) void askForStoreReview('rating_nudge');
    // Closes the bar even if the animation never reports its end.
    closeTimer.start(CLOSE_DELAY_MS, finish);
  };

  return { rating, rate, finish };
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: S(12), right: S(12), bottom: 0 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: S(10),
    paddingLeft: S(18),
    paddingRight: S(12),
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: 999,
    backgroundColor: palette.ctaBackground,
    ...theme.shadows.md,
  },
  title: {
    ...typographyTokens.body2Strong,
    flex: 1,
    // A browser would not shrink it below its longest word, and push the stars out of the card.
    minWidth: 0,
    marginRight: S(8),
    color: theme.colors.text,
  },
  stars: { flexDirection: 'row', alignItems: 'center', gap: S(2) },
  close: { marginLeft: S(6) },
});
