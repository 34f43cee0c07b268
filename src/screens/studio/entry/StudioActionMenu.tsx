/*
 * Shows the studio rows over a dimmed backdrop while the shared store says that the menu is open.
 * One opening progress drives the dimming and the rows, and the progress of the tab bar shifts the
 * backdrop's lower edge and the rows together. A choice, a press on the backdrop, the back action
 * and the app leaving its active state all end in the store's `close`.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { useLayer } from '@/components/dialogs/useLayer';
import { useOpenProgress } from '@/components/dialogs/useOpenProgress';
import { useTabBarSpace, useTabBarVisibility } from '@/navigation/tabBarVisibility';
import { S } from '@/platform/display/scaling';
import { appState } from '@/platform/lifecycle/appState';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { clamp } from '@/values/clamp';
import { StudioActionMenuRow } from './StudioActionMenuRow';
import { useStudioActionMenuStore } from './studioActionMenuStore';
import {
  STUDIO_ACTION_CONTINUE_DRAFT,
  type StudioActionId,
  type StudioActionItem,
} from './studioActions';

interface StudioActionMenuProps {
  items: readonly StudioActionItem[];
  tabBarHeight: number;
  onContinueDraft: () => void;
  onCreateNewStory: () => void;
}

const MOTION = { openMs: 320, closeMs: 240 };
/**
 * How far below its place a row starts; the distance shrinks to 0 as the row becomes opaque.
 */
const ROW_SLIDE_DISTANCE = S(28);
const MENU_BOTTOM_GAP = S(12);
/** How far the menu has opened when the rows above the lowest begin to show. */
const UPPER_ROWS_START = 0.28;

/** The rows that rise from the studio tab: go on with a draft, or begin a new story. */
export function StudioActionMenu({
  items,
  tabBarHeight,
  onContinueDraft,
  onCreateNewStory,
}: StudioActionMenuProps) {
  const isOpen = useStudioActionMenuStore((state) => state.isOpen);
  const close = useStudioActionMenuStore((state) => state.close);
  const { isRendered, progress } = useOpenProgress(isOpen, MOTION);
  const tabBarSpace = useTabBarSpace();
  const menuRef = useRef<View>(null);
  useAutoClose(isOpen, close, menuRef);

  const { chromeProgress } = useTabBarVisibility();
  // The backdrop ends above the tab bar at progress 0 and reaches the bottom at 1. With a bar of
  // 60 and progress 0.25, its bottom is 45 and the rows move down by 15. The clamp keeps both
  // within the height of the bar.
  const backdropPlace = useAnimatedStyle(() => ({
    bottom: tabBarHeight * (1 - clamp(chromeProgress.get(), 0, 1)),
  }));
  // Fades the dim layer alone; the pressable beside it does not depend on the opacity.
  const backdropFade = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const rowsPlace = useAnimatedStyle(() => ({
    transform: [{ translateY: tabBarHeight * clamp(chromeProgress.get(), 0, 1) }],
  }));
  const lowestRow = useRowStyle(progress, 0);
  // Lags behind the lowest row, then catches up: at progress 0.64 the lowest has opacity 0.64, the
  // upper ones (0.64 - 0.28) / 0.72 = 0.5. Both reach 1 together.
  const upperRow = useRowStyle(progress, UPPER_ROWS_START);

  // Must stay below the hooks, which have to run in the same order on every render.
  if (!isRendered) return null;

  // Closes the menu before it calls the host, so the store already says closed when the host acts
  // on the choice.
  const choose = (id: StudioActionId) => {
    close();
    if (id === STUDIO_ACTION_CONTINUE_DRAFT) onContinueDraft();
    else onCreateNewStory();
  };

  return (
    <View style={styles.overlay}>
      <Animated.View style={[styles.backdrop, backdropPlace]}>
        <Animated.View style={[styles.dim, backdropFade]} />
        <Pressable aria-label="Close studio menu" style={StyleSheet.absoluteFill} onPress={close} />
      </Animated.View>
      <Animated.View
        ref={menuRef}
        role="menu"
        tabIndex={-1}
        pointerEvents="box-none"
        style={[styles.rows, { bottom: tabBarSpace + MENU_BOTTOM_GAP }, rowsPlace]}
      >
        {items.map((item, index) => (
          <StudioActionMenuRow
            key={item.id}
            item={item}
            animatedStyle={index === items.length - 1 ? lowestRow : upperRow}
            onPress={choose}
          />
        ))}
      </Animated.View>
    </View>
  );
}

/**
 * Listens to the app state only while the menu is open; the function that `subscribe` returns is
 * the effect's cleanup and ends the listening on close.
 */
function useAutoClose(isOpen: boolean, close: () => void, view: RefObject<View | null>): void {
  useLayer(isOpen, { onBack: close, view });
  useEffect(() => {
    if (!isOpen) return;
    return appState.subscribe((state) => {
      if (state !== 'active') close();
    });
  }, [isOpen, close]);

  // Runs the other way round too: another screen opens above the tabs, or the menu goes away.
  useFocusEffect(() => close);
}

/** A row fades in and rises once the menu has opened as far as `start`. */
function useRowStyle(progress: SharedValue<number>, start: number) {
  return useAnimatedStyle(() => {
    const opacity = clamp((progress.get() - start) / (1 - start), 0, 1);
    return { opacity, transform: [{ translateY: ROW_SLIDE_DISTANCE * (1 - opacity) }] };
  });
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 12, elevation: 12, pointerEvents: 'box-none' },
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0 },
  dim: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    pointerEvents: 'none',
  },
  rows: {
    position: 'absolute',
    left: 0,
    right: 0,
    paddingHorizontal: S(16),
    gap: S(8),
    ...NO_FOCUS_RING,
  },
});
