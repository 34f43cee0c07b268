/** A one-shot timer that a new start replaces. */
export class Timer {
  /**
   * Undefined whenever nothing is pending, which `isRunning` relies on.
   */
  private handle: ReturnType<typeof setTimeout> | undefined;

  get isRunning(): boolean {
    return this.handle !== undefined;
  }

  start(delayMs: number, onDue: () => void): void {
    this.stop();
    this.handle = setTimeout(() => {
      // Cleared before the callback, so that `onDue` may start the timer again without its new
      // handle being wiped.
      this.handle = undefined;
      onDue();
    }, delayMs);
  }

  stop(): void {
    clearTimeout(this.handle);
    this.handle = undefined;
  }
}

export function wait(delayMs: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, delayMs));
}
