import { MAIN_TAB_SCREENS, type TabName } from '@/config/routeNames';
import type { ParsedDeepLink } from '@/services/links/deepLink';
import type { RootParams, RouteName } from '../routes';
import { linkedScreen } from './linkedScreens';
import { resolveChatEntryPoint, splitScreen } from './linkTargets';

/** Where the signed-in screens start. */
export interface GateRoute {
  initialRoute: RouteName;
  initialParams?: RootParams[RouteName];
  forcedMainTabInitialRoute?: TabName;
  /** The top tab that the home screen is to show. */
  homeTab?: string;
}

/** The first screen for a link that was kept until the user could see one. */
export function gateRoute(link: string, parsed: ParsedDeepLink): GateRoute | null {
  const { keyword, slug } = splitScreen(parsed);
  const { queryParams } = parsed;
  const screen = linkedScreen(keyword, {
    slug,
    queryParams,
    entryPoint: resolveChatEntryPoint(link, queryParams.source),
    userConfig: null,
    avatar: '',
    deeplink: link,
  });
  if (!screen?.atGate) return null;
  const { atGate, homeTab } = screen;
  return {
    initialRoute: atGate.name,
    initialParams: atGate.params,
    ...(homeTab && { forcedMainTabInitialRoute: MAIN_TAB_SCREENS.HOME, homeTab }),
  };
}
