/*
 * Checks which tab the app starts on and which routes the bar gets, by calling the plain functions
 * of mainTabs with lists of server items. Rows built with initialTab cover the server's path and a
 * forced tab, while rows that call resolveInitialRoute directly cover the separate check that a
 * wanted tab can be started on.
 */
import type { TabName } from '@/config/routeNames';
import { resolveInitialRoute, resolveMainTabs, tabRoutes } from './mainTabs';

const initialTab = (nav_items: string[], default_navigation_path?: string, forced?: TabName) =>
  resolveMainTabs({ nav_items, default_navigation_path }, forced).initialRouteName;

test.each([
  ['no path', initialTab(['home', 'chats']), 'home'],
  ['a shown tab', initialTab(['home', 'chats'], 'Chats'), 'chats'],
  ['a tab that is not shown', initialTab(['home'], 'chats'), 'home'],
  ['an unknown path', initialTab(['home'], 'wallet'), 'home'],
  ['scenes open reels', initialTab(['home', 'reels'], 'scenes'), 'reels'],
  ['studio is no start', initialTab(['home', 'studio'], 'studio'), 'home'],
  ['a forced tab wins', initialTab(['home', 'chats'], 'chats', 'home'), 'home'],
  ['the tabs never start on the studio', resolveInitialRoute(['home', 'studio'], 'create'), 'home'],
  ['nor on a tab without a route', resolveInitialRoute(['home', 'profile'], 'profile'), 'home'],
  ['an item stands for its tab', resolveInitialRoute(['scenes'], 'reels'), 'reels'],
])('starts on the right tab: %s', (_case, actual, expected) => {
  expect(actual).toBe(expected);
});

test('the bar shows each tab once, in the order of the server, and is never empty', () => {
  // Five items leave three routes: wallet has no screen, and scenes falls on the reels route that
  // is already in the set.
  expect(tabRoutes(['studio', 'reels', 'wallet', 'scenes', 'home'])).toEqual([
    'create',
    'reels',
    'home',
  ]);
  expect(tabRoutes(['wallet'])).toEqual(['home', 'search', 'chats']);
});
