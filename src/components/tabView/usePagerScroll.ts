/*
 * Keeps a pager and the caller's index in step. Scroll events go straight to `position` on the UI
 * thread, while page and state events go to one settle controller. Each of its later rests raises
 * a revision, which redraws the hook and lets its effects compare pager and caller again.
 */
import { useEffect, useReducer, useRef, useState } from 'react';
import { type SharedValue, useEvent, useHandler, useSharedValue } from 'react-native-reanimated';
import { useLatest } from '@/components/lifecycle/useLatest';
import { clamp } from '@/values/clamp';
import {
  createNativePagerEvents,
  createSettleController,
  followIndex,
  reseatPager,
  type SettleController,
  type SettleInputs,
} from './settleController';
import type { PagerBinding, PagerEvent, PagerHandle, PageScrollEvent } from './types';

interface PagerInputs extends SettleInputs {
  /** 0 until the page area has been measured. */
  width: number;
}

/** Binds the native pager to the animated page position and to the caller's index. */
export function usePagerScroll(inputs: PagerInputs): PagerBinding {
  const { index, count, width } = inputs;
  const pagerRef = useRef<PagerHandle>(null);
  const position = useSharedValue(index);
  const { controller, settledRevision } = useSettleController(inputs);
  const scrollHandler = usePagerProgress(position, count);
  const nativeEvents = useNativePagerEvents(index, controller);

  useEffect(() => {
    // The returned page is clamped, so `position` stays in range too: with page 3 settled and two
    // pages left, both go to 1.
    if (width > 0 && count > 0) position.set(reseatPager(controller, count, pagerRef.current));
  }, [width, count, controller, position]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a rest that the caller did not adopt is undone
  useEffect(() => {
    // If page 1 is reported and the caller stays at 0, `index` is unchanged; only the raised
    // `settledRevision` runs this effect again to move back.
    if (width > 0 && count > 0) followIndex(controller, index, count, pagerRef.current);
  }, [width, count, index, settledRevision, controller]);

  return { position, pagerRef, scrollHandler, ...nativeEvents };
}

export function useSettleController(inputs: PagerInputs) {
  const { width } = inputs;
  const latest = useLatest(inputs);
  const [settledRevision, countReport] = useReducer((revision: number) => revision + 1, 0);
  // The factory reads its inputs at once, so `latest` must be filled before this line. Later reads
  // go through the ref, so a controller made once still sees current callbacks.
  const [controller] = useState(() => createSettleController(() => latest.current, countReport));

  useEffect(() => controller.mount(), [controller]);

  useEffect(() => controller.reportFirst(width), [width, controller]);

  return { controller, settledRevision };
}

function useNativePagerEvents(index: number, controller: SettleController) {
  const [handlers] = useState(() => {
    // `index` counts on the first draw only; the selected page and scroll state live in this
    // closure and would be lost if it were made anew.
    const events = createNativePagerEvents(index, controller);
    return {
      onPageSelected: (event) => events.pageSelected(event.nativeEvent.position),
      onPageScrollStateChanged: (event) =>
        events.scrollStateChanged(event.nativeEvent.pageScrollState),
    } satisfies Partial<PagerBinding>;
  });
  return handlers;
}

/** Carries the finger's movement into `position` without a detour through the logic thread. */
function usePagerProgress(position: SharedValue<number>, count: number) {
  const onPageScroll = (event: PageScrollEvent & { eventName: string }) => {
    'worklet';
    if (!event.eventName.endsWith('onPageScroll')) return;
    const last = Math.max(count - 1, 0);
    position.set(clamp(event.position + event.offset, 0, last));
  };
  // The worklet captures `count`, so a new count must rebuild it, or the old last page would still
  // limit `position`.
  const { doDependenciesDiffer } = useHandler({ onPageScroll }, [count, position]);
  return useEvent<PagerEvent<PageScrollEvent>>(
    onPageScroll,
    ['onPageScroll'],
    doDependenciesDiffer,
  );
}
