import { isMainTabRegistered, resolveNavItems, shownTab } from '@/config/navItems';
import {
  CHAT_STACK_SCREENS,
  MAIN_TAB_SCREENS,
  PROFILE_STACK_SCREENS,
  ROOT_STACK_SCREENS,
} from '@/config/routeNames';
import { SCREEN_SLUGS, STREAK_SOURCES } from '@/services/analytics/events';
import { decodeValue, readQuery } from '@/services/links/linkQuery';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';
import { createDeepLinkBot } from './linkedBot';
import {
  inProfileStack,
  isStudioDeepLinkAllowed,
  type LinkStack,
  onMain,
  onTab,
  resolveChatEntryPoint,
  resolveProfileDeepLinkTarget,
  resolveTutorialVideoUrl,
  stack,
} from './linkTargets';

/**
 * The stack that a link's path (what follows its prefix) puts in the place of the current one. The
 * navigation kit resolves the paths without a rule here. A link's slug is read as it is written,
 * that of an address which the app wrote itself `isEncoded`.
 */
export function pathRoutes(
  path: string,
  userConfig: UserConfig | null,
  isEncoded = false,
): LinkStack | null {
  const { keyword, rest, queryParams } = splitPath(path);
  const read = (slug = '') => (isEncoded ? (decodeValue(slug) ?? slug) : slug);
  return (
    (rest && characterRoutes(path, keyword, read(rest), queryParams, userConfig)) ||
    detailRoutes(keyword, read(segmentIn(rest)), queryParams, userConfig) ||
    plainRoutes(keyword, rest, userConfig)
  );
}

interface PathParts {
  keyword: string;
  /** What follows the keyword's "/", when there is one. */
  rest?: string;
  queryParams: Record<string, string>;
}

/** These take the whole rest of the path as the slug. */
function characterRoutes(
  path: string,
  keyword: string,
  slug: string,
  queryParams: Record<string, string>,
  userConfig: UserConfig | null,
): LinkStack | null {
  switch (keyword) {
    case 'chat':
      return stack({
        name: CHAT_STACK_SCREENS.MESSAGE,
        params: {
          entry_point: resolveChatEntryPoint(path, queryParams.source),
          bot: createDeepLinkBot(slug, { avatar: null, queryParams }),
        },
      });
    case 'read':
      return stack({
        name: CHAT_STACK_SCREENS.READ,
        params: { bot: createDeepLinkBot(slug, { avatar: null, queryParams }) },
      });
    case 'tutorial':
      return stack({
        name: ROOT_STACK_SCREENS.TUTORIAL_VIDEO,
        params: {
          bot: createDeepLinkBot(slug, { avatar: slug, queryParams }),
          tutorialVideoUrl: resolveTutorialVideoUrl(queryParams, userConfig),
        },
      });
    case 'tab': {
      const [homeTab] = slug.split(/[/#]/);
      const tab = shownTab(MAIN_TAB_SCREENS.HOME, resolveNavItems(userConfig));
      return homeTab ? { ...stack(onTab(tab)), homeTab } : null;
    }
    default:
      return null;
  }
}

/** These name one thing, in one segment, and go back to the main tabs. */
function detailRoutes(
  keyword: string,
  id: string,
  queryParams: Record<string, string>,
  userConfig: UserConfig | null,
): LinkStack | null {
  if (!id) return null;
  switch (keyword) {
    case 'user':
      return onMain({ name: ROOT_STACK_SCREENS.CREATOR_PROFILE, params: { uuid: id } });
    case 'bot':
      return onMain({
        name: CHAT_STACK_SCREENS.BOT_PROFILE,
        params: {
          bot: createDeepLinkBot(id, { avatar: null, queryParams }),
          source: SCREEN_SLUGS.DEEPLINK,
        },
      });
    case 'studio':
      return isStudioDeepLinkAllowed()
        ? onMain({ name: ROOT_STACK_SCREENS.STUDIO_CREATION, params: { botId: id } })
        : null;
    case 'profile': {
      const target = resolveProfileDeepLinkTarget(id, userConfig);
      return target ? onMain({ name: ROOT_STACK_SCREENS.PROFILE }, inProfileStack(target)) : null;
    }
    default:
      return null;
  }
}

function plainRoutes(
  keyword: string,
  rest: string | undefined,
  userConfig: UserConfig | null,
): LinkStack | null {
  if ((keyword === 'streak' || keyword === 'streaks') && !rest) {
    return onMain({
      name: ROOT_STACK_SCREENS.DAILY_STREAKS,
      params: { source: STREAK_SOURCES.DEEPLINK },
    });
  }
  if (rest !== undefined) return null;
  if (keyword === 'explore-picks') return stack({ name: ROOT_STACK_SCREENS.EXPLORE_PICKS });
  if (keyword === 'edit-profile') {
    return stack(inProfileStack({ screen: PROFILE_STACK_SCREENS.EDIT_PROFILE }));
  }
  // Without a tab of its own, the profile has a screen on top of the others.
  const { PROFILE } = MAIN_TAB_SCREENS;
  if (keyword === PROFILE && !isMainTabRegistered(resolveNavItems(userConfig), PROFILE)) {
    return onMain({ name: ROOT_STACK_SCREENS.PROFILE });
  }
  return null;
}

function splitPath(path: string): PathParts {
  const queryStart = path.indexOf('?');
  const location = queryStart < 0 ? path : path.slice(0, queryStart);
  const queryParams = queryStart < 0 ? {} : decodedQuery(path.slice(queryStart + 1));
  const slash = location.indexOf('/');
  return slash < 0
    ? { keyword: location, queryParams }
    : { keyword: location.slice(0, slash), rest: location.slice(slash + 1), queryParams };
}

/** The only segment; one "/" may follow it. */
function segmentIn(rest: string | undefined): string | undefined {
  return rest?.match(/^([^/]+)\/?$/)?.[1];
}

function decodedQuery(query: string): Record<string, string> {
  const pairs = Object.entries(readQuery(query));
  return Object.fromEntries(pairs.map(([name, value]) => [name, decodeValue(value) ?? value]));
}
