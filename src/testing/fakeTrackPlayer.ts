/*
 * Keeps playback as plain fields that tests can read, with no sound and no clock. Each operation
 * first passes its gate, if `hold` has set one, and only then changes the fields, so a test can
 * look at the moment between a call and its effect. A gate that fails throws before any change,
 * and the former state stays.
 */
import type { TrackListener, TrackPlayer } from '@/platform/audio/trackPlayerTypes';

type Operation = Exclude<keyof TrackPlayer, 'setListener'>;

/** Stands in for `platform/audio/trackPlayer`, and knows what would be heard. */
export class FakeTrackPlayer implements TrackPlayer {
  listener: TrackListener | null = null;
  source: string | null = null;
  position = 0;
  starts = 0;
  private isPaused = false;
  private readonly gates = new Map<Operation, () => Promise<void>>();

  get sounding(): string | null {
    return this.isPaused ? null : this.source;
  }

  /** The next such operation waits until the result is called, and fails if given an error. */
  hold(operation: Operation): (error?: Error) => void {
    let release: (error?: Error) => void = () => {};
    const outcome = new Promise<Error | undefined>((resolve) => {
      release = resolve;
    });
    this.gates.set(operation, async () => {
      // Removed before the wait: a second call of the same operation passes at once while the
      // first is still held.
      this.gates.delete(operation);
      const error = await outcome;
      if (error) throw error;
    });
    // Released before the operation comes, the gate still takes effect: the promise keeps its
    // outcome until then.
    return release;
  }

  async start(source: string) {
    await this.gates.get('start')?.();
    Object.assign(this, { source, position: 0, isPaused: false, starts: this.starts + 1 });
    this.listener?.onProgress(0, 5000);
  }

  async stop() {
    await this.gates.get('stop')?.();
    this.source = null;
  }

  async pause() {
    await this.gates.get('pause')?.();
    this.isPaused = true;
  }

  async resume() {
    await this.gates.get('resume')?.();
    this.isPaused = false;
  }

  async seek(position: number) {
    await this.gates.get('seek')?.();
    this.position = position;
  }

  setListener(listener: TrackListener | null) {
    this.listener = listener;
  }
}

export const trackPlayer = new FakeTrackPlayer();
