/*
 * Gives the tabs their labels and drawings, and lays the unread badge over the chats drawing. The
 * bar looks a tab up by its route name and passes size, tint and focus on to the drawing. The
 * badge's number comes from a hook that adds up the chat list store's counts, and which the chats
 * button uses for its spoken label as well.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { MAIN_TAB_SCREENS } from '@/config/routeNames';
import { S } from '@/platform/display/scaling';
import { useChatListStore } from '@/services/chat/chatListStore';
import { formatUnreadCount } from '@/services/chat/formatUnreadCount';
import { theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';
import { CreateTabMorphIcon } from './CreateTabMorphIcon';
import {
  ChatsDrawing,
  HomeDrawing,
  ReelsTabIcon,
  SearchDrawing,
  type TabDrawingProps,
} from './tabDrawings';

interface TabLook {
  label: string;
  Icon: ComponentType<TabDrawingProps>;
}

const { HOME, REELS, CHATS, SEARCH, CREATE } = MAIN_TAB_SCREENS;

/** What each tab shows in the bar. */
export const TAB_LOOKS: Readonly<Partial<Record<string, TabLook>>> = {
  [HOME]: { label: 'Home', Icon: HomeDrawing },
  [REELS]: { label: 'Scenes', Icon: ReelsTabIcon },
  [CHATS]: { label: 'Chats', Icon: ChatListTabIcon },
  [SEARCH]: { label: 'Search', Icon: SearchDrawing },
  [CREATE]: { label: 'Studio', Icon: CreateTabMorphIcon },
};

/**
 * A function declaration, so the table above can name it before this point; a const would not be
 * initialised yet.
 */
export function ChatListTabIcon(drawing: TabDrawingProps) {
  const unread = useTotalUnreadCount();
  return (
    <View>
      <ChatsDrawing {...drawing} />
      {unread > 0 && (
        <View style={styles.badge}>
          <Text style={styles.badgeText} allowFontScaling={false}>
            {formatUnreadCount(unread)}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * The selector returns the sum and not the counts, so a change that leaves the total alone, such
 * as 60 and 50 becoming 50 and 60, causes no render. Without any chats the total is 0.
 */
export function useTotalUnreadCount(): number {
  return useChatListStore(({ unreadCounts }) =>
    Object.values(unreadCounts).reduce((total, count) => total + count, 0),
  );
}

/**
 * The badge's size without its ring. As a minimum width it keeps a single digit round, while
 * longer text widens it.
 */
const BADGE_SIZE = S(16);
/** Sets the badge off from the drawing below it. */
const BADGE_RING = S(1.5);

/**
 * The ring is added to the size and taken off the offsets, so the coloured part stays where it
 * would be without one. Unscaled, the box is 16 + 2 * 1.5 = 19 high and starts at -4.5, so the
 * colour starts at -3.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -S(3) - BADGE_RING,
    left: S(15) - BADGE_RING,
    minWidth: BADGE_SIZE + 2 * BADGE_RING,
    height: BADGE_SIZE + 2 * BADGE_RING,
    paddingHorizontal: S(3),
    borderWidth: BADGE_RING,
    borderColor: theme.colors.background,
    borderRadius: BADGE_SIZE / 2 + BADGE_RING,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.primary,
  },
  badgeText: {
    fontFamily: FontFamily.archivo.bold,
    fontSize: S(10),
    color: theme.colors.white,
  },
});
