const { rmSync } = require('node:fs');
const { tmpdir } = require('node:os');
const { join } = require('node:path');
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

// The key of the encrypted store is a build setting, which tests run without.
process.env.EXPO_PUBLIC_STORAGE_KEY ??= 'key-of-the-stores-in-tests--';

// Browsers have these, jsdom has not.
globalThis.TextEncoder ??= TextEncoder;
globalThis.TextDecoder ??= TextDecoder;

// A worker loads the native database module once, and the module keeps the error class that it was
// first given. Every test file gives it its own, or `instanceof Error` would fail in the later ones.
require('better-sqlite3/build/Release/better_sqlite3.node').isInitialized = false;

// Every test file begins without databases.
const databases = join(tmpdir(), `mirelo-databases-${process.pid}`);
process.env.DATABASE_DIRECTORY = databases;
afterAll(() => rmSync(databases, { recursive: true, force: true }));
