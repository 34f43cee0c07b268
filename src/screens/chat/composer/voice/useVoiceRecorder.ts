import { useEffect, useState } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { type OnRecording, VoiceRecorder } from './VoiceRecorder';

/** A recorder for the life of the view. Its time and levels redraw only who reads its store. */
export function useVoiceRecorder({ onAutoStop }: { onAutoStop: OnRecording }): VoiceRecorder {
  const [recorder] = useState(() => new VoiceRecorder());
  const latestRef = useLatest(onAutoStop);
  useEffect(
    () => recorder.attach((path, duration) => latestRef.current(path, duration)),
    [recorder, latestRef],
  );
  return recorder;
}
