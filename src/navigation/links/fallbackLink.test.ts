/*
 * Checks that the stored fallback link is used up by one attempt, whether it opens, names nothing
 * or makes the dispatch throw. The tests fake the dispatch and let the link travel through
 * storage, parsing and route building.
 */
import { getFallbackDeeplink, setFallbackDeeplink } from '@/platform/storage/storage';
import { consumeFallbackDeeplink } from './fallbackLink';

const dispatch = jest.fn();
const openedRoutes = () =>
  dispatch.mock.calls.map(([{ payload }]) =>
    payload.routes.map(({ name }: { name: string }) => name),
  );

beforeEach(() => {
  dispatch.mockReset();
});

test('the link that onboarding left opens once, in the place of everything', () => {
  setFallbackDeeplink('app://mirelo/bot/moon');
  expect(consumeFallbackDeeplink({ dispatch })).toBe(true);
  expect(consumeFallbackDeeplink({ dispatch })).toBe(false);
  expect(openedRoutes()).toEqual([['Main', 'BotProfile']]);
});

test('a link that names nothing, or cannot be opened, is gone and lets the screen go back', () => {
  setFallbackDeeplink('app://home');
  expect(consumeFallbackDeeplink({ dispatch })).toBe(false);
  expect(dispatch).not.toHaveBeenCalled();

  setFallbackDeeplink('app://mirelo/chat/moon');
  dispatch.mockImplementation(() => {
    throw new Error('no navigator');
  });
  // The link is cleared before it is parsed, so a dispatch that throws does not bring it back.
  expect(consumeFallbackDeeplink({ dispatch })).toBe(false);
  expect(getFallbackDeeplink()).toBeNull();
});
