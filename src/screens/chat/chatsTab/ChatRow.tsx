/*
 * Draws one chat as a row that can be swiped to uncover its delete action. The row registers its
 * swipe handle with the shared OpenRows under the chat's slug, and on opening asks it to close the
 * others. A press on the row or on the uncovered action hands the chat back to the parent, and
 * nothing is opened or deleted here. The height comes from a constant that the list also uses to
 * place its rows.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { truncate } from '@/components/dialogs/confirmationCopy';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { SwipeableRow } from '@/components/swipeableRow/SwipeableRow';
import { Text } from '@/components/text/Text';
import { forText, linesFor, M, S } from '@/platform/display/scaling';
import type { ChatListItem } from '@/services/chat/chatListItems';
import { spacing } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { FontFamily, typographyTokens } from '@/theme/typography';
import { DeleteSlideOut } from './DeleteSlideOut';
import type { OpenRows } from './OpenRows';
import { formatDate, initialsOf } from './rowTexts';

interface ChatRowProps {
  chat: ChatListItem;
  /** The local date. */
  today: string;
  /**
   * The same object must go to all rows of a list, or opening one could not close another.
   */
  openRows: OpenRows;
  onPress(chat: ChatListItem): void;
  /**
   * In the chat list this only raises the question, and the chat goes once the user confirms.
   */
  onDelete(chat: ChatListItem): void;
}

const AVATAR_SIZE = S(52);
/**
 * Both the height and the least width of the badge: a short count sits in a circle, a longer one
 * stretches it sideways.
 */
const BADGE_SIZE = S(18);
const SWIPE_DISTANCE = 100;
const MAX_NAME_LENGTH = 22;
/** As many as the row has room for. */
const NAME_LINES = Math.min(linesFor(1), 2);

/** As in the skeleton, so that nothing moves when the rows take its place. */
export const CHAT_ROW_HEIGHT = forText(AVATAR_SIZE) + 2 * (spacing.sm + 2);

/**
 * Renders again only when a prop changes identity or a hook inside asks for it. A changed chat
 * must therefore arrive as a new object, as one altered in place would not show.
 */
export const ChatRow = memo(function ChatRow(props: ChatRowProps) {
  const { chat, today, openRows, onPress, onDelete } = props;
  const { slug, name, last_message, last_updated } = chat;
  // A missing count is taken as zero, which draws no badge and leaves the message in its dimmer
  // colour.
  const unreadCount = chat.unreadCount ?? 0;
  const styles = useStyles();

  // React calls the ref with null when the row unmounts, and register then drops the slug, so that
  // closeAll does not reach for rows that are gone.
  return (
    <SwipeableRow
      ref={(handle) => openRows.register(slug, handle)}
      maxSwipeDistance={SWIPE_DISTANCE}
      onOpen={() => openRows.closeAll(slug)}
      action={
        <DeleteSlideOut
          name={name}
          maxSwipeDistance={S(SWIPE_DISTANCE)}
          onDelete={() => onDelete(chat)}
        />
      }
    >
      <Pressable
        testID={`chat-row-${slug}`}
        onPress={() => onPress(chat)}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Avatar chat={chat} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text numberOfLines={NAME_LINES} style={styles.name}>
              {truncate(name, MAX_NAME_LENGTH)}
            </Text>
            <Text style={styles.time}>{formatDate(last_updated, today)}</Text>
          </View>
          <View style={styles.line}>
            <Text numberOfLines={1} style={[styles.message, unreadCount > 0 && styles.unread]}>
              {last_message}
            </Text>
            {unreadCount > 0 && (
              <View role="img" aria-label={`${unreadCount} unread`} style={styles.badge}>
                <Text style={styles.count}>{unreadCount}</Text>
              </View>
            )}
          </View>
        </View>
      </Pressable>
    </SwipeableRow>
  );
});

/**
 * The initials stand in when the picture cannot be shown. The presence dot is a sibling of the
 * picture, so it appears over either of them.
 */
function Avatar({ chat: { avatar, name, availability } }: { chat: ChatListItem }) {
  const styles = useStyles();
  return (
    <View>
      <OptimizedImage
        uri={avatar}
        style={styles.avatar}
        fallback={<Initials letters={initialsOf(name)} />}
      />
      {/* Nobody is there before the name is. */}
      {name !== '' && availability === 'online' && <View style={styles.presence} />}
    </View>
  );
}

/** The more words a name has, the smaller its letters, until they take a second line. */
function Initials({ letters }: { letters: string }) {
  const styles = useStyles();
  // Shares the disc's width among the letters, within 10 and 18. With scaling left at 1, two
  // letters would get 26 and are held to 18, four get 13, and six would get 8.7 and are raised to
  // 10. The length counts UTF-16 units, so most emoji weigh as two letters. An empty name divides
  // by zero, and the infinite result is held to 18 as well.
  const fontSize = Math.max(M(10), Math.min(M(18), AVATAR_SIZE / letters.length));
  return (
    <View aria-hidden style={[styles.avatar, styles.initialsDisc]}>
      <Text numberOfLines={2} style={[styles.initials, { fontSize }]}>
        {letters}
      </Text>
    </View>
  );
}

/**
 * The row's height must stay CHAT_ROW_HEIGHT, which the list counts on. Its opaque background
 * hides the delete action until the row is swiped. The presence dot has a border in the background
 * colour, which sets it off from the picture.
 */
const useStyles = themedStyles(({ colors, typography, borderRadius }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(12),
    height: CHAT_ROW_HEIGHT,
    paddingHorizontal: typography.fontSize.md,
    outlineOffset: -2,
    backgroundColor: colors.background,
  },
  pressed: { backgroundColor: colors.backgroundSecondary },
  avatar: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    borderRadius: borderRadius.full,
    backgroundColor: colors.surface,
    // A mouse would drag the picture in place of the row.
    pointerEvents: 'none',
  },
  initialsDisc: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.primary },
  initials: {
    color: colors.white,
    fontFamily: FontFamily.archivo.bold,
    maxWidth: 0.8 * AVATAR_SIZE,
    textAlign: 'center',
  },
  presence: {
    position: 'absolute',
    right: S(1),
    bottom: S(1),
    width: S(12),
    height: S(12),
    borderWidth: S(2),
    borderColor: colors.background,
    borderRadius: borderRadius.full,
    backgroundColor: colors.success,
  },
  texts: { flex: 1, gap: spacing.xxs },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  name: { ...typographyTokens.body1Demi, flex: 1 },
  time: { ...typographyTokens.body3Demi, color: colors.neutral600 },
  message: { ...typographyTokens.body2, flex: 1, color: colors.neutral600 },
  unread: { color: colors.text },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: BADGE_SIZE,
    height: BADGE_SIZE,
    paddingHorizontal: spacing.xxs,
    borderRadius: borderRadius.full,
    backgroundColor: colors.primary,
  },
  count: { ...typographyTokens.body4Demi, color: colors.white },
}));
