import { waitAnimationFrames } from '@/platform/lifecycle/Frame';
import { firstViewReady } from './firstView';
import type { LaunchScreenModule } from './launchScreenModule';
import {
  SPLASH_PLAN_KEYS as KEYS,
  MAX_SPLASH_PLAN_AGE_MS,
  SPLASH_ASSET_DIR_NAME,
} from './splashPlan';

declare global {
  /** Set by the page: which of the plan's pictures it shows, -1 for none. */
  var launchPicture: Promise<number> | undefined;
}

const FADE_MS = 180;

/**
 * In a browser the launch screen is the page's own first paint, an element above the app. The script
 * beside it in `public/index.html` picks a picture by the plan that an earlier start left here.
 */
export const launchScreenModule: LaunchScreenModule = {
  async hide() {
    const screen = document.getElementById('launch-screen');
    if (!screen) return;
    // The fade begins with the view's first frame, and goes on however busy the page is after it.
    await firstViewReady();
    screen.style.transition = `opacity ${FADE_MS}ms ease-out`;
    screen.style.pointerEvents = 'none';
    screen.style.opacity = '0';
    await waitAnimationFrames(2);
    setTimeout(() => {
      screen.remove();
      // The page adds what a start can do without.
      document.documentElement.classList.add('shows-app');
    }, FADE_MS);
  },

  markFullyDrawn() {
    performance.mark('fully-drawn');
  },

  getPickedIndex,

  async getPickedSplash() {
    const index = await getPickedIndex();
    return { index, source: index >= 0 ? 'remote' : 'bundled' };
  },

  setPlan({ mode, imagePaths, startsAtMs, endsAtMs, syncedAtMs, clockSkewMs }) {
    clearPlan();
    const staleAtMs = syncedAtMs + clockSkewMs + MAX_SPLASH_PLAN_AGE_MS;
    const fields = [
      [KEYS.mode, mode],
      [KEYS.startsAtMs, startsAtMs],
      [KEYS.endsAtMs, Math.min(endsAtMs, staleAtMs)],
      [KEYS.clockSkewMs, clockSkewMs],
      ...imagePaths.map((path, index) => [KEYS.imagePathPrefix + index, path] as const),
      // Last, so that a plan that was written in part shows nothing.
      [KEYS.imageCount, imagePaths.length],
    ] as const;
    for (const [key, value] of fields) localStorage.setItem(key, String(value));
  },

  clearPlan,
  getAssetDir: () => `/${SPLASH_ASSET_DIR_NAME}`,
  isSplashCapable: () => 'caches' in globalThis,
};

async function getPickedIndex(): Promise<number> {
  return (await globalThis.launchPicture) ?? -1;
}

function clearPlan(): void {
  const planKeys = Object.values(KEYS);
  for (const key of Object.keys(localStorage)) {
    if (planKeys.some((planKey) => key.startsWith(planKey))) localStorage.removeItem(key);
  }
}
