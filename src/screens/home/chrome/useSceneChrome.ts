/*
 * Turns one scene's scrolling, tab changes and banner changes into events for `nextChrome` and
 * carries out the answer on the UI thread. They all go through `send`, which takes a snapshot of
 * the shared values, asks for the next state, writes it back and starts the animation or list
 * scroll that the action names. The scene's offset and drag state stay in `own`. The chrome's
 * progress is shared between scenes, and `send` stores results there only for the scene whose
 * index is the active writer.
 */
import { useEffect, useRef } from 'react';
import {
  cancelAnimation,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { useLatest } from '@/components/lifecycle/useLatest';
import { useTimer } from '@/components/lifecycle/useTimer';
import { useTabBarVisibility } from '@/navigation/tabBarVisibility';
import { BANNER_CHROME_SPRING } from './bannerMotion';
import {
  type ChromeEvent,
  nextChrome,
  RESERVE_SETTLING_NONE,
  type SceneScroll,
} from './chromeMachine';
import { TOP_THRESHOLD } from './collapseMath';
import { BANNER_SCROLL_LANDING } from './sceneBannerReserve';

export interface SceneChromeProps {
  /** The scene is the selected top tab. */
  isActive?: boolean;
  /** The tab's place among the top tabs. */
  myIndex?: number;
  collapsibleEnabled?: boolean;
  collapseDistance?: number;
  bannerActive?: boolean;
  bannerSnapDistance?: number;
  /**
   * Without it the base counts as 0, and a new base from `nextChrome` is not kept.
   */
  bannerScrollBase?: SharedValue<number>;
}

const RELEASE_SNAP_SPRING = { damping: 24, stiffness: 240, mass: 1 };

/** Longer than a frame that comes late, or a fling takes to begin. */
const REST_MS = 150;

const REST: ChromeEvent = { type: 'rest' };

const AT_REST: SceneScroll = {
  myOffset: 0,
  isDriven: false,
  pendingDelta: 0,
  reserveSettling: RESERVE_SETTLING_NONE,
};

/** Runs `nextChrome` for one scene on the UI thread, over the shared values. */
export function useSceneChrome(
  {
    isActive = false,
    myIndex = 0,
    collapsibleEnabled = false,
    collapseDistance = 0,
    bannerActive = false,
    bannerSnapDistance = 0,
    bannerScrollBase,
  }: SceneChromeProps,
  hasContent: boolean,
  snapBannerScroll: (offset: number) => void,
  /** Told when the scene leaves its top, and when it is back there. */
  onScrolled: (isScrolled: boolean) => void,
) {
  const {
    progress,
    accumulated,
    scrollY,
    isSnapping,
    bannerScrollY,
    activeWriterIndex,
    resetChrome,
  } = useTabBarVisibility();
  const own = useSharedValue(AT_REST);

  const send = (event: ChromeEvent) => {
    'worklet';
    const before = {
      ...own.get(),
      progress: progress.get(),
      accumulated: accumulated.get(),
      scrollY: scrollY.get(),
      isSnapping: isSnapping.get(),
      bannerScrollY: bannerScrollY.get(),
      base: bannerScrollBase?.get() ?? 0,
    };
    const isWriter = activeWriterIndex.get() === myIndex;
    const [after, action] = nextChrome(before, event, {
      isWriter,
      collapsibleEnabled,
      collapseDistance,
      bannerActive,
      bannerSnapDistance,
    });

    // If the machine leaves `progress` as it is, nothing is written to it below, so a running
    // animation has to be stopped here.
    if (action?.type === 'halt') cancelAnimation(progress);
    const { myOffset, isDriven, pendingDelta, reserveSettling } = after;
    // Stored for a scene in the background too, so its offset is up to date when it becomes the
    // writer.
    own.set({ myOffset, isDriven, pendingDelta, reserveSettling });
    if (!isWriter) return;
    accumulated.set(after.accumulated);
    scrollY.set(after.scrollY);
    isSnapping.set(after.isSnapping);
    bannerScrollY.set(after.bannerScrollY);
    if (after.base !== before.base) bannerScrollBase?.set(after.base);
    // Any write would end a running animation.
    if (after.progress !== before.progress) progress.set(after.progress);

    // The animations come after the plain write because they start from the value that `progress`
    // has by then.
    if (action?.type === 'easeOpen') progress.set(withTiming(0));
    if (action?.type === 'springOpen') progress.set(withSpring(0, BANNER_CHROME_SPRING));
    if (action?.type === 'scrollList') scheduleOnRN(snapBannerScroll, action.offset);
    if (action?.type === 'snap') {
      progress.set(
        withSpring(action.to, RELEASE_SNAP_SPRING, (isFinished) => {
          'worklet';
          // A spring that is cancelled or replaced ends with false, and leaves the flag to
          // whatever cut it short.
          if (isFinished) isSnapping.set(false);
        }),
      );
    }
  };

  const scrollHandler = useAnimatedScrollHandler({
    onBeginDrag: ({ contentOffset }) => send({ type: 'dragStart', offset: contentOffset.y }),
    onScroll: ({ contentOffset }) => send({ type: 'scroll', offset: contentOffset.y }),
    onEndDrag: ({ contentOffset, velocity }) =>
      send({ type: 'dragEnd', offset: contentOffset.y, velocity: velocity?.y ?? 0 }),
    onMomentumBegin: ({ contentOffset }) =>
      send({ type: 'momentumStart', offset: contentOffset.y }),
    onMomentumEnd: ({ contentOffset }) => send({ type: 'momentumEnd', offset: contentOffset.y }),
  });

  useAnimatedReaction(
    () => own.get().myOffset > TOP_THRESHOLD,
    (isScrolled, wasScrolled) => {
      // The first run has no earlier value, so the starting state is reported as well.
      if (isScrolled !== wasScrolled) scheduleOnRN(onScrolled, isScrolled);
    },
  );

  useAnimatedReaction(
    () => activeWriterIndex.get() === myIndex,
    (isWriter, wasWriter) => {
      // `wasWriter` is null on the first run, so a scene that mounts as the writer gets the event
      // too.
      if (isWriter && !wasWriter) send({ type: 'becameWriter' });
    },
  );

  useAnimatedReaction(
    () => bannerActive && bannerScrollBase?.get() === BANNER_SCROLL_LANDING,
    (isLanding, wasLanding) => {
      if (isLanding && !wasLanding) send({ type: 'bannerLanding' });
    },
  );

  const sendRef = useLatest(send);
  const restTimer = useTimer();
  const awaitRest = () => restTimer.start(REST_MS, () => scheduleOnUI(sendRef.current, REST));
  // The layout moves a list too, when its end comes nearer, and so does the app.
  useAnimatedReaction(
    () => {
      // While the scene is driven or snapping this reads 0, which starts no wait. Once that is
      // over with the chrome at 0.4, the step from 0 to 0.4 starts it, even if the list no longer
      // moves.
      const isLoose = activeWriterIndex.get() === myIndex && !own.get().isDriven;
      return isLoose && !isSnapping.get() ? progress.get() : 0;
    },
    (share, before) => {
      if (share !== before && share > 0 && share < 1) scheduleOnRN(awaitRest);
    },
  );

  const sawBanner = useRef(bannerActive);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new place or base is anchored anew
  useEffect(() => {
    // The ref starts with the current value, so mounting sends only the reanchoring. On a real
    // toggle the machine hears of that first and is anchored afterwards.
    if (sawBanner.current !== bannerActive)
      scheduleOnUI(sendRef.current, { type: 'bannerToggled' });
    sawBanner.current = bannerActive;
    scheduleOnUI(sendRef.current, { type: 'reanchor' });
  }, [bannerActive, myIndex, bannerScrollBase, sendRef]);

  useEffect(() => {
    if (hasContent) return;
    // The shared chrome is reset only by the selected tab; the scene's own state is told of the
    // loss in either case.
    if (collapsibleEnabled && isActive) resetChrome();
    scheduleOnUI(sendRef.current, { type: 'noContent' });
  }, [collapsibleEnabled, isActive, hasContent, resetChrome, sendRef]);

  return { scrollHandler, readOffset: () => own.get().myOffset };
}
