import { MAIN_TAB_SCREENS, ROOT_STACK_SCREENS } from '@/config/routeNames';

/** Nothing lies behind these, or the tab bar leads away from them. */
const WITHOUT_BACK: readonly string[] = [
  ROOT_STACK_SCREENS.ONBOARDING,
  ROOT_STACK_SCREENS.MAIN,
  ...Object.values(MAIN_TAB_SCREENS),
];

export const hasWayBack = (routeName: string): boolean => !WITHOUT_BACK.includes(routeName);
