/*
 * Checks which tab resolveMainTabs starts on for different tabs, server paths and forced tabs.
 */
import { resolveMainTabs } from './mainTabs';

/**
 * A case that names no path or forced tab passes undefined for it.
 */
const initialTab = (nav_items: string[], default_navigation_path?: string, forced?: string) =>
  resolveMainTabs({ nav_items, default_navigation_path }, forced).initialRouteName;

// The calls run while this table is built, so one that throws stops the whole table.
test.each([
  ['no path', initialTab(['home', 'chats']), 'home'],
  ['a shown tab', initialTab(['home', 'chats'], 'Chats'), 'chats'],
  ['a tab that is not shown', initialTab(['home'], 'chats'), 'home'],
  ['an unknown path', initialTab(['home'], 'wallet'), 'home'],
  ['scenes open reels', initialTab(['home', 'reels'], 'scenes'), 'reels'],
  ['studio is no start', initialTab(['home', 'studio'], 'studio'), 'home'],
  ['a forced tab wins', initialTab(['home', 'chats'], 'chats', 'home'), 'home'],
])('starts on the right tab: %s', (_case, actual, expected) => {
  expect(actual).toBe(expected);
});
