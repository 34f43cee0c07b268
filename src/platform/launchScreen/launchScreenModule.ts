import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import { waitAnimationFrames } from '@/platform/lifecycle/Frame';
import { firstViewReady } from './firstView';
import type { SplashPlan } from './splashPlan';

/** The screen that a start shows before any script runs. Only a browser's can show campaigns. */
export interface LaunchScreenModule {
  hide(): Promise<void>;
  markFullyDrawn?(): Promise<void> | void;
  getPickedIndex?(): Promise<unknown> | unknown;
  getPickedSplash?(): Promise<unknown> | unknown;
  setPlan?(plan: SplashPlan): Promise<unknown> | unknown;
  clearPlan?(): Promise<unknown> | unknown;
  getAssetDir?(): Promise<unknown> | unknown;
  isSplashCapable?(): Promise<unknown> | unknown;
}

// Left to itself it would go with the first frame, which is empty.
void preventAutoHideAsync();

export const launchScreenModule: LaunchScreenModule = {
  async hide() {
    await firstViewReady();
    await waitAnimationFrames(2);
    hide();
  },
};
