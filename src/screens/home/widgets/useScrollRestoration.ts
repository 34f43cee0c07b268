import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useLatest } from '@/components/lifecycle/useLatest';
import type { OffsetMap } from './widgetProps';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export interface ScrollRestoration {
  listRef: RefObject<{ scrollToOffset(to: { offset: number; animated: boolean }): void } | null>;
  slug: string;
  offsetMap?: OffsetMap;
  /** A new list of items is put back in its place too. */
  data: readonly unknown[];
  orientation?: 'horizontal' | 'vertical';
  onRestore?: (offset: number) => void;
  onScroll?: (event: ScrollEvent) => void;
}

/**
 * Keeps a list's place while the feed recycles it. `handleScroll` is the list's `onScroll`. A
 * `FlashList` learns its length only in later draws, and takes `handleLayoutCommit` as its
 * `onCommitLayoutEffect`.
 */
export function useScrollRestoration({
  listRef,
  slug,
  offsetMap,
  data,
  orientation = 'horizontal',
  onRestore,
  onScroll,
}: ScrollRestoration) {
  const onRestoreRef = useLatest(onRestore);
  const awaitedOffset = useRef<number | null>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: new items may have moved the list
  useLayoutEffect(() => {
    const offset = offsetMap?.get(slug) ?? 0;
    awaitedOffset.current = offset;
    listRef.current?.scrollToOffset({ offset, animated: false });
    onRestoreRef.current?.(offset);
  }, [slug, offsetMap, data, listRef, onRestoreRef]);

  const handleLayoutCommit = () => {
    const offset = awaitedOffset.current;
    awaitedOffset.current = null;
    if (offset) listRef.current?.scrollToOffset({ offset, animated: false });
  };

  const handleScroll = (event: ScrollEvent) => {
    onScroll?.(event);
    awaitedOffset.current = null;
    const { x, y } = event.nativeEvent.contentOffset;
    offsetMap?.set(slug, orientation === 'horizontal' ? x : y);
  };

  return { handleScroll, handleLayoutCommit };
}
