/*
 * Decides from store state and the root navigation state whether the floating video and the
 * payment celebration are mounted at all. Each sits in an `OverlayBoundary` whose close action is
 * that of its own store, so the flag that mounted the overlay can be taken back from there. Hiding
 * the video for a screen leaves its store untouched, which is why it can return.
 */
import { OverlayBoundary } from '@/components/errors/OverlayBoundary';
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { lazyView } from '@/components/loader/lazyView';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { useRootNavigationState } from '@/navigation/useRootNavigationState';
import { PaymentSuccessOverlayHost } from '@/screens/home/streaks/PaymentSuccessOverlayHost';
import { usePaymentSuccessOverlayStore } from '@/screens/home/streaks/paymentSuccessOverlayStore';

const FloatingVideoPlayerHost = lazyView(
  async () =>
    (await import('@/components/floatingVideo/FloatingVideoPlayerHost')).FloatingVideoPlayerHost,
);

/**
 * These count only while they are the focused route, unlike the chat, which counts anywhere in the
 * stack.
 */
const WITHOUT_VIDEO: readonly string[] = [
  ROOT_STACK_SCREENS.SEARCH_OVERLAY,
  ROOT_STACK_SCREENS.EXPLORE_PICKS,
];

/**
 * The video that floats above most screens. One that came over home would cover a chat's choices; it
 * is back when the user has left the chat.
 */
export function FloatingVideoOverlay() {
  // The selectors yield booleans, so a change from one url to another doesn't render this
  // component again.
  const hasVideo = useFloatingVideoPlayerStore(({ url }) => url !== '');
  const isFromHome = useFloatingVideoPlayerStore(({ source }) => source === 'home');
  const close = useFloatingVideoPlayerStore((player) => player.close);
  const state = useRootNavigationState();
  // Without a navigation state there is no route, and nothing makes the video give way.
  const route = state?.routes[state.index]?.name;
  // With Main, Message and BotProfile open, the focused route is BotProfile, yet the chat is still
  // found below it. A video from home therefore stays hidden until Message has left the stack; one
  // from elsewhere stays visible.
  const isInChat = state?.routes.some(({ name }) => name === ROOT_STACK_SCREENS.MESSAGE);
  const givesWay = (route && WITHOUT_VIDEO.includes(route)) || (isFromHome && isInChat);
  return hasVideo && !givesWay ? (
    <OverlayBoundary name="FloatingVideo" onClose={close}>
      <FloatingVideoPlayerHost />
    </OverlayBoundary>
  ) : null;
}

/** The celebration of credited coins. */
export function PaymentSuccessOverlay() {
  // The host is mounted just while the flag is set, so each celebration starts with fresh
  // component state.
  const isVisible = usePaymentSuccessOverlayStore(({ visible }) => visible);
  const hide = usePaymentSuccessOverlayStore((overlay) => overlay.hide);
  return isVisible ? (
    <OverlayBoundary name="PaymentSuccess" onClose={hide}>
      <PaymentSuccessOverlayHost />
    </OverlayBoundary>
  ) : null;
}
