/* Offsets count from the top of the timeline, except the "native" ones of the inverted list. */
import type { StreakDayState, StreakItem } from '@/screens/home/streaks/api/streakRecords';
import {
  CARD_GAP,
  CARD_HEIGHT,
  OUTRO_CARD_HEIGHT,
  TIMELINE_TOP_GAP,
} from '@/screens/home/streaks/screen/cards/cardGeometry';
import { stateOf } from '@/screens/home/streaks/screen/status/timelineItems';

type Items = readonly StreakItem[];

export function rowHeight(item: StreakItem | undefined): number {
  return (item?.kind === 'preview' ? OUTRO_CARD_HEIGHT : CARD_HEIGHT) + CARD_GAP;
}

/** The height of the first `count` rows. */
export function streakRowOffset(items: Items, count: number): number {
  let offset = 0;
  for (let index = 0; index < count; index++) offset += rowHeight(items[index]);
  return offset;
}

/** Shows a row with one row of context above it. */
export function streakAnchorOffset(items: Items, index: number): number {
  return streakRowOffset(items, index - 1);
}

/** The row on which the screen opens. */
export function streakOpenIndex(items: Items): number | null {
  if (items.length === 0) return null;
  const is = (state: StreakDayState) => (item: StreakItem) => stateOf(item) === state;
  const candidates = [
    items.findIndex(is('todayClaimable')),
    items.findIndex(is('todayLocked')),
    items.findLastIndex(is('claimed')),
  ];
  return candidates.find((index) => index >= 0) ?? 0;
}

export function streakOpenOffset(items: Items): number {
  return streakAnchorOffset(items, streakOpenIndex(items) ?? 0);
}

/** Where the timeline goes after the claim of a row: to the next day, if there is one. */
export function resolveStreakScrollTarget(items: Items, claimedIndex: number): number | null {
  const next = items.findIndex((item, index) => index > claimedIndex && item.kind === 'day');
  return next < 0 ? null : streakAnchorOffset(items, next);
}

export function canReachStreakAnchor(contentHeight: number, viewportHeight: number, y: number) {
  if (contentHeight <= 0 || viewportHeight <= 0) return false;
  return y <= 0 || contentHeight >= y + viewportHeight - 1;
}

/** From the top to from the bottom. The way back is the same sum. */
export function toNativeStreakOffset(contentHeight: number, viewportHeight: number, y: number) {
  return viewportHeight <= 0 ? 0 : Math.max(0, contentHeight - viewportHeight - y);
}

/**
 * Where the inverted list lays the rows out, newest first. They hang from the top and all spare
 * height lies below them, so older days at the far end change no offset of a row on screen.
 */
export function invertedLayout(items: Items, bottomPadding: number, minHeight: number) {
  const filled = TIMELINE_TOP_GAP + streakRowOffset(items, items.length);
  const contentHeight = Math.max(filled + bottomPadding, minHeight);
  const spaceBelow = contentHeight - filled;

  let end = spaceBelow;
  const layouts = items.toReversed().map((item, index) => {
    const layout = { index, length: rowHeight(item), offset: end };
    end += layout.length;
    return layout;
  });
  return { layouts, contentHeight, spaceBelow };
}
