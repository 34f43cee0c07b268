import { idsOf } from '@/screens/chat/messages/turns';
import type { ChatMessage } from '@/services/chat/chatMessage';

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

type Copy = { row: ChatMessage; place: number };

/**
 * Finds the batches among the newest rows. Lines carry no ids: a batch is the user's rows with its
 * texts, stored after all that it was said after, and mostly in the order in which they left.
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
  const floors = new Map(batches.map((batch) => [batch.key, floorOf(batch, oldestFirst)]));
  const found = match(batches, copies, floors, standingOf);

  /** One of two equal lines is stored, and which of them will be clear when the other has landed. */
  const isContested = (batch: Batch) =>
    batches.some(
      (other) =>
        found.has(other.key) !== found.has(batch.key) &&
        (standingOf(other) === 'onItsWay' || standingOf(batch) === 'onItsWay') &&
        other.lines.some((line) => batch.lines.some((own) => isSameText(line.text, own.text))),
    );
  const arrivalOf = (batch: Batch): Arrival => {
    if (isContested(batch)) return 'unclear';
    const isInReach = reachesBeginning || floors.get(batch.key);
    return found.get(batch.key) ?? (isInReach ? 'absent' : 'unclear');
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

/**
 * Long batches choose first, as few rows can be theirs, and of equal ones those that are known to be
 * there. Each takes the oldest rows that fit, and leaves the later ones to those that were said after
 * them. Only mostly is that the order of leaving: what a broken connection still carried may be stored
 * after lines that left over the next one.
 */
function match<Batch extends SaidBatch>(
  batches: readonly Batch[],
  copies: readonly Copy[],
  floors: ReadonlyMap<string, number>,
  standingOf: (batch: Batch) => Standing,
): ReadonlyMap<string, readonly string[]> {
  const taken = new Set<Copy>();
  const found = new Map<string, readonly string[]>();
  const isAnswered = (batch: Batch) => Number(standingOf(batch) === 'answered');
  const byChoice = batches.toSorted(
    (a, b) => b.lines.length - a.lines.length || isAnswered(b) - isAnswered(a),
  );
  const choose = (batch: Batch, canTake: (run: readonly Copy[]) => boolean) => {
    const floor = floors.get(batch.key) ?? 0;
    const free = copies.filter((copy) => copy.place >= floor && !taken.has(copy));
    const run = free
      .map((_copy, start) => free.slice(start, start + batch.lines.length))
      .find((lines) => isCopyOf(lines, batch) && canTake(lines));
    for (const copy of run ?? []) taken.add(copy);
    if (run) found.set(batch.key, idsOf(run.map(({ row }) => row)));
  };
  // Lines that left together are stored together, unless an answer to others has come in between.
  for (const batch of byChoice) choose(batch, isUnbroken);
  for (const batch of byChoice) if (!found.has(batch.key)) choose(batch, () => true);
  return found;
}

function isCopyOf(run: readonly Copy[], { lines, isVoice }: SaidBatch): boolean {
  return lines.every(({ text }, index) => {
    const row = run[index]?.row;
    if (!row || isVoice !== (row.modality === 'audio')) return false;
    return isVoice || isSameText(row.text, text);
  });
}

const isUnbroken = (run: readonly Copy[]) =>
  run.every(({ place }, index) => place === (run[0]?.place ?? 0) + index);

const isSameText = (a: string, b: string) => a.trim() === b.trim();
