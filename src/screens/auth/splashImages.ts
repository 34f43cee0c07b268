/*
 * Chooses between two sets of twelve background pictures by the time zone check. The choice is
 * made once, when the module loads, so a time zone changed while the app runs doesn't swap the
 * pictures.
 */
import type { ImageSourcePropType } from 'react-native';
import { isLikelyIndiaTimezone } from '@/session/preAppConfig';

/**
 * Each path is written out because Metro resolves `require` while bundling and can't follow a
 * computed path. Keep twelve entries, which fill the three columns of four.
 */
const INDIA: ImageSourcePropType[] = [
  require('@/assets/splash/india/01.webp'),
  require('@/assets/splash/india/02.webp'),
  require('@/assets/splash/india/03.webp'),
  require('@/assets/splash/india/04.webp'),
  require('@/assets/splash/india/05.webp'),
  require('@/assets/splash/india/06.webp'),
  require('@/assets/splash/india/07.webp'),
  require('@/assets/splash/india/08.webp'),
  require('@/assets/splash/india/09.webp'),
  require('@/assets/splash/india/10.webp'),
  require('@/assets/splash/india/11.webp'),
  require('@/assets/splash/india/12.webp'),
];

/**
 * As long as `INDIA`, so the grid can take either set. Both sets are bundled, whichever one is
 * shown.
 */
const OTHER_REGIONS: ImageSourcePropType[] = [
  require('@/assets/splash/nonindia/01.webp'),
  require('@/assets/splash/nonindia/02.webp'),
  require('@/assets/splash/nonindia/03.webp'),
  require('@/assets/splash/nonindia/04.webp'),
  require('@/assets/splash/nonindia/05.webp'),
  require('@/assets/splash/nonindia/06.webp'),
  require('@/assets/splash/nonindia/07.webp'),
  require('@/assets/splash/nonindia/08.webp'),
  require('@/assets/splash/nonindia/09.webp'),
  require('@/assets/splash/nonindia/10.webp'),
  require('@/assets/splash/nonindia/11.webp'),
  require('@/assets/splash/nonindia/12.webp'),
];

/** Three columns of four, in this order, behind the sign-in screen. */
export const SPLASH_IMAGES = isLikelyIndiaTimezone() ? INDIA : OTHER_REGIONS;
