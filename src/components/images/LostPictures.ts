import { onlineManager } from '@tanstack/react-query';
import { appState } from '@/platform/lifecycle/appState';
import { Timer } from '@/platform/lifecycle/Timer';
import { answers } from '@/platform/network/answers';
import { clamp } from '@/values/clamp';

interface LostPicture {
  /** Where it lies, if that is known. */
  address?: string | null;
  retry: Retry;
}

/** Scouts load at once, seen or not; the others as any picture does. */
export type Retry = (isScout: boolean) => void;

const SCOUTS = 3;
const SHORTEST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 60_000;
const PAUSE_SHARE = 1 / 8;
/** Between two questions to a server that is silent. */
const LISTENING_PAUSE_MS = 3000;

/**
 * Tries again the pictures that did not come, and the videos. A few at a time find out whether pictures load again,
 * and the rest follow the first one that does. The pauses grow with the time since the last loss,
 * since some pictures are gone for good. A server that does not answer at all is listened for.
 */
class LostPictures {
  /** The one that has waited longest comes first. */
  private readonly waiting = new Set<LostPicture>();
  private lostAt = 0;
  private scoutedAt = 0;
  private server: 'unknown' | 'silent' | 'answering' = 'unknown';
  private listenedAt = 0;
  private readonly beat = new Timer();
  private isWatching = false;

  /** Returns the function that ends the wait. */
  wait(picture: LostPicture, isNewlyLost: boolean): () => void {
    this.watchForReturn();
    this.waiting.add(picture);
    if (isNewlyLost) {
      this.lostAt = Date.now();
      this.server = 'unknown';
    }
    if (!this.beat.isRunning) this.goOn();
    return () => void this.waiting.delete(picture);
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
      else if (now - this.listenedAt >= LISTENING_PAUSE_MS) void this.listen();
      if (this.waiting.size > 0) this.goOn();
    });
  }

  private async listen(): Promise<void> {
    const address = [...this.waiting].find((picture) => picture.address)?.address;
    if (!address || this.server === 'answering' || appState.current !== 'active') return;
    this.listenedAt = Number.POSITIVE_INFINITY;
    const isAnswering = await answers(address);
    this.listenedAt = Date.now();
    const hasReturned = isAnswering && this.server === 'silent';
    this.server = isAnswering ? 'answering' : 'silent';
    if (hasReturned) this.tryNow();
  }

  private sendScouts(): void {
    if (appState.current !== 'active') return;
    this.scoutedAt = Date.now();
    this.send(SCOUTS, true);
  }

  private send(count: number, areScouts: boolean): void {
    for (const picture of [...this.waiting].slice(0, count)) {
      this.waiting.delete(picture);
      picture.retry(areScouts);
    }
  }
}

export const lostPictures = new LostPictures();
