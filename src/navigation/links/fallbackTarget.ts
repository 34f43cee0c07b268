import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import type { ParsedDeepLink } from '@/services/links/deepLink';
import { linkedScreen } from './linkedScreens';
import { type LinkStack, MAIN, resolveChatEntryPoint } from './linkTargets';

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
  const { screen, slug = '', queryParams, deepLinkUrl: deeplink } = target;
  const linked = linkedScreen(screen, {
    slug,
    queryParams,
    entryPoint: resolveChatEntryPoint(deeplink ?? '', queryParams.source),
    userConfig: null,
    avatar: slug,
    deeplink,
  });
  return linked ? { routes: linked.fallback, homeTab: linked.homeTab } : { routes: [MAIN] };
}
