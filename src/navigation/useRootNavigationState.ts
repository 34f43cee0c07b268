import type { NavigationState } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { navigationRef } from './navigationRef';

/** The whole app's navigation state, also for views above the navigators. */
export function useRootNavigationState(): NavigationState | undefined {
  return useSyncExternalStore(subscribe, () => latest);
}

/** The navigator puts its state together anew for everyone who asks, so one answer is kept. */
let latest: NavigationState | undefined;

function subscribe(listener: () => void): () => void {
  const update = () => {
    latest = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    listener();
  };
  const endings = [
    navigationRef.addListener('ready', update),
    navigationRef.addListener('state', update),
  ];
  update();
  return () => {
    for (const end of endings) end();
  };
}
