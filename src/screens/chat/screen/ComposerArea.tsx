import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { BottomBar } from '@/components/layout/BottomBar';
import { ChatInputSection } from '../composer/ChatInputSection';
import { RISE_FROM_BELOW, useKaraokeEntryStyle } from '../karaoke/useKaraokeEntryStyle';
import type { MessageScreenModel } from './useMessageScreen';

/** The composer, which holds its place while the list is still hidden or the karaoke plays. */
export function ComposerArea({ screen }: { screen: MessageScreenModel }) {
  const { chat, turns, handlers, scrolling, karaoke } = screen;
  const { input } = chat;
  const entry = useKaraokeEntryStyle(karaoke.showKaraoke, karaoke.exitProgress, RISE_FROM_BELOW);

  return (
    <BottomBar style={scrolling.listProps.contentHidden && styles.hiddenComposer}>
      <Animated.View style={entry}>
        <ChatInputSection
          inputRef={screen.inputRef}
          botType={chat.bot.bot_type}
          chatFlags={screen.chatFlags}
          draft={input.draft}
          disclaimer={screen.userConfig?.disclaimer?.input_box}
          messageSuggestions={input.suggestions}
          isLoadingSuggestions={input.isLoadingSuggestions}
          shouldCloseSuggestions={screen.shouldCloseSuggestions}
          disableChatForScene={chat.flags.disableChatForScene}
          isOpeningTold={screen.playGuide.isOpeningTold}
          isSmartReplyMode={input.isSmartReplyMode}
          haveSuggestionsFailed={input.haveSuggestionsFailed}
          isFirstSmartReply={input.isFirstSmartReply}
          isGeneratingReplyWithLimit={input.isGeneratingReplyWithLimit}
          isResponseGenerating={input.isResponseGenerating}
          isRegenerating={chat.regenerate.isRegenerating}
          handleInputChange={input.onChange}
          handleSend={turns.handleSend}
          handleSendVoiceMessage={turns.handleSendVoiceMessage}
          fetchSuggestions={input.fetchSuggestions}
          handleSuggestionSelect={turns.handleSuggestionSelect}
          handleSuggestionEdit={handlers.handleSuggestionEdit}
          setAreSuggestionsVisible={screen.setAreSuggestionsVisible}
          handlePlaySceneVideo={handlers.handlePlaySceneVideo}
          onBulbEngage={scrolling.following.onBulbEngage}
          onPanelRequest={scrolling.following.onPanelRequest}
        />
      </Animated.View>
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  hiddenComposer: { opacity: 0 },
});
