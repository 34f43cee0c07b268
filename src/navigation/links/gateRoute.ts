import {
  CHAT_STACK_SCREENS,
  MAIN_TAB_SCREENS,
  ROOT_STACK_SCREENS,
  type TabName,
} from '@/config/routeNames';
import { SCREEN_SLUGS } from '@/services/analytics/events';
import type { ParsedDeepLink } from '@/services/links/deepLink';
import type { RootParams, RouteName } from '../routes';
import { createDeepLinkBot } from './linkedBot';
import {
  cutKeyword,
  isStudioDeepLinkAllowed,
  resolveChatEntryPoint,
  resolveProfileDeepLinkTarget,
} from './linkTargets';

/** Where the signed-in screens start. */
export type GateRoute = InitialRoute & {
  forcedMainTabInitialRoute?: TabName;
  /** The top tab that the home screen is to show. */
  homeTab?: string;
};

type InitialRoute = {
  [Name in RouteName]: { initialRoute: Name; initialParams?: RootParams[Name] };
}[RouteName];

/** The first screen for a link that was kept until the user could see one. */
export function gateRoute(
  link: string,
  { screen, slug, queryParams }: ParsedDeepLink,
): GateRoute | null {
  const bot = () => createDeepLinkBot(slug ?? '', { avatar: '', queryParams, deeplink: link });

  switch (slug && screen) {
    case 'chat':
      return {
        initialRoute: CHAT_STACK_SCREENS.MESSAGE,
        initialParams: {
          bot: bot(),
          entry_point: resolveChatEntryPoint(link, queryParams.source),
        },
      };
    case 'read':
      return { initialRoute: CHAT_STACK_SCREENS.READ, initialParams: { bot: bot() } };
    case 'bot':
      return {
        initialRoute: CHAT_STACK_SCREENS.BOT_PROFILE,
        initialParams: {
          bot: createDeepLinkBot(slug ?? '', { avatar: null, queryParams }),
          source: SCREEN_SLUGS.DEEPLINK,
        },
      };
    case 'user':
      return {
        initialRoute: ROOT_STACK_SCREENS.CREATOR_PROFILE,
        initialParams: { uuid: slug ?? '' },
      };
    case 'tutorial':
      return {
        initialRoute: ROOT_STACK_SCREENS.TUTORIAL_VIDEO,
        initialParams: { bot: bot(), tutorialVideoUrl: '' },
      };
  }

  switch (cutKeyword(screen)) {
    case 'explore-picks':
      return { initialRoute: ROOT_STACK_SCREENS.EXPLORE_PICKS };
    case 'studio':
      return slug && isStudioDeepLinkAllowed()
        ? { initialRoute: ROOT_STACK_SCREENS.STUDIO_CREATION, initialParams: { botId: slug } }
        : null;
    case 'tab':
      return slug
        ? {
            initialRoute: ROOT_STACK_SCREENS.MAIN,
            forcedMainTabInitialRoute: MAIN_TAB_SCREENS.HOME,
            homeTab: slug,
          }
        : null;
    case 'profile':
      // Its pages lie above the tabs, which come first.
      return resolveProfileDeepLinkTarget(slug) ? null : { initialRoute: ROOT_STACK_SCREENS.MAIN };
    case 'home':
    case 'chats':
    case 'reels':
    case 'search':
      return { initialRoute: ROOT_STACK_SCREENS.MAIN };
    default:
      return null;
  }
}
