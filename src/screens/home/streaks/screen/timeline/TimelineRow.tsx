/*
 * Draws one row of the timeline, as an outro card for a preview and as a day card otherwise. The
 * neighbours help decide the rail's colour and its ends, and a pending commit shows collectable
 * days as claimed without touching the cache.
 */
import type { RefCallback } from 'react';
import type { View } from 'react-native';
import type { StreakItem } from '@/screens/home/streaks/api/streakRecords';
import { DailyStreakOutroCard } from '@/screens/home/streaks/screen/cards/DailyStreakOutroCard';
import { DailyStreakTimelineCard } from '@/screens/home/streaks/screen/cards/DailyStreakTimelineCard';
import { isCollectable, stateOf } from '@/screens/home/streaks/screen/status/timelineItems';
import type { LinkedDay } from './linkedDays';

interface TimelineRowProps {
  day: LinkedDay;
  /** The days that were just claimed show so before the cache says it. */
  isCommitPending: boolean;
  isClaimLocked: boolean;
  onClaim: (id: string) => void;
  coinAnchorRef?: RefCallback<View>;
}

/**
 * `claim` is left with `isClaimLocked` and `coinAnchorRef`, which go to the day card alone, so a
 * preview hands out no coin.
 */
export function TimelineRow({ day, isCommitPending, onClaim, ...claim }: TimelineRowProps) {
  const { item, above, below } = day;
  if (item.kind === 'preview') {
    return (
      <DailyStreakOutroCard
        dayLabel={item.dayLabel}
        headline={item.headline}
        badgeBgColor={item.badgeBgColor}
        badgeTextColor={item.badgeTextColor}
        resetRule={item.rules[0] ?? ''}
        keepAliveRule={item.rules[1] ?? ''}
        railAboveGold={false}
      />
    );
  }
  return (
    <DailyStreakTimelineCard
      {...claim}
      reward={item.reward}
      title={item.title}
      subtitle={item.subtitle}
      claimLabel="Claim"
      state={isCommitPending && isCollectable(item) ? 'claimed' : item.state}
      railAboveGold={isGold(item) || isGold(above)}
      railBelowGold={isGold(item) && below?.kind === 'day'}
      railIsFirst={above === undefined}
      railIsLast={below === undefined}
      onClaim={() => onClaim(item.id)}
    />
  );
}

/**
 * Claimed and collectable days count alike, so a commit does not recolour the rail. In claimed,
 * todayClaimable, upcoming, the middle day is gold on both sides and the last one only above.
 */
function isGold(item: StreakItem | undefined): boolean {
  return item !== undefined && (stateOf(item) === 'claimed' || isCollectable(item));
}
