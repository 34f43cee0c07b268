import { reloadAppAsync } from 'expo';
import { markAsJsReload } from '@/platform/storage/storage';

export interface RestartModule {
  /** Starts the app's script over, from its entry point. */
  restart(reason?: string): void;
}

export const restartModule: RestartModule = {
  restart(reason) {
    // The phone still names the link that opened the app. A browser names one only if it is new.
    markAsJsReload();
    void reloadAppAsync(reason);
  },
};
