/*
 * Judges a socket frame of unknown shape against the one message whose speech is awaited. It is
 * read as a success first, then as a failure that names its message, and the resulting id decides
 * whether it concerns the request.
 */
import { asRecord } from '@/values/records';
import { optionalText } from '@/values/text';
import type { ReadAloudResult } from './readAloudResults';

export interface ReadAloudResponse extends ReadAloudResult {
  messageId: string;
  provider?: string;
}

export type ReadAloudVerdict =
  { type: 'ignore' } | { type: 'failure' } | { type: 'success'; response: ReadAloudResponse };

/** Whatever is not plainly about another message settles the request for this one. */
export function classifyReadAloudFrame(frame: unknown, messageId: string): ReadAloudVerdict {
  const response = parseReadAloudResponse(frame);
  // A failure without an id falls back to the awaited one: it fails 'm1' if that is awaited, while
  // a failure naming 'm2' is ignored.
  const namedId = response?.messageId ?? parseReadAloudFailureId(frame) ?? messageId;
  if (namedId !== messageId) return { type: 'ignore' };
  return response ? { type: 'success', response } : { type: 'failure' };
}

function parseReadAloudResponse(frame: unknown): ReadAloudResponse | undefined {
  const { success, data } = asRecord(frame);
  const { message_id, audio_url, duration, provider } = asRecord(data);
  const audioUrl = optionalText(audio_url);
  if (success === false || typeof message_id !== 'string' || !audioUrl) return undefined;
  return {
    messageId: message_id,
    audioUrl,
    duration: typeof duration === 'number' ? duration : 0,
    provider: optionalText(provider),
  };
}

function parseReadAloudFailureId(frame: unknown): string | undefined {
  const { success, data } = asRecord(frame);
  // False has to become undefined here, or the `??` in classifyReadAloudFrame would take it for an
  // id.
  return (success === false && optionalText(asRecord(data).message_id)) || undefined;
}
