import { isStored, storedIdOf } from '@/screens/chat/history/pageJoins';
import { idsOf } from '@/screens/chat/messages/turns';
import { userRow } from '@/screens/chat/messages/userRow';
import { type ChatMessage, hasFailed, MODALITY_TYPES } from '@/services/chat/chatMessage';
import type { KeptChat, KeptRow } from '@/services/chat/keptLines';
import { withoutAbsent } from '@/values/records';
import type { PendingEntry, SentBatch, Waiting } from './waiting/waiting';

type Rows = readonly ChatMessage[];

/** A line is found behind the newest of these, and the rest are for those that were deleted. */
const MOST_KNOWN_IDS = 30;

/**
 * What has to outlive the page, so that the next one can tell what has become of it; null when the
 * server has everything for certain.
 */
export function keptChatOf(
  { slug, id, name, avatar, bot_type, sceneId }: KeptChat['bot'],
  held: Rows,
  { unseen, takenIds }: Waiting,
  isCertain: (batch: SentBatch) => boolean,
): KeptChat | null {
  const isUnsent = (row?: ChatMessage) =>
    row?.storedAs === null && row.status === 'sent' && isLasting(row);
  if (unseen.every(isCertain) && !held.some(isUnsent)) return null;

  const keptLineOf = ({ id, text, row }: PendingEntry): KeptRow =>
    keptRowOf(held.find((other) => other.id === id) ?? row ?? { ...userRow(text), id });
  return {
    bot: { slug, id, name, avatar, bot_type, sceneId },
    unsent: held
      .filter((row, index) => isUnsent(row) || (isStored(row) && isUnsent(held[index - 1])))
      .map(keptRowOf),
    // Of equal lines, those that are there for certain tell which of them is missing.
    batches: unseen.map(({ lines, leftAt, isAnswered, knownIds }) => ({
      lines: lines.map(keptLineOf),
      leftAt,
      isAnswered,
      knownIds: [...knownIds].slice(0, MOST_KNOWN_IDS),
    })),
    takenIds: [...takenIds].slice(-MOST_KNOWN_IDS),
  };
}

/** In a browser a recording that was not uploaded ends with its page. */
function isLasting({ modality, uploadedAs, localFilePath }: ChatMessage): boolean {
  if (modality !== MODALITY_TYPES.audio || uploadedAs) return true;
  return localFilePath !== undefined && !localFilePath.startsWith('blob:');
}

function keptRowOf(row: ChatMessage): KeptRow {
  const { timestamp, isUser } = row;
  if (isStored(row)) return { id: storedIdOf(row), text: '', timestamp, isUser };
  const { id, text, status, isNotSent, modality, media_url, duration } = row;
  const { localFilePath, uploadedAs, uploadError, retryCount } = row;
  const line = { id, text, timestamp, isUser, status, isNotSent, modality, media_url, duration };
  return { ...line, localFilePath, uploadedAs, uploadError, retryCount };
}

/** Newest first. The server's rows only hold the places, until a page brings them. */
export const unsentRowsOf = ({ unsent }: KeptChat) => unsent.map(rowOfKept);

function rowOfKept(kept: KeptRow): ChatMessage {
  const row = { ...withoutAbsent(kept), fromBot: !kept.isUser, isSystem: false, isScene: false };
  if (!kept.status) return row;
  // Nobody goes on with an upload.
  const isBrokenOff = kept.modality === MODALITY_TYPES.audio && kept.status === 'sent';
  return { ...row, storedAs: null, ...(isBrokenOff && { uploadError: true }) };
}

/** What has left shows again when the history has it, or is certain to lack it. */
export function batchesOfKept({ bot, batches }: KeptChat): SentBatch[] {
  const address = { slug: bot.slug, scene_id: bot.sceneId };
  return batches.map(({ lines, leftAt, isAnswered, knownIds }) => {
    const voice = lines.find(({ uploadedAs }) => uploadedAs);
    return {
      key: idsOf(lines).join(),
      lines: lines.map((line) => ({ id: line.id, text: line.text, row: rowOfKept(line) })),
      payload: voice
        ? {
            ...address,
            s3_key: voice.uploadedAs,
            modality: voice.modality,
            duration: voice.duration,
          }
        : { ...address, user_messages: lines.map(({ text }) => text) },
      isVoice: voice !== undefined,
      knownIds: new Set(knownIds),
      leftAt,
      connectionId: null,
      isAnswered,
    };
  });
}

/** What waits for the network, oldest first. */
export const waitingLinesOf = (unsent: Rows): PendingEntry[] =>
  unsent
    .filter((row) => !isStored(row) && !hasFailed(row))
    .map(({ id, text }) => ({ id, text }))
    .reverse();
