/*
 * Records the microphone through expo-audio and leaves the result at the caller's path. A start
 * switches the audio mode, prepares and records; a timer then polls the recorder for position and
 * level until the take is stopped, which moves the file and releases the recorder.
 */
import { AudioModule, AudioQuality, IOSOutputFormat, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';
import { files } from '@/platform/files/files';
import { plainPathOf } from './recordingFile';
import {
  REPORT_INTERVAL_MS,
  type RecordingFormat,
  type StartSoundRecorder,
} from './soundRecorderTypes';

/** The library neither reports by itself nor takes a path: it is asked, and its file is moved. */
export const startSoundRecorder: StartSoundRecorder = async (path, format, onReport) => {
  const recorder = new AudioModule.AudioRecorder(optionsOf(format));
  const release = () => {
    recorder.release();
    return allowRecording(false);
  };
  try {
    await allowRecording(true);
    // The recorder has to be prepared before it can record, and a failure in either step goes
    // through the release below before the caller sees it.
    await recorder.prepareToRecordAsync();
    recorder.record();
  } catch (error) {
    await release();
    throw error;
  }

  const reporting = setInterval(() => {
    const { durationMillis, metering } = recorder.getStatus();
    onReport({ positionMs: durationMillis, level: metering });
  }, REPORT_INTERVAL_MS);

  return {
    async stop() {
      // Cleared before the recorder stops, so no poll asks a recorder that is already released.
      clearInterval(reporting);
      try {
        await recorder.stop();
        if (!recorder.uri) throw new Error('The recorder left no file');
        await files.move(plainPathOf(recorder.uri), path);
        return path;
      } finally {
        // Also runs when stopping or moving fails, so an iPhone still leaves its recording mode.
        await release();
      }
    },
  };
};

function optionsOf({ container, codec, sampleRate, channels, bitrate }: RecordingFormat) {
  return {
    extension: `.${container}`,
    sampleRate,
    numberOfChannels: channels,
    bitRate: bitrate,
    isMeteringEnabled: true,
    ...(Platform.OS === 'ios'
      ? { outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.HIGH }
      : { outputFormat: 'mpeg4', audioEncoder: codec, audioSource: 'mic' }),
  };
}

/** An iPhone records only in a mode of its own, which is no good for listening. */
async function allowRecording(allowsRecording: boolean): Promise<void> {
  if (Platform.OS === 'ios') await setAudioModeAsync({ allowsRecording, playsInSilentMode: true });
}
