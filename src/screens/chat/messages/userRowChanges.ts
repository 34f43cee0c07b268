import {
  type ChatMessage,
  type MessageStatus,
  MODALITY_TYPES,
  mapMessagesDeep,
} from '@/services/chat/chatMessage';

type Rows = readonly ChatMessage[];

export function updateLocalUserMessageStatus(
  messages: Rows,
  ids: readonly string[],
  status: MessageStatus,
): Rows {
  return mapMessagesDeep(messages, (row) =>
    row.isUser && row.status !== status && ids.includes(row.id) ? { ...row, status } : row,
  );
}

/** Notes under which ids the server has the user's lines, and takes their copies away. */
export function withStoredIds(messages: Rows, copies: ReadonlyMap<string, string>): Rows {
  const storedIds = new Set(copies.values());
  const own = messages.filter(({ id }) => !storedIds.has(id));
  return mapMessagesDeep(own, (row) =>
    copies.has(row.id) ? { ...row, storedAs: copies.get(row.id) } : row,
  );
}

/** Keeps a line that never reached the server. A voice message can be sent again from its row. */
export function asNotSent(messages: Rows, ids: readonly string[]): Rows {
  return mapMessagesDeep(messages, (row) => {
    if (!ids.includes(row.id)) return row;
    const isVoice = row.modality === MODALITY_TYPES.audio;
    return { ...row, status: 'sent', isNotSent: true, ...(isVoice && { uploadError: true }) };
  });
}

/** Shows a challenge's change of score on the user's newest row; with a trigger, it shakes. */
export function withScoreDelta(messages: Rows, scoreDelta: number, shakeTrigger?: number): Rows {
  const newest = messages.find((row) => row.isUser);
  return mapMessagesDeep(messages, (row) =>
    row === newest ? { ...row, scoreDelta, shakeTrigger } : row,
  );
}

export function withoutScoreDeltas(messages: Rows): Rows {
  return mapMessagesDeep(messages, (row) => {
    if (row.scoreDelta === undefined) return row;
    const { scoreDelta: _delta, shakeTrigger: _trigger, ...rest } = row;
    return rest;
  });
}
