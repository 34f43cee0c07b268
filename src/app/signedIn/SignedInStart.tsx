import { useFirstRoute } from '../boot/firstRoute';
import { AuthNavigator } from './AuthNavigator';

/** The signed-in screens, on the one that they are to start with. */
export function SignedInStart({ isOffline }: { isOffline: boolean }) {
  return <AuthNavigator {...useFirstRoute(isOffline)} />;
}
