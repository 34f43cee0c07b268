const { TextDecoder, TextEncoder } = require('node:util');

// Reanimated asks for the reduce-motion setting at load; jsdom has no media queries.
if (typeof window !== 'undefined' && !window.matchMedia) {
  window.matchMedia = (media) => ({
    media,
    matches: false,
    addEventListener() {},
    removeEventListener() {},
  });
}

// jsdom lays nothing out, so nothing changes its size or comes into view.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
globalThis.IntersectionObserver ??= globalThis.ResizeObserver;

// Browsers have these, jsdom has not.
globalThis.TextEncoder ??= TextEncoder;
globalThis.TextDecoder ??= TextDecoder;
