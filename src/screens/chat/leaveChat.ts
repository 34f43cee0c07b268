import { CHAT_STACK_SCREENS } from '@/config/routeNames';
import { type LeavingNavigation, leaveScreens } from '@/navigation/leaveScreens';

/** Goes below all chats that lie on each other. */
export function leaveChat(navigation: LeavingNavigation): void {
  const fromTop = (navigation.getState()?.routes ?? []).map(({ name }) => name).reverse();
  const below = fromTop.findIndex((name) => name !== CHAT_STACK_SCREENS.MESSAGE);
  leaveScreens(navigation, below < 0 ? fromTop.length : below);
}
