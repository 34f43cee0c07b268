import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

/** While the overlay's exit runs from `start` to `end`, a view fades in and comes from `x`, `y`. */
export interface KaraokeEntry {
  start: number;
  end: number;
  x?: number;
  y?: number;
}

export const RISE_FROM_BELOW: KaraokeEntry = { start: 0.3, end: 0.8, y: 80 };

/** Hides a part of the chat under the karaoke overlay, and brings it back as the overlay leaves. */
export function useKaraokeEntryStyle(
  showKaraoke: boolean,
  exitProgress: SharedValue<number> | undefined,
  { start, end, x = 0, y = 0 }: KaraokeEntry,
) {
  return useAnimatedStyle(() => {
    const away =
      showKaraoke && exitProgress
        ? interpolate(exitProgress.get(), [start, end], [1, 0], Extrapolation.CLAMP)
        : 0;
    return { opacity: 1 - away, transform: [{ translateX: x * away }, { translateY: y * away }] };
  });
}
