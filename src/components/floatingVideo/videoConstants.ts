import { tierBuffering } from '@/components/video/tierBuffering';
import { S, V } from '@/platform/display/scaling';
import { TIER_CONFIGS } from '@/services/deviceTier';
import { TAB_BAR_HEIGHT } from '@/theme/layout';

export const FLOATING_VIDEO_WIDTH = S(120);
export const FLOATING_VIDEO_HEIGHT = V(180);
/** Kept free between the window and the edges, safe areas and tab bar. */
export const FLOATING_VIDEO_MARGIN = S(16);
export const FLOATING_VIDEO_CONTROL_SIZE = S(34);

export const FULLSCREEN_VIDEO_CONTROL_SIZE = S(36);
/** Below the top safe area. */
export const FULLSCREEN_VIDEO_TOP_OFFSET = V(20);

export const TAB_BAR_OFFSET = S(TAB_BAR_HEIGHT);

/** The same on every device: the tutorial video is short. */
export const SHARED_VIDEO_BUFFER_CONFIG = tierBuffering('mid');

export const SHARED_VIDEO_MAX_BIT_RATE = TIER_CONFIGS.mid.maxBitRate;
