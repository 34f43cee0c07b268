/*
 * Plays one track at a time on a `TrackPlayer` and mirrors it in a store, from which the current
 * track is also read back. Requests to the player run inside `perform`, with `operation` as the
 * lock. `stop` and `unregisterAudio` do not wait for that lock: they mark the running operation as
 * cancelled, and it silences the player at its end. Starts and resumes go through `performStart`,
 * which holds the player's reports back until the state names the right track. Reports then update
 * the store and reach the callbacks registered under the track's id.
 */
import type { StoreApi } from 'zustand';
import type { TrackPlayer } from '@/platform/audio/trackPlayerTypes';
import { Timer } from '@/platform/lifecycle/Timer';
import { withTimeoutOrThrow } from '@/services/session/timeouts';
import { AudioCallbackRegistry, type AudioCallbacks, audioLog } from './audioCallbacks';
import { audioFileCache } from './audioFileCache';

export type PlaybackKind = 'media' | 'readAloud';

export interface PlaybackState {
  /** The caller's id of the track that holds the player: a message's, or the address. */
  currentlyPlayingId: string | null;
  currentlyPlayingKind: PlaybackKind | null;
  /** The address as it was given, never the cached file. */
  currentUrl: string | null;
  isPlaying: boolean;
  /** In milliseconds. */
  currentPosition: number;
  /** The last one that the player knew; it outlasts its track. */
  duration: number;
  /** An operation is talking to the player. Meanwhile all others but `stop` are dropped. */
  pendingOperation: boolean;
}

/**
 * Leaves out `duration` and `pendingOperation`, so that merging it into the state keeps the last
 * duration and does not touch the lock's flag.
 */
export const IDLE = {
  currentlyPlayingId: null,
  currentlyPlayingKind: null,
  currentUrl: null,
  isPlaying: false,
  currentPosition: 0,
} as const;

interface Track {
  id: string;
  kind: PlaybackKind;
  url: string;
}

/**
 * Shared by reference: `perform` keeps it in `operation`, others set the flag from outside, and
 * the work looks at the flag after its waits.
 */
interface Operation {
  track: Track;
  /** Stopped or unregistered meanwhile: the operation ends with a silent player. */
  isCancelled: boolean;
}

/**
 * Bounds the player's own start or resume. The wait for the file before a start is not counted.
 */
const SOUND_TIMEOUT_MS = 15_000;
const RESUME_STALL_MS = 1000;

/** Drives the player, one operation at a time. None of them rejects. */
export class AudioPlayback {
  private readonly callbacks = new AudioCallbackRegistry();
  /**
   * Armed once a resume has succeeded; the first report disarms it, as a sign that the player is
   * answering.
   */
  private readonly resumeWatchdog = new Timer();
  private operation: Operation | null = null;
  /** While a track starts, the state still names the one before, which these reports are not of. */
  private heldReports: (() => void)[] | null = null;

  constructor(
    private readonly player: TrackPlayer,
    private readonly store: Pick<StoreApi<PlaybackState>, 'getState'> & {
      /**
       * Has to merge: the class writes single fields and relies on the others being kept.
       */
      setState(change: Partial<PlaybackState>): void;
    },
  ) {
    audioLog.log('Initializing native listeners');
    player.setListener({
      onProgress: (position, duration) => this.onReport(() => this.progress(position, duration)),
      onEnd: () => this.onReport(() => this.end()),
      onError: (error) => this.onReport(() => this.breakOff(error)),
    });
  }

  /** `mayStart` is asked before, between and after the waits, and takes the start back. */
  readonly play = async (
    id: string,
    url: string,
    mayStart: () => boolean = () => true,
    kind: PlaybackKind = 'media',
  ): Promise<void> => {
    if (!mayStart() || this.isBusy('play')) return;
    const track = { id, url, kind };
    const previous = this.track;
    const isSame = isTrack(previous, id, kind);
    // Decides between going on and starting: the same track paused at 1200 is only resumed, while
    // another track, another kind or a position of 0 takes the full start. After an end the state
    // names no track, so the same id begins at 0 too.
    const position = isSame ? this.store.getState().currentPosition : 0;
    this.resumeWatchdog.stop();

    await this.performStart(track, 'Error during playback:', async (operation) => {
      const isWanted = () => !operation.isCancelled && mayStart();
      if (previous && !isSame) {
        audioLog.log('Stopping previous audio:', previous.id);
        await this.player.stop();
      }
      if (position > 0) await this.resumePlayer();
      else await this.startPlayer(url, isWanted);

      if (isWanted()) return this.showPlaying(track, position);
      audioLog.log('Playback invalidated during start:', id);
      // Makes `perform` silence the player on its way out and `performStart` drop the held
      // reports.
      operation.isCancelled = true;
    });
  };

  readonly pause = async (): Promise<void> => {
    if (this.isBusy('pause')) return;
    const { track } = this;
    if (!track) return audioLog.warn('No audio currently playing');
    this.resumeWatchdog.stop();
    await this.perform(track, 'Error pausing playback:', async () => {
      await this.player.pause();
      // Written after the player has answered, so a refused pause leaves the track shown as
      // playing.
      this.store.setState({ isPlaying: false });
      audioLog.log('Playback paused for:', track.id);
    });
  };

