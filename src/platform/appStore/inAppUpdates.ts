import { requireOptionalNativeModule } from 'expo';

export interface UpdateInfo {
  updateAvailability: 'UPDATE_AVAILABLE' | 'DEVELOPER_TRIGGERED_UPDATE_IN_PROGRESS' | (string & {});
  /** Set with the release, from 0 to 5. */
  updatePriority?: number;
  immediateAllowed: boolean;
  flexibleAllowed: boolean;
}

export interface InstallState {
  installStatus?: 'DOWNLOADED' | (string & {});
  activityResult?: 'RESULT_IN_APP_UPDATE_FAILED' | (string & {});
}

interface InAppUpdatesModule {
  checkForUpdate(): Promise<UpdateInfo>;
  startImmediateUpdate(): Promise<void>;
  startFlexibleUpdate(): Promise<void>;
  completeFlexibleUpdate(): Promise<void>;
  addListener(event: 'installState', listener: (state: InstallState) => void): { remove(): void };
}

const module = requireOptionalNativeModule<InAppUpdatesModule>('InAppUpdates');

const NO_UPDATE: UpdateInfo = {
  updateAvailability: 'UPDATE_NOT_AVAILABLE',
  immediateAllowed: false,
  flexibleAllowed: false,
};

/** The app store's own update flows. Where there is no such store, there is never an update. */
export const inAppUpdates = {
  checkForUpdate: async (): Promise<UpdateInfo> => module?.checkForUpdate() ?? NO_UPDATE,
  /** Covers the app until the update is installed. */
  startImmediateUpdate: async (): Promise<void> => module?.startImmediateUpdate(),
  /** Downloads beside the running app. */
  startFlexibleUpdate: async (): Promise<void> => module?.startFlexibleUpdate(),
  /** Installs what was downloaded, and restarts the app. */
  completeFlexibleUpdate: async (): Promise<void> => module?.completeFlexibleUpdate(),
  /** Returns the function that stops listening. */
  onInstallState(listener: (state: InstallState) => void): () => void {
    const subscription = module?.addListener('installState', listener);
    return () => subscription?.remove();
  },
};
