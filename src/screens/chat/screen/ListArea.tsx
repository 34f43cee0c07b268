/*
 * Draws the message list with two floating controls over it, the button to the newest row and the
 * chip to go on reading. Most of the work is handing parts of the screen model to the list. What
 * is added here is the fade of the loading indicator, the look and height of the controls, and one
 * callback that serves two listeners. The button gives way while the chip is shown, so both are
 * never asked for at once.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { SteadySightContext } from '@/components/messages/media/steadySight';
import { useAnimationCleanup } from '@/components/motion/animated';
import { ScrollToBottomButton } from '@/components/scrollToBottom/ScrollToBottomButton';
import { isStoryBot } from '@/services/chat/botTypes';
import { useChatThemeOverride, useThemeMode } from '@/theme/themeStore';
import { MessageList } from '../list/MessageList';
import { ContinueReadingChip } from '../reader/ContinueReadingChip';
import { useSpokenAnswers } from '../spoken/useSpokenAnswers';
import { useSpokenChoices } from '../spoken/useSpokenChoices';
import type { MessageScreenModel } from './useMessageScreen';

/**
 * The gap above whatever lies below the list, and also the gap to the screen's edge where the
 * bottom inset is zero.
 */
const CHIP_GAP = 10;

interface ListAreaProps {
  screen: MessageScreenModel;
  insetsBottom: number;
}

/** The messages, with the way back to the newest floating over them. */
export function ListArea({ screen, insetsBottom }: ListAreaProps) {
  const { chat, chatFlags, scrolling, turns, handlers, playGuide, karaoke } = screen;
  // Outside an active challenge this is undefined, and the list then gets no callbacks for the
  // first typing or the first revealed answer.
  const challengeIntro = chat.challenge.isActive ? screen.challengeIntro : undefined;
  useSpokenAnswers(chat.messages.list);
  useSpokenChoices();
  // The play guide and the input both need to know that the opening has been told, but the list
  // takes a single callback, so this one tells both.
  const onAllRevealed = () => {
    playGuide.onAllRevealed();
    chat.input.noteOpeningTold();
  };
  const loadingOpacity = useLoadingOpacity(chat.messages.showLoadingIndicator);
  // The hook must stay on the left of the &&. On the right it would be skipped for bots that are
  // not stories, and React needs the same hooks in each render.
  const inverted = useIsLightPage() && isStoryBot(chat.bot.bot_type);
  // With the input hidden or the report sheet open, the chip keeps clear of the screen's edge. For
  // an inset of 34 it then sits at 34, and at 10 when the composer is below it. With no inset it
  // is 10 both ways.
  const reachesScreenEdge = chatFlags.hideInput || chat.moderation.showReportModal;
  // A browser has no inset that would lift them off the edge.
  const edgeGap = insetsBottom || CHIP_GAP;

  return (
    <View style={styles.area}>
      <SteadySightContext value={scrolling.isPlacedByReader}>
        <MessageList
          {...scrolling.listProps}
          messages={chat.messages.list}
          bot={chat.bot}
          chatFlags={chatFlags}
          showLoadingIndicator={chat.messages.showLoadingIndicator}
          loadingOpacity={loadingOpacity}
          handleLoadMore={chat.history.handleLoadMore}
          onVisibleRowsChange={chat.history.noteVisibleRows}
          isTyping={chat.typing.isTyping}
          typingExitMode={chat.typing.typingExitMode}
          handleLongPressBotMessage={chat.moderation.handleLongPressBotMessage}
          handleVideoPress={handlers.handleVideoPress}
          handleRetryVoiceMessage={chat.voice.retry}
          handleRetryLine={turns.handleRetryLine}
          handlePlayButtonPress={turns.handlePlayButtonPress}
          onReadAloudPress={chat.readAloud.onReadAloudPress}
          synthesizingReadAloudId={chat.readAloud.synthesizingId}
          onRegeneratePress={turns.onRegeneratePress}
          isRegenerating={chat.regenerate.isRegenerating}
          regeneratingIds={chat.regenerate.regeneratingIds}
          showKaraoke={karaoke.showKaraoke}
          karaokeExitProgress={karaoke.exitProgress}
          onFirstTypingStart={challengeIntro?.onFirstTypingStart}
          onFirstBotRevealed={challengeIntro?.onFirstBotRevealed}
          onAllRevealed={onAllRevealed}
          showPlayGuideCard={playGuide.isShown}
          onSendMessage={turns.handleSend}
          onSuggestionSelect={turns.handleChoice}
          onSuggestionEdit={handlers.handleSuggestionEdit}
          isLoadingInlineSuggestions={chat.input.isLoadingInlineSuggestions}
        />
      </SteadySightContext>
      <ScrollToBottomButton
        showScrollToBottom={scrolling.showScrollToBottom && !scrolling.showContinueReadingChip}
        onPress={scrolling.scrollToBottom}
        bottom={edgeGap}
        inverted={inverted}
      />
      <ContinueReadingChip
        visible={scrolling.showContinueReadingChip}
        onPress={scrolling.onContinueReadingPress}
        onDismiss={scrolling.disarmChip}
        bottom={reachesScreenEdge ? edgeGap : CHIP_GAP}
        inverted={inverted}
        label={chatFlags.continueReadingLabel}
      />
    </View>
  );
}

/**
 * Gives back a shared value and not a number, so the fade runs without redrawing the list at each
 * step. If loading turns around halfway, the new timing starts from the opacity reached so far.
 */
function useLoadingOpacity(isLoadingMore: boolean) {
  const opacity = useSharedValue(0);
  useAnimationCleanup(opacity);
  useEffect(() => {
    opacity.set(withTiming(isLoadingMore ? 1 : 0, { duration: isLoadingMore ? 200 : 300 }));
  }, [isLoadingMore, opacity]);
  return opacity;
}

/** By the user's own choices: the server's default theme has no say here. */
function useIsLightPage(): boolean {
  // A choice made for the chat wins over the app's mode, which is used just when there is no such
  // choice. A light chat in a dark app is therefore a light page.
  const { mode } = useThemeMode();
  return (useChatThemeOverride() ?? mode) !== 'dark';
}

const styles = StyleSheet.create({ area: { flex: 1 } });
