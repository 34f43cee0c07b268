/*
 * Joins the banner's push, its visibility and its animated styles into one object for the views.
 * The push from the state machine moves the content; a second, stiffer spring follows it to place
 * the banner itself, and the styles derive from that follower. On weaker devices the second spring
 * stays off, so the banner sits exactly at the push and its content does not fade.
 */
import { useState } from 'react';
import {
  type DerivedValue,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { useTabBarVisibility } from '@/navigation/tabBarVisibility';
import { S } from '@/platform/display/scaling';
import {
  CARD_OVERLAP,
  HEADER_MIN_TOP_PAD,
  PUSH_OVERSHOOT,
} from '@/screens/home/chrome/bannerMotion';
import { resyncTerm } from '@/screens/home/chrome/chromeResync';
import { bannerTailClip } from '@/screens/home/chrome/sceneBannerReserve';
import { getCachedDeviceTier } from '@/services/deviceTier';
import { clamp } from '@/values/clamp';
import type { StreakBannerVariant } from '../offer/variants';
import { useStreakBannerOnScreen } from './onScreen';
import { useBannerPush } from './useBannerPush';
import { useChromeResync } from './useChromeResync';
import { useSpringFollow } from './useSpringFollow';

export type StreakBannerMotion = ReturnType<typeof useStreakBanner>;

const BANNER_LANDED_HOLD_MS = 2500;

/**
 * Much stiffer than a gentle entrance needs, because it has to keep up with a push that scrolling
 * changes from frame to frame.
 */
const VISUAL_FOLLOW_SPRING = { stiffness: 800, damping: 40 };
/** Within these, the banner's tail and its room above cover what it is off by. */
const VISUAL_LAG_MAX = CARD_OVERLAP - S(2);
const VISUAL_LEAD_MAX = PUSH_OVERSHOOT;

/** In fractions of the full push. */
const CONTENT_FADE_FROM = 0.35;
const CONTENT_FADE_TO = 0.9;
const CONTENT_LIFT = 6;

/** Brings the banner in and out for `variant`, and lets scrolling tuck it away. */
export function useStreakBanner(
  bannerScrollY: SharedValue<number>,
  pushMax: number,
  variant: StreakBannerVariant,
  focused = true,
  landedHoldMs: number | null = null,
) {
  const { chromeProgress } = useTabBarVisibility();
  // Read once, so that the banner keeps one way of moving for as long as it is mounted.
  const [elastic] = useState(isElasticDevice);
  // Only null takes the default; a hold of 0 is kept as given.
  const holdMs = landedHoldMs ?? BANNER_LANDED_HOLD_MS;
  const push = useBannerPush({ bannerScrollY, pushMax, variant, focused, holdMs });
  const onScreen = useStreakBannerOnScreen(push.bannerPush, pushMax);
  const resync = useChromeResync(focused, push.rendered);
  const bannerVisual = useElasticPush(push.bannerPush, pushMax + PUSH_OVERSHOOT, elastic);

  // The box rises and the card within it sinks by as much, which cuts the card's tail off.
  const tailClip = useDerivedValue(() =>
    bannerTailClip(chromeProgress.get(), CARD_OVERLAP, HEADER_MIN_TOP_PAD),
  );
  // Reading `resync` makes the style run again on each tick, even when the push itself stands
  // still.
  const bannerStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: bannerVisual.get() - tailClip.get() + resyncTerm(resync.get()) }],
  }));
  const tailStyle = useAnimatedStyle(() => ({ transform: [{ translateY: tailClip.get() }] }));
  const fadingIn = useAnimatedStyle(() => {
    // With a full push of 100 the content is invisible up to 35 and opaque from 90. At 62.5 it is
    // half opaque and sits 3 below its place.
    const fade = [pushMax * CONTENT_FADE_FROM, pushMax * CONTENT_FADE_TO];
    const opacity = interpolate(bannerVisual.get(), fade, [0, 1], 'clamp');
    return { opacity, transform: [{ translateY: (1 - opacity) * CONTENT_LIFT }] };
  });

  return {
    ...push,
    variant,
    focused,
    onScreen,
    resync,
    bannerVisual,
    bannerStyle,
    tailStyle,
    contentStyle: elastic ? fadingIn : undefined,
  };
}

/**
 * A tier other than these two counts as elastic, an unknown one included.
 */
function isElasticDevice(): boolean {
  const tier = getCachedDeviceTier();
  return tier !== 'low' && tier !== 'base';
}

/** Where the banner is drawn: a little behind the content that it pushes. */
function useElasticPush(bannerPush: DerivedValue<number>, pushCeiling: number, elastic: boolean) {
  const lowest = -PUSH_OVERSHOOT - VISUAL_LAG_MAX;
  // The target is the push itself, which may move during a chase; the spring reads it anew in each
  // frame.
  const follower = useSpringFollow(bannerPush, lowest, pushCeiling, undefined, {
    ...VISUAL_FOLLOW_SPRING,
    enabled: elastic,
  });

  return useDerivedValue(() => {
    const push = bannerPush.get();
    // The follower is disabled here and does not chase, so its position must not be used.
    if (!elastic) return push;
    const ceiling = Math.min(pushCeiling, push + VISUAL_LEAD_MAX);
    // The spring alone could fall too far behind a quick scroll or swing too far past it. The
    // clamp moves with the push and holds the gap within what the banner can cover.
    return clamp(follower.get(), push - VISUAL_LAG_MAX, ceiling);
  });
}
