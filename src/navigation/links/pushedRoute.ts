import { resolveNavItems, shownTab } from '@/config/navItems';
import {
  CHAT_STACK_SCREENS,
  FEATURE_NAVIGATORS,
  MAIN_TAB_SCREENS,
  PROFILE_STACK_SCREENS,
  ROOT_STACK_SCREENS,
} from '@/config/routeNames';
import { getPendingInstallSource } from '@/platform/storage/storage';
import { SCREEN_SLUGS, STREAK_SOURCES } from '@/services/analytics/events';
import type { ParsedDeepLink } from '@/services/links/deepLink';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';
import type { RootRoute } from '../routes';
import { createDeepLinkBot } from './linkedBot';
import {
  cutKeyword,
  isStudioDeepLinkAllowed,
  resolveChatEntryPoint,
  resolveProfileDeepLinkTarget,
  resolveTutorialVideoUrl,
} from './linkTargets';

export type PushedRoute = RootRoute & {
  /** The top tab that the home screen is to show. */
  homeTab?: string;
};

/** What the running app knows and links depend on. */
export interface LinkContext {
  userConfig: UserConfig | null;
  installSource: string;
}

export function currentLinkContext(): LinkContext {
  return {
    userConfig: getCachedUserConfig(),
    installSource: getPendingInstallSource() ?? 'deeplink',
  };
}

/** The screen that a link puts on top of what the running app shows. */
export function pushedRoute(
  link: string,
  { screen, slug, queryParams }: ParsedDeepLink,
  { userConfig, installSource }: LinkContext,
): PushedRoute | null {
  const bot = () => createDeepLinkBot(slug ?? '', { queryParams, deeplink: link, installSource });

  switch (slug && screen) {
    case 'chat':
      return {
        name: CHAT_STACK_SCREENS.MESSAGE,
        params: { bot: bot(), entry_point: resolveChatEntryPoint(link) },
      };
    case 'read':
      return { name: CHAT_STACK_SCREENS.READ, params: { bot: bot() } };
    case 'bot':
      return {
        name: CHAT_STACK_SCREENS.BOT_PROFILE,
        params: { bot: bot(), source: SCREEN_SLUGS.DEEPLINK },
      };
    case 'tutorial':
      return {
        name: ROOT_STACK_SCREENS.TUTORIAL_VIDEO,
        params: {
          bot: bot(),
          tutorialVideoUrl: resolveTutorialVideoUrl(queryParams, userConfig),
        },
      };
  }

  const keyword = cutKeyword(screen);
  switch (keyword) {
    case 'explore-picks':
      return { name: ROOT_STACK_SCREENS.EXPLORE_PICKS };
    case 'streaks':
    case 'streak':
      return {
        name: ROOT_STACK_SCREENS.DAILY_STREAKS,
        params: { source: STREAK_SOURCES.DEEPLINK },
      };
    case 'edit-profile':
      return {
        name: FEATURE_NAVIGATORS.PROFILE_STACK,
        params: { screen: PROFILE_STACK_SCREENS.EDIT_PROFILE },
      };
    case 'user':
      return slug ? { name: ROOT_STACK_SCREENS.CREATOR_PROFILE, params: { uuid: slug } } : null;
    case 'studio':
      return isStudioDeepLinkAllowed()
        ? { name: ROOT_STACK_SCREENS.STUDIO_CREATION, params: { botId: slug } }
        : null;
    case 'profile': {
      const target = resolveProfileDeepLinkTarget(slug, userConfig);
      return target
        ? { name: FEATURE_NAVIGATORS.PROFILE_STACK, params: target }
        : { name: ROOT_STACK_SCREENS.PROFILE };
    }
    case 'tab':
      return slug
        ? {
            name: ROOT_STACK_SCREENS.MAIN,
            params: { screen: shownTab(MAIN_TAB_SCREENS.HOME, resolveNavItems(userConfig)) },
            homeTab: slug,
          }
        : null;
    case 'home':
    case 'chats':
    case 'reels':
    case 'search':
      return {
        name: ROOT_STACK_SCREENS.MAIN,
        params: { screen: shownTab(keyword, resolveNavItems(userConfig)) },
      };
    default:
      return null;
  }
}
