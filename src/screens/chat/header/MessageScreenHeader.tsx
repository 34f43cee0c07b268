/*
 * Maps the message screen's model onto the props of ChatHeader and holds no state of its own.
 */
import type { MessageScreenModel } from '../screen/useMessageScreen';
import { ChatHeader } from './ChatHeader';

export function MessageScreenHeader({ screen }: { screen: MessageScreenModel }) {
  const { chat, chatFlags, karaoke } = screen;
  const { setShowMenu } = chat.menu;

  // Any unavailableDoc other than null, undefined included, marks the bot as unavailable.
  // hideInput takes away the status line, the online dot and the menu button, while disableInput
  // takes away the menu button alone.
  return (
    <ChatHeader
      bot={chat.bot}
      isLoading={chat.isLoading}
      isTyping={chat.typing.isTyping}
      isBotUnavailable={chat.unavailableDoc !== null}
      headerTag={chat.unavailableDoc?.headerTag}
      messagesLeft={screen.challenge.messagesLeft}
      preview={screen.isPreview}
      showStatus={!chatFlags.hideInput}
      showMenuButton={!chatFlags.hideInput && !chatFlags.disableInput}
      showThemeToggle={chatFlags.themeToggleEnabled}
      showThemeToggleTooltip={chatFlags.showThemeToggleTooltip}
      showKaraoke={karaoke.showKaraoke}
      karaokeExitProgress={karaoke.exitProgress}
      onBackPress={screen.handleBack}
      onBotProfilePress={screen.handlers.handleBotProfilePress}
      onMenuPress={() => setShowMenu(true)}
    />
  );
}
