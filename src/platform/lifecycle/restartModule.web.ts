import { pageGuards } from './pageGuards';
import type { RestartModule } from './restartModule';

export const restartModule: RestartModule = {
  restart() {
    pageGuards.dropAll();
    location.reload();
  },
};
