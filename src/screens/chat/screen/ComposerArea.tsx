/*
 * Joins the screen model to the chat input: it works out the input's mode, gathers all that the
 * suggestions need into one object, and passes the handlers on. It keeps no state of its own, so
 * what the input shows follows from the model and the draft's store.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useStore } from 'zustand';
import { BottomBar } from '@/components/layout/BottomBar';
import { ChatInputSection } from '../composer/ChatInputSection';
import type { SuggestedReplies } from '../composer/chatInputProps';
import { composerMode } from '../composer/composerMode';
import { RISE_FROM_BELOW, useKaraokeEntryStyle } from '../karaoke/useKaraokeEntryStyle';
import type { MessageScreenModel } from './useMessageScreen';

/** The composer, which holds its place while the list is still hidden or the karaoke plays. */
export function ComposerArea({ screen }: { screen: MessageScreenModel }) {
  const { chat, chatFlags, turns, handlers, scrolling, karaoke } = screen;
  const { input } = chat;
  const { isRegenerating } = chat.regenerate;
  const { disableInput } = chatFlags;
  // The selector gives a boolean, so typing redraws this component just when the draft turns from
  // blank to not blank or back. Spaces alone count as blank.
  const hasText = useStore(input.draft, ({ text }) => text.trim() !== '');
  // Where names clash the later entry wins: the input's fields over the flags, and the three named
  // ones over both.
  const mode = composerMode({ ...chat.flags, ...input, disableInput, isRegenerating, hasText });
  const entry = useKaraokeEntryStyle(karaoke.showKaraoke, karaoke.exitProgress, RISE_FROM_BELOW);

  // Zero opacity hides the bar but keeps its height, so the list above does not change size when
  // the bar appears.
  return (
    <BottomBar style={scrolling.listProps.contentHidden && styles.hiddenComposer}>
      <Animated.View style={entry}>
        <ChatInputSection
          inputRef={screen.inputRef}
          mode={mode}
          chatFlags={chatFlags}
          draft={input.draft}
          disclaimer={screen.userConfig?.disclaimer?.input_box}
          onInputChange={input.onChange}
          onSend={turns.handleSend}
          onSendVoiceMessage={turns.handleSendVoiceMessage}
          onWatchScene={handlers.handlePlaySceneVideo}
          replies={suggestedReplies(screen)}
        />
      </Animated.View>
    </BottomBar>
  );
}

function suggestedReplies(screen: MessageScreenModel): SuggestedReplies {
  const { chat, turns, handlers, playGuide, scrolling } = screen;
  const { input } = chat;
  const { onBulbEngage, onPanelRequest } = scrolling.following;
  // A regenerated answer counts as much as a new one. In smart reply mode this shows the replies
  // as loading even before their own fetch starts; outside that mode just the fetch counts.
  const isAnswering = input.isResponseGenerating || chat.regenerate.isRegenerating;
  // Nothing is offered until the opening has been told, nor after the suggestions have failed. A
  // request goes to a different scroll handler by where the replies appear: inline ones use the
  // bulb's, the others the panel's.
  return {
    areInline: input.areSuggestionsInline,
    areOffered: playGuide.isOpeningTold && !input.haveSuggestionsFailed,
    texts: input.suggestions,
    isLoading: input.isLoadingSuggestions || (input.isSmartReplyMode && isAnswering),
    picks: input.isSmartReplyMode ? (input.isFirstSmartReply ? 'first' : 'next') : undefined,
    closeCount: screen.shouldCloseSuggestions,
    onFetch: input.fetchSuggestions,
    onSelect: turns.handleSuggestionSelect,
    onEdit: handlers.handleSuggestionEdit,
    onRequest: input.areSuggestionsInline ? onBulbEngage : onPanelRequest,
    onPanelChange: screen.setAreSuggestionsVisible,
  };
}

const styles = StyleSheet.create({
  hiddenComposer: { opacity: 0 },
});
