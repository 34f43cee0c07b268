import { useImperativeHandle, useRef } from 'react';
import { type HomeTabHandle, homeTabHandle } from '@/navigation/tabHandles';
import type { TabSceneHandle } from '../scene/TabScene';

/** Serves a second press on the Home tab. Returns where the scenes leave their handles. */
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

  return (key: string, handle: TabSceneHandle | null) => {
    scenes.current.set(key, handle);
  };
}

function handleOver(
  shownScene: () => TabSceneHandle | null | undefined,
  switchToFirstTab: () => void,
): HomeTabHandle {
  return {
    switchToFirstTab,
    scrollToTop: () => shownScene()?.scrollToTop(),
    get isAtTop() {
      return shownScene()?.isAtTop ?? false;
    },
  };
}
