/*
 * Checks that a persisted store opened a second time finds its saved state, and that a damaged
 * snapshot gives the defaults instead of an error.
 */
import { createStore } from 'zustand';
import { persist } from 'zustand/middleware';
import { persistedStorage } from './persistedStore';
import { storage } from './storage';

const openThemeStore = () =>
  createStore(
    persist(() => ({ mode: 'dark' }), { name: 'theme-storage', storage: persistedStorage() }),
  );

test('a store finds its snapshot again', () => {
  openThemeStore().setState({ mode: 'light' });
  // The snapshot is JSON encoded as JSON once more, so the last case below, encoded once, counts
  // as damaged.
  expect(storage.getString('theme-storage')).toBe(
    JSON.stringify('{"state":{"mode":"light"},"version":0}'),
  );
  expect(openThemeStore().getState().mode).toBe('light');
});

test.each([
  '',
  '{"state":',
  'null',
  '"null"',
  '"{}"',
  '"{\\"state\\":null}"',
  '{"state":{"mode":"light"},"version":0}',
])('the snapshot %j gives the defaults', (damaged) => {
  storage.set('theme-storage', damaged);
  expect(openThemeStore().getState().mode).toBe('dark');
});
