/*
 * Keeps the scene handles by route key and installs an app-wide handle that acts on the scene now
 * shown. Scenes report through onSceneHandle, and both results read the same map.
 */
import { useImperativeHandle, useRef } from 'react';
import { type HomeTabHandle, homeTabHandle } from '@/navigation/tabHandles';
import type { TabSceneHandle } from '../scene/TabScene';

/** Serves a second press on the Home tab, and knows by the scenes' handles where each stands. */
export function useHomeTabHandle(
  shownKey: string | undefined,
  setTopTabIndex: (index: number) => void,
) {
  const scenes = useRef(new Map<string | undefined, TabSceneHandle | null>());

  useImperativeHandle(homeTabHandle, () =>
    handleOver(
      () => scenes.current.get(shownKey),
      () => shownKey !== undefined && setTopTabIndex(0),
    ),
  );

  return {
    onSceneHandle(key: string, handle: TabSceneHandle | null) {
      scenes.current.set(key, handle);
    },
    // A scene without a handle counts as not scrolled, since undefined is not false.
    isScrolled: (key: string) => scenes.current.get(key)?.isAtTop === false,
  };
}

function handleOver(
  shownScene: () => TabSceneHandle | null | undefined,
  switchToFirstTab: () => void,
): HomeTabHandle {
  return {
    switchToFirstTab,
    scrollToTop: () => shownScene()?.scrollToTop(),
    // A getter, so the position is read at each access; with no scene the answer is false.
    get isAtTop() {
      return shownScene()?.isAtTop ?? false;
    },
  };
}
