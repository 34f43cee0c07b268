import { type ChatMessage, mapMessagesDeep } from '@/services/chat/chatMessage';
import { type AccountScope, accountScope } from '@/services/session/accountScope';
import { subscribeAuthSessionEpoch } from '@/services/session/authEpoch';

type Rows = readonly ChatMessage[];

export interface ReadAloudResult {
  audioUrl: string;
  /** In the server's unit; 0 when it named none. */
  duration: number;
}

const MAX_RESULTS = 128;
const LIFETIME_MS = 30 * 60_000;

/** The speech that was made lately, for all chats, in the order of writing. */
const results = new Map<string, ReadAloudResult & { expiresAt: number }>();
const subscribers = new Set<() => void>();

subscribeAuthSessionEpoch(() => results.clear());

export function rememberReadAloudResult(
  account: AccountScope,
  botSlug: string,
  messageId: string,
  { audioUrl, duration }: ReadAloudResult,
): void {
  if (!account.isCurrent()) return;
  pruneResults();
  const key = resultKey(botSlug, messageId);
  results.delete(key);
  results.set(key, { audioUrl, duration, expiresAt: Date.now() + LIFETIME_MS });
  const [oldest] = results.keys();
  if (oldest && results.size > MAX_RESULTS) results.delete(oldest);
  for (const subscriber of subscribers) subscriber();
}

export function getReadAloudResult(
  botSlug: string,
  messageId: string,
): ReadAloudResult | undefined {
  pruneResults();
  return results.get(resultKey(botSlug, messageId));
}

/** Fills the rows that have no speech of their own. Gives the same list when it fills none. */
export function applyReadAloudResults(messages: Rows, botSlug: string): Rows {
  pruneResults();
  if (results.size === 0) return messages;
  return mapMessagesDeep(messages, (row) => {
    const result = row.readAloudUrl ? undefined : results.get(resultKey(botSlug, row.id));
    return result ? withSpeech(row, result) : row;
  });
}

/** Replaces whatever speech the row had. */
export function applyReadAloudUrl(messages: Rows, id: string, result: ReadAloudResult): Rows {
  return mapMessagesDeep(messages, (row) => (row.id === id ? withSpeech(row, result) : row));
}

/** Tells of each new result, until the returned function is called or the account leaves. */
export function subscribeReadAloudResults(listener: () => void): () => void {
  const scopedListener = accountScope().guard(listener);
  subscribers.add(scopedListener);
  return () => void subscribers.delete(scopedListener);
}

function withSpeech(row: ChatMessage, { audioUrl, duration }: ReadAloudResult): ChatMessage {
  return { ...row, readAloudUrl: audioUrl, readAloudDuration: duration };
}

function pruneResults(): void {
  const now = Date.now();
  for (const [key, { expiresAt }] of results) if (expiresAt <= now) results.delete(key);
}

function resultKey(botSlug: string, messageId: string): string {
  return JSON.stringify([botSlug, messageId]);
}
