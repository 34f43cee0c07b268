import type { ReactNode } from 'react';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { RISE_FROM_BELOW, useKaraokeEntryStyle } from '../karaoke/useKaraokeEntryStyle';

interface KaraokeSceneWrapperProps {
  showKaraoke: boolean;
  /** Without it the rows simply stand there. */
  karaokeExitProgress?: SharedValue<number>;
  children: ReactNode;
}

/** Keeps an opening's narration unseen under the karaoke overlay, and lets it rise as that leaves. */
export function KaraokeSceneWrapper({
  showKaraoke,
  karaokeExitProgress,
  children,
}: KaraokeSceneWrapperProps) {
  const entry = useKaraokeEntryStyle(showKaraoke, karaokeExitProgress, RISE_FROM_BELOW);
  return <Animated.View style={entry}>{children}</Animated.View>;
}
