/** The runs of the app on this device. */
export interface AppRuns {
  /** Names this one, as no other ever was. */
  current: string;
  /** Calls back once that run is over, and never in a second of those that are left. */
  whenOver(run: string, takeOver: () => void): void;
}

/** A phone runs the app once at a time. */
export const appRuns: AppRuns = {
  current: String(Date.now()),
  whenOver: (_run, takeOver) => takeOver(),
};
