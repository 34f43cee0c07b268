/*
 * Lays out the chat's top bar as a row: back button, the bot's block, then the optional preview
 * badge, theme toggle and menu button. ChatHeader keeps the props that concern the bar and hands
 * the rest on to HeaderBot, though it also looks at the bot's name, messagesLeft and showKaraoke
 * among them. The bar grows by the top safe area inset, so its colour reaches up under the status
 * bar. headerColorOf picks that colour from the theme, so the bar and the status bar cannot drift
 * apart.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Circle } from 'react-native-svg';
import { Pressable } from '@/components/controls/Pressable';
import { useSpokenTitle } from '@/components/header/useSpokenTitle';
import { BackArrowIcon } from '@/components/icons/lineIcons';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { CHAT_HEADER_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import type { Theme } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { ChatThemeToggle } from './ChatThemeToggle';
import { HeaderBot, type HeaderBotProps } from './HeaderBot';

interface ChatHeaderProps extends HeaderBotProps {
  onBackPress?: () => void;
  onMenuPress?: () => void;
  showMenuButton?: boolean;
  showThemeToggle?: boolean;
  showThemeToggleTooltip?: boolean;
  preview?: boolean;
}

/**
 * A prop added to HeaderBotProps reaches HeaderBot through the rest props with no change here. One
 * that belongs to the bar must be named in the parameters, or it goes down as well.
 */
export function ChatHeader({
  onBackPress,
  onMenuPress,
  showMenuButton,
  showThemeToggle,
  showThemeToggleTooltip,
  preview,
  ...botProps
}: ChatHeaderProps) {
  const styles = useStyles();
  const { colors, iconSizes } = useTheme();
  const { top } = useSafeAreaInsets();
  useSpokenTitle(botProps.bot?.name);
  // The points strip of a challenge joins the bar.
  const hasBorder = botProps.messagesLeft === undefined;

  // Later styles win, so the order of the array matters: with no inset, withoutStatusBar replaces
  // the zero paddingTop by S(4) and the bottom padding of S(8) by S(4). With an inset of 47 the
  // bar is at least S(CHAT_HEADER_HEIGHT) + 47 high, and the row starts 47 down.
  return (
    <View
      style={[
        styles.bar,
        hasBorder && styles.border,
        { minHeight: S(CHAT_HEADER_HEIGHT) + top, paddingTop: top },
        top === 0 && styles.withoutStatusBar,
      ]}
    >
      <Pressable
        testID="chat_header_back"
        aria-label="Back"
        onPress={onBackPress}
        style={styles.back}
      >
        <BackArrowIcon size={iconSizes[16]} color={colors.text} />
      </Pressable>
      <HeaderBot {...botProps} />
      {preview && <PreviewBadge />}
      {showThemeToggle && (
        <ChatThemeToggle
          tooltipEnabled={showThemeToggleTooltip}
          karaokeActive={botProps.showKaraoke}
        />
      )}
      {showMenuButton && (
        <Pressable
          testID="chat_header_menu"
          aria-label="More options"
          onPress={onMenuPress}
          style={styles.menu}
        >
          <Svg aria-hidden color={colors.text} width={S(5)} height={S(20)} viewBox="0 0 5 20">
            {[3, 10, 17].map((y) => (
              <Circle key={y} cx={2.5} cy={y} r={1.9} fill="currentColor" />
            ))}
          </Svg>
        </Pressable>
      )}
    </View>
  );
}

/** The status bar takes it too. */
export function headerColorOf({ mode, colors }: Theme): string {
  return mode === 'light' ? colors.chatInputBackground : colors.background;
}

function PreviewBadge() {
  const styles = useStyles();
  return (
    <View style={styles.badge}>
      <View style={styles.badgeDot} />
      <Text style={styles.badgeText}>Preview</Text>
    </View>
  );
}

/**
 * The badge's background appends an alpha byte to the palette colour: hex 33 is 51, and 51 / 255
 * gives 20% opacity. That needs the palette entry to stay a six-digit hex string.
 */
const useStyles = themedStyles((theme) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: S(8),
    backgroundColor: headerColorOf(theme),
  },
  withoutStatusBar: { paddingTop: S(4), paddingBottom: S(4) },
  border: {
    borderBottomWidth: 1,
    borderBottomColor: theme.mode === 'light' ? palette.neutral[50] : palette.background,
  },
  back: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: theme.spacing.md },
  menu: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', width: S(30) },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(4),
    marginRight: S(12),
    paddingHorizontal: S(8),
    paddingVertical: S(1),
    borderRadius: S(12),
    backgroundColor: `${palette.warning[500]}33`,
  },
  badgeDot: {
    width: S(4),
    height: S(4),
    borderRadius: S(2),
    backgroundColor: palette.warning[500],
  },
  badgeText: { color: palette.warning[500], fontSize: S(12), lineHeight: S(16) },
}));
