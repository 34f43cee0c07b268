import * as v from 'valibot';
import { listOf, orMissing, textOrNumber } from '@/values/lenient';
import { withoutAbsent } from '@/values/records';
import { type ChatMessage, nextDeviceId } from './chatMessage';

const text = orMissing(v.string());
const textOrEmpty = v.fallback(v.string(), '');
const number = orMissing(v.number());
const flag = orMissing(v.boolean());

const wireMessageSchema = v.object({
  message_id: orMissing(textOrNumber),
  /** "user", "bot", "system", "scene" or "footer". */
  sender_type: text,
  content: orMissing(textOrNumber),
  timestamp: text,
  actor_id: number,
  modality: text,
  header: text,
  closing_text: text,
  audio_url: text,
  audio_duration: number,
  duration: number,
  media_url: text,
  media_key: text,
  thumbnail_url: text,
  assets: orMissing(
    listOf(
      v.object({ type: textOrEmpty, url: textOrEmpty, thumbnail_url: text, duration: number }),
    ),
  ),
  buttons: orMissing(
    listOf(
      v.object({
        content: textOrEmpty,
        url: textOrEmpty,
        type: textOrEmpty,
        message: text,
        open_external: flag,
      }),
    ),
  ),
  /** In socket frames: milliseconds to wait before the message shows. */
  delay: number,
  /** In socket frames: overrules the frame's choice for this message. */
  show_read_aloud: flag,
});

/** A message as the server sends it, less every field that has not the type it should. */
export type ChatWireMessage = v.InferOutput<typeof wireMessageSchema>;

// What is no message still takes its place: an answer is complete when its messages add up.
const wireMessagesSchema = v.fallback(v.array(v.fallback(wireMessageSchema, {})), []);

/** Reads the "messages" of a page or a frame, whatever they hold. */
export function readWireMessages(messages: unknown): ChatWireMessage[] {
  return v.parse(wireMessagesSchema, messages);
}

export function mapApiMessageToMessage(wire: ChatWireMessage): ChatMessage {
  const sender = wire.sender_type;
  const row: ChatMessage = {
    id: wire.message_id || nextDeviceId(),
    text: '',
    fromBot: sender === 'bot',
    isUser: sender === 'user',
    isSystem: sender === 'system',
    isScene: sender === 'scene',
    timestamp: wire.timestamp ?? '',
    buttons: [],
  };
  if (sender === 'footer') {
    const footer = { footerHeader: wire.header, footerClosingText: wire.closing_text };
    return withoutAbsent({ ...row, ...footer, isFooter: true });
  }
  return withoutAbsent<ChatMessage>({
    ...row,
    text: wire.content ?? '',
    actorId: wire.actor_id,
    modality: wire.modality || undefined,
    header: wire.header,
    status: row.isUser ? 'read' : undefined,
    buttons: wire.buttons ?? [],
    ...readAloudOf(wire),
    ...mediaOf(wire),
  });
}

function readAloudOf({ audio_url, audio_duration, duration }: ChatWireMessage) {
  return audio_url
    ? { readAloudUrl: audio_url, readAloudDuration: audio_duration ?? duration }
    : {};
}

function mediaOf(wire: ChatWireMessage): Partial<ChatMessage> {
  const media_url = wire.media_url || wire.media_key;
  if (wire.modality && media_url) {
    return { media_url, thumbnail_url: wire.thumbnail_url || undefined, duration: wire.duration };
  }
  return wire.assets?.length ? { assets: wire.assets } : {};
}
