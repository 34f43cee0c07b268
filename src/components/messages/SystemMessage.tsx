/*
 * Shows a message's text as a centred note, at most 70% as wide as its container. It reads nothing
 * but `text` from the message and takes no presses.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';

export function SystemMessage({ item }: { item: ChatMessage }) {
  const styles = useStyles();
  return (
    <View style={styles.systemMessageContainer}>
      <Text style={styles.systemMessageText}>{item.text}</Text>
    </View>
  );
}

/**
 * The text is neutral 700 in light mode and 300 otherwise, to stand out from the background.
 */
const useStyles = themedStyles(({ colors, spacing, borderRadius, mode }) => ({
  systemMessageContainer: {
    alignSelf: 'center',
    maxWidth: '70%',
    marginTop: spacing.sm,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
    borderRadius: borderRadius.md,
  },
  systemMessageText: {
    ...typographyTokens.body3,
    textAlign: 'center',
    color: colors.scale.neutral[mode === 'light' ? 700 : 300],
  },
}));
