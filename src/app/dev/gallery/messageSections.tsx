/*
 * Draws sample chat messages in fixed states, grouped into three gallery sections. A sample is
 * written as a list of partial messages, oldest first. conversationOf fills in the fields they
 * leave out and reverses the list, and Bubbles hands each message to MessageBody together with the
 * whole conversation. The action state refers to messages by the ids that conversationOf makes
 * from a group name and a position.
 */
import { View } from 'react-native';
import { MessageBody } from '@/components/messages/MessageBody';
import type { MessageActions } from '@/components/messages/messageProps';
import type { ChatMessage } from '@/services/chat/chatMessage';
import type { GallerySection } from './section';

export const messageSections: GallerySection[] = [
  { title: 'Bubbles', Content: () => <Bubbles messages={TEXTS} /> },
  { title: 'Voice messages on their way', Content: () => <Bubbles messages={VOICES} /> },
  {
    title: 'Message actions at work',
    Content: () => <Bubbles messages={BUSY} actions={AT_WORK} />,
  },
];

const TEXTS = conversationOf('text', [
  { fromBot: true, text: 'A name above the text, as in a story that is read.' },
  { isUser: true, text: 'Sent.', status: 'sent' },
  { isUser: true, text: 'Not sent.', status: 'sent', isNotSent: true },
  { isUser: true, text: 'Delivered, with a loss.', status: 'delivered', scoreDelta: -2 },
  { isUser: true, text: '**Markdown** of the *user*', status: 'read', modality: 'markdown' },
  { text: 'From a sender that the app does not know, without a time.', timestamp: '' },
]);

const voice = {
  isUser: true,
  modality: 'audio',
  media_url: '/media/sounds/kabir-recipe.mp3',
  duration: 27_000,
};

const VOICES = conversationOf('voice', [
  { ...voice, status: 'sent', isUploading: true, uploadProgress: 40 },
  { ...voice, status: 'sent', uploadError: true, retryCount: 2 },
  { ...voice, status: 'sent', uploadError: true, retryCount: 3 },
  { ...voice, status: 'read', scoreDelta: -2, shakeTrigger: 1 },
]);

const BUSY = conversationOf('busy', [
  { fromBot: true, text: 'Its speech is ready.', readAloudUrl: voice.media_url },
  { fromBot: true, text: 'Its speech is being made.' },
  { fromBot: true, text: 'It is being replaced.', showRegenerateButton: true },
]);

/**
 * Ids count from 0 in the written order of BUSY, so busy-1 is the message whose speech is being
 * made and busy-2 the one being replaced. Moving a line there means changing the ids here.
 */
const AT_WORK: MessageActions = {
  synthesizingReadAloudId: 'busy-1',
  isRegenerating: true,
  regeneratingIds: new Set(['busy-2']),
  onReadAloudPress: () => {},
  onRegeneratePress: () => {},
};

/** The lines stand oldest first. */
function conversationOf(name: string, lines: Partial<ChatMessage>[]): ChatMessage[] {
  // Ids are given before the reversal, so text-0 is the oldest message and ends up last in the
  // array. The line is spread after the defaults, so its own fields win; an empty timestamp also
  // leaves timeLabel undefined.
  return lines
    .map(
      (line, index): ChatMessage => ({
        id: `${name}-${index}`,
        text: '',
        fromBot: false,
        isUser: false,
        isSystem: false,
        isScene: false,
        timestamp: '2026-01-31T21:41:00Z',
        timeLabel: line.timestamp === '' ? undefined : '9:41 pm',
        ...line,
      }),
    )
    .reverse();
}

/**
 * Index 0 is the newest message, and column-reverse draws it lowest, so the lines appear from top
 * to bottom as they were written.
 */
function Bubbles({ messages, actions }: { messages: ChatMessage[]; actions?: MessageActions }) {
  return (
    <View style={{ alignSelf: 'stretch', flexDirection: 'column-reverse' }}>
      {messages.map((item, index) => (
        <MessageBody
          key={item.id}
          item={item}
          index={index}
          messages={messages}
          settings={{}}
          actions={actions}
          showSenderName={item.fromBot}
          senderName="Meera"
        />
      ))}
    </View>
  );
}
