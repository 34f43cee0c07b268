import type { RefCallback } from 'react';
import type { View } from 'react-native';
import type { StreakItem } from '@/screens/home/streaks/api/streakRecords';
import { DailyStreakOutroCard } from '@/screens/home/streaks/screen/cards/DailyStreakOutroCard';
import { DailyStreakTimelineCard } from '@/screens/home/streaks/screen/cards/DailyStreakTimelineCard';
import { isCollectable, stateOf } from '@/screens/home/streaks/screen/status/timelineItems';

interface TimelineRowProps {
  items: readonly StreakItem[];
  index: number;
  /** The days that were just claimed show so before the cache says it. */
  isCommitPending: boolean;
  isClaimLocked: boolean;
  onClaim: (index: number) => void;
  coinAnchorRef?: RefCallback<View>;
}

export function TimelineRow({ items, index, isCommitPending, ...claim }: TimelineRowProps) {
  const item = items[index];
  if (!item) return null;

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
      index={index}
      reward={item.reward}
      title={item.title}
      subtitle={item.subtitle}
      claimLabel="Claim"
      state={isCommitPending && isCollectable(item) ? 'claimed' : item.state}
      railAboveGold={isGold(item) || isGold(items[index - 1])}
      railBelowGold={isGold(item) && items[index + 1]?.kind === 'day'}
      railIsFirst={index === 0}
      railIsLast={index === items.length - 1}
    />
  );
}

function isGold(item: StreakItem | undefined): boolean {
  return item !== undefined && (stateOf(item) === 'claimed' || isCollectable(item));
}
