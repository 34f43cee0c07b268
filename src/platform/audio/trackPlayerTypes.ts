export const PROGRESS_INTERVAL_MS = 200;

export interface TrackListener {
  /** In milliseconds; the duration is 0 while it is unknown. */
  onProgress(position: number, duration: number): void;
  onEnd(): void;
  /** Of a track that had begun. A start that fails rejects. */
  onError(error: Error): void;
}

/** The one player of voice messages, speech and other tracks. It holds one at a time. */
export interface TrackPlayer {
  /** Takes a local path or an address. Resolves when sound has begun, after a first report. */
  start(source: string): Promise<void>;
  stop(): Promise<void>;
  pause(): Promise<void>;
  resume(): Promise<void>;
  seek(positionMs: number): Promise<void>;
  /** Null stops the reports. */
  setListener(listener: TrackListener | null): void;
}

/** A recording can say that it is endless. */
export function toMilliseconds(seconds: number): number {
  return Number.isFinite(seconds) ? Math.max(0, Math.round(seconds * 1000)) : 0;
}
