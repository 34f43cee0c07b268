import { AccessibilityInfo } from 'react-native';

export type Announce = (text: string) => void;

/** Has a screen reader say this when it has finished what it is saying. */
export const announce: Announce = (text) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Phones tell of a new screen by themselves. */
export const announceScreen: Announce = () => {};
