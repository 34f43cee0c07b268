/*
 * Checks how the server's list becomes the bottom-tab items and which tabs those items open.
 */
import { DEFAULT_NAV_ITEMS, isMainTabRegistered, resolveNavItems } from './navItems';

test.each([undefined, null, {}, { nav_items: null }, { nav_items: [] }])(
  '%j gives the default items, in a list of its own',
  (userConfig) => {
    // Pushing onto a shared list would add "reels" to the second result and to the defaults.
    resolveNavItems(userConfig).push('reels');
    expect(resolveNavItems(userConfig)).toEqual(['home', 'search', 'chats']);
    expect(DEFAULT_NAV_ITEMS).toHaveLength(3);
  },
);

test('the order is the server’s, without repetition, unknown items included', () => {
  const nav_items = ['chats', 'profile', 'chats', 'search', 'profile'];
  expect(resolveNavItems({ nav_items })).toEqual(['chats', 'profile', 'search']);
});

// "profile" has no entry in the map, so listing it registers nothing; "constructor" finds none
// either, since a Map lookup ignores inherited names.
test.each([
  [['studio'], 'create', true],
  [['home', 'scenes'], 'reels', true],
  [['home', 'chats', 'profile'], 'profile', false],
  [['constructor'], 'home', false],
  [[], 'home', false],
])('%j register the tab %s: %s', (items, tab, isRegistered) => {
  expect(isMainTabRegistered(items, tab)).toBe(isRegistered);
});
