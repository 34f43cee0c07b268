import type { ViewStyle } from 'react-native';

export const longPressArea: ViewStyle = {};

/** The `selectable` of a bubble's markdown. */
export const SELECTS_MARKDOWN: boolean | undefined = true;
