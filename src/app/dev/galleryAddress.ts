import { Platform } from 'react-native';

/** Developer builds show every shared component at this address. */
export function isGalleryAddress(): boolean {
  return __DEV__ && Platform.OS === 'web' && window.location.pathname === '/dev/gallery';
}
