import { PixelRatio } from 'react-native';

/** How much larger the user has made all texts. Views that hold them grow by themselves. */
export const textScale = PixelRatio.getFontScale();
