import type { Message } from '../../content/scripts/format/lines';
import type { Script } from '../../content/scripts/format/script';
import type { Answer } from '../answering/state';

export interface Frame {
  /** How long the character types before the frame leaves. */
  typingMs: number;
  messages: readonly Message[];
  /** How long the app waits before it shows each message. */
  delaysMs: readonly number[];
}

/** A story sends its answer at once and lets the app reveal it; the others type bubble by bubble. */
export function framesOf(
  { type, slowness = 1 }: Pick<Script, 'type' | 'slowness'>,
  { messages, frameSizes }: Pick<Answer, 'messages' | 'frameSizes'>,
): Frame[] {
  const sizes = frameSizes ?? (type === 'story' ? [messages.length] : messages.map(() => 1));
  const rest = [...messages];
  return sizes
    .map((size) => rest.splice(0, size))
    .filter(({ length }) => length > 0)
    .map((part) => ({
      typingMs: Math.min(500 + 12 * lengthOf(part[0]), 2000) * slowness,
      messages: part,
      delaysMs: part.map((message) => (part.length > 1 ? revealMsOf(message) : 0)),
    }));
}

const lengthOf = (message?: Message) => message?.content?.length ?? 0;
const revealMsOf = (message: Message) => Math.min(400 + 4 * lengthOf(message), 1200);
