export const MODALITY_TYPES = {
  audio: 'audio',
  video: 'video',
  image: 'image',
  markdown: 'markdown',
} as const;

/** A voice message that has failed this often after its first sending stays failed. */
export const MAX_VOICE_RETRIES = 3;

/** "sent" shows at once, "delivered" has left the device, "read" has been answered. */
export type MessageStatus = 'sent' | 'delivered' | 'read';

export interface MessageAsset {
  /** One of `MODALITY_TYPES`. */
  type: string;
  url: string;
  thumbnail_url?: string;
  duration?: number;
}

export interface MessageButton {
  content: string;
  url: string;
  /** "reply" makes the button inert. */
  type: string;
  message?: string;
  open_external?: boolean;
}

/**
 * One row of a conversation; lists of them are newest first. A row is a value: a change makes a
 * copy, and what changes nothing gives the same row back, so that views skip it.
 */
export interface ChatMessage {
  id: string;
  text: string;
  fromBot: boolean;
  isUser: boolean;
  isSystem: boolean;
  isScene: boolean;
  isFooter?: boolean;
  footerHeader?: string;
  footerClosingText?: string;
  /** ISO 8601; empty or unreadable when the server sent no proper one. */
  timestamp: string;
  /** Which character of a story speaks. */
  actorId?: number;
  modality?: string;
  /** The heading of a scene card. */
  header?: string;
  status?: MessageStatus;
  /**
   * Of a line that was said on this device: the server's id, or null until a page of history has
   * shown it. Rows that came from the server have none.
   */
  storedAs?: string | null;
  /** It never reached the server, and will not by itself. */
  isNotSent?: boolean;
  buttons?: readonly MessageButton[];

  media_url?: string;
  thumbnail_url?: string;
  /** Of the media, in milliseconds. */
  duration?: number;
  assets?: readonly MessageAsset[];
  readAloudUrl?: string;
  readAloudDuration?: number;

  /** The button that continues a story. */
  showPlayButton?: boolean;
  showRegenerateButton?: boolean;
  showDeleteButton?: boolean;
  showReadAloudButton?: boolean;

  /** A user's row enters with an animation; a block is revealed step by step. */
  shouldAnimate?: boolean;
  /** A bot's row that has just arrived enters with an animation. */
  botEntrance?: boolean;
  /** What was waited before the row was added. */
  delay?: number;
  /** The row is part of an opening that is drawn as one block. */
  animationBlockId?: string;
  /** The newest row of a block, which stands for all of it. */
  isFirstInBlock?: boolean;
  blockMessages?: readonly ChatMessage[];

  /** The local day, as 2026-01-31. */
  dayKey?: string;
  timeLabel?: string;
  dateSeparatorLabel?: string;

  /** The change of a challenge's score that this line brought. */
  scoreDelta?: number;
  /** A new value shakes the score's badge again. */
  shakeTrigger?: number;

  /** A voice message's recording on the device, kept for a retry. */
  localFilePath?: string;
  isUploading?: boolean;
  /** From 0 to 100. */
  uploadProgress?: number;
  uploadError?: boolean;
  retryCount?: number;
  /** The key of its uploaded copy, which a retry sends again. */
  uploadedAs?: string;
}

/** It stands there for another try, and the server does not have it. */
export function hasFailed({ isNotSent, uploadError }: ChatMessage): boolean {
  return Boolean(isNotSent || uploadError);
}

export function isMediaOnlyMessage({ media_url, assets, text }: ChatMessage): boolean {
  return Boolean(media_url || assets?.length) && text.trim() === '';
}

/** Reaches the members of blocks too. Gives the same list when `change` changes no row. */
export function mapMessagesDeep(
  messages: readonly ChatMessage[],
  change: (message: ChatMessage) => ChatMessage,
): readonly ChatMessage[] {
  const changed = messages.map((message) => {
    const row = change(message);
    const members = message.blockMessages && mapMessagesDeep(message.blockMessages, change);
    return members === message.blockMessages ? row : { ...row, blockMessages: members };
  });
  return changed.every((row, index) => row === messages[index]) ? messages : changed;
}

/** Of rows with the same id the first one stays. */
export function deduplicateMessages(messages: readonly ChatMessage[]): ChatMessage[] {
  const seen = new Set<string>();
  return messages.filter(({ id }) => !seen.has(id) && seen.add(id));
}

let lastDeviceId = 0;

/** The id of a row that is made on the device: the time, but never the same twice. */
export function nextDeviceId(): string {
  lastDeviceId = Math.max(Date.now(), lastDeviceId + 1);
  return String(lastDeviceId);
}
