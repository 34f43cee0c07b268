import {
  DEFAULT_NAV_ITEMS,
  isMainTabRegistered,
  NAV_ITEM_TO_SCREEN,
  resolveNavItems,
} from '@/config/navItems';
import { MAIN_TAB_SCREENS, type TabName } from '@/config/routeNames';

const { HOME, CHATS, REELS, SCENES, SEARCH, PROFILE, CREATE } = MAIN_TAB_SCREENS;

/** The tabs that the server may name as the first one, by the names that it uses for them. */
const TAB_OF_PATH: ReadonlyMap<string, TabName> = new Map([
  [HOME, HOME],
  [CHATS, CHATS],
  [REELS, REELS],
  [SCENES, REELS],
  [SEARCH, SEARCH],
  [PROFILE, PROFILE],
]);

interface TabConfig {
  nav_items?: readonly string[] | null;
  default_navigation_path?: string | null;
}

export interface MainTabs {
  /** In the order of the bar. */
  navItems: readonly string[];
  initialRouteName: TabName;
}

/** The bottom tabs and the one to start on; a tab that a link asks for comes before the server's. */
export function resolveMainTabs(config: TabConfig | null, forcedTab?: TabName): MainTabs {
  const navItems = resolveNavItems(config);
  return {
    navItems,
    initialRouteName: forcedTab ?? serverTab(navItems, config?.default_navigation_path) ?? HOME,
  };
}

/** The routes of the bar, each once; the default ones when the server names none that the app has. */
export function tabRoutes(navItems: readonly string[]): TabName[] {
  const routes = new Set(navItems.flatMap((item) => NAV_ITEM_TO_SCREEN.get(item) ?? []));
  return routes.size > 0 ? [...routes] : tabRoutes(DEFAULT_NAV_ITEMS);
}

/** The studio is no place to start: its tab only opens other screens. */
export function resolveInitialRoute(
  navItems: readonly string[],
  initialRouteName?: TabName,
): TabName {
  const isPossible =
    initialRouteName &&
    initialRouteName !== CREATE &&
    isMainTabRegistered(navItems, initialRouteName);
  return isPossible ? initialRouteName : HOME;
}

function serverTab(navItems: string[], path?: string | null): TabName | undefined {
  const tab = path ? TAB_OF_PATH.get(path.toLowerCase()) : undefined;
  const isShown = navItems.some((item) => TAB_OF_PATH.get(item.toLowerCase()) === tab);
  return isShown ? tab : undefined;
}
