// Reanimated asks for the reduce-motion setting at load; jsdom has no media queries.
if (typeof window !== 'undefined' && !window.matchMedia) {
  window.matchMedia = (media) => ({
    media,
    matches: false,
    addEventListener() {},
    removeEventListener() {},
  });
}

// The key of the encrypted store is a build setting, which tests run without.
process.env.EXPO_PUBLIC_STORAGE_KEY ??= 'key-of-the-stores-in-tests--';

// Browsers have these, jsdom has not.
const { TextDecoder, TextEncoder } = require('node:util');
globalThis.TextEncoder ??= TextEncoder;
globalThis.TextDecoder ??= TextDecoder;
