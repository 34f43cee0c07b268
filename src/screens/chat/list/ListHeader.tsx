/*
 * Draws what hangs below the newest message and lets a picked suggestion take it away. The list's
 * props decide what is present, and `exit` decides how it leaves: its host wraps the guide and the
 * cards, its handler hears of each layout, and its flags take the content out of the flow. The
 * typing dots sit outside that host and follow `isTyping`. The guide can outlast its own flag
 * during a pick, while PlayGuide fades it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { BeforeCommit } from '@/components/lifecycle/BeforeCommit';
import { useAnimationCleanup } from '@/components/motion/animated';
import { OPTION_TO_CHOOSE } from '@/config/sharedCopy';
import { isStoryBot } from '@/services/chat/botTypes';
import { type ChatFlags, resolveReplyLayout } from '../messages/chatFlags';
import { StoryTypingIndicator, TypingIndicator } from '../rows/TypingIndicator';
import { ChatPlayGuideCard } from '../story/ChatPlayGuideCard';
import type { SuggestionExit } from '../suggestions/exit/useSuggestionExit';
import { InlineReplyLayoutHost } from '../suggestions/handoff/InlineReplyLayoutHost';
import { InlineSuggestionsPanel } from '../suggestions/InlineSuggestionsPanel';
import type { MessageListProps } from './messageListProps';

const GUIDE_FADE_MS = 150;

interface ListHeaderProps {
  list: MessageListProps;
  exit: SuggestionExit['header'];
}

/** Below the newest message: the typing dots, the play guide and the suggestions. */
export function ListHeader({ list, exit }: ListHeaderProps) {
  const { chatFlags, isTyping = false, showPlayGuideCard = false, onTypingLayout } = list;
  const { isSelection } = exit;
  const botType = list.bot.bot_type;
  const isStory = isStoryBot(botType);
  // A layout named by the server wins over the bot's type. A role play bot without one gets
  // 'user-inline-message', so its replies are drawn as messages.
  const layout = resolveReplyLayout(chatFlags.replyGenerationLayout, botType);
  const heading = chatFlags.replyGenerationHeading;

  // A pick hides the guide, which then leaves with the cards.
  const [hadGuide, setHadGuide] = useState(showPlayGuideCard);
  // During a pick the last value is held: if the flag turns false together with `isSelection`
  // turning true, `hadGuide` stays true and the guide is still there to fade. After the pick it
  // catches up. Setting state while rendering makes React render again at once, and the comparison
  // is what ends that loop.
  if (!isSelection && hadGuide !== showPlayGuideCard) setHadGuide(showPlayGuideCard);

  return (
    <>
      {/* An answer that is replaced leaves at once. */}
      <BeforeCommit
        of={list.isRegenerating === true && list.messages[0]?.id}
        run={exit.panel.onBeforeResize}
      />
      {/* A story's dots take their room at once. */}
      <BeforeCommit of={isStory && isTyping} run={exit.panel.onBeforeResize} />
      {isStory ? (
        <StoryTypingIndicator visible={isTyping} onLayout={onTypingLayout} />
      ) : (
        <TypingIndicator
          visible={isTyping}
          instantExit={list.typingExitMode === 'instant'}
          onLayout={onTypingLayout}
        />
      )}
      <InlineReplyLayoutHost {...exit.host}>
        <View collapsable={false} onLayout={exit.onLayout}>
          <View style={isSelection && styles.outOfFlow}>
            {(showPlayGuideCard || hadGuide) && chatFlags.playGuideDoc && (
              <PlayGuide
                doc={chatFlags.playGuideDoc}
                isLeaving={isSelection && !exit.deferVisual}
              />
            )}
            <View>
              <View style={exit.isFullExit && !isSelection && styles.outOfFlow}>
                {/* The stored suggestions are the focused chat's, and a covered one is still drawn. */}
                {exit.isFocused && (
                  <InlineSuggestionsPanel
                    {...exit.panel}
                    isStory={isStory}
                    isMessageLayout={layout === 'user-inline-message'}
                    heading={heading?.trim() ? heading : OPTION_TO_CHOOSE}
                    isLoading={list.isLoadingInlineSuggestions}
                    onSendMessage={list.onSendMessage}
                    onSuggestionSelect={list.onSuggestionSelect}
                    onSuggestionEdit={list.onSuggestionEdit}
                  />
                )}
              </View>
            </View>
          </View>
        </View>
      </InlineReplyLayoutHost>
    </>
  );
}

interface PlayGuideProps {
  /**
   * The caller draws the guide only when there is a document, so none has to be handled here.
   */
  doc: NonNullable<ChatFlags['playGuideDoc']>;
  isLeaving: boolean;
}

function PlayGuide({ doc, isLeaving }: PlayGuideProps) {
  const opacity = useSharedValue(1);
  useAnimationCleanup(opacity);
  useEffect(() => {
    // The first run goes from 1 to 1 and shows nothing. If a pick ends while the guide is still
    // mounted, the same effect brings it back to full opacity.
    opacity.set(withTiming(isLeaving ? 0 : 1, { duration: GUIDE_FADE_MS }));
  }, [isLeaving, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Animated.View style={fade}>
      <ChatPlayGuideCard doc={doc} />
    </Animated.View>
  );
}

/**
 * An absolute child adds no height to its parent, so the wrapper that reports to `exit.onLayout`
 * can shrink while the content is still drawn. Touches pass through it meanwhile.
 */
const styles = StyleSheet.create({
  outOfFlow: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
