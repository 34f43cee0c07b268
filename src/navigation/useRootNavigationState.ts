import type { NavigationState } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { navigationRef } from './navigationRef';

/** The whole app's navigation state, also for views above the navigators. */
export function useRootNavigationState(): NavigationState | undefined {
  return useSyncExternalStore(subscribe, readRootState);
}

function subscribe(listener: () => void): () => void {
  const stopWaiting = navigationRef.addListener('ready', listener);
  const stopWatching = navigationRef.addListener('state', listener);
  return () => {
    stopWaiting();
    stopWatching();
  };
}

function readRootState(): NavigationState | undefined {
  return navigationRef.isReady() ? navigationRef.getRootState() : undefined;
}
