import { Platform } from 'react-native';

/** For a drawing that moves in every frame: a browser then shifts it without painting it anew. */
export const OWN_LAYER = Platform.select<object>({ web: { willChange: 'transform' }, default: {} });
