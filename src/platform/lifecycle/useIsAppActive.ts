import { useSyncExternalStore } from 'react';
import { appState } from './appState';

export function useIsAppActive(): boolean {
  return useSyncExternalStore(appState.subscribe, () => appState.current === 'active');
}
