import { resolveNavItems } from '@/config/navItems';
import { MAIN_TAB_SCREENS } from '@/config/routeNames';

const { HOME, CHATS, REELS, SCENES, SEARCH, PROFILE } = MAIN_TAB_SCREENS;

/** The tabs that the server may name as the first one, by the names that it uses for them. */
const TAB_OF_PATH: ReadonlyMap<string, string> = new Map([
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
  navItems: string[];
  initialRouteName: string;
}

/** The bottom tabs and the one to start on; a tab that a link asks for comes before the server's. */
export function resolveMainTabs(config: TabConfig | null, forcedTab?: string): MainTabs {
  const navItems = resolveNavItems(config);
  return {
    navItems,
    initialRouteName: forcedTab ?? serverTab(navItems, config?.default_navigation_path) ?? HOME,
  };
}

function serverTab(navItems: string[], path?: string | null): string | undefined {
  const tab = path ? TAB_OF_PATH.get(path.toLowerCase()) : undefined;
  const isShown = navItems.some((item) => TAB_OF_PATH.get(item.toLowerCase()) === tab);
  return isShown ? tab : undefined;
}
