/*
 * Draws a reload icon beside the word Retry and passes a press straight to `onPress`. It sends
 * nothing and keeps no state: the message serves only to word the label for a screen reader and to
 * choose the colour.
 */
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { alarmColorOf } from '../alarmColor';
import { beginningOf } from '../spokenText';

interface RetryButtonProps {
  item: ChatMessage;
  /**
   * Takes no argument, because `TimeRow` has already bound the message's id to it.
   */
  onPress: () => void;
}

/** Under a text that was not sent, as a voice message has it. */
export function RetryButton({ item, onPress }: RetryButtonProps) {
  const styles = useStyles();
  // The icon and the word share this one colour, which depends on the theme and on whose bubble
  // the button lies in.
  const color = alarmColorOf(useTheme(), item.fromBot);
  return (
    <Pressable
      aria-label={`Retry sending message, ${beginningOf(item)}`}
      activeOpacity={0.7}
      hitSlop={S(12)}
      style={styles.button}
      onPress={onPress}
    >
      <Icon name="reload" size={S(16)} color={color} />
      <Text style={[styles.text, { color }]}>Retry</Text>
    </Pressable>
  );
}

const useStyles = themedStyles(() => ({
  button: { flexDirection: 'row', alignItems: 'center', gap: S(4), paddingVertical: S(2) },
  text: { fontSize: S(12), fontWeight: '500' },
}));
