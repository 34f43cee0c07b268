/*
 * Sets unread counts in the store and checks the badge: 60 and 50 add up to 110 and show as 99+,
 * zero shows nothing.
 */
import { render } from '@testing-library/react';
import { useChatListStore } from '@/services/chat/chatListStore';
import { ChatListTabIcon } from './tabIcons';

test.each([
  [{ meera: 99 }, '99'],
  [{ meera: 60, kabir: 50 }, '99+'],
  [{ meera: 0 }, ''],
])('unread messages %j show as "%s"', (unreadCounts, badge) => {
  useChatListStore.setState({ unreadCounts });
  const { container } = render(<ChatListTabIcon />);
  expect(container.textContent).toBe(badge);
});
