/*
 * Declares the search, reading and discovery screens as lazy ones. The dynamic import sits inside
 * the loader, so a screen's module is requested when that function is called, and the loader picks
 * the component out of the module by its export name.
 */
import { lazyScreen } from '@/app/routes/lazyScreen';

export const LazySearchScreen = lazyScreen(
  async () => (await import('@/screens/search/SearchScreen')).SearchScreen,
);

export const LazySearchOverlayScreen = lazyScreen(
  async () => (await import('@/screens/search/SearchOverlayScreen')).SearchOverlayScreen,
);

export const LazyReadScreen = lazyScreen(
  async () => (await import('@/screens/reader/ReadScreen')).ReadScreen,
);

export const LazyViewAllScreen = lazyScreen(
  async () => (await import('@/screens/discover/viewAll/ViewAllScreen')).ViewAllScreen,
);

export const LazyExplorePicksScreen = lazyScreen(
  async () =>
    (await import('@/screens/discover/explorePicks/ExplorePicksScreen')).ExplorePicksScreen,
);

export const LazyPlayGuideScreen = lazyScreen(
  async () => (await import('@/screens/discover/playGuide/PlayGuideScreen')).PlayGuideScreen,
);
