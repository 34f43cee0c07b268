import { requireOptionalNativeModule } from 'expo';

/** The app shell's own launch screen. Every operation may be missing on older shells. */
export interface LaunchScreenModule {
  hide?(): Promise<void> | void;
  markFullyDrawn?(): Promise<void> | void;
  getPickedIndex?(): Promise<unknown> | unknown;
  getPickedSplash?(): Promise<unknown> | unknown;
  setPlan?(plan: object): Promise<unknown> | unknown;
  clearPlan?(): Promise<unknown> | unknown;
  getAssetDir?(): Promise<unknown> | unknown;
  isSplashCapable?(): Promise<unknown> | unknown;
}

export const launchScreenModule = requireOptionalNativeModule<LaunchScreenModule>('SplashHide');

/** Phones show their launch screen for as long as the start asks for it. */
export function keepLaunchScreen(): () => void {
  return () => {};
}
