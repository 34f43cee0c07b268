import { lazyScreen } from '@/app/routes/lazyScreen';
import { nativeSplash } from '@/platform/launchScreen/nativeSplash';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';

/** The first tab has drawn its content by then. */
const PRELOAD_AFTER_MS = 1000;

export const LazyMessageScreen = lazyScreen(
  async () => (await import('@/screens/chat/screen/MessageScreen')).MessageScreen,
);

/** Nearly every visit opens a chat, so its code loads while the tabs rest. Returns the way to call that off. */
export function preloadMessageScreen(): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stopWaiting = nativeSplash.onHidden(() => {
    timer = setTimeout(() => runAfterInteractions(LazyMessageScreen.preload), PRELOAD_AFTER_MS);
  });
  return () => {
    stopWaiting();
    clearTimeout(timer);
  };
}
