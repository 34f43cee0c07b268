import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { useTotalUnreadCount } from './tabIcons';

/** Reads the badge out too. It alone follows the count, which can change many times a second. */
export function ChatsTabButton(props: BottomTabBarButtonProps) {
  const unread = useTotalUnreadCount();
  const label = props['aria-label'];
  return (
    <PlatformPressable {...props} aria-label={unread > 0 ? `${label}, ${unread} unread` : label} />
  );
}
