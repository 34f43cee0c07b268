import { Platform } from 'react-native';

/** For a drawing that moves in every frame: a browser then shifts it without painting it anew. */
export const OWN_LAYER = Platform.select<object>({ web: { willChange: 'transform' }, default: {} });

/**
 * For an animated view that moves or fades while a list scrolls. Each such step lets a browser sort
 * the page's layers anew, except for what is animated, which it expects to lie over anything at any
 * time. So this has an animation, which never runs and leaves the view where its style puts it.
 */
export const MOVING_LAYER = Platform.select<object>({
  web: {
    willChange: 'transform, opacity',
    animationName: { to: { transform: 'none' } },
    animationDuration: '1s',
    animationPlayState: 'paused',
  },
  default: {},
});
