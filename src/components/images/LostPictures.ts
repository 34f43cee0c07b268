import { onlineManager } from '@tanstack/react-query';
import { appState } from '@/platform/lifecycle/appState';
import { Timer } from '@/platform/lifecycle/Timer';
import { clamp } from '@/values/clamp';

/** Scouts load at once, seen or not; the others when they come into view. */
export type Retry = (isScout: boolean) => void;

const SCOUTS = 3;
const SHORTEST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 60_000;
const PAUSE_SHARE = 1 / 8;

/**
 * Tries again the pictures that did not come. A few at a time find out whether pictures load again,
 * and the rest follow the first one that does. The pauses grow with the time since the last loss,
 * since some pictures are gone for good.
 */
class LostPictures {
  /** The one that has waited longest comes first. */
  private readonly waiting = new Set<Retry>();
  private lostAt = 0;
  private scoutedAt = 0;
  private readonly beat = new Timer();
  private isWatching = false;

  /** Returns the function that ends the wait. */
  wait(retry: Retry, isNewlyLost: boolean): () => void {
    this.watchForReturn();
    this.waiting.add(retry);
    if (isNewlyLost) this.lostAt = Date.now();
    if (!this.beat.isRunning) this.goOn();
    return () => void this.waiting.delete(retry);
  }

  /** For whatever makes it likely that pictures load again. */
  readonly tryNow = (): void => {
    this.lostAt = Date.now();
    this.sendScouts();
  };

  /** A scout has its picture. */
  scoutReturned(): void {
    this.send(this.waiting.size, false);
  }

  private watchForReturn(): void {
    if (this.isWatching) return;
    this.isWatching = true;
    onlineManager.subscribe(this.tryNow);
    appState.subscribe(this.tryNow);
  }

  private goOn(): void {
    this.beat.start(SHORTEST_PAUSE_MS, () => {
      const now = Date.now();
      const pause = (now - this.lostAt) * PAUSE_SHARE;
      const isDue = now - this.scoutedAt >= clamp(pause, SHORTEST_PAUSE_MS, LONGEST_PAUSE_MS);
      if (isDue) this.sendScouts();
      if (this.waiting.size > 0) this.goOn();
    });
  }

  private sendScouts(): void {
    if (appState.current !== 'active') return;
    this.scoutedAt = Date.now();
    this.send(SCOUTS, true);
  }

  private send(count: number, areScouts: boolean): void {
    for (const retry of [...this.waiting].slice(0, count)) {
      this.waiting.delete(retry);
      retry(areScouts);
    }
  }
}

export const lostPictures = new LostPictures();
