import { useEffect, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { useAnimationCleanup } from '@/components/motion/animated';
import type { KaraokeAudioData } from '../ChatContext';
import { useKaraokeSrt } from './useKaraokeSrt';

export interface KaraokeOverlayHandle {
  /** Starts the exit animation, at whose end the overlay calls `onComplete`. */
  requestExit(): void;
  stopAudio(): void;
}

interface KaraokeInputs {
  /** The route asks for the overlay from the first render on. */
  opensAtOnce: boolean;
  audio: KaraokeAudioData | null;
  isLoading: boolean;
  setShowMenu: (isShown: boolean) => void;
}

/** Whether the karaoke overlay covers the chat, and all that it is given. */
export function useKaraoke({ opensAtOnce, audio, isLoading, setShowMenu }: KaraokeInputs) {
  const [openedBy, setOpenedBy] = useState<'route' | 'tile' | null>(opensAtOnce ? 'route' : null);
  const showKaraoke = openedBy !== null;
  const animatedExitOnBack = openedBy === 'tile';
  const overlayRef = useRef<KaraokeOverlayHandle>(null);
  const exitProgress = useSharedValue(0);
  useAnimationCleanup(exitProgress);

  const canLaunch = Boolean(audio?.audioUrl && audio.audioSrtUrl);
  const srt = useKaraokeSrt(showKaraoke ? audio?.audioSrtUrl : undefined);
  const { words } = srt;
  // An overlay that waits for ever would bar the way into the chat.
  const hasNothingToPlay = canLaunch ? !srt.isLoading && words.length === 0 : !isLoading;
  const cannotPlay = showKaraoke && (srt.error || hasNothingToPlay);
  useEffect(() => {
    if (!cannotPlay) return;
    overlayRef.current?.stopAudio();
    setOpenedBy(null);
  }, [cannotPlay]);

  const requestExit = () => overlayRef.current?.requestExit();
  const launch = () => {
    exitProgress.set(0);
    setOpenedBy('tile');
  };
  const onComplete = () => setOpenedBy(null);
  const onMenuPress = () => (animatedExitOnBack ? requestExit() : setShowMenu(true));

  return {
    showKaraoke,
    animatedExitOnBack,
    overlayRef,
    exitProgress,
    words,
    audioUrl: audio?.audioUrl,
    isSkippable: audio?.audioSkippable ?? false,
    canLaunch,
    launch,
    requestExit,
    onComplete,
    onMenuPress,
  };
}
