import { StyleSheet, type ViewStyle } from 'react-native';

// A mouse selects by dragging. A finger would by a long press, which opens the options.
const hasMouse = matchMedia('(pointer: fine)').matches;

export const { longPressArea } = StyleSheet.create({
  longPressArea: { cursor: 'auto', userSelect: hasMouse ? 'text' : 'none' } as ViewStyle,
});

/** A bubble's markdown follows the area around it. */
export const SELECTS_MARKDOWN: boolean | undefined = undefined;
