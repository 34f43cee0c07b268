/*
 * Draws one row of the novel, choosing the component by rowKindOf. Data shared by the rows travels
 * in a single novel object, while the item, its index and its place in a speaker's group come per
 * row from the list. Scenes and the footer get what they need unpacked from novel; spoken lines go
 * to SpokenLine, which resolves the speaker and hands the message to MessageBody.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { MessageBody } from '@/components/messages/MessageBody';
import type { BubbleHandlers } from '@/components/messages/messageProps';
import { SystemMessage } from '@/components/messages/SystemMessage';
import { handleButtonPress } from '@/navigation/links/handleButtonPress';
import type { RootNavigation } from '@/navigation/routes';
import type { ChatMessage } from '@/services/chat/chatMessage';
import type { Actors, NovelMeta } from '../novelPage';
import type { NovelBot } from '../reading';
import { ReadSceneMessage } from './ReadSceneMessage';
import { rowKindOf, speakerOf } from './rowRules';
import { StoryCompleteFooter } from './StoryCompleteFooter';

/** What all rows share. It keeps its identity when a page is added. */
export interface Novel {
  actors: Actors;
  bot: NovelBot;
  novelMeta: NovelMeta | null;
  storyTitle: string;
  creatorName: string;
  bottomInset: number;
  onFooterLayout: (height: number) => void;
  onStartChat: () => void;
  onSharePress: () => void;
  onVideoPress: (url: string) => void;
}

interface ReadMessageRowProps {
  item: ChatMessage;
  index: number;
  isGroupTop: boolean;
  isGroupBottom: boolean;
  novel: Novel;
}

const SETTINGS = { enablePrettyFormatting: true };
/** The overrides say where a bubble stands. */
const NO_NEIGHBOURS: readonly ChatMessage[] = [];

/**
 * memo compares the props shallowly, so a novel object rebuilt on each render would redraw all
 * mounted rows. When a page is added, the former last row can still change: its isGroupBottom
 * turns false if the same speaker goes on.
 */
export const ReadMessageRow = memo(function ReadMessageRow(props: ReadMessageRowProps) {
  const { item, novel } = props;
  const { bot, novelMeta } = novel;

  switch (rowKindOf(item)) {
    case 'system':
      return <SystemMessage item={item} />;
    case 'footer':
      return (
        <StoryCompleteFooter
          bot={bot}
          bottomInset={novel.bottomInset}
          ctaLabel={novelMeta?.cta_label}
          closingText={item.footerClosingText}
          creator={novelMeta?.creator}
          footerHeader={item.footerHeader}
          viewsCount={novelMeta?.views_count}
          onFooterLayout={novel.onFooterLayout}
          onStartChat={novel.onStartChat}
          onSharePress={novel.onSharePress}
        />
      );
    case 'scene':
      return (
        <ReadSceneMessage
          item={item}
          isFirst={props.index === 0}
          botAvatar={bot.avatar}
          creatorAvatar={novelMeta?.creator?.avatar}
          creatorName={novel.creatorName}
          storyTitle={novel.storyTitle}
        />
      );
    case 'bubble':
      return <SpokenLine {...props} />;
  }
});

/**
 * A component of its own because it needs a hook, which may not be called in just one branch of
 * the switch above.
 */
function SpokenLine({ item, index, isGroupTop, isGroupBottom, novel }: ReadMessageRowProps) {
  const navigation = useNavigation<RootNavigation>();
  const { name, color } = speakerOf(item, novel);
  const handlers: BubbleHandlers = {
    onVideoPress: novel.onVideoPress,
    onButtonPress: (button, openPage) => handleButtonPress(button, navigation, openPage),
  };

  // With no neighbours to look at, MessageBody is told the grouping by the overrides. The sender's
  // name is asked for on the first line of a group alone.
  return (
    <MessageBody
      item={item}
      index={index}
      messages={NO_NEIGHBOURS}
      isGroupTopOverride={isGroupTop}
      isGroupBottomOverride={isGroupBottom}
      isLastMessageOverride={false}
      showSenderName={isGroupTop}
      senderName={name}
      senderNameColor={color}
      disableLongPress
      settings={SETTINGS}
      handlers={handlers}
    />
  );
}
