import type { ViewStyle } from 'react-native';
import { S } from '@/platform/display/scaling';

/** Of the field with one line, and of the buttons beside it. */
export const BAR_HEIGHT = S(44);
export const BAR_RADIUS = S(24);
export const BULB_WIDTH = S(30);

export const roundButton = {
  width: BAR_HEIGHT,
  height: BAR_HEIGHT,
  borderRadius: BAR_RADIUS,
  alignItems: 'center',
  justifyContent: 'center',
} satisfies ViewStyle;
