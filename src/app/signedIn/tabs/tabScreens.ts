/*
 * Wraps the reels and chat list screens so that their modules are imported only when the loader
 * runs.
 */
import { lazyScreen } from '@/app/routes/lazyScreen';

export const LazyReelsScreen = lazyScreen(
  async () => (await import('@/screens/reels/ReelsScreen')).ReelsScreen,
);

export const LazyChatsScreen = lazyScreen(
  async () => (await import('@/screens/chat/chatsTab/ChatListScreen')).ChatListScreen,
);
