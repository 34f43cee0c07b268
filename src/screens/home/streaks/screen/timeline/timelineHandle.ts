export interface TimelineHandle {
  /** `y` counts from the top. */
  scrollTo(target: { y: number; animated: boolean }): void;
  /** Brings the launch row on screen, and waits a few frames at most until its coin is drawn. */
  revealClaimSource(isCancelled: () => boolean): Promise<void>;
}
