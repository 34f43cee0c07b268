/*
 * Sets up the chat screen around one model: useMessageScreen makes it from the route, and the
 * header, content, modals and karaoke all get that same object. Everything is drawn inside the
 * chat's theme and over its wallpaper. Header and content sit in the view that gives way to the
 * keyboard, while modals and karaoke stay outside it. The karaoke comes last among its siblings,
 * so by default it is painted over them.
 */
import { StyleSheet } from 'react-native';
import { AfterFirstFrame } from '@/components/lifecycle/AfterFirstFrame';
import { KaraokeLaunchProvider } from '@/components/messages/scene/KaraokeLaunchProvider';
import type { ScreenProps } from '@/navigation/routes';
import { KeyboardAvoidingView } from '@/platform/input/keyboardViews';
import { isStoryBot } from '@/services/chat/botTypes';
import { ChatThemeProvider } from '@/theme/ChatThemeProvider';
import { ChallengeIndicator } from '../challenge/ChallengeIndicator';
import { ChallengeModals } from '../challenge/ChallengeModals';
import { ChatStatusBarSync } from '../header/ChatStatusBarSync';
import { MessageScreenHeader } from '../header/MessageScreenHeader';
import { ChatKaraoke } from '../karaoke/ChatKaraoke';
import { MessageScreenModals } from '../modals/MessageScreenModals';
import { ChatScreenBody } from './ChatScreenBody';
import { ChatScreenEvents } from './ChatScreenEvents';
import { MessageScreenContent } from './MessageScreenContent';
import { useMessageScreen } from './useMessageScreen';

/** The chat with one bot. */
export function MessageScreen({ route }: ScreenProps<'Message'>) {
  // Called here and passed down as a prop, so that the parts below work on one shared model
  // instead of each making its own.
  const screen = useMessageScreen(route);
  const { bot, moderation } = screen.chat;

  // A story hides the wallpaper's picture, but an unavailable story keeps it. The modals and the
  // opening report wait in AfterFirstFrame, so they do not add to the work of the first frame.
  return (
    <ChatThemeProvider>
      <ChatScreenBody hideBackground={!screen.isBotUnavailable && isStoryBot(bot.bot_type)}>
        {/* The report sheet makes room for the keyboard itself. */}
        <KeyboardAvoidingView enabled={!moderation.showReportModal} style={styles.fill}>
          <ChatStatusBarSync />
          <MessageScreenHeader screen={screen} />
          <ChallengeIndicator screen={screen} />
          <KaraokeLaunchProvider
            canLaunch={screen.karaoke.canLaunch}
            avatarUrl={bot.avatar}
            launch={screen.karaoke.launch}
          >
            <MessageScreenContent screen={screen} />
          </KaraokeLaunchProvider>
        </KeyboardAvoidingView>
        <AfterFirstFrame>
          <ChatScreenEvents {...route.params} />
          <MessageScreenModals screen={screen} />
          <ChallengeModals screen={screen} />
        </AfterFirstFrame>
        <ChatKaraoke screen={screen} routeBot={route.params.bot} />
      </ChatScreenBody>
    </ChatThemeProvider>
  );
}

/**
 * The list takes whatever height is left, so the keyboard view around it has to fill the page.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
