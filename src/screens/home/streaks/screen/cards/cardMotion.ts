/*
 * Turns a card's state into styles for Reanimated's CSS transitions. No animation is started by
 * hand: when a render changes an opacity or a scale, the transition runs from the old value, and a
 * duration of 0 makes it jump.
 */
import type { CSSTransitionProperties } from 'react-native-reanimated';
import type { StreakDayState } from '@/screens/home/streaks/api/streakRecords';

interface CardState {
  state: StreakDayState;
  isClaimable: boolean;
  aboveGold: boolean;
  belowGold: boolean;
}

export type CardMotion = ReturnType<typeof useDailyStreakCardAnimation>;

const BECOMING_CLAIMABLE_MS = 200;
const BECOMING_CLAIMED_MS = 150;
const GOLD_RUN_MS = 240;
/** The gold reaches today's row after it has run down from the row above. */
const TODAY_DELAY_MS = 160;

export function useDailyStreakCardAnimation({
  state,
  isClaimable,
  aboveGold,
  belowGold,
}: CardState) {
  'use memo';
  const leavingMs = state === 'claimed' ? BECOMING_CLAIMED_MS : 0;
  // Into claimable takes 200 ms, into claimed 150 ms, and any other state drops the glow and the
  // stem at once.
  const duration = isClaimable ? BECOMING_CLAIMABLE_MS : leavingMs;
  // Only today's locked row waits: its gold starts after 160 ms and is down at 160 + 240 = 400 ms.
  const aboveDelay = aboveGold && state === 'todayLocked' ? TODAY_DELAY_MS : 0;
  return {
    glow: { opacity: isClaimable ? 1 : 0, ...transition('opacity', duration) },
    stem: drawnDown(isClaimable, duration),
    aboveFill: drawnDown(aboveGold, aboveGold ? GOLD_RUN_MS : 0, aboveDelay),
    belowFill: drawnDown(belowGold, belowGold ? GOLD_RUN_MS : 0),
  };
}

function drawnDown(isDrawn: boolean, duration: number, delay = 0) {
  return { transform: [{ scaleY: isDrawn ? 1 : 0 }], ...transition('transform', duration, delay) };
}

function transition(property: 'opacity' | 'transform', duration: number, delay = 0) {
  return {
    transitionProperty: property,
    transitionDuration: duration,
    transitionDelay: delay,
    transitionTimingFunction: 'ease-in-out',
  } satisfies CSSTransitionProperties;
}
