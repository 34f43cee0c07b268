import { useOpenBannerChat } from '@/app/links/notifications';
import { NotificationStack } from '@/notifications/NotificationStack';
import { useFirstRoute } from '../boot/firstRoute';
import { AuthNavigator } from './AuthNavigator';

/** The signed-in screens, on the one that they are to start with, and the banners over them. */
export function SignedInStart({ isOffline }: { isOffline: boolean }) {
  const firstRoute = useFirstRoute(isOffline);
  const openBannerChat = useOpenBannerChat();
  return (
    <>
      <AuthNavigator {...firstRoute} />
      <NotificationStack onOpen={openBannerChat} />
    </>
  );
}
