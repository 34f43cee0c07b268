/*
 * Places one message in the list: its entrance, its bubble, its action buttons and the web page
 * that a link in it may open. It works out from the neighbours whether the message begins or ends
 * a group and which message the score comes from, and passes the results down. A long press
 * measures the bubble and hands its place to the owner along with the text. A blank message gets
 * no name and no bubble, but may still have action buttons.
 */
import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { measureInColumn } from '@/components/layout/measureInColumn';
import { UnseenText } from '@/components/text/UnseenText';
import { WebViewModal } from '@/components/webView/WebViewModal';
import { S } from '@/platform/display/scaling';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { AnimatedMessageWrapper } from './AnimatedMessageWrapper';
import { MessageActionButtons } from './actions/MessageActionButtons';
import { Bubble } from './bubble/Bubble';
import { isBlank } from './bubble/bubbleRules';
import { findScoreSource, isInGroupOf } from './bubble/grouping';
import { InlineReplyBubbleOwner, replyBubbleNativeId } from './bubble/InlineReplyBubbleOwner';
import { longPressArea } from './bubble/longPressArea';
import type { MessageProps } from './messageProps';
import { beginningOf } from './spokenText';

const LONG_PRESS_MS = 300;
/** The focus ring goes around the bubble, not around its row (`public/index.html`). */
const RINGS_BUBBLE: object = { dataSet: { ringsChild: true } };

interface MessageBodyProps extends MessageProps {
  item: ChatMessage;
  index: number;
  /** Newest first, unless the overrides say where the message stands. */
  messages: readonly ChatMessage[];
  /**
   * An override wins even when it is false, since `??` falls back only on null and undefined.
   */
  isGroupTopOverride?: boolean;
  isGroupBottomOverride?: boolean;
  isLastMessageOverride?: boolean;
  showSenderName?: boolean;
  senderName?: string;
  senderNameColor?: string;
  disableLongPress?: boolean;
  inlineReplyHandoff?: boolean;
  /**
   * Called for bot messages only, with the height of the row without its bottom margin.
   */
  onStoryRowHeight?: (messageId: string, height: number) => void;
}

/**
 * A message as a bubble among its neighbours. This shell is drawn again with every new message; the
 * bubble takes plain facts from it, and so only when its look changes.
 */
export function MessageBody({
  item,
  index,
  messages,
  isGroupTopOverride,
  isGroupBottomOverride,
  isLastMessageOverride,
  showSenderName,
  senderName,
  senderNameColor,
  disableLongPress,
  inlineReplyHandoff,
  onStoryRowHeight,
  settings,
  handlers,
  actions,
  onLongPressBotMessage,
  botName,
}: MessageBodyProps) {
  const { id, fromBot } = item;
  // The list runs from newest to oldest, so the message above stands at `index + 1` and the one
  // below at `index - 1`. At either end of the list the neighbour is undefined: of five messages,
  // the one at index 4 has none above it.
  const isGroupTop = isGroupTopOverride ?? !isInGroupOf(item, messages[index + 1]);
  const isGroupBottom = isGroupBottomOverride ?? !isInGroupOf(item, messages[index - 1]);
  // This may be the message itself or another one. The bubble is told which through `ownsScore`,
  // which compares the objects, not their ids.
  const scoreSource = findScoreSource(item, index, messages);
  // Without options the bubble gets no long press, and neither the article role nor a label.
  const hasOptions = Boolean(onLongPressBotMessage) && !disableLongPress;

  const bubble = useRef<View>(null);
  // Null until a link is first opened, so a message holds no web view before that. Closing only
  // turns `isOpen` off and keeps the address, so the modal stays mounted with its page.
  const [page, setPage] = useState<{ url: string; isOpen: boolean } | null>(null);
  const openPage = (url: string) => setPage({ url, isOpen: true });

  const openOptions = async () => {
    // While an answer is being made anew, a long press does nothing.
    if (actions?.isRegenerating) return;
    // Measuring takes a moment and may yield no place. The options have nowhere to stand then, so
    // the press is dropped.
    const place = await measureInColumn(bubble.current);
    if (!place) return;
    onLongPressBotMessage?.(item.text, place, fromBot, id, Boolean(item.showDeleteButton));
  };

  return (
    <AnimatedMessageWrapper
      messageId={id}
      shouldAnimate={fromBot ? item.botEntrance : item.isUser && item.shouldAnimate}
      variant={fromBot ? 'botRise' : 'rise'}
    >
      <View
        style={isGroupBottom ? styles.closesGroup : styles.withinGroup}
        onLayout={
          fromBot && onStoryRowHeight
            ? ({ nativeEvent }) => onStoryRowHeight(id, nativeEvent.layout.height)
            : undefined
        }
      >
        {isGroupTop && botName && !isBlank(item) && (
          <UnseenText>{fromBot ? botName : 'You'}</UnseenText>
        )}
        {!isBlank(item) && (
          <InlineReplyBubbleOwner enabled={inlineReplyHandoff} id={id}>
            <Pressable
              role={hasOptions ? 'article' : 'none'}
              aria-label={hasOptions ? stopNameOf(item) : undefined}
              {...RINGS_BUBBLE}
              testID={`message_bubble_${fromBot ? 'bot' : 'user'}_${index}`}
              style={longPressArea}
              delayLongPress={LONG_PRESS_MS}
              onLongPress={hasOptions ? openOptions : undefined}
            >
              <Bubble
                ref={bubble}
                nativeID={inlineReplyHandoff ? replyBubbleNativeId(id) : undefined}
                item={item}
                isGroupTop={isGroupTop}
                isGroupBottom={isGroupBottom}
                senderName={showSenderName ? senderName : undefined}
                senderNameColor={senderNameColor}
                settings={settings}
                handlers={handlers}
                openPage={openPage}
                shakeTrigger={scoreSource.shakeTrigger}
                scoreDelta={scoreSource.scoreDelta}
                ownsScore={scoreSource === item}
              />
            </Pressable>
          </InlineReplyBubbleOwner>
        )}
        <MessageActionButtons
          {...actions}
          item={item}
          isLastMessage={isLastMessageOverride ?? index === 0}
        />
        {page && (
          <WebViewModal
            visible={page.isOpen}
            url={page.url}
            onClose={() => setPage({ ...page, isOpen: false })}
          />
        )}
      </View>
    </AnimatedMessageWrapper>
  );
}

/** A phone reads out all that the bubble holds. */
const stopNameOf = (item: ChatMessage) => (Platform.OS === 'web' ? beginningOf(item) : undefined);

/**
 * The gap below a message that ends its group is wider, S(6) against S(4), which sets the groups
 * apart.
 */
const styles = StyleSheet.create({
  closesGroup: { marginBottom: S(6) },
  withinGroup: { marginBottom: S(4) },
});
