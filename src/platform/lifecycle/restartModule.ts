import { requireOptionalNativeModule } from 'expo';

export interface RestartModule {
  /** Starts the app's script over, from its entry point. */
  restart(reason: string | null): void;
}

export const restartModule = requireOptionalNativeModule<RestartModule>('RestartModule');
