/*
 * Draws a message's buttons as a column of full-width rows below the text. A press hands the whole
 * button to the caller, and nothing is opened here. The url is looked at only to decide on the
 * icon for an external page.
 */
import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import type { MessageButton } from '@/services/chat/chatMessage';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import type { ThemeMode } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';

interface MessageButtonsProps {
  buttons: readonly MessageButton[];
  onPress: (button: MessageButton) => void;
}

/** The buttons at the foot of a bot's bubble, red in both modes. */
export function MessageButtons({ buttons, onPress }: MessageButtonsProps) {
  const styles = useStyles();
  const red = redOf(useTheme().mode);
  // The last button takes the bubble's round lower corners and the others a line beneath them, so
  // a single button has no line. Labels may shrink and wrap, which keeps the icon in view beside a
  // long text.
  return (
    <View style={styles.column}>
      {buttons.map((button, position) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: buttons have no id, and may be alike
          key={position}
          activeOpacity={0.7}
          style={[styles.button, position === buttons.length - 1 ? styles.last : styles.ruled]}
          onPress={() => onPress(button)}
        >
          {isExternalUrl(button.url) && <Icon name="open-in-new" size={S(16)} color={red} />}
          <Text style={styles.label}>{button.content}</Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Only a lower-case http or https scheme at the very start counts; a relative path such as '/help'
 * gets no icon. The button can be pressed either way.
 */
function isExternalUrl(url: string): boolean {
  return /^https?:\/\//.test(url);
}

/**
 * Shared by the icon, which takes its colour as a prop, and the label's style, so that the two
 * match. Light mode takes the 500 shade, dark mode the 400.
 */
const redOf = (mode: ThemeMode) => palette.primary[mode === 'light' ? 500 : 400];

/**
 * The negative side margin cancels a text bubble's padding of the same size, so the lines between
 * the buttons reach its edges.
 */
const useStyles = themedStyles(({ mode, colors, spacing, borderRadius, typography }) => ({
  column: {
    overflow: 'hidden',
    marginTop: spacing.sm,
    marginHorizontal: -spacing.sm,
    borderTopWidth: S(0.5),
    borderColor: colors.seperator,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
  },
  ruled: { borderBottomWidth: S(0.5), borderColor: colors.seperator },
  last: { borderBottomLeftRadius: borderRadius.lg, borderBottomRightRadius: borderRadius.lg },
  label: {
    flexShrink: 1,
    fontSize: typography.fontSize.md,
    fontWeight: 'bold',
    textAlign: 'center',
    color: redOf(mode),
  },
}));
