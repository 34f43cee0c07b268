import type { View } from 'react-native';
import type { Point } from './placement';

/** Lets a mouse's wheel stand for the pinch, until the returned function is called. */
export type WatchWheel = (
  stage: View | null,
  onZoom: (factor: number, focus: Point) => void,
) => (() => void) | undefined;

export const watchWheel: WatchWheel = () => undefined;
