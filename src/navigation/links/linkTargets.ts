import { isOwnMedia } from '@/config/mediaHosts';
import {
  FEATURE_NAVIGATORS,
  PROFILE_STACK_SCREENS,
  ROOT_STACK_SCREENS,
  type TabName,
} from '@/config/routeNames';
import { SCREEN_SLUGS } from '@/services/analytics/events';
import type { ParsedDeepLink } from '@/services/links/deepLink';
import { decodeValue } from '@/services/links/linkQuery';
import { readSourceFromUrl } from '@/services/links/linkSource';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';
import type { ProfileStackParams, RootRoute } from '../routes';

export type LinkRoute = RootRoute & { state?: { routes: { name: string; params?: object }[] } };

/** A stack of routes, the last one in front. */
export interface LinkStack {
  routes: LinkRoute[];
  /** The top tab that the home screen is to show. */
  homeTab?: string;
}

export const MAIN = { name: ROOT_STACK_SCREENS.MAIN };

/** Going back from these leads to the main tabs. */
export function onMain(...routes: LinkRoute[]): LinkStack {
  return { routes: [MAIN, ...routes] };
}

export function onTab(name: TabName): LinkRoute {
  return { name: ROOT_STACK_SCREENS.MAIN, state: { routes: [{ name }] } };
}

export function inProfileStack({ screen: name, params }: ProfileTarget): LinkRoute {
  const routes = [{ name, ...(params && { params }) }];
  return { name: FEATURE_NAVIGATORS.PROFILE_STACK, state: { routes } };
}

/** What the chat screen reports as the place that it was opened from. */
export function resolveChatEntryPoint(link: string, source?: string): 'notification' | 'deeplink' {
  return (source ?? readSourceFromUrl(link)) === 'notification'
    ? 'notification'
    : SCREEN_SLUGS.DEEPLINK;
}

/** Asked before a link opens the studio. So far it is open to everybody. */
export function isStudioDeepLinkAllowed(): boolean {
  return true;
}

type ProfileTarget =
  | { screen: 'EditProfile'; params?: ProfileStackParams['EditProfile'] }
  | { screen: 'MessageHistory' | 'Account'; params?: undefined };

/** The profile screen behind the second word of a `profile/…` link. */
export function resolveProfileDeepLinkTarget(
  word: string,
  userConfig: UserConfig | null,
): ProfileTarget | null {
  switch (word) {
    case 'edit':
      return { screen: PROFILE_STACK_SCREENS.EDIT_PROFILE, params: { userConfig } };
    case 'message-history':
      return { screen: PROFILE_STACK_SCREENS.MESSAGE_HISTORY };
    case 'account-settings':
      return { screen: PROFILE_STACK_SCREENS.ACCOUNT };
    default:
      return null;
  }
}

/**
 * The film of the configuration, else that of the link, if it is one of ours: anybody can write a link.
 * Empty while there is no configuration; the screen then waits for it.
 */
export function resolveTutorialVideoUrl(
  queryParams: Readonly<Record<string, string>>,
  userConfig: UserConfig | null,
): string {
  if (!userConfig) return '';
  const linked = decodeValue(queryParams.url ?? '') ?? '';
  return userConfig.tutorial_video_url || (isOwnMedia(linked) ? linked : '');
}

/** A query that the parser left on the keyword may hold a "/", and what follows that is no slug. */
export function splitScreen({ screen = '', slug = '' }: ParsedDeepLink) {
  const [keyword, query] = screen.split('?');
  return { keyword, slug: query === undefined ? slug : '' };
}
