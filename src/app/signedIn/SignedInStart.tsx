/*
 * Starts the navigator on the route that `useFirstRoute` picks and lays the notification banners
 * over it. The banners have a boundary of their own, so if they fail to render, the screens below
 * carry on.
 */
import { useOpenBannerChat } from '@/app/links/notifications';
import { OverlayBoundary } from '@/components/errors/OverlayBoundary';
import { useNotificationBannerStore } from '@/notifications/bannerStore';
import { NotificationStack } from '@/notifications/NotificationStack';
import { useFirstRoute } from '../boot/firstRoute';
import { AuthNavigator } from './AuthNavigator';

/** The signed-in screens, on the one that they are to start with, and the banners over them. */
export function SignedInStart({ isOffline }: { isOffline: boolean }) {
  const firstRoute = useFirstRoute(isOffline);
  const openBannerChat = useOpenBannerChat();
  // A boolean and not the count: the boundary resets when banners first appear or the last one
  // goes, not with each one added.
  const hasBanners = useNotificationBannerStore(({ items }) => items.length > 0);
  const clearBanners = useNotificationBannerStore(({ clear }) => clear);
  return (
    <>
      <AuthNavigator {...firstRoute} />
      <OverlayBoundary name="NotificationStack" resetKey={hasBanners} onClose={clearBanners}>
        <NotificationStack onOpen={openBannerChat} />
      </OverlayBoundary>
    </>
  );
}
