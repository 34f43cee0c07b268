import { useRef } from 'react';
import { type GestureResponderEvent, Platform, type ViewProps } from 'react-native';
import { clamp } from '@/values/clamp';

/** For the style of a seek area: a browser would scroll or select under the finger. */
export const seekAreaStyle = Platform.select<object>({
  web: { touchAction: 'none', userSelect: 'none', cursor: 'pointer' },
  default: {},
});

/** `share` runs from 0 to 1. `isHeld` says that the finger stays on the bar. */
export type SeekListener = (share: number, isHeld: boolean) => void;

/**
 * Props for the view around a seek bar, whose children take no touches. `onSeek` hears how far along
 * it is touched, at the touch's start, on each move and at its end. `margin` is how far the view
 * reaches beyond each end of the bar.
 */
export function useSeekArea(onSeek: SeekListener, margin = 0): ViewProps {
  const width = useRef(0);
  // Once a finger has left the bar, only its place on the page is reported truly.
  const left = useRef(0);

  const seek = ({ nativeEvent }: GestureResponderEvent, isHeld: boolean) => {
    if (width.current <= 0) return;
    onSeek(clamp((nativeEvent.pageX - left.current) / width.current, 0, 1), isHeld);
  };

  return {
    onLayout: ({ nativeEvent }) => {
      width.current = nativeEvent.layout.width - 2 * margin;
    },
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant: (event) => {
      left.current = event.nativeEvent.pageX - event.nativeEvent.locationX + margin;
      seek(event, true);
    },
    onResponderMove: (event) => seek(event, true),
    onResponderRelease: (event) => seek(event, false),
  };
}
