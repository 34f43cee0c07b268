import { NotificationStack } from '@/notifications/NotificationStack';
import { useFirstRoute } from '../boot/firstRoute';
import { useOpenBannerChat } from '../notifications';
import { AuthNavigator } from './AuthNavigator';

/** The signed-in screens, on the one that they are to start with, and the banners over them. */
export function SignedInStart({ isOffline }: { isOffline: boolean }) {
  return (
    <>
      <AuthNavigator {...useFirstRoute(isOffline)} />
      <NotificationStack onOpen={useOpenBannerChat()} />
    </>
  );
}
