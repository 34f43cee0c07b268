/*
 * Draws one chat as a round avatar with its name below and a badge for unread messages. The item
 * supplies the picture, name and slug, while the unread count comes from the chat list store by
 * that slug, so the badge can change without a new item. If the picture cannot serve, the initials
 * of the name stand in, or a question mark when there are none.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialsOf } from '@/components/cards/cardContent';
import { Pressable } from '@/components/controls/Pressable';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { forText, linesFor, M, S, V } from '@/platform/display/scaling';
import { useChatListStore } from '@/services/chat/chatListStore';
import { formatUnreadCount } from '@/services/chat/formatUnreadCount';
import type { HomeItem } from '@/services/home/homeFormat';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import type { ItemPress } from './widgetProps';

const DIAMETER = S(68);
/**
 * The widget's row computes its stride from this width as well, so the card's style and the stride
 * have to keep sharing it.
 */
export const AVATAR_CARD_WIDTH = forText(DIAMETER);

export const ContinueChatCircularCard = memo(function ContinueChatCircularCardComponent({
  item,
  onPress,
}: {
  item: HomeItem;
  onPress?: ItemPress;
}) {
  const { slug, name, avatar } = item;
  // Picks out one number for this slug. A chat without an entry counts as 0, which hides the badge
  // and leaves the bare name as label; with 3 unread, "Ann" is announced as "Ann, 3 unread".
  const unread = useChatListStore((state) => state.unreadCounts[slug ?? ''] ?? 0);
  return (
    <Pressable
      aria-label={unread > 0 ? `${name}, ${unread} unread` : (name ?? undefined)}
      testID={`continue_chat_${slug}`}
      activeOpacity={0.8}
      style={styles.card}
      onPress={() => onPress?.(item)}
    >
      <View style={styles.ring}>
        <View style={styles.circle}>
          <OptimizedImage
            uri={avatar}
            recyclingKey={avatar}
            style={StyleSheet.absoluteFill}
            fallback={
              <Text aria-hidden style={styles.initial}>
                {initialsOf(name) || '?'}
              </Text>
            }
          />
        </View>
        {unread > 0 && (
          <View style={styles.badge}>
            <Text numberOfLines={1} style={styles.count}>
              {formatUnreadCount(unread)}
            </Text>
          </View>
        )}
      </View>
      <Text numberOfLines={linesFor(2)} style={styles.name}>
        {name}
      </Text>
    </Pressable>
  );
});

/**
 * The const assertion keeps the literal types that the style properties demand when this is spread
 * into them.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The ring's padding leaves a thin rim around the circle, which fills the rest and clips the
 * picture. The badge is a sibling of the circle, not its child, or that clipping would cut it off.
 */
const styles = StyleSheet.create({
  card: { width: AVATAR_CARD_WIDTH, alignItems: 'center', outlineOffset: -2 },
  ring: {
    width: DIAMETER,
    height: DIAMETER,
    padding: S(1.5),
    borderRadius: DIAMETER / 2,
    backgroundColor: 'rgba(255,255,255,0.1)',
  },
  circle: {
    ...centred,
    flex: 1,
    overflow: 'hidden',
    borderRadius: DIAMETER / 2,
    backgroundColor: palette.ctaBackground,
  },
  initial: { ...typographyTokens.heading1, color: theme.colors.text },
  badge: {
    ...centred,
    position: 'absolute',
    right: S(2),
    bottom: S(2),
    minWidth: S(16),
    height: S(16),
    paddingVertical: V(2),
    paddingHorizontal: S(3),
    borderRadius: theme.borderRadius.full,
    backgroundColor: palette.primary[500],
  },
  count: {
    ...typographyTokens.body4Demi,
    flexShrink: 0,
    fontSize: M(9.6),
    lineHeight: M(12),
    color: palette.white,
  },
  name: {
    ...typographyTokens.body3,
    marginTop: S(8),
    color: theme.colors.text,
    textAlign: 'center',
  },
});
