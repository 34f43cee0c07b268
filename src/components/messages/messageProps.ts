import type { LayoutRectangle } from 'react-native';
import type { BotType } from '@/services/chat/botTypes';
import type { MessageButton } from '@/services/chat/chatMessage';

export interface PrettyFormatOptions {
  bold: boolean;
  italic: boolean;
}

/** How the bubbles of one conversation look. */
export interface BubbleSettings {
  botType?: BotType;
  enablePrettyFormatting?: boolean;
  prettyFormatOptions?: PrettyFormatOptions;
  showTimestamp?: boolean;
  showTimestampLayout?: string;
  showMessageStatus?: boolean;
}

/** What a press on something inside a bubble does. */
export interface BubbleHandlers {
  /** `openPage` shows a web page over the conversation. */
  onButtonPress?: (button: MessageButton, openPage: (url: string) => void) => void;
  onVideoPress?: (url: string) => void;
  onImagePress?: (url: string) => void;
  onRetryVoiceUpload?: (messageId: string) => void;
  /** For a text that was not sent. */
  onRetryLine?: (messageId: string) => void;
}

/** Of the buttons under a bot's message. */
export interface MessageActions {
  onPlayButtonPress?: () => void;
  onReadAloudPress?: (messageId: string) => void;
  synthesizingReadAloudId?: string | null;
  onRegeneratePress?: () => void;
  isRegenerating?: boolean;
  regeneratingIds?: ReadonlySet<string>;
}

/** `place` is the bubble's, in the app's column. */
export type LongPressHandler = (
  text: string,
  place: LayoutRectangle,
  fromBot: boolean,
  messageId: string,
  isDeletable: boolean,
) => void;

/** What all rows of a conversation share. Each group keeps its identity while its members do. */
export interface MessageProps {
  settings: BubbleSettings;
  handlers?: BubbleHandlers;
  actions?: MessageActions;
  onLongPressBotMessage?: LongPressHandler;
  /** Where no bubble shows its sender, a screen reader is told who speaks. */
  botName?: string;
}
