import { createContext, type ReactNode, use } from 'react';
import {
  cancelAnimation,
  type SharedValue,
  useAnimatedReaction,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { useRibbonRoom } from '@/components/layout/bottomEdge';
import { useAnimationCleanup } from '@/components/motion/animated';
import { S } from '@/platform/display/scaling';
import { HEADER_HEIGHT, TAB_BAR_HEIGHT } from '@/theme/layout';

/**
 * What the scrolling home feed and the chrome that gives way to it share. The feed writes, the tab
 * bar, the headers and everything that floats above the bar read, all on the UI thread.
 */
export interface TabBarVisibility {
  /** How far the chrome is collapsed: 0 shown, 1 hidden. */
  progress: SharedValue<number>;
  /** Trails `progress`; what moves on the screen reads this one. */
  chromeProgress: SharedValue<number>;
  /** The writer's last scroll offset. */
  scrollY: SharedValue<number>;
  /** How much of the collapse distance the writer has scrolled. */
  accumulated: SharedValue<number>;
  /** The writer's scroll offset, never below 0, while the streak banner is shown. */
  bannerScrollY: SharedValue<number>;
  /** The home top tab whose scrolling counts. */
  activeWriterIndex: SharedValue<number>;
  /** A released drag is running to one of the two ends. */
  isSnapping: SharedValue<boolean>;
  /** Shows the chrome again, at once. */
  resetChrome(): void;
  /** Brings it back over a feed that stays where it is: the keyboard's focus has entered it. */
  revealChrome(): void;
  /** Lets another home top tab write; the chrome stays where it is. */
  setActiveWriter(index: number): void;
}

/** A spring, since it keeps its speed when it is given a new aim on every frame of a scroll. */
const FOLLOW = { stiffness: 1600, damping: 80, mass: 1, overshootClamping: true };

const TabBarVisibilityContext = createContext<TabBarVisibility | null>(null);

export function TabBarVisibilityProvider({ children }: { children: ReactNode }) {
  const progress = useSharedValue(0);
  const chromeProgress = useSharedValue(0);
  const scrollY = useSharedValue(0);
  const accumulated = useSharedValue(0);
  const bannerScrollY = useSharedValue(0);
  const activeWriterIndex = useSharedValue(0);
  const isSnapping = useSharedValue(false);
  useAnimationCleanup(
    progress,
    chromeProgress,
    scrollY,
    accumulated,
    bannerScrollY,
    activeWriterIndex,
  );

  useAnimatedReaction(
    () => progress.get(),
    (current, previous) => {
      chromeProgress.set(previous === null ? current : withSpring(current, FOLLOW));
    },
  );

  const visibility: TabBarVisibility = {
    progress,
    chromeProgress,
    scrollY,
    accumulated,
    bannerScrollY,
    activeWriterIndex,
    isSnapping,
    resetChrome() {
      cancelAnimation(progress);
      for (const value of [progress, chromeProgress, scrollY, accumulated]) value.set(0);
      isSnapping.set(false);
    },
    revealChrome() {
      cancelAnimation(progress);
      progress.set(0);
      accumulated.set(0);
      isSnapping.set(false);
    },
    setActiveWriter(index) {
      cancelAnimation(progress);
      isSnapping.set(false);
      activeWriterIndex.set(index);
    },
  };

  return <TabBarVisibilityContext value={visibility}>{children}</TabBarVisibilityContext>;
}

export function useTabBarVisibility(): TabBarVisibility {
  const visibility = use(TabBarVisibilityContext);
  if (!visibility) {
    throw new Error('useTabBarVisibility must be used within a TabBarVisibilityProvider');
  }
  return visibility;
}

/** The room that a tab screen leaves free at its bottom, so that the bar and the ribbon cover nothing. */
export function useTabBarSpace(): number {
  const ribbonRoom = useRibbonRoom();
  return ribbonRoom ? HEADER_HEIGHT + ribbonRoom : S(TAB_BAR_HEIGHT);
}
