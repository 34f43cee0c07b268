/*
 * Mounts the chat's karaoke narration by itself: the whole overlay, or with `showsClock` just the
 * text, whose playback time scripts in the page can then read. Both get the same inputs, with
 * callbacks that do nothing.
 */
import { useEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { KaraokeOverlay } from '@/screens/chat/karaoke/KaraokeOverlay';
import { KaraokeText } from '@/screens/chat/karaoke/KaraokeText';
import {
  type KaraokeShowingInputs,
  useKaraokeShowing,
} from '@/screens/chat/karaoke/useKaraokeShowing';
import type { KaraokeWord } from '@/screens/chat/karaoke/wordTimings';

export interface KaraokeStageProps {
  audioUrl: string;
  words: KaraokeWord[];
  /** Draws the text alone, and lets the page read its clock as `karaokeTime()`. */
  showsClock?: boolean;
}

const ignore = () => {};

export function Stage({ showsClock, ...narration }: KaraokeStageProps) {
  const exitProgress = useSharedValue(0);
  const inputs = { ...narration, exitProgress, onComplete: ignore, onError: ignore };
  if (showsClock) return <TextWithClock {...inputs} />;
  return (
    <KaraokeOverlay
      {...inputs}
      bot={{}}
      isSkippable
      animatedExitOnBack
      onMenuPress={ignore}
      onLeaveChat={ignore}
    />
  );
}

function TextWithClock(inputs: KaraokeShowingInputs) {
  const { syncedCurrentTime } = useKaraokeShowing(inputs).playback;
  // `get` runs when the page asks, so a caller outside React reads the present time without any
  // render. A new shared value replaces the function, which would otherwise go on reading the old
  // one.
  useEffect(() => {
    Object.assign(window, { karaokeTime: () => syncedCurrentTime.get() });
  }, [syncedCurrentTime]);
  return <KaraokeText words={inputs.words} currentTime={syncedCurrentTime} />;
}
