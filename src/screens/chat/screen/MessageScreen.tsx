import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/navigation/routes';
import { KeyboardAvoidingView } from '@/platform/input/keyboardViews';
import { isStoryBot } from '@/services/chat/botTypes';
import { ChatThemeProvider } from '@/theme/ChatThemeProvider';
import { ChatStatusBarSync } from '../header/ChatStatusBarSync';
import { MessageScreenHeader } from '../header/MessageScreenHeader';
import { ChatScreenBody } from './ChatScreenBody';
import { MessageScreenContent } from './MessageScreenContent';
import { useMessageScreen } from './useMessageScreen';

/** The chat with one bot. */
export function MessageScreen({ route }: ScreenProps<'Message'>) {
  const screen = useMessageScreen(route);
  const { bot, moderation } = screen.chat;

  return (
    <ChatThemeProvider>
      <ChatScreenBody hideBackground={!screen.isBotUnavailable && isStoryBot(bot.bot_type)}>
        {/* The report sheet makes room for the keyboard itself. */}
        <KeyboardAvoidingView enabled={!moderation.showReportModal} style={styles.fill}>
          <ChatStatusBarSync />
          <MessageScreenHeader screen={screen} />
          <MessageScreenContent screen={screen} />
        </KeyboardAvoidingView>
      </ChatScreenBody>
    </ChatThemeProvider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
