import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { useRootNavigationState } from '@/navigation/useRootNavigationState';
import { usePaymentSuccessOverlayStore } from '@/screens/home/streaks/paymentSuccessOverlayStore';
import { lazyScreen } from '../lazyScreen';

const FloatingVideoPlayerHost = lazyScreen(
  async () =>
    (await import('@/components/floatingVideo/FloatingVideoPlayerHost')).FloatingVideoPlayerHost,
  null,
);

const PaymentSuccessOverlayHost = lazyScreen(
  async () =>
    (await import('@/screens/home/streaks/PaymentSuccessOverlayHost')).PaymentSuccessOverlayHost,
  null,
);

const WITHOUT_VIDEO: readonly string[] = [
  ROOT_STACK_SCREENS.SEARCH_OVERLAY,
  ROOT_STACK_SCREENS.EXPLORE_PICKS,
];

/** The video that floats above most screens. Its code comes with the first video. */
export function FloatingVideoOverlay() {
  const hasVideo = useFloatingVideoPlayerStore(({ url }) => url !== '');
  const state = useRootNavigationState();
  const route = state?.routes[state.index]?.name;
  return hasVideo && !(route && WITHOUT_VIDEO.includes(route)) ? <FloatingVideoPlayerHost /> : null;
}

/** The celebration of credited coins. Its code comes with the first one. */
export function PaymentSuccessOverlay() {
  const isVisible = usePaymentSuccessOverlayStore(({ visible }) => visible);
  return isVisible ? <PaymentSuccessOverlayHost /> : null;
}
