import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Whether a row has left its start. `handleOffset` tells it of a place that the row was put at. */
export function useScrolledDetection({ threshold = 20 } = {}) {
  const [hasScrolled, setHasScrolled] = useState(false);
  const handleOffset = (offset: number) => setHasScrolled(offset > threshold);
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    handleOffset(nativeEvent.contentOffset.x);
  return { hasScrolled, handleScroll, handleOffset };
}
