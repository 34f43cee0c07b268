import { type ChatMessage, type MessageStatus, mapMessagesDeep } from '@/services/chat/chatMessage';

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
