/*
 * Keeps a zustand store in step with one sound recorder and hands the finished file to whoever
 * ends the recording. Starting fills the private take, and reports then update time and levels
 * until something ends it. A stop, a cancel, the time limit and the owner's cleanup go through the
 * same private method, which claims the take first and then does what that caller wants with the
 * file. A new start waits for the previous end to settle.
 */
import { createStore } from 'zustand';
import { startSoundRecorder } from '@/platform/audio/soundRecorder';
import type { RecorderReport, Take } from '@/platform/audio/soundRecorderTypes';
import { chatLogger } from '@/platform/diagnostics/logger';
import { AUDIO_CONFIG } from '@/services/audio/audioConfig';
import {
  deleteAudioFile,
  ensureRecordingDirectoryExists,
  generateRecordingFilename,
  getRecordingPath,
} from '@/services/audio/recordings';

/**
 * The configuration counts in seconds, while reports and results are in milliseconds.
 */
const MIN_DURATION_MS = AUDIO_CONFIG.minDuration * 1000;
const MAX_DURATION_MS = AUDIO_CONFIG.maxDuration * 1000;
const KEPT_LEVELS = 50;
/** Stands for a level that the device could not measure. */
const QUIET_DB = -60;

/** The duration is in milliseconds. */
export type OnRecording = (filePath: string, duration: number) => void;

interface RecorderState {
  isRecording: boolean;
  recordingDuration: number;
  recordingPath: string | null;
  /** In decibels, oldest first. */
  audioLevels: readonly number[];
}

/**
 * Leaves out isRecording, so a start can add its own value and a discard does not touch it.
 */
const NOTHING_RECORDED = { recordingDuration: 0, recordingPath: null, audioLevels: [] };

/** Records one voice message at a time, and stops by itself at the longest that may be sent. */
export class VoiceRecorder {
  readonly store = createStore<RecorderState>(() => ({ isRecording: false, ...NOTHING_RECORDED }));

  /** Whoever ends the recording takes it from here before waiting, so it ends only once. */
  private take: Take | null = null;
  /**
   * Has its errors caught already, so waiting for it cannot make a start fail.
   */
  private lastEnd: Promise<unknown> = Promise.resolve();
  private onAutoStop: OnRecording | null = null;

  /** Returns the function for the owner's end, which throws away a recording that still runs. */
  attach(onAutoStop: OnRecording): () => void {
    this.onAutoStop = onAutoStop;
    return () => void this.end('Error cleaning up recording:', this.discard);
  }

  readonly startRecording = async (): Promise<void> => {
    try {
      // Without this wait, a discard still running for the previous recording could wipe the state
      // of the new one.
      await this.lastEnd;
      await ensureRecordingDirectoryExists();
      const path = getRecordingPath(generateRecordingFilename());
      this.take = await startSoundRecorder(path, AUDIO_CONFIG, this.onReport);
      this.store.setState({ ...NOTHING_RECORDED, isRecording: true, recordingPath: path });
      chatLogger.log('Recording started:', path);
    } catch (error) {
      chatLogger.error('Error starting recording:', error);
      // Thrown on after logging, because the caller has to know that nothing runs.
      throw error;
    }
  };

  /** Null when nothing was being recorded, or too little. Never rejects. */
  readonly stopRecording = () =>
    this.end('Error stopping recording:', async (filePath, duration) => {
      chatLogger.log('Final recording duration:', duration, 'ms');
      if (duration < MIN_DURATION_MS) {
        chatLogger.log('Recording too short, deleting file:', duration, 'ms');
        await this.discard(filePath);
        return null;
      }
      chatLogger.log('Recording stopped successfully:', filePath, 'Duration:', duration, 'ms');
      return { filePath, duration };
    });

  /** Never rejects. */
  readonly cancelRecording = async (): Promise<void> => {
    await this.end('Error cancelling recording:', async (path) => {
      await this.discard(path);
      chatLogger.log('Recording cancelled');
    });
  };

  private readonly onReport = ({ positionMs, level }: RecorderReport): void => {
    // Drops reports from before the take is stored and from after it is claimed. The duration
    // therefore stays at its last value while the recorder stops, and that is the value the end
    // reads.
    if (!this.take) return;
    // An undefined level leaves the list as it is, while null and 0 are entered as the quiet
    // level. The list is copied, not changed in place, so subscribers see a new array.
    this.store.setState(({ audioLevels }) => ({
      recordingDuration: positionMs,
      audioLevels:
        level === undefined ? audioLevels : [...audioLevels, level || QUIET_DB].slice(-KEPT_LEVELS),
    }));
    if (positionMs >= MAX_DURATION_MS) this.stopAtLimit();
  };

  private stopAtLimit(): void {
    chatLogger.log('Max recording duration reached');
    void this.end('Error auto-stopping recording:', async (path, ms) => {
      chatLogger.log('Recording auto-stopped at max duration. File:', path, 'Duration:', ms, 'ms');
      this.onAutoStop?.(path, ms);
    });
  }

  private end<Result>(
    failureLog: string,
    settle: (path: string, duration: number) => Promise<Result>,
  ): Promise<Result | null> {
    const { take } = this;
    if (!take) return Promise.resolve(null);
    // Cleared in the same synchronous stretch as the check above, so a second call, even one made
    // at once, gets null.
    this.take = null;
    this.store.setState({ isRecording: false });
    const result = take
      .stop()
      .then((path) => settle(path, this.store.getState().recordingDuration))
      .catch((error: unknown) => {
        // Reached when the stop fails and also when the caller's own step throws, so neither
        // rejects the returned promise.
        chatLogger.error(failureLog, error);
        this.store.setState({ recordingPath: null });
        return null;
      });
    this.lastEnd = result;
    return result;
  }

  private readonly discard = async (path: string): Promise<void> => {
    await deleteAudioFile(path);
    this.store.setState(NOTHING_RECORDED);
  };
}
