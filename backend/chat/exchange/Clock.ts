/** The waits of the characters, scaled by the backend's pace. */
export class Clock {
  private readonly timers = new Set<ReturnType<typeof setTimeout>>();
  private isStopped = false;

  constructor(private readonly pace: number) {}

  scaled(ms: number): number {
    return Math.round(ms * this.pace);
  }

  /** Never ends once the clock is stopped, so that nothing goes on over a closed database. */
  wait(ms: number, atLeastMs = 0): Promise<void> {
    return new Promise((resolve) => {
      if (this.isStopped) return;
      const waitMs = Math.max(this.scaled(ms), atLeastMs);
      if (waitMs === 0) return resolve();
      const timer = setTimeout(() => {
        this.timers.delete(timer);
        resolve();
      }, waitMs);
      this.timers.add(timer);
    });
  }

  stop(): void {
    this.isStopped = true;
    for (const timer of this.timers) clearTimeout(timer);
  }
}
