/*
 * Defers the modules of the daily streaks and profile screens until their loaders are called.
 */
import { lazyScreen } from '@/app/routes/lazyScreen';

export const LazyDailyStreaksScreen = lazyScreen(
  async () => (await import('@/screens/home/streaks/screen/DailyStreaksScreen')).DailyStreaksScreen,
);

export const LazyProfileScreen = lazyScreen(
  async () => (await import('@/screens/profile/ProfileScreen')).ProfileScreen,
);
