import { MAIN_TAB_SCREENS } from '@/config/routeNames';
import { chatsTabHandle, homeTabHandle } from '@/navigation/tabHandles';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';

const { HOME, REELS, CHATS } = MAIN_TAB_SCREENS;

/** How long a feed may take to report where it stands. */
const SCROLL_SETTLE_MS = 100;

const PRESS_EVENTS: ReadonlyMap<string, string> = new Map([
  [HOME, ANALYTICS_EVENTS.HOME_BOTTOM_NAV_CLICKED],
  [REELS, ANALYTICS_EVENTS.SCENE_BOTTOM_NAV_CLICKED],
]);

/** What a press does beside showing the tab: one on the tab that is shown leads back to its top. */
export function onTabPress(tab: string, shownTab: string | undefined): void {
  if (tab !== shownTab) {
    const event = PRESS_EVENTS.get(tab);
    if (event) trackEvent(event);
    return;
  }
  if (tab === CHATS) chatsTabHandle.current?.scrollToTop();
  if (tab === HOME) returnHome();
}

/** Up to the top of the feed; a feed that is there already gives way to the first one. */
function returnHome(): void {
  if (!homeTabHandle.current) return;
  homeTabHandle.current.scrollToTop();
  setTimeout(() => {
    const home = homeTabHandle.current;
    if (home?.isAtTop) home.switchToFirstTab();
  }, SCROLL_SETTLE_MS);
}
