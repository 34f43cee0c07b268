import { type ChatMessage, MODALITY_TYPES } from '@/services/chat/chatMessage';
import { stripMarkdown } from '@/services/chat/messagePreview';
import { formatDuration } from '@/values/formatDuration';
import { stripFormattingMarkers } from '@/values/linkifyText';

const MEDIA_NAMES: ReadonlyMap<string | undefined, string> = new Map([
  [MODALITY_TYPES.image, 'Picture'],
  [MODALITY_TYPES.video, 'Video'],
  [MODALITY_TYPES.audio, 'Voice message'],
]);
const LONGEST_NAME = 40;

/** A message as it is read out. */
export function spokenTextOf({ text, header, modality, assets }: ChatMessage): string {
  const plain =
    modality === MODALITY_TYPES.markdown ? stripMarkdown(text) : stripFormattingMarkers(text);
  const media = MEDIA_NAMES.get(modality) ?? MEDIA_NAMES.get(assets?.[0]?.type);
  return [header, plain || media].filter(Boolean).join('. ');
}

/** Enough words to tell the message from its neighbours. */
export function beginningOf(message: ChatMessage): string {
  const spoken = spokenTextOf(message);
  if (spoken.length <= LONGEST_NAME) return spoken;
  const words = spoken.slice(0, LONGEST_NAME + 1);
  return `${words.slice(0, Math.max(words.lastIndexOf(' '), LONGEST_NAME / 2))}…`;
}

/** Tells a message's media from those of others: its words, or else who sent it, when, and its length. */
export function mediaNameOf(message: ChatMessage, duration = 0): string {
  if (message.text.trim()) return beginningOf(message);
  const sent = [message.fromBot ? 'received' : 'sent', message.timeLabel].filter(Boolean).join(' ');
  return duration > 0 && Number.isFinite(duration) ? `${sent}, ${formatDuration(duration)}` : sent;
}
