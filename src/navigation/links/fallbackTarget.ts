import {
  CHAT_STACK_SCREENS,
  FEATURE_NAVIGATORS,
  MAIN_TAB_SCREENS,
  PROFILE_STACK_SCREENS,
  ROOT_STACK_SCREENS,
} from '@/config/routeNames';
import { SCREEN_SLUGS, STREAK_SOURCES } from '@/services/analytics/events';
import type { ParsedDeepLink } from '@/services/links/deepLink';
import { createDeepLinkBot } from './linkedBot';
import { type LinkStack, nested, onMain, resolveChatEntryPoint, stack } from './linkTargets';

/** A parsed link, and its text where it is known. */
export interface DeepLinkTarget extends Pick<ParsedDeepLink, 'screen' | 'slug' | 'queryParams'> {
  deepLinkUrl?: string;
}

const ARMABLE_SCREENS: readonly (string | undefined)[] = ['chat', 'read', 'explore-picks'];

/** Whether leaving the screen may lead on to a fallback link. */
export function isFallbackArmable(screen: string | undefined): boolean {
  return ARMABLE_SCREENS.includes(screen);
}

/** The stack that takes the place of onboarding, or of a screen that the user leaves. */
export function fallbackRoutes(target: DeepLinkTarget): LinkStack {
  const { screen, slug } = target;
  return (slug && routesWithSlug(target, slug)) || routesOf(screen, slug);
}

function routesWithSlug(
  { screen, queryParams, deepLinkUrl: deeplink }: DeepLinkTarget,
  slug: string,
): LinkStack | null {
  const conversation = () => ({
    entry_point: resolveChatEntryPoint(deeplink ?? '', queryParams.source),
    bot: createDeepLinkBot(slug, { avatar: slug, queryParams, deeplink }),
  });

  switch (screen) {
    case 'chat':
      return stack({ name: CHAT_STACK_SCREENS.MESSAGE, params: conversation() });
    case 'read':
      return stack({ name: CHAT_STACK_SCREENS.READ, params: conversation() });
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
      return { ...stack(nested(ROOT_STACK_SCREENS.MAIN, MAIN_TAB_SCREENS.HOME)), homeTab: slug };
    default:
      return null;
  }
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
      return stack(nested(FEATURE_NAVIGATORS.PROFILE_STACK, PROFILE_STACK_SCREENS.EDIT_PROFILE));
    case 'studio':
      return onMain({ name: ROOT_STACK_SCREENS.STUDIO_CREATION, params: { botId: slug } });
    case 'home':
    case 'chats':
    case 'reels':
    case 'profile':
      return stack(nested(ROOT_STACK_SCREENS.MAIN, screen));
    default:
      return onMain();
  }
}
