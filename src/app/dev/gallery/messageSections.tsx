import { View } from 'react-native';
import { MessageBody } from '@/components/messages/MessageBody';
import type { ChatMessage } from '@/services/chat/chatMessage';
import type { GallerySection } from './section';

export const messageSections: GallerySection[] = [{ title: 'Bubbles', Content: Bubbles }];

/** Oldest first. */
const LINES: Partial<ChatMessage>[] = [
  { fromBot: true, text: 'A name above the text, as in a story that is read.' },
  { isUser: true, text: 'Sent.', status: 'sent' },
  { isUser: true, text: 'Delivered, with a loss.', status: 'delivered', scoreDelta: -2 },
  { isUser: true, text: '**Markdown** of the *user*', status: 'read', modality: 'markdown' },
  { text: 'From a sender that the app does not know, without a time.', timestamp: '' },
];

const messages = LINES.map(
  (line, index): ChatMessage => ({
    id: `gallery-${index}`,
    text: '',
    fromBot: false,
    isUser: false,
    isSystem: false,
    isScene: false,
    timestamp: '2026-01-31T21:41:00Z',
    timeLabel: line.timestamp === '' ? undefined : '9:41 pm',
    ...line,
  }),
).reverse();

function Bubbles() {
  return (
    <View style={{ alignSelf: 'stretch', flexDirection: 'column-reverse' }}>
      {messages.map((item, index) => (
        <MessageBody
          key={item.id}
          item={item}
          index={index}
          messages={messages}
          settings={{}}
          showSenderName={item.fromBot}
          senderName="Meera"
        />
      ))}
    </View>
  );
}
