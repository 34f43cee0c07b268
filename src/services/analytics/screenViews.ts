import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';
import { recordClientEvent } from '@/services/clientEvents/recorder';

interface PendingView {
  cancel(): void;
}

let generation = 0;
let lastScreen: string | undefined;
const pendingViews = new Set<PendingView>();

/**
 * Records that another screen is shown, once its transition is over. Called with the current
 * route's name at every change of the navigation state; repeated names are one view.
 */
export function trackScreenView(screenName: string | undefined): void {
  if (!screenName || screenName === lastScreen) return;
  const previousScreen = lastScreen;
  const ownGeneration = generation;
  lastScreen = screenName;

  const view = runAfterInteractions(() => {
    pendingViews.delete(view);
    if (generation !== ownGeneration) return;
    recordClientEvent('screen.viewed', {
      screen_name: screenName,
      ...(previousScreen && { previous_screen: previousScreen }),
    });
  });
  pendingViews.add(view);
}

/** At sign-out: what was not yet recorded is dropped, and the next screen has no previous one. */
export function resetScreenViewTracking(): void {
  generation += 1;
  for (const view of pendingViews) view.cancel();
  pendingViews.clear();
  lastScreen = undefined;
}
