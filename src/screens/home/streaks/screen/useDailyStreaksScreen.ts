/*
 * Feeds one set of loaded days to the list's opening position, the claim and the paging, and hands
 * back props grouped for the hero, the timeline and the page loader. The hooks run in an order
 * where later ones take what earlier ones returned. Two calls go the other way, the anchor's reset
 * on focus and the commit of the day during the flight, and pass through a ref that is filled
 * after rendering.
 */
import { useLayoutEffect, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDrawDistance } from '@/components/scrolling/useDrawDistance';
import { spacing } from '@/theme/theme';
import { useStreakClaim } from './claim/useStreakClaim';
import { useStreakClaimChoreography } from './claim/useStreakClaimChoreography';
import { useStreakHeroClaim } from './claim/useStreakHeroClaim';
import { useDailyStreaksData } from './status/useDailyStreaksData';
import { useTopReachTrigger } from './status/useTopReachTrigger';
import { resolveStreakScrollTarget } from './timeline/timelineGeometry';
import type { TimelineHandle } from './timeline/timelineHandle';
import type { TimelineListProps } from './timeline/useInvertedStreakList';
import { useStreakOpenAnchor } from './timeline/useStreakOpenAnchor';
import { useStreakScreenViewEvent } from './useStreakScreenViewEvent';

export type DailyStreaksController = ReturnType<typeof useDailyStreaksScreen>;

/** Joins the status, the timeline's place, the paging and the claim. */
export function useDailyStreaksScreen(source: string | null) {
  const scrollRef = useRef<TimelineHandle>(null);
  /** Lets the controllers that are made first reach those that are made from them. */
  const laterRef = useRef<{ resetAnchor(): void; commitDay(): void } | null>(null);

  const data = useDailyStreaksData({ onFocus: () => laterRef.current?.resetAnchor() });
  const { items, summary, claimableIndex, loadMore } = data;
  const streakCount = summary?.streakCount ?? null;
  const anchor = useStreakOpenAnchor({ items, scrollRef });

  // The day is committed before the scroll starts. A null target leaves the list where it is.
  const flight = useStreakClaimChoreography((index) => {
    laterRef.current?.commitDay();
    const y = resolveStreakScrollTarget(items, index);
    if (y !== null) scrollRef.current?.scrollTo({ y, animated: true });
  });
  const { claim, commitDay, isLocked, isLockedNow, isPending, isCommitPending, claimSourceIndex } =
    useStreakClaim({
      claimableIndex,
      streakCount,
      onClaim: flight.onClaim,
      onCelebrationEnd: flight.onCelebrationEnd,
    });
  const { claimFromHero, isPreparing, preparingRef } = useStreakHeroClaim({
    scrollRef,
    claim,
    isClaimLocked: isLocked,
  });
  // Counts the hero's preparation as a lock too, so that the hero, the timeline and the paging
  // trigger are blocked together.
  const isClaimLocked = isLocked || isPreparing;

  useLayoutEffect(() => {
    // There is no dependency list, so the ref is refilled after every commit and a later call
    // reaches the functions of the latest render.
    laterRef.current = { resetAnchor: anchor.reset, commitDay };
  });

  // Older days would change the index of the row that the anchor or a claim is working with.
  const { isAnchoredRef } = anchor;
  // These conditions are read at the moment of the pull, since the values last drawn may lag
  // behind a claim that has just begun.
  const pullOlderDays = () =>
    isAnchoredRef.current && !isLockedNow() && !preparingRef.current && loadMore();
  const trigger = useTopReachTrigger({
    lead: useDrawDistance() ?? 0,
    onPull: pullOlderDays,
    hasMore: data.hasNextPage,
    isReady: anchor.isUserScrolling && !data.isFetching,
    isBlocked: isClaimLocked || data.isNextPageError,
  });

  useStreakScreenViewEvent({
    isResolved: !data.isLoading,
    source,
    streakCount,
    ctaAction: summary?.cta?.action ?? null,
  });

  // The anchor hears first: the trigger pulls nothing until it has settled.
  const { bottom } = useSafeAreaInsets();
  const { onViewportHeight, onContentHeight, onScrollBeginDrag } = anchor;
  const listProps: TimelineListProps = {
    bottomPadding: bottom + spacing.lg,
    minContentHeight: anchor.contentMinHeight,
    initialOffset: anchor.initialOffset,
    onViewportHeight(height) {
      onViewportHeight(height);
      trigger.onLayout(height);
    },
    onContentHeight(height) {
      onContentHeight(height);
      trigger.onContentHeight(height);
    },
    onScrollBeginDrag(y) {
      onScrollBeginDrag();
      trigger.onScrollBeginDrag(y);
    },
    onScroll: (y) => trigger.onScroll(y),
  };

  // The launch row is the first value that is not null: without a flight source, a claim source of
  // 4 wins over a claimable index of 5, and index 0 counts as a value. The retry passes the same
  // guard as a pull, so it loads nothing while a claim is locked.
  return {
    data,
    flight,
    hero: { claim: claimFromHero, isClaimPending: isPending, isClaimLocked },
    timeline: {
      ref: scrollRef,
      items,
      isCommitPending,
      isClaimLocked,
      launchIndex: flight.flightSourceIndex ?? claimSourceIndex ?? claimableIndex,
      onClaim: claim,
      coinAnchorRef: flight.coinAnchorRef,
      listProps,
    },
    pageLoader: {
      isFetching: data.hasNextPage && data.isFetchingNextPage,
      isError: data.hasNextPage && data.isNextPageError,
      onRetry: pullOlderDays,
    },
  };
}
