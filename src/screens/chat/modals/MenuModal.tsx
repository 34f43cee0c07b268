/*
 * Shows the chat's menu in a dialog and decides from its props which entries appear. A press runs
 * through one of three wrappers, which differ in how the closing and the action are timed. The
 * labels, icons and color roles sit in one table, and the theme turns those roles into colors at
 * render time. The menu keeps no state: the owner shows it through visible and hides it when
 * onClose is called.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { GlyphName } from '@/assets/icons/glyphs';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import type { DialogMotion } from '@/components/dialogs/dialogMotion';
import { S } from '@/platform/display/scaling';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS, SCREEN_SOURCES } from '@/services/analytics/events';
import type { ChatBot } from '@/services/chat/chatBot';
import { HEADER_HEIGHT } from '@/theme/layout';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';
import { shareBot } from '../actions/shareBot';
import { MenuRow } from './MenuRow';

/**
 * The report entry shows unless it is switched off, while the guide, the video and sharing stay
 * hidden until they are switched on.
 */
interface MenuModalProps {
  visible: boolean;
  /**
   * Needed only for the menu's own sharing.
   */
  bot?: ChatBot;
  onClose: () => void;
  onClearChat: () => void;
  onReport: () => void;
  onDeleteChat: () => void;
  shareable?: boolean;
  /** Without it the menu shares the bot itself. */
  onSharePress?: () => void;
  showReportOption?: boolean;
  showPlayGuideOption?: boolean;
  onPlayGuide?: () => void;
  showPlayVideoOption?: boolean;
  onPlayVideo?: () => void;
  /** A challenge is running. */
  isChallengeMode?: boolean;
  /**
   * Hides the delete entry, even while no challenge is running.
   */
  isChallengerBot?: boolean;
  onGiveUp?: () => void;
}

/**
 * Opening grows the card from 80% and lets it slide down 15; closing takes no time, which the
 * entries that wait a single frame rely on.
 */
const MOTION: DialogMotion = { openMs: 200, closeMs: 0, from: { scale: 0.8, y: -15 } };

/** The card of entries under the right end of the chat's header. */
export function MenuModal(props: MenuModalProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  // The margin adds the inset to the scaled header height less 32. Unscaled, an inset of 40 and a
  // header of 56 would give 40 + 24 = 64.
  const { top } = useSafeAreaInsets();

  return (
    <Dialog
      visible={props.visible}
      label="Chat menu"
      motion={MOTION}
      placement="top"
      onClose={props.onClose}
      backdropColor={colors.overlayMedium}
      testID="chat_menu"
      style={[styles.place, { marginTop: top + S(HEADER_HEIGHT - 32) }]}
    >
      <Entries {...props} />
    </Dialog>
  );
}

function Entries({
  bot,
  onClose,
  onClearChat,
  onReport,
  onDeleteChat,
  shareable = false,
  onSharePress,
  showReportOption = true,
  showPlayGuideOption = false,
  onPlayGuide,
  showPlayVideoOption = false,
  onPlayVideo,
  isChallengeMode = false,
  isChallengerBot = false,
  onGiveUp,
}: MenuModalProps) {
  const styles = useStyles();
  const { colors, iconSizes, mode } = useTheme();
  // Entries name a role instead of a color. Outside light mode the error role takes a step of the
  // error scale.
  const tones = {
    text: colors.text,
    error: mode === 'light' ? colors.error : colors.scale.error[400],
  };

  // Returns a press handler that closes first and then acts within the same press. A missing
  // action just closes the menu.
  const atOnce = (action?: () => void) => () => {
    onClose();
    action?.();
  };
  // Another screen or player opens only when the menu is gone.
  const afterClosing = (action?: () => void) => () => {
    // With no action the press ends here and the menu stays open.
    if (!action) return;
    // Requested before the closing yet run after it: the callback waits for the next frame, while
    // onClose runs in this one. The arrow function keeps the frame's timestamp from reaching the
    // action as an argument.
    requestAnimationFrame(() => action());
    onClose();
  };
  const share = () => {
    // A given handler replaces the menu's own sharing together with its analytics event. With
    // neither a handler nor a bot, the press only closes the menu.
    if (onSharePress) {
      requestAnimationFrame(() => onSharePress());
    } else if (bot) {
      const params = { bot_id: bot.id, source: SCREEN_SOURCES.MESSAGE };
      trackEvent(ANALYTICS_EVENTS.CHAT_SCREEN_SHARE_CLICKED, params);
      requestAnimationFrame(() => shareBot(bot));
    }
    onClose();
  };

  // The id picks the table row and also names the test id, so "share" becomes "menu_item_share".
  const entry = (id: keyof typeof ENTRIES, onPress: () => void) => {
    // The annotation widens the table's exact types to Entry; without it, reading a color from an
    // entry that has none would not compile.
    const { label, icon, labelColor = 'text', iconColor = 'text' }: Entry = ENTRIES[id];
    return (
      <MenuRow
        label={label}
        icon={{ name: icon, size: iconSizes[18], color: tones[iconColor] }}
        onPress={onPress}
        testID={`menu_item_${id}`}
        style={styles.row}
        labelStyle={[typographyTokens.body2, { color: tones[labelColor] }]}
      />
    );
  };

  // The card is kept out of the tab order and is not one accessible element, so that its rows can
  // be reached one by one. A press on its own padding closes the menu. Giving up and deleting
  // exclude each other: a running challenge offers the first, an ordinary chat the second, and a
  // challenger bot without a running challenge neither.
  return (
    <Pressable role="menu" accessible={false} tabIndex={-1} onPress={onClose} style={styles.card}>
      {entry('clear_chat', atOnce(onClearChat))}
      {showPlayGuideOption && entry('play_guide', afterClosing(onPlayGuide))}
      {showReportOption && entry('report', atOnce(onReport))}
      {showPlayVideoOption && entry('play_video', afterClosing(onPlayVideo))}
      {shareable && entry('share', share)}
      {isChallengeMode && entry('give_up', atOnce(onGiveUp))}
      {!isChallengeMode && !isChallengerBot && entry('delete_chat', atOnce(onDeleteChat))}
    </Pressable>
  );
}

interface Entry {
  label: string;
  icon: GlyphName;
  labelColor?: 'text' | 'error';
  iconColor?: 'text' | 'error';
}

/**
 * Checked with satisfies rather than annotated, so the keys stay exact and an unknown id fails to
 * compile. Give Up colors only its label, while Delete Chat colors its icon too.
 */
const ENTRIES = {
  clear_chat: { label: 'Replay', icon: 'reload' },
  play_guide: { label: 'Play Guide', icon: 'compass-outline' },
  report: { label: 'Report', icon: 'alert-circle-outline' },
  play_video: { label: 'How it works', icon: 'play-circle-outline' },
  share: { label: 'Share', icon: 'share-variant-outline' },
  give_up: { label: 'Give Up', icon: 'flag-outline', labelColor: 'error' },
  delete_chat: {
    label: 'Delete Chat',
    icon: 'delete-outline',
    labelColor: 'error',
    iconColor: 'error',
  },
} satisfies Record<string, Entry>;

const useStyles = themedStyles(({ colors, spacing, borderRadius, shadows }) => ({
  place: { alignSelf: 'flex-end', marginRight: spacing.sm },
  card: {
    minWidth: S(160),
    paddingVertical: spacing.xs,
    borderWidth: 1,
    borderColor: colors.borderLight,
    borderRadius: borderRadius.lg,
    backgroundColor: colors.cardBackground,
    cursor: 'auto',
    ...shadows.lg,
  },
  row: { paddingVertical: S(9) },
}));
