/*
 * Puts the chat's message screen behind a dynamic import, so its code is fetched on demand.
 */
import { lazyScreen } from '@/app/routes/lazyScreen';

export const LazyMessageScreen = lazyScreen(
  async () => (await import('@/screens/chat/screen/MessageScreen')).MessageScreen,
);
