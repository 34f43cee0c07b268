import { AccessibilityInfo } from 'react-native';

export type Announce = (text: string) => void;

/** Has a screen reader say this when it has finished what it is saying. */
export const announce: Announce = (text) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Tells which screen has come up. The returned function ends its turn. */
export type EnterScreen = (title: string) => () => void;

/** Phones tell of a new screen by themselves. */
export const enterScreen: EnterScreen = () => () => {};
