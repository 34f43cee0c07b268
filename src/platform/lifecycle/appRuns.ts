/** The runs of the app on this device. */
export interface AppRuns {
  /** Names this one, as no other ever was. */
  current: string;
  /** Calls back once that run is over, in one after another of those that are left. */
  onEnd(run: string, callback: () => void): void;
  /** The same, but in one of them alone. */
  whenOver(run: string, takeOver: () => void): void;
}

/** A phone runs the app once at a time. */
export const appRuns: AppRuns = {
  current: String(Date.now()),
  onEnd: (_run, callback) => callback(),
  whenOver: (_run, takeOver) => takeOver(),
};
