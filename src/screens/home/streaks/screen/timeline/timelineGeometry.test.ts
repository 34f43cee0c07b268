/*
 * Tests how pages merge into a timeline and where that timeline opens, scrolls and lays out its
 * rows. The helpers build minimal items, and `timeline` numbers the given states as days from 1
 * and puts them through the merge, so an earned day may come out as today's.
 */
import type { StreakDayState, StreakItem } from '@/screens/home/streaks/api/streakRecords';
import {
  claimableIndexOf,
  mergeTimeline,
  stateOf,
} from '@/screens/home/streaks/screen/status/timelineItems';
import {
  invertedLayout,
  resolveStreakScrollTarget,
  rowHeight,
  streakOpenIndex,
  streakOpenOffset,
} from './timelineGeometry';

/**
 * The height of a day's row with its gap, in which the expected offsets are counted.
 */
const DAY = rowHeight(undefined);

function item(day: number, state: StreakDayState | 'preview'): StreakItem {
  const id = `${state}-${day}`;
  return state === 'preview'
    ? {
        kind: state,
        id,
        day,
        dayLabel: '',
        badgeBgColor: null,
        badgeTextColor: null,
        headline: '',
        rules: [],
      }
    : { kind: 'day', id, reward: { id, day, coins: 1 }, state, title: '', subtitle: null };
}
const timeline = (...states: (StreakDayState | 'preview')[]) =>
  mergeTimeline([{ items: states.map((state, index) => item(index + 1, state)) }]);

test('pages merge by day, a day before its preview, and the last earned day is today', () => {
  const items = mergeTimeline([
    { items: [item(3, 'preview'), item(3, 'upcoming'), item(2, 'earned')] },
    { items: [item(1, 'earned')] },
  ]);
  expect(items.map(stateOf)).toEqual(['earned', 'todayClaimable', 'upcoming', null]);
  expect(claimableIndexOf(items)).toBe(1);
});

// Each case gives the items, the row to open on and the claimable row. In the fourth, a locked
// today prevents the promotion, so the screen opens on row 2 while the earned day at 0 stays
// claimable.
test.each([
  [timeline(), null, null],
  [timeline('upcoming', 'preview'), 0, null],
  [timeline('claimed', 'claimed', 'upcoming'), 1, null],
  [timeline('earned', 'claimed', 'todayLocked', 'todayLocked'), 2, 0],
  [timeline('claimed', 'claimed', 'claimed', 'earned', 'upcoming'), 3, 3],
])('timeline %# opens on its row', (items, openIndex, claimableIndex) => {
  expect(streakOpenIndex(items)).toBe(openIndex);
  expect(streakOpenOffset(items)).toBeCloseTo(Math.max(0, (openIndex ?? 0) - 1) * DAY);
  expect(claimableIndexOf(items)).toBe(claimableIndex);
});

test('after a claim the timeline goes to the next day, past previews', () => {
  const items = timeline('claimed', 'earned', 'preview', 'upcoming', 'preview');
  // The next day is row 3, shown below row 2, so the offset covers rows 0 and 1. After row 3 only
  // a preview is left.
  expect(resolveStreakScrollTarget(items, 1)).toBeCloseTo(2 * DAY);
  expect(resolveStreakScrollTarget(items, 3)).toBeNull();
});

test.each([0, 5000])('older days move no row, with %i below the anchor', (room) => {
  const items = timeline('claimed', 'claimed', 'claimed', 'claimed', 'todayLocked', 'preview');
  const offsets = (shown: StreakItem[]) =>
    invertedLayout(shown, 24, streakOpenOffset(shown) + room)
      .layouts.slice(0, 4)
      .map(({ offset }) => Math.round(offset));
  // Without the two oldest days, the open offset falls from 3 to 1 times `DAY`, and the filled
  // height falls by the same two rows, so the space below stays equal.
  expect(offsets(items)).toEqual(offsets(items.slice(2)));
});
