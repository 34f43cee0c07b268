import { useWindowDimensions } from 'react-native';
import { MAX_COLUMN_WIDTH } from '@/platform/display/scaling';

/** Width of the column that holds the app, following every resize and rotation. */
export function useColumnWidth(): number {
  return Math.min(useWindowDimensions().width, MAX_COLUMN_WIDTH);
}
