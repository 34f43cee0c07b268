/** What the launch screen reads at the next start, to choose the picture that it shows. */
export interface SplashPlan {
  mode: string;
  imagePaths: string[];
  startsAtMs: number;
  endsAtMs: number;
  syncedAtMs: number;
  /** The server's time less the device's. */
  clockSkewMs: number;
}

// For a phone's own launch screen that shows campaigns: what it is bound by.

export const MAX_SPLASH_PLAN_AGE_MS = 14 * 24 * 60 * 60_000;
export const MAX_SPLASH_ASSET_EDGE_PX = 2400;
export const MAX_SPLASH_ASSET_PIXELS = 1080 * 2400;
/** Pictures that come with the app. */
export const BUNDLED_SPLASH_COUNT = 4;
export const SPLASH_ASSET_DIR_NAME = 'dynamic_splash';

export const SPLASH_PLAN_KEYS = {
  mode: 'dyn_splash_mode',
  imageCount: 'dyn_splash_image_count',
  /** One key for each image, behind this prefix. */
  imagePathPrefix: 'dyn_splash_image_path_',
  startsAtMs: 'dyn_splash_starts_at_ms',
  endsAtMs: 'dyn_splash_ends_at_ms',
  syncedAtMs: 'dyn_splash_synced_at_ms',
  clockSkewMs: 'dyn_splash_clock_skew_ms',
  pickedSource: 'dyn_splash_picked_source',
} as const;
