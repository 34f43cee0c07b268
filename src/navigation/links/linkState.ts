/*
 * Turns links and the browser's own addresses into navigation states, and decides whether a link
 * leads anywhere. A link loses its prefix first; then the rules in pathRoutes are asked, and after
 * them the LINK_SCREENS configuration. Addresses take the same way but try reloadedRoutes first,
 * so a screen known only there survives a reload yet cannot be opened by a link. Building a state
 * may also arm the pending home tab, which is why hasPathRoute asks the rules directly instead of
 * building one.
 */
import {
  getActionFromState,
  getStateFromPath as getStateFromConfiguredPath,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { LINK_PREFIXES } from '@/config/linkPrefixes';
import {
  CHAT_STACK_SCREENS,
  FEATURE_NAVIGATORS,
  MAIN_TAB_SCREENS,
  PROFILE_STACK_SCREENS,
  ROOT_STACK_SCREENS,
} from '@/config/routeNames';
import { parseDeepLink } from '@/services/links/deepLink';
import { isReservedName, withWholeCharacters } from '@/services/links/linkQuery';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import { navigationRef } from '../navigationRef';
import type { RootParams } from '../routes';
import { createDeepLinkBot } from './linkedBot';
import { pathRoutes } from './pathRoutes';
import { armPendingHomeTab } from './pendingHomeTab';
import { currentLinkContext, pushedRoute } from './pushedRoute';
import { reloadedRoutes } from './reloadedRoutes';

export type LinkedState = PartialState<NavigationState>;

type LinkScreens = NonNullable<LinkingOptions<RootParams>['config']>;

/** The paths of the routes; `pathRoutes` has the rules that need more than this. */
export const LINK_SCREENS: LinkScreens = {
  screens: {
    [ROOT_STACK_SCREENS.MAIN]: {
      screens: {
        [MAIN_TAB_SCREENS.HOME]: '',
        [MAIN_TAB_SCREENS.CHATS]: 'chats',
        [MAIN_TAB_SCREENS.REELS]: 'reels',
        [MAIN_TAB_SCREENS.SEARCH]: 'search',
        [MAIN_TAB_SCREENS.PROFILE]: 'profile',
      },
    },
    [CHAT_STACK_SCREENS.MESSAGE]: 'chat/:slug',
    [CHAT_STACK_SCREENS.READ]: 'read/:slug',
    [CHAT_STACK_SCREENS.SCENES]: 'scenes/:slug',
    [ROOT_STACK_SCREENS.EXPLORE_PICKS]: 'explore-picks',
    [ROOT_STACK_SCREENS.DAILY_STREAKS]: 'streaks',
    [FEATURE_NAVIGATORS.PROFILE_STACK]: {
      screens: {
        [PROFILE_STACK_SCREENS.FAQ]: 'faq',
        [PROFILE_STACK_SCREENS.ACCOUNT]: 'account',
        [PROFILE_STACK_SCREENS.EDIT_PROFILE]: 'edit-profile',
      },
    },
    [ROOT_STACK_SCREENS.TUTORIAL_VIDEO]: 'tutorial/:slug',
    [ROOT_STACK_SCREENS.CREATOR_PROFILE]: 'user/:uuid',
    [CHAT_STACK_SCREENS.BOT_PROFILE]: 'bot/:slug',
    [ROOT_STACK_SCREENS.STUDIO_CREATION]: 'studio/:botId',
  },
};

/** The navigation state for what follows a link's prefix. */
export function getStateFromPath(path: string): LinkedState | undefined {
  return stateOf(withWholeCharacters(path), false);
}

export function getStateFromLink(link: string): LinkedState | undefined {
  // Compared with undefined and not tested for truth: a link that is only a prefix leaves an empty
  // path, which is the path of the home tab.
  const path = pathOf(link);
  return path === undefined ? undefined : getStateFromPath(path);
}

/** The state for an address that the app wrote into the browser's address bar. */
export function getStateFromAddress(address: string): LinkedState | undefined {
  const path = pathOf(address);
  return path === undefined ? undefined : stateOf(path, true);
}

function stateOf(path: string, isEncoded: boolean): LinkedState | undefined {
  const userConfig = getCachedUserConfig();
  // The order matters: the path rules come before the configuration, so "bot/moon" gets the main
  // tabs beneath it, which the configured pattern alone would not give.
  const stack = (isEncoded && reloadedRoutes(path)) || pathRoutes(path, userConfig, isEncoded);
  if (!stack) return configuredState(path);
  // A side effect beside the returned state: the top tab is not part of the routes, so it is
  // handed over separately. Call this only when the state is going to be used.
  if (stack.homeTab) armPendingHomeTab(stack.homeTab);
  return { routes: stack.routes };
}

function configuredState(path: string): LinkedState | undefined {
  try {
    const state = getStateFromConfiguredPath(path, LINK_SCREENS);
    return state && withSafeParams(state);
  } catch {
    // The path is not properly encoded.
    return undefined;
  }
}

/** The navigation kit takes a query over as it comes. */
function withSafeParams(state: LinkedState): LinkedState {
  // Nested states are cleaned as well, since the params of a tab or profile screen sit one level
  // down. The conditional spreads leave out absent keys instead of setting them to undefined.
  const routes = state.routes.map((route) => ({
    ...route,
    ...(route.params && { params: safeParams(route.params) }),
    ...(route.state && { state: withSafeParams(route.state) }),
  }));
  return { ...state, routes };
}

/** Only texts under harmless names; a screen about a character gets it as its `bot`. */
function safeParams(params: object): object {
  // A name repeated in the query arrives as an array and is dropped by the type check. Reserved
  // names such as "screen" or "params" would otherwise be read by a navigator as an order to open
  // a nested screen.
  const texts: Record<string, string> = Object.fromEntries(
    Object.entries(params).filter(
      ([name, value]) => typeof value === 'string' && !isReservedName(name),
    ),
  );
  // The bot is spread last so that a "bot" in the query cannot replace it. "scenes/moon?bot=x"
  // gives slug "moon" and a bot built from "moon".
  return texts.slug ? { ...texts, bot: createDeepLinkBot(texts.slug) } : texts;
}

/** Moves the navigator to a link by the rules for its path. */
export function openByPath(link: string): void {
  // A link without a state, or a navigator that is not ready, ends this silently; the caller
  // learns nothing.
  const state = getStateFromLink(link);
  if (!state || !navigationRef.isReady()) return;
  const action = getActionFromState(state, LINK_SCREENS);
  // The target is the key of the root state, so the root navigator handles the action and not
  // whichever nested one has the focus. Without an action, the whole root state is replaced.
  if (action) navigationRef.dispatch({ ...action, target: navigationRef.getRootState()?.key });
  else navigationRef.resetRoot(state);
}

export function hasPathRoute(link: string): boolean {
  const path = pathOf(link);
  if (path === undefined) return false;
  // Passing null makes the answer independent of the cached configuration.
  return Boolean(pathRoutes(path, null) ?? configuredState(path));
}

/**
 * Counted in UTF-16 units over the whole link, prefix included; exactly 2048 still passes.
 */
const LONGEST_LINK = 2048;

/** Links come from outside: one that names no screen of ours is neither followed nor kept. */
export function isOpenableLink(link: string): boolean {
  if (link.length > LONGEST_LINK) return false;
  // Either table is enough: "faq" is known only by its path, "studio" without an id only to
  // pushedRoute. The length is checked before any of this parsing.
  return (
    hasPathRoute(link) || pushedRoute(link, parseDeepLink(link), currentLinkContext()) !== null
  );
}

function pathOf(link: string): string | undefined {
  // The first matching prefix wins, so if one prefix begins another, their order in LINK_PREFIXES
  // decides what remains as the path.
  const prefix = LINK_PREFIXES.find((candidate) => link.startsWith(candidate));
  return prefix && link.slice(prefix.length);
}
