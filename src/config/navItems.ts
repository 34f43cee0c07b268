import { MAIN_TAB_SCREENS, type TabName } from './routeNames';

export const DEFAULT_NAV_ITEMS: readonly string[] = [
  MAIN_TAB_SCREENS.HOME,
  MAIN_TAB_SCREENS.SEARCH,
  MAIN_TAB_SCREENS.CHATS,
];

/** The tab that a bottom-tab item opens. An item that is missing here has no tab. */
export const NAV_ITEM_TO_SCREEN: ReadonlyMap<string, TabName> = new Map([
  [MAIN_TAB_SCREENS.HOME, MAIN_TAB_SCREENS.HOME],
  [MAIN_TAB_SCREENS.REELS, MAIN_TAB_SCREENS.REELS],
  [MAIN_TAB_SCREENS.SCENES, MAIN_TAB_SCREENS.REELS],
  [MAIN_TAB_SCREENS.CHATS, MAIN_TAB_SCREENS.CHATS],
  [MAIN_TAB_SCREENS.SEARCH, MAIN_TAB_SCREENS.SEARCH],
  [MAIN_TAB_SCREENS.STUDIO, MAIN_TAB_SCREENS.CREATE],
]);

/** The bottom-tab items that the server chose, each once, or the default ones. */
export function resolveNavItems(
  userConfig?: { nav_items?: readonly string[] | null } | null,
): string[] {
  const items = userConfig?.nav_items;
  return [...new Set(items?.length ? items : DEFAULT_NAV_ITEMS)];
}

export function isMainTabRegistered(items: readonly string[], tab: string): boolean {
  return items.some((item) => NAV_ITEM_TO_SCREEN.get(item) === tab);
}

/** The tab itself, or the first one where the server's choice of tabs leaves it out. */
export function shownTab(tab: TabName, items: readonly string[]): TabName {
  if (isMainTabRegistered(items, tab)) return tab;
  const first = items.find((item) => NAV_ITEM_TO_SCREEN.has(item));
  return (first && NAV_ITEM_TO_SCREEN.get(first)) || tab;
}
