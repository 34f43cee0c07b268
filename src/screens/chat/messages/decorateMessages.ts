import type { ChatMessage } from '@/services/chat/chatMessage';
import { localDateText } from '@/values/localDate';
import { formatMessageDateSeparator, formatMessageTime, getDayKey } from './messageDates';

type Rows = readonly ChatMessage[];

/** The last decorated copy of each row: it serves again until the row or its labels change. */
const decorated = new WeakMap<ChatMessage, ChatMessage>();

/** Gives every row its day and, with `computeTimestamps`, its time and the label of a new day. */
export function decorateMessages(
  messages: Rows,
  { computeTimestamps = true, today = localDateText() } = {},
): Rows {
  if (messages.length === 0) return messages;
  const separators = computeTimestamps ? separatorLabelsById(messages, today) : undefined;

  const decorate = (row: ChatMessage): ChatMessage => {
    const last = decorated.get(row) ?? row;
    const dayKey = dayOf(row);
    const timeLabel = computeTimestamps
      ? (last.timeLabel ?? formatMessageTime(row.timestamp))
      : undefined;
    const dateSeparatorLabel = isAnchorable(row) ? separators?.get(row.id) : undefined;
    const members = row.blockMessages?.map(decorate);
    const isUnchanged =
      dayKey === last.dayKey &&
      timeLabel === last.timeLabel &&
      dateSeparatorLabel === last.dateSeparatorLabel &&
      (members?.every((member, index) => member === last.blockMessages?.[index]) ?? true);
    if (isUnchanged) return last;

    const copy = { ...row, dayKey, timeLabel, dateSeparatorLabel };
    if (members) copy.blockMessages = members;
    decorated.set(row, copy);
    return copy;
  };
  return messages.map(decorate);
}

/** The oldest row of each day that can carry a label gets it. */
function separatorLabelsById(messages: Rows, today: string): Map<string, string | undefined> {
  const labels = new Map<string, string | undefined>();
  let previousDay: string | undefined;
  for (const row of [...messages].reverse()) {
    const anchor = isAnchorable(row) ? row : row.blockMessages?.filter(isAnchorable).at(-1);
    const day = anchor && dayOf(anchor);
    if (!anchor || !day || day === previousDay) continue;
    labels.set(anchor.id, formatMessageDateSeparator(anchor.timestamp, today));
    previousDay = day;
  }
  return labels;
}

function dayOf(row: ChatMessage): string | undefined {
  return decorated.get(row)?.dayKey ?? getDayKey(row.timestamp);
}

function isAnchorable(row: ChatMessage): boolean {
  return row.fromBot || !(row.isSystem || row.isScene || row.isFooter);
}
