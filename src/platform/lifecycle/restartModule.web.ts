import { pageGuards } from './pageGuards';
import type { RestartModule } from './restartModule';

let isLeaving = false;

export const restartModule: RestartModule = {
  restart() {
    // Another tab's sign-out asks once for every key that it removes, and each new load would cancel
    // the one before.
    if (isLeaving) return;
    isLeaving = true;
    pageGuards.dropAll();
    location.reload();
  },
};
