import { reloadAppAsync } from 'expo';

export interface RestartModule {
  /** Starts the app's script over, from its entry point. */
  restart(reason?: string): void;
}

export const restartModule: RestartModule = { restart: (reason) => void reloadAppAsync(reason) };
