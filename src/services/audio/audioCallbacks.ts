import { logger } from '@/platform/diagnostics/logger';

export const audioLog = logger.withPrefix('AudioStore');

export interface AudioCallbacks {
  /** In milliseconds. */
  onProgress?(position: number, duration: number): void;
  onEnd?(): void;
  onError?(error: unknown): void;
}

const MAX_REGISTRATIONS = 5;

/** What the views of tracks want to hear, by the track's id. */
export class AudioCallbackRegistry {
  private readonly byId = new Map<string, AudioCallbacks>();

  of(id: string | null): AudioCallbacks | undefined {
    return id === null ? undefined : this.byId.get(id);
  }

  /** Guards against views that never unregister: past the limit only two entries stay. */
  add(id: string, callbacks: AudioCallbacks, playingId: string | null): void {
    audioLog.log('Registering audio:', id);
    this.byId.set(id, callbacks);
    if (this.byId.size <= MAX_REGISTRATIONS) return;

    audioLog.warn('Callback registry has', this.byId.size, 'entries - potential memory leak');
    for (const other of this.byId.keys()) {
      if (other === id || other === playingId) continue;
      this.byId.delete(other);
      audioLog.log('Auto-cleaned registration:', other);
    }
  }

  remove(id: string): void {
    audioLog.log('Unregistering audio:', id);
    this.byId.delete(id);
  }

  clear(): void {
    this.byId.clear();
  }
}
