import { MAIN_TAB_SCREENS } from './routeNames';

export const DEFAULT_NAV_ITEMS: readonly string[] = [
  MAIN_TAB_SCREENS.HOME,
  MAIN_TAB_SCREENS.SEARCH,
  MAIN_TAB_SCREENS.CHATS,
];

/** The tab that a bottom-tab item opens. An item that is missing here has no tab. */
export const NAV_ITEM_TO_SCREEN: ReadonlyMap<string, string> = new Map([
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
