/*
 * Regroups the flat props of a message list into the settings, handlers and actions that its rows
 * take. Settings come from the chat flags and the bot's type, while the callbacks are passed on as
 * they are and may be undefined. The state of a regeneration travels along, so its start and end
 * do reach the rows.
 */
import { useNavigation } from '@react-navigation/native';
import type { MessageProps } from '@/components/messages/messageProps';
import { handleButtonPress } from '@/navigation/links/handleButtonPress';
import type { RootNavigation } from '@/navigation/routes';
import type { MessageListProps } from './messageListProps';

/** What the rows share, apart from the messages: a new message changes none of it. */
export function useMessageProps(list: MessageListProps): MessageProps {
  const navigation = useNavigation<RootNavigation>();
  const { chatFlags } = list;

  return {
    settings: {
      botType: list.bot.bot_type,
      enablePrettyFormatting: chatFlags.prettyFormat,
      prettyFormatOptions: chatFlags.prettyFormatOptions,
      showTimestamp: chatFlags.showTimestamp,
      showTimestampLayout: chatFlags.showTimestampLayout,
      showMessageStatus: chatFlags.showMessageStatus,
    },
    handlers: {
      // Navigation is added here, so a row supplies just the button and its own way to open a
      // page.
      onButtonPress: (button, openPage) => handleButtonPress(button, navigation, openPage),
      onVideoPress: list.handleVideoPress,
      onRetryVoiceUpload: list.handleRetryVoiceMessage,
      onRetryLine: list.handleRetryLine,
    },
    actions: {
      onPlayButtonPress: list.handlePlayButtonPress,
      onReadAloudPress: list.onReadAloudPress,
      synthesizingReadAloudId: list.synthesizingReadAloudId,
      onRegeneratePress: list.onRegeneratePress,
      isRegenerating: list.isRegenerating,
      regeneratingIds: list.regeneratingIds,
    },
    onLongPressBotMessage: list.handleLongPressBotMessage,
    botName: list.bot.name,
  };
}
