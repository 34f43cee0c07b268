import { pageGuards } from './pageGuards';
import type { RestartModule } from './restartModule';

let isLeaving = false;

export const restartModule: RestartModule = {
  restart() {
    // Another tab's sign-out asks once for every key that it removes. Each new load would cancel the
    // one before: a slow page would stay as it is, or Chromium crash over it.
    if (isLeaving) return;
    isLeaving = true;
    pageGuards.dropAll();
    location.reload();
  },
};
