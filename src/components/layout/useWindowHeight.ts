import { useWindowDimensions } from 'react-native';

/** Follows every resize and rotation. "The window's width" is `useColumnWidth`. */
export function useWindowHeight(): number {
  return useWindowDimensions().height;
}
