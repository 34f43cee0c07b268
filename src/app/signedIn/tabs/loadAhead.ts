import { LazySearchScreen } from '@/app/signedIn/discoveryScreens';
import { LazyDailyStreaksScreen, LazyProfileScreen } from '@/app/signedIn/headerScreens';
import { LazyMessageScreen } from '@/app/signedIn/LazyMessageScreen';
import { nativeSplash } from '@/platform/launchScreen/nativeSplash';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';
import { LazyChatsScreen, LazyReelsScreen } from './tabScreens';

/** The first tab has drawn its content by then. */
const AFTER_MS = 1000;

/** Nearly every visit opens some of them, and by then the network may be gone. */
const SCREENS = [
  LazyMessageScreen,
  LazyChatsScreen,
  LazyReelsScreen,
  LazySearchScreen,
  LazyDailyStreaksScreen,
  LazyProfileScreen,
];

/** Loads code while the tabs rest. Returns the way to call that off. */
export function loadAhead(): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stopWaiting = nativeSplash.onHidden(() => {
    timer = setTimeout(() => {
      for (const { preload } of SCREENS) runAfterInteractions(preload);
    }, AFTER_MS);
  });
  return () => {
    stopWaiting();
    clearTimeout(timer);
  };
}
