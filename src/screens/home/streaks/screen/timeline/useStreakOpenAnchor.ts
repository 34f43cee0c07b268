import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { windowHeight } from '@/platform/display/scaling';
import type { StreakItem } from '@/screens/home/streaks/api/streakRecords';
import { canReachStreakAnchor, streakOpenOffset } from './timelineGeometry';
import type { TimelineHandle } from './timelineHandle';

interface OpenAnchorOptions {
  items: readonly StreakItem[];
  scrollRef: RefObject<TimelineHandle | null>;
}

/** Holds the timeline at today's row, from each `reset` until the user's first drag. */
export function useStreakOpenAnchor({ items, scrollRef }: OpenAnchorOptions) {
  const anchor = items.length > 0 ? streakOpenOffset(items) : null;
  const anchorRef = useLatest(anchor);
  const [viewportHeight, setViewportHeight] = useState(0);
  const [isUserScrolling, setIsUserScrolling] = useState(false);
  const heightsRef = useRef({ viewport: 0, content: 0 });
  const isUserScrollingRef = useRef(false);
  /** The timeline has found its place, or the user has taken it over. */
  const isAnchoredRef = useRef(false);

  const tryAnchor = () => {
    const y = anchorRef.current;
    const { content, viewport } = heightsRef.current;
    if (isUserScrollingRef.current || y === null || !scrollRef.current) return;
    if (!canReachStreakAnchor(content, viewport, y)) return;
    scrollRef.current.scrollTo({ y, animated: false });
    isAnchoredRef.current = true;
  };

  const tryAnchorRef = useLatest(tryAnchor);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them moves the anchor
  useLayoutEffect(() => tryAnchorRef.current(), [tryAnchorRef, anchor, viewportHeight]);

  const setUserScrolling = (isScrolling: boolean) => {
    isUserScrollingRef.current = isScrolling;
    isAnchoredRef.current = isScrolling;
    setIsUserScrolling(isScrolling);
  };

  const reset = () => {
    setUserScrolling(false);
    tryAnchor();
  };

  const onViewportHeight = (height: number) => {
    heightsRef.current.viewport = height;
    setViewportHeight(height);
    tryAnchor();
  };

  const onContentHeight = (height: number) => {
    heightsRef.current.content = height;
    tryAnchor();
  };

  const onScrollBeginDrag = () => {
    if (!isUserScrollingRef.current) setUserScrolling(true);
  };

  return {
    initialOffset: anchor ?? 0,
    /** Tall enough for the anchor to be reached, however few rows follow it. */
    contentMinHeight: anchor ? anchor + (viewportHeight || windowHeight) + 1 : null,
    isAnchoredRef,
    isUserScrolling,
    reset,
    onViewportHeight,
    onContentHeight,
    onScrollBeginDrag,
  };
}
