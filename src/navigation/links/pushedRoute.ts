import { getPendingInstallSource } from '@/platform/storage/storage';
import type { ParsedDeepLink } from '@/services/links/deepLink';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';
import type { RouteName } from '../routes';
import { linkedScreen } from './linkedScreens';
import { resolveChatEntryPoint, splitScreen } from './linkTargets';

export interface PushedRoute {
  name: RouteName;
  params?: object;
  /** The top tab that the home screen is to show. */
  homeTab?: string;
}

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
  parsed: ParsedDeepLink,
  context: LinkContext,
): PushedRoute | null {
  const { keyword, slug } = splitScreen(parsed);
  const { queryParams } = parsed;
  const entryPoint = resolveChatEntryPoint(link);
  const screen = linkedScreen(keyword, {
    ...context,
    slug,
    queryParams,
    entryPoint,
    deeplink: link,
  });
  if (!screen?.pushed) return null;
  const { name, params, state } = screen.pushed;
  const [inside] = state?.routes ?? [];
  return {
    name,
    params: inside ? { screen: inside.name, params: inside.params } : params,
    homeTab: screen.homeTab,
  };
}
