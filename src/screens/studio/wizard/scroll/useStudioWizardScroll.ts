/*
 * Keeps the scroll offset, content height and drag count of the wizard's scroll view in plain
 * variables, and answers the controls from them. The returned handlers must be attached to the
 * scroll view, since they are what feeds those values. Positions are measured anew for each
 * request and handed to the pure plan functions.
 */
import { type RefObject, useEffect, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { measureInColumn } from '@/components/layout/measureInColumn';
import { useLatest } from '@/components/lifecycle/useLatest';
import { keyboard } from '@/platform/input/keyboard';
import { spacing } from '@/theme/theme';
import type { StudioScrollControls } from './scrollContext';
import { planAlignToTop, planRevealBlock } from './scrollPlans';

type ScrollRef = RefObject<ScrollView | null>;

/** Follows the step's scroll view outside of React, so that scrolling redraws nothing. */
export function useStudioWizardScroll(scrollRef: ScrollRef, stickyOpenOffset: number) {
  // The tracker is built once, so it reads the footer's offset through a ref to see later values.
  const stickyOffsetRef = useLatest(stickyOpenOffset);
  const [scroll] = useState(() => trackScroll(scrollRef, stickyOffsetRef));
  return scroll;
}

/** Each step has a scroll view of its own, which begins at its top and without the keyboard. */
export function useResetStudioStepScroll(offsetRef: RefObject<number>, displayedIndex: number) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for every step
  useEffect(() => {
    void keyboard.dismiss();
    // An offset left over from the previous step would be added to the next plan and send the new
    // view too far down.
    offsetRef.current = 0;
  }, [offsetRef, displayedIndex]);
}

function trackScroll(scrollRef: ScrollRef, stickyOffsetRef: RefObject<number>) {
  const offsetRef = { current: 0 };
  let contentHeight = 0;
  let drags = 0;

  const measureViewport = () => measureInColumn(scrollRef.current?.getNativeScrollRef() ?? null);
  const scrollToOffset = (y: number) => scrollRef.current?.scrollTo({ y, animated: true });

  const controls: StudioScrollControls = {
    dragSeq: () => drags,
    scrollToOffset,

    async ensureVisible(bottomY) {
      const viewport = await measureViewport();
      if (!viewport) return;
      // Counts from a line spacing.lg above the viewport's lower edge. A place 50 below that line,
      // at offset 200, scrolls to 250, and one above it moves nothing.
      const overflow = bottomY - (viewport.y + viewport.height - spacing.lg);
      if (overflow > 0) scrollToOffset(Math.max(0, offsetRef.current + overflow));
    },

    async planAlignToTop({ blockRef, pad, keyboardInset, mode }, onPlan) {
      const viewport = await measureViewport();
      const block = await measureInColumn(blockRef.current);
      if (!viewport || !block) return;
      // Both plans take the same inputs, though the top plan makes no use of the block's height or
      // the footer's offset. The scroll offset is read after both measurements, to match where the
      // block was found.
      const plan = mode === 'minimal' ? planRevealBlock : planAlignToTop;
      onPlan(
        plan({
          blockY: block.y,
          blockHeight: block.height,
          viewportY: viewport.y,
          viewportHeight: viewport.height,
          contentHeight,
          keyboardInset,
          scrollOffset: offsetRef.current,
          pad,
          stickyOpenOffset: stickyOffsetRef.current,
        }),
      );
    },
  };

  return {
    offsetRef,
    controls,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offsetRef.current = nativeEvent.contentOffset.y;
    },
    onContentSizeChange: (_width: number, height: number) => {
      contentHeight = height;
    },
    onScrollBeginDrag: () => {
      // FieldAligner compares this count with the one it saw at focus, so scrolls made by code
      // must not raise it.
      drags += 1;
    },
  };
}
