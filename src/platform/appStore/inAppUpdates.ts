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

/** The app store's own update flows. */
export interface InAppUpdates {
  checkForUpdate(): Promise<UpdateInfo>;
  /** Covers the app until the update is installed. */
  startImmediateUpdate(): Promise<void>;
  /** Downloads beside the running app. */
  startFlexibleUpdate(): Promise<void>;
  /** Installs what was downloaded, and restarts the app. */
  completeFlexibleUpdate(): Promise<void>;
  /** Returns the function that stops listening. */
  onInstallState(listener: (state: InstallState) => void): () => void;
}

/** Phones lack the store's kit: the store updates them from outside the app. */
export const inAppUpdates: InAppUpdates = {
  checkForUpdate: async () => ({
    updateAvailability: 'UPDATE_NOT_AVAILABLE',
    immediateAllowed: false,
    flexibleAllowed: false,
  }),
  async startImmediateUpdate() {},
  async startFlexibleUpdate() {},
  async completeFlexibleUpdate() {},
  onInstallState: () => () => {},
};
