/*
 * Connects the microphone button, the recorder and the animations, and passes a finished recording
 * to onSend. A press checks the blocks and the network, starts the recorder, and shows the
 * recording view once it runs. From there the user sends or cancels, or the recorder reaches its
 * limit and the recording is sent without a press. Refs hold what an unfinished start must read
 * afresh, since the values of its render would be out of date by then.
 */
import { useEffect, useRef, useState } from 'react';
import { useIsMounted } from '@/components/lifecycle/useIsMounted';
import { useOnScreenCovered } from '@/components/lifecycle/useOnScreenCovered';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import { chatLogger } from '@/platform/diagnostics/logger';
import { showSystemToast } from '@/platform/feedback/systemToast';
import type { ReachabilityState } from '@/platform/network/reachability';
import { watchReachability } from '@/services/networkStatus';
import { startPermittedRecording } from './startRecording';
import { useVoiceMotion } from './useVoiceMotion';
import { useVoiceRecorder } from './useVoiceRecorder';
import type { OnRecording } from './VoiceRecorder';

const HINT_MS = 3000;

interface VoiceMessageOptions {
  isStartBlocked(): boolean;
  onSend: OnRecording;
}

/** From the press on the microphone to the recording that is sent or thrown away. */
export function useVoiceMessage({ isStartBlocked, onSend }: VoiceMessageOptions) {
  const motion = useVoiceMotion();
  const { showRecording, bounce, nudge } = motion;
  const isMountedRef = useIsMounted();
  const isOnlineRef = useIsOnline();
  const isStartingRef = useRef(false);
  const wasCoveredRef = useRef(false);
  const [isHintShown, setIsHintShown] = useState(false);

  // The delay is null while the hint is hidden, so the timeout has a length just while there is
  // something to hide.
  useTimeout(isHintShown ? HINT_MS : null, () => setIsHintShown(false));

  const send: OnRecording = (filePath, duration) => {
    try {
      onSend(filePath, duration);
    } catch (error) {
      chatLogger.error('Error sending voice recording:', error);
      showSystemToast('Failed to send voice message');
    }
  };

  const recorder = useVoiceRecorder({
    onAutoStop(filePath, duration) {
      nudge();
      showRecording(false);
      chatLogger.log('Auto-sending voice message at max duration:', filePath, duration);
      send(filePath, duration);
    },
  });

  const handleMicPress = async () => {
    // The flag is raised before the first await below, so a second press during the permission
    // question or the start does nothing.
    if (isStartingRef.current || isStartBlocked()) return;
    if (!isOnlineRef.current) return showSystemToast('No internet connection');
    bounce();
    isStartingRef.current = true;
    // Forgets a covering from before this press, which would otherwise block the start.
    wasCoveredRef.current = false;
    const hasStarted = await startPermittedRecording({
      startRecording: recorder.startRecording,
      cancelRecording: recorder.cancelRecording,
      // Asked before the recorder starts and again after it has, so leaving the screen in between
      // cancels the new recording.
      isStartBlocked: () => !isMountedRef.current || wasCoveredRef.current || isStartBlocked(),
    });
    isStartingRef.current = false;
    if (hasStarted) showRecording(true);
  };

  const handleSendVoiceRecording = async () => {
    // The view goes away before the file is ready, so the button answers at once.
    nudge();
    showRecording(false);
    const recording = await recorder.stopRecording();
    // Null means too short, failed or already ended, and the user then gets the hint.
    if (recording) return send(recording.filePath, recording.duration);
    chatLogger.log('No valid recording to send');
    setIsHintShown(true);
  };

  const handleCancelRecording = async () => {
    showRecording(false);
    await recorder.cancelRecording();
    chatLogger.log('Voice recording cancelled');
  };

  // A recording that runs goes on; one that is still starting would begin unseen.
  useOnScreenCovered(() => {
    wasCoveredRef.current = true;
  });

  const hideHint = () => setIsHintShown(false);

  return {
    motion,
    recorder,
    isHintShown,
    hideHint,
    handleMicPress,
    handleSendVoiceRecording,
    handleCancelRecording,
  };
}

/** Only a press asks, so a change of the network redraws nothing. */
function useIsOnline() {
  // Counts as online until the first report, so an early press is not refused.
  const isOnlineRef = useRef(true);
  useEffect(() => {
    const note = ({ isConnected }: ReachabilityState) => {
      // A state that is not known to be connected counts as offline.
      isOnlineRef.current = isConnected === true;
    };
    return watchReachability({
      onInitial: note,
      onChange: note,
      onFailure: (error) => chatLogger.error('Failed to fetch the network status', error),
    });
  }, []);
  return isOnlineRef;
}
