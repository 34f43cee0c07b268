import {
  CHAT_STACK_SCREENS,
  MAIN_TAB_SCREENS,
  PROFILE_STACK_SCREENS,
  ROOT_STACK_SCREENS,
} from '@/config/routeNames';
import { SCREEN_SLUGS, STREAK_SOURCES } from '@/services/analytics/events';
import type { ParsedDeepLink } from '@/services/links/deepLink';
import { createDeepLinkBot } from './linkedBot';
import {
  inProfileStack,
  isStudioDeepLinkAllowed,
  type LinkStack,
  onMain,
  onTab,
  resolveChatEntryPoint,
  stack,
} from './linkTargets';

/** A parsed link, and its text where it is known. */
export interface DeepLinkTarget extends Pick<ParsedDeepLink, 'screen' | 'slug' | 'queryParams'> {
  deepLinkUrl?: string;
}

const ARMABLE_SCREENS: readonly (string | undefined)[] = ['chat', 'read', 'explore-picks'];

/** Whether leaving the screen may lead on to a fallback link. */
export function isFallbackArmable(screen: string | undefined): boolean {
  return ARMABLE_SCREENS.includes(screen);
}

/** Whether the link has no screen of its own here and only leads to the main tabs. */
export function leadsToMainTabs(target: DeepLinkTarget): boolean {
  const { routes, homeTab } = fallbackRoutes(target);
  return !homeTab && routes.at(-1)?.name === ROOT_STACK_SCREENS.MAIN;
}

/** The stack that takes the place of onboarding, or of a screen that the user leaves. */
export function fallbackRoutes(target: DeepLinkTarget): LinkStack {
  const { screen, slug } = target;
  return (slug && routesWithSlug(target, slug)) || routesOf(screen, slug);
}

function routesWithSlug(target: DeepLinkTarget, slug: string): LinkStack | null {
  const { screen, queryParams, deepLinkUrl: deeplink } = target;
  switch (screen) {
    case 'chat':
      return makeBotResetAction(CHAT_STACK_SCREENS.MESSAGE, slug, target);
    case 'read':
      return makeBotResetAction(CHAT_STACK_SCREENS.READ, slug, target);
    case 'bot':
      return onMain({
        name: CHAT_STACK_SCREENS.BOT_PROFILE,
        params: {
          bot: createDeepLinkBot(slug, { avatar: null, queryParams, deeplink }),
          source: SCREEN_SLUGS.DEEPLINK,
        },
      });
    case 'user':
      return onMain({ name: ROOT_STACK_SCREENS.CREATOR_PROFILE, params: { uuid: slug } });
    case 'tab':
      return { ...stack(onTab(MAIN_TAB_SCREENS.HOME)), homeTab: slug };
    default:
      return null;
  }
}

/** A conversation in the place of all other screens. */
function makeBotResetAction(
  name: 'Message' | 'Read',
  slug: string,
  { queryParams, deepLinkUrl: deeplink }: DeepLinkTarget,
): LinkStack {
  const params = {
    entry_point: resolveChatEntryPoint(deeplink ?? '', queryParams.source),
    bot: createDeepLinkBot(slug, { avatar: slug, queryParams, deeplink }),
  };
  return stack({ name, params });
}

function routesOf(screen: string | undefined, slug: string | undefined): LinkStack {
  switch (screen) {
    case 'explore-picks':
      return stack({ name: ROOT_STACK_SCREENS.EXPLORE_PICKS });
    case 'streaks':
    case 'streak':
      return onMain({
        name: ROOT_STACK_SCREENS.DAILY_STREAKS,
        params: { source: STREAK_SOURCES.DEEPLINK },
      });
    case 'edit-profile':
      return stack(inProfileStack({ screen: PROFILE_STACK_SCREENS.EDIT_PROFILE }));
    case 'studio':
      return isStudioDeepLinkAllowed()
        ? onMain({ name: ROOT_STACK_SCREENS.STUDIO_CREATION, params: { botId: slug } })
        : onMain();
    case 'home':
    case 'chats':
    case 'reels':
    case 'search':
    case 'profile':
      return stack(onTab(screen));
    default:
      return onMain();
  }
}
