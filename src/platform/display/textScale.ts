import { PixelRatio } from 'react-native';

/** How much larger the user has made all texts. Views that hold them grow by themselves. */
export const textScale = PixelRatio.getFontScale();

/** The style of a text that grows so far at most. A phone's `Text` has properties for that. */
export const cappedTextScale = (_max: number): object | undefined => undefined;
