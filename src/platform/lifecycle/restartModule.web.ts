import { pageGuards } from './pageGuards';
import type { RestartModule } from './restartModule';

/** Whoever asks later than this means it anew: the load has been stopped, and the page went on. */
const SAME_RESTART_MS = 5000;

let isLeaving = false;

export const restartModule: RestartModule = {
  restart() {
    // Another tab's sign-out asks once for every key that it removes. Each new load would cancel the
    // one before: a slow page would stay as it is, or Chromium crash over it.
    if (isLeaving) return;
    isLeaving = true;
    setTimeout(() => {
      isLeaving = false;
    }, SAME_RESTART_MS);
    pageGuards.dropAll();
    location.reload();
  },
};