  readonly resume = async (): Promise<void> => {
    if (this.isBusy('resume')) return;
    const { track } = this;
    // The position is taken before the resume, for the watchdog to seek back to if the track must
    // be started anew.
    const { isPlaying, currentPosition } = this.store.getState();
    if (!track || isPlaying) return audioLog.warn('No paused audio to resume');
    this.resumeWatchdog.stop();
    await this.performStart(track, 'Error resuming playback:', async (operation) => {
      await this.resumePlayer();
      // After a stop during the resume, the track must not be shown as playing and the watchdog
      // must not be armed, since `perform` is about to silence the player.
      if (operation.isCancelled) return;
      this.store.setState({ isPlaying: true });
      this.resumeWatchdog.start(RESUME_STALL_MS, () =>
        this.recoverStalledResume(track, currentPosition),
      );
      audioLog.log('Playback resumed for:', track.id);
    });
  };

  /** Never dropped: an operation that is under way ends with the stop. */
  readonly stop = async (): Promise<void> => {
    this.resumeWatchdog.stop();
    // The running operation stops the player itself when it ends; this call returns without
    // waiting for that.
    if (this.operation) {
      this.operation.isCancelled = true;
      return audioLog.log('Pending playback invalidated by stop request');
    }
    const { track } = this;
    if (!track) return audioLog.log('No audio to stop');
    await this.perform(track, 'Error stopping playback:', async () => {
      await this.player.stop();
      this.store.setState(IDLE);
      audioLog.log('Playback stopped');
    });
  };

  readonly seek = async (position: number): Promise<void> => {
    if (this.isBusy('seek')) return;
    const { track } = this;
    if (!track) return audioLog.warn('No audio currently playing to seek');
    await this.perform(track, 'Error seeking:', async () => {
      await this.player.seek(position);
      this.store.setState({ currentPosition: position });
      audioLog.log('Seeked to position:', position);
    });
  };

  readonly registerAudio = (id: string, callbacks: AudioCallbacks): void => {
    // The playing id goes along because the registry, once over its limit, keeps only that entry
    // and the new one.
    this.callbacks.add(id, callbacks, this.store.getState().currentlyPlayingId);
  };

  /** Also silences the track, whether it plays or is about to. */
  readonly unregisterAudio = (id: string, kind: PlaybackKind = 'media'): void => {
    this.callbacks.remove(id);
    const { operation, track } = this;
    // The operation's track and the state's can differ: while b starts after a, the state still
    // names a. Unregistering b cancels the start here, whereas unregistering a leaves it alone and
    // only goes on below.
    if (operation && isTrack(operation.track, id, kind)) operation.isCancelled = true;
    if (!track || !isTrack(track, id, kind)) return;

    audioLog.log('Stopping audio on unregister:', id);
    this.resumeWatchdog.stop();
    // The player is left to the operation. If that is this track's own, it was cancelled above and
    // ends in silence; if it starts another track, it has already asked the player to stop this
    // one.
    if (operation) {
      audioLog.warn('Operation pending during unregister, resetting state only');
      this.store.setState(IDLE);
    } else {
      // The state is emptied even if the stop fails; the rejection still reaches `perform`, which
      // logs it.
      void this.perform(track, 'Error stopping on unregister:', () =>
        this.player.stop().finally(() => this.store.setState(IDLE)),
      );
    }
  };

  /**
   * The listener is set only in the constructor, so this object hears no reports afterwards. The
   * player is not stopped and the state keeps its track.
   */
  cleanup(): void {
    audioLog.log('Cleaning up listeners');
    this.resumeWatchdog.stop();
    this.player.setListener(null);
    this.callbacks.clear();
  }

  /**
   * Rebuilt from the store at each read, so it can change across an `await`. Methods that need one
   * track throughout take it into a constant first.
   */
  private get track(): Track | null {
    const {
      currentlyPlayingId: id,
      currentlyPlayingKind: kind,
      currentUrl,
    } = this.store.getState();
    return id !== null && kind ? { id, kind, url: currentUrl ?? '' } : null;
  }

  /**
   * A dropped request is not queued, so the caller has to ask again.
   */
  private isBusy(request: string): boolean {
    if (this.operation) audioLog.warn(`Operation already in progress, ignoring ${request} request`);
    return this.operation !== null;
  }

  /** Holds the lock. A failure leaves the state as it is. */
  private async perform(
    track: Track,
    failure: string,
    work: (operation: Operation) => Promise<void>,
  ): Promise<void> {
    const operation = { track, isCancelled: false };
    // Set before the first `await`, so that a second request made right after the first already
    // finds the lock taken.
    this.operation = operation;
    this.store.setState({ pendingOperation: true });
    try {
      await work(operation);
    } catch (error) {
      audioLog.error(failure, error);
      // Looked up by the operation's track, since during a start the state may still name the one
      // before.
      this.callbacks.of(track.id)?.onError?.(error);
    } finally {
      // Must come before the lock is released: otherwise a new start could slip in and be silenced
      // by this late stop.
      if (operation.isCancelled) await this.silence();
      this.operation = null;
      this.store.setState({ pendingOperation: false });
    }
  }

