import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { useChatListStore } from '@/services/chat/chatListStore';
import { formatUnreadCount } from '@/services/chat/formatUnreadCount';
import { theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';
import { CreateTabMorphIcon } from './CreateTabMorphIcon';
import { ChatsDrawing, HomeDrawing, ReelsTabIcon, SearchDrawing } from './tabDrawings';

// What each tab shows in the bar: a drawing with its name below, both in the bar's tint.

export interface TabIconProps {
  color: string;
  size: number;
  focused: boolean;
}

export function HomeIcon({ color, size, focused }: TabIconProps) {
  return (
    <TabIcon label="Home" color={color}>
      <HomeDrawing width={S(size)} height={S(size)} color={color} focused={focused} />
    </TabIcon>
  );
}

export function ReelsIcon({ color, size, focused }: TabIconProps) {
  return (
    <TabIcon label="Scenes" color={color}>
      <ReelsTabIcon width={S(size)} height={S(size)} color={color} focused={focused} />
    </TabIcon>
  );
}

export function ChatsIcon(props: TabIconProps) {
  return (
    <TabIcon label="Chats" color={props.color}>
      <ChatListTabIcon {...props} />
    </TabIcon>
  );
}

export function SearchIcon({ color, size, focused }: TabIconProps) {
  return (
    <TabIcon label="Search" color={color}>
      <SearchDrawing width={S(size)} height={S(size)} color={color} focused={focused} />
    </TabIcon>
  );
}

export function StudioIcon({ color }: TabIconProps) {
  return (
    <TabIcon label="Studio" color={color}>
      <CreateTabMorphIcon />
    </TabIcon>
  );
}

export function ChatListTabIcon({
  color,
  size,
  focused = false,
}: Omit<TabIconProps, 'focused'> & { focused?: boolean }) {
  const unread = useTotalUnreadCount();
  return (
    <View>
      <ChatsDrawing width={S(size)} height={S(size)} color={color} focused={focused} />
      {unread > 0 && (
        <View style={[styles.badge, { left: S(size - 10) - BADGE_RING }]}>
          <Text style={styles.badgeText} allowFontScaling={false}>
            {formatUnreadCount(unread)}
          </Text>
        </View>
      )}
    </View>
  );
}

export function useTotalUnreadCount(): number {
  return useChatListStore(({ unreadCounts }) =>
    Object.values(unreadCounts).reduce((total, count) => total + count, 0),
  );
}

function TabIcon({
  label,
  color,
  children,
}: {
  label: string;
  color: string;
  children: ReactNode;
}) {
  return (
    <View style={styles.column}>
      {children}
      <Text style={[styles.label, { color }]} numberOfLines={1} adjustsFontSizeToFit>
        {label}
      </Text>
    </View>
  );
}

const BADGE_SIZE = S(16);
/** Sets the badge off from the drawing below it. */
const BADGE_RING = S(1.5);

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', gap: S(4), minWidth: S(50) },
  label: { fontFamily: FontFamily.basierCircle.medium, fontSize: S(10) },
  badge: {
    position: 'absolute',
    top: -S(3) - BADGE_RING,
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
