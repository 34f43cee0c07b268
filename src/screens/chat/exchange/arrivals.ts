import type { ChatMessage } from '@/services/chat/chatMessage';
import { type Copy, chooseSpots, type Spot } from './chooseSpots';
import { SAME_MOMENT_MS } from './waiting/lookTimes';

/** The newest rows of a conversation as the server has it, newest first. */
export interface NewestRows {
  rows: readonly ChatMessage[];
  /** There are no older ones, or none that matter here. */
  reachesBeginning: boolean;
  /** Those that are the copies of other lines. */
  takenIds: ReadonlySet<string>;
}

/** Lines that left together, or one voice message, which no page of history has shown yet. */
export interface SaidBatch {
  key: string;
  /** Oldest first, under the ids of their rows. A voice message has no text. */
  lines: readonly { id: string; text: string }[];
  isVoice: boolean;
  leftAt: number;
  /** The server's rows that the conversation had when it left: it is stored after them. */
  knownIds: ReadonlySet<string>;
}

/**
 * What a connection tells of a batch. One that is "on its way" may be stored at any moment, one that
 * was "answered" on the very connection that it left on has been.
 */
export type Standing = 'onItsWay' | 'answered' | 'uncertain';

/** The server's ids of the lines, in their order; "unclear" where another page may tell. */
export type Arrival = readonly string[] | 'absent' | 'unclear';

/**
 * Finds the batches among the newest rows. Lines carry no ids: a batch is the user's rows with its
 * texts, stored after all that it was said after.
 */
export function findArrivals<Batch extends SaidBatch>(
  batches: readonly Batch[],
  { rows, reachesBeginning, takenIds }: NewestRows,
  standingOf: (batch: Batch) => Standing,
): ReadonlyMap<string, Arrival> {
  const oldestFirst = rows.toReversed();
  const copies = oldestFirst.flatMap((row, place): Copy[] =>
    row.isUser && !takenIds.has(row.id) ? [{ row, place }] : [],
  );
  const isInReach = (batch: Batch) => reachesBeginning || floorOf(batch, oldestFirst) > 0;
  const spots = batches.flatMap((batch) => {
    const floor = floorOf(batch, oldestFirst);
    const younger = copies.filter(({ place }) => place >= floor);
    const isAnswered = standingOf(batch) === 'answered';
    return spotsOf(batch, younger, { isAnswered, isOneOfMore: !isInReach(batch) });
  });
  const found = chooseSpots(spots);

  const mayLand = (batch: Batch) => standingOf(batch) === 'onItsWay';
  /**
   * One of two equal lines is there, and which of them will be clear when the other has landed, or
   * when older rows are read as well.
   */
  const isContested = (batch: Batch) =>
    batches.some(
      (other) =>
        found.has(other) !== found.has(batch) &&
        (mayLand(other) || mayLand(batch) || !isInReach(batch)) &&
        other.lines.some((line) => batch.lines.some((own) => isSameText(line.text, own.text))),
    );
  const arrivalOf = (batch: Batch): Arrival => {
    if (isContested(batch)) return 'unclear';
    return found.get(batch) ?? (isInReach(batch) ? 'absent' : 'unclear');
  };
  return new Map(batches.map((batch) => [batch.key, arrivalOf(batch)]));
}

/** The rows reach back to what is older than each batch. */
export function reachesBehind(batches: readonly SaidBatch[], rows: readonly ChatMessage[]) {
  const oldestFirst = rows.toReversed();
  return batches.every((batch) => floorOf(batch, oldestFirst) > 0);
}

/** How many of the rows are older than the batch for certain. */
function floorOf({ knownIds }: SaidBatch, oldestFirst: readonly ChatMessage[]): number {
  return oldestFirst.findLastIndex(({ id }) => knownIds.has(id)) + 1;
}

function spotsOf<Batch extends SaidBatch>(
  batch: Batch,
  copies: readonly Copy[],
  certainty: Pick<Spot<Batch>, 'isAnswered' | 'isOneOfMore'>,
): Spot<Batch>[] {
  const { lines, isVoice, leftAt } = batch;
  const isCopy = (row: ChatMessage | undefined, text: string) =>
    row !== undefined &&
    isVoice === (row.modality === 'audio') &&
    (isVoice || isSameText(row.text, text));

  return copies.flatMap(({ row, place: start }, index) => {
    const own = copies.slice(index, index + lines.length);
    if (!lines.every(({ text }, offset) => isCopy(own[offset]?.row, text))) return [];
    const last = own.at(-1) ?? { row, place: start };
    const storedAt = Date.parse(row.timestamp);
    if (Date.parse(last.row.timestamp) - storedAt > SAME_MOMENT_MS) return [];
    const gaps = last.place - start + 1 - own.length;
    const delayMs = storedAt - leftAt;
    return [{ batch, copies: own, start, gaps, delayMs, ...certainty }];
  });
}

const isSameText = (a: string, b: string) => a.trim() === b.trim();
