import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { nativeAnswer } from '@/platform/device/nativeAnswer';
import { asRecord } from '@/values/records';
import { launchScreenModule } from './launchScreenModule';
import type { SplashPlan } from './splashPlan';

export interface PickedSplash {
  /** The image that the launch screen chose for this start; below 0 when it chose none. */
  index: number;
  source: 'remote' | 'bundled';
}

let isHidden = false;
const hiddenListeners = new Set<() => void>();

/** The road to the launch screen. Nothing here throws, also where it lacks an operation. */
export const nativeSplash = {
  async hide(): Promise<void> {
    await nativeAnswer(() => launchScreenModule.hide());
    markHidden();
  },

  async markFullyDrawn(): Promise<void> {
    await nativeAnswer(() => launchScreenModule.markFullyDrawn?.());
  },

  async getPickedIndex(): Promise<number | null> {
    const index = await nativeAnswer(() => launchScreenModule.getPickedIndex?.());
    return typeof index === 'number' ? index : null;
  },

  async getPickedSplash(): Promise<PickedSplash | null> {
    const picked = await nativeAnswer(() => launchScreenModule.getPickedSplash?.());
    const { index, source } = asRecord(picked);
    if (typeof index !== 'number') return null;
    return { index, source: String(source) === 'remote' ? 'remote' : 'bundled' };
  },

  setPlan: (plan: SplashPlan): Promise<boolean> =>
    accepts(() => (launchScreenModule.setPlan ? launchScreenModule.setPlan(plan) : false)),

  clearPlan: (): Promise<boolean> =>
    accepts(() => (launchScreenModule.clearPlan ? launchScreenModule.clearPlan() : false)),

  async getAssetDir(): Promise<string | null> {
    const folder = await nativeAnswer(() => launchScreenModule.getAssetDir?.());
    return typeof folder === 'string' && folder ? folder : null;
  },

  async isSplashCapable(): Promise<boolean> {
    return (await nativeAnswer(() => launchScreenModule.isSplashCapable?.())) === true;
  },

  isHidden: (): boolean => isHidden,

  /** Calls the listener once the launch screen is gone, at once when it is gone already. */
  onHidden(listener: () => void): () => void {
    if (isHidden) {
      listener();
      return () => {};
    }
    hiddenListeners.add(listener);
    return () => {
      hiddenListeners.delete(listener);
    };
  },
};

export function useSplashHidden(): boolean {
  return useSyncExternalStore(nativeSplash.onHidden, nativeSplash.isHidden);
}

/**
 * Reports the first meaningful screen as drawn, once its content is ready and the launch screen is
 * gone. True when the report has been sent.
 */
export function useReportFullyDrawnWhenReady(ready: boolean): boolean {
  const splashHidden = useSplashHidden();
  const isSent = useRef(false);
  const [isDone, setIsDone] = useState(false);

  useEffect(() => {
    if (!ready || !splashHidden || isSent.current) return;
    isSent.current = true;
    void nativeSplash.markFullyDrawn().then(() => setIsDone(true));
  }, [ready, splashHidden]);

  return ready && splashHidden && isDone;
}

function markHidden(): void {
  if (isHidden) return;
  isHidden = true;
  const listeners = [...hiddenListeners];
  hiddenListeners.clear();
  for (const listener of listeners) listener();
}

/** A launch screen that says nothing has taken the request. */
async function accepts(request: () => unknown): Promise<boolean> {
  try {
    return (await request()) !== false;
  } catch {
    return false;
  }
}
