export const REPORT_INTERVAL_MS = 100;

export interface RecordingFormat {
  container: 'm4a';
  codec: 'aac';
  sampleRate: number;
  channels: number;
  bitrate: number;
}

export interface RecorderReport {
  positionMs: number;
  /** In decibels below the loudest sound; absent where the device does not meter. */
  level?: number | null;
}

export interface Take {
  /** Ends the reports, frees the microphone and gives the path of the finished file. */
  stop(): Promise<string>;
}

/** Records from the microphone. A start that rejects has left nothing running. */
export type StartSoundRecorder = (
  path: string,
  format: RecordingFormat,
  onReport: (report: RecorderReport) => void,
) => Promise<Take>;
