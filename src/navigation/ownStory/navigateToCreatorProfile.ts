/*
 * Brings the user from a given route to the own creator profile by looking at the route directly
 * beneath it. If that is the own profile, going back is enough; otherwise the route is replaced by
 * a new one.
 */
import { type NavigationAction, StackActions } from '@react-navigation/native';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { SELF_UUID } from '@/services/creator/creatorKeys';
import { isSelfCreatorProfile } from './routesWithSelfCreatorProfile';

interface StackNavigation {
  getState(): { routes: readonly { key: string; name: string; params?: object }[] };
  goBack(): void;
  dispatch(action: NavigationAction): void;
}

/** Leaves the route for the user's own creator profile, without ever stacking two of them. */
export function navigateToCreatorProfile(navigation: StackNavigation, routeKey: string): void {
  const { routes } = navigation.getState();
  // For the first route the index is -1, and for an unknown key -2. Both give undefined, which is
  // no own profile and so leads to the replacement.
  const below = routes[routes.findIndex(({ key }) => key === routeKey) - 1];

  if (isSelfCreatorProfile(below)) {
    navigation.goBack();
  } else {
    navigation.dispatch(
      StackActions.replace(ROOT_STACK_SCREENS.CREATOR_PROFILE, { uuid: SELF_UUID }),
    );
  }
}
