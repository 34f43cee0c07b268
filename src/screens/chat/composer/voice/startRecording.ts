import { chatLogger } from '@/platform/diagnostics/logger';
import { showSystemToast } from '@/platform/feedback/systemToast';
import { requestMicrophonePermission } from '@/services/audio/microphonePermission';

interface RecordingStart {
  startRecording(): Promise<void>;
  cancelRecording(): Promise<void>;
  isStartBlocked?(): boolean;
}

/** Whether a recording runs. The user is told of a refusal or a failure. */
export async function startPermittedRecording(start: RecordingStart): Promise<boolean> {
  if (!(await requestMicrophonePermission())) {
    chatLogger.log('Microphone permission denied');
    showSystemToast('Microphone permission required');
    return false;
  }
  try {
    return await startVoiceRecordingUnlessBlocked(start);
  } catch (error) {
    chatLogger.error('Error starting voice recording:', error);
    showSystemToast('Failed to start recording');
    return false;
  }
}

/** A block that arises while the recorder starts cancels the recording. */
export async function startVoiceRecordingUnlessBlocked(start: RecordingStart): Promise<boolean> {
  if (start.isStartBlocked?.()) return false;
  await start.startRecording();
  if (!start.isStartBlocked?.()) return true;
  await start.cancelRecording();
  return false;
}