  /** For what begins to sound. A failure leaves a silent player and the idle state. */
  private performStart(
    track: Track,
    failure: string,
    work: (operation: Operation) => Promise<void>,
  ): Promise<void> {
    return this.perform(track, failure, async (operation) => {
      const reports: (() => void)[] = [];
      this.heldReports = reports;
      try {
        await work(operation);
      } catch (error) {
        // After a timeout or a refusal the player may still hold the track, so a failure is
        // treated like a cancellation and ends with a stop.
        operation.isCancelled = true;
        throw error;
      } finally {
        // Cleared before the replay, since `onReport` would otherwise push each report back onto
        // the list that is being walked.
        this.heldReports = null;
      }
      // By now the work has updated the state, so a report from the start of b reaches b's
      // callbacks. Reports of a cancelled start are discarded.
      if (!operation.isCancelled) for (const report of reports) this.onReport(report);
    });
  }

  private async startPlayer(url: string, isWanted: () => boolean): Promise<void> {
    audioLog.log('Starting audio:', url);
    const source = await audioFileCache.getFile(url);
    // A stop may have come while the file was fetched; then the player is never asked to start.
    // The callers check again after the start itself.
    if (!isWanted()) return audioLog.log('Playback invalidated before start:', url);
    audioLog.log('Playing from:', source);
    await withTimeoutOrThrow(this.player.start(source), SOUND_TIMEOUT_MS, 'Starting a track');
  }

  private resumePlayer(): Promise<void> {
    audioLog.log('Resuming audio:', this.track?.id);
    return withTimeoutOrThrow(this.player.resume(), SOUND_TIMEOUT_MS, 'Resuming a track');
  }

  private async silence(): Promise<void> {
    // A failure is logged and not thrown: this runs in the `finally` of `perform`, where a
    // rejection would skip the release of the lock and block all later requests.
    await this.player.stop().catch((error) => audioLog.error('Error stopping playback:', error));
    this.store.setState(IDLE);
  }

  private showPlaying({ id, kind, url }: Track, currentPosition: number): void {
    this.store.setState({
      currentlyPlayingId: id,
      currentlyPlayingKind: kind,
      currentUrl: url,
      isPlaying: true,
      currentPosition,
    });
    audioLog.log('Playback started for:', id);
  }

  /** Some players accept a resume and stay silent. */
  private recoverStalledResume(track: Track, position: number): void {
    const { isPlaying, currentlyPlayingId } = this.store.getState();
    // The situation may have changed before the timer fires, so a running operation, a pause or
    // another track calls the recovery off.
    if (this.operation || !isPlaying || currentlyPlayingId !== track.id) return;
    audioLog.warn('Resume produced no playback, restarting track:', track.id);
    void this.performStart(track, 'Failed to recover stalled resume:', async (operation) => {
      const isWanted = () => !operation.isCancelled;
      await this.player.stop();
      await this.startPlayer(track.url, isWanted);
      if (position > 0 && isWanted()) {
        // What was reported so far is of the track's beginning.
        this.heldReports?.splice(0);
        await this.player.seek(position);
      }
      if (!isWanted()) return;
      this.showPlaying(track, position);
      audioLog.log('Recovered stalled resume for:', track.id);
    });
  }

  private onReport(apply: () => void): void {
    // Stopped on arrival and once more on replay. The second time matters for a report held during
    // a resume, because the watchdog is armed only at the end of that work.
    this.resumeWatchdog.stop();
    if (this.heldReports) this.heldReports.push(apply);
    else apply();
  }

  private progress(position: number, duration: number): void {
    const state = this.store.getState();
    // Called before the state is written, so a callback that reads the store still finds the
    // previous position.
    this.callbacks.of(state.currentlyPlayingId)?.onProgress?.(position, duration);
    // A duration of 0 does not replace a known one: after (0, 5000), a report of (1200, 0) leaves
    // 1200 and 5000.
    this.store.setState({
      currentPosition: position,
      duration: duration > 0 ? duration : state.duration,
    });
  }

  private end(): void {
    // The lookup needs the id that `IDLE` clears, so the order of these two steps matters.
    this.callbacks.of(this.store.getState().currentlyPlayingId)?.onEnd?.();
    this.store.setState(IDLE);
    audioLog.log('Playback ended');
  }

  private breakOff(error: Error): void {
    audioLog.error('Error during playback:', error);
    this.callbacks.of(this.store.getState().currentlyPlayingId)?.onError?.(error);
    this.store.setState(IDLE);
  }
}

/** The same id as media and as speech makes two tracks. */
function isTrack(track: Track | null, id: string, kind: PlaybackKind): boolean {
  // For a null track the first comparison is undefined against a string and fails, so `track.kind`
  // is read only on a real track.
  return track?.id === id && track.kind === kind;
}
