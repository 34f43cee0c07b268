/*
 * Draws the pressable block with the bot's avatar, online dot, name and status line. The whole
 * props object goes to statusLineOf and isShownOnline, which decide the text and the dot, so the
 * rules for them stay out of the layout. Avatar and name each get an entry style driven by the
 * same karaoke flag and exit progress.
 */
import { Platform, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { AvatarOrInitial } from '@/components/images/AvatarOrInitial';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { themedStyles } from '@/theme/themedStyles';
import { useKaraokeEntryStyle } from '../karaoke/useKaraokeEntryStyle';
import { type HeaderStatus, isShownOnline, statusLineOf } from './statusLine';

/**
 * The avatar's span and the name's are both 0.4 long, and the name's starts 0.1 later, so they
 * overlap from 0.4 to 0.7.
 */
const AVATAR_ENTRY = { start: 0.3, end: 0.7, y: -15 };
/**
 * Worked out once when the module loads. The name, the status and the web whitespace rule share
 * it, so they agree on whether a text is held to one line.
 */
const LINES = linesFor(1);
const NAME_ENTRY = { start: 0.4, end: 0.8, x: 30 };

export interface HeaderBotProps extends HeaderStatus {
  /** What stands under the name is not known yet. */
  isLoading?: boolean;
  onBotProfilePress?: () => void;
  showKaraoke?: boolean;
  karaokeExitProgress?: SharedValue<number>;
}

/** Who is there, and what they do. */
export function HeaderBot(props: HeaderBotProps) {
  const { bot, isLoading, isBotUnavailable, onBotProfilePress, showKaraoke = false } = props;
  const styles = useStyles();
  const avatarEntry = useKaraokeEntryStyle(showKaraoke, props.karaokeExitProgress, AVATAR_ENTRY);
  const nameEntry = useKaraokeEntryStyle(showKaraoke, props.karaokeExitProgress, NAME_ENTRY);
  const status = statusLineOf(props);

  // With a name, the label is left undefined so that the block's own text can name it; 'Profile'
  // fills in while there is none. The status row exists when there is a status or while loading.
  // In the second case alone it holds a blank that is hidden from screen readers. Otherwise the
  // row is left out and the name stands by itself.
  return (
    <Pressable
      testID="chat_header_bot_avatar"
      aria-label={bot?.name ? undefined : 'Profile'}
      activeOpacity={0.8}
      disabled={isBotUnavailable}
      onPress={onBotProfilePress}
      style={styles.block}
    >
      <Animated.View style={avatarEntry}>
        <AvatarOrInitial
          avatar={bot?.avatar}
          name={bot?.name}
          size={S(40)}
          style={styles.avatar}
          initialStyle={styles.initial}
        />
        {isShownOnline(props) && <View testID="chat_header_online" style={styles.onlineDot} />}
      </Animated.View>
      <Animated.View style={[styles.nameColumn, nameEntry]}>
        <Text testID="chat_header_bot_name" numberOfLines={LINES} style={styles.name}>
          {bot?.name}
        </Text>
        {(status || isLoading) && (
          <Text
            testID="chat_header_status"
            aria-hidden={!status}
            numberOfLines={LINES}
            style={[styles.status, status?.isItalic && styles.italic]}
          >
            {/* A blank line keeps the name in its place. */}
            {status?.text ?? NO_BREAK_SPACE}
          </Text>
        )}
      </Animated.View>
    </Pressable>
  );
}

const NO_BREAK_SPACE = '\u00a0';

// A browser joins the spaces in a text of one line.
const KEEPS_SPACES = Platform.select<object>({
  web: LINES === 1 ? { whiteSpace: 'pre' } : {},
});

/**
 * KEEPS_SPACES is undefined on native, where Platform.select finds no matching key, and spreading
 * undefined adds nothing. On the web it keeps the double spaces around the bullet in a text such
 * as 'Stargazer  •  3 msgs left'.
 */
const useStyles = themedStyles(
  ({ mode, colors, spacing, typography: { fontSize, fontWeight } }) => ({
    block: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      marginRight: spacing.xxl,
    },
    avatar: { backgroundColor: colors.gray },
    initial: { color: colors.primary, fontSize: fontSize.md, fontWeight: fontWeight.bold },
    onlineDot: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      width: S(12),
      height: S(12),
      borderRadius: S(6),
      borderWidth: 2,
      borderColor: mode === 'light' ? colors.white : colors.background,
      backgroundColor: colors.success,
    },
    nameColumn: { flex: 1, alignItems: 'flex-start' },
    name: { paddingRight: spacing.md, fontSize: fontSize.md, fontWeight: fontWeight.medium },
    status: {
      ...KEEPS_SPACES,
      color: colors.neutral300,
      fontSize: fontSize.sm,
      fontWeight: fontWeight.regular,
    },
    italic: { fontStyle: 'italic' },
  }),
);
