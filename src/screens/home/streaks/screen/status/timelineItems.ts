/*
 * Turns the loaded status pages into one sorted timeline and decides which of its days can be
 * claimed. Merging flattens the pages, sorts by day and then promotes one earned day to today's
 * claimable state. The cache edits and the rows use the same test for a collectable day.
 */
import type {
  StreakDayState,
  StreakItem,
  StreakStatusPage,
} from '@/screens/home/streaks/api/streakRecords';

/** The items of all pages, oldest day first, with today's claimable day marked. */
export function mergeTimeline(pages: readonly Pick<StreakStatusPage, 'items'>[]): StreakItem[] {
  // `flatMap` makes a new array, so sorting in place leaves the cached pages as they were.
  const items = pages.flatMap((page) => page.items);
  return promoteTodayRow(
    items.sort((a, b) => dayOf(a) - dayOf(b) || rankForTie(a) - rankForTie(b)),
  );
}

/** The row that a claim from the hero stands for. */
export function claimableIndexOf(items: readonly StreakItem[]): number | null {
  const index = items.findLastIndex(isCollectable);
  return index < 0 ? null : index;
}

/** A preview has none. */
export function stateOf(item: StreakItem | undefined): StreakDayState | null {
  return item?.kind === 'day' ? item.state : null;
}

export function isClaimableState(state: StreakDayState | null): boolean {
  return state === 'earned' || state === 'todayClaimable';
}

export function isCollectable(item: StreakItem): boolean {
  return isClaimableState(stateOf(item));
}

function promoteTodayRow(items: StreakItem[]): StreakItem[] {
  if (items.some((item) => stateOf(item) === 'todayLocked')) return items;
  // Of earned days 1 and 2, only day 2 is promoted.
  const today = items.findLast((item) => stateOf(item) === 'earned');
  return items.map((item) =>
    item === today && item.kind === 'day' ? { ...item, state: 'todayClaimable' } : item,
  );
}

const dayOf = (item: StreakItem) => (item.kind === 'day' ? item.reward.day : item.day);
const rankForTie = (item: StreakItem) => (item.kind === 'day' ? 0 : 1);
