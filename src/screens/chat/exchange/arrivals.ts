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
  const floors = batches.map((batch) => floorOf(batch, oldestFirst));
  const found = matchInOrder(batches, copies, floors, standingOf);

  /** One of two equal lines is stored, and which of them will be clear when the other has landed. */
  const isContested = (batch: Batch) =>
    batches.some(
      (other) =>
        found.has(other.key) !== found.has(batch.key) &&
        (standingOf(other) === 'onItsWay' || standingOf(batch) === 'onItsWay') &&
        other.lines.some((line) => batch.lines.some((own) => isSameText(line.text, own.text))),
    );
  const arrivalOf = (batch: Batch, index: number): Arrival => {
    if (isContested(batch)) return 'unclear';
    return found.get(batch.key) ?? (floors[index] || reachesBeginning ? 'absent' : 'unclear');
  };
  return new Map(batches.map((batch, index) => [batch.key, arrivalOf(batch, index)]));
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
 * Finds as many lines as possible, and of equal ones those that are known to be there. What a broken
 * connection still carried may be stored after lines that left later, over the next one.
 */
function matchInOrder<Batch extends SaidBatch>(
  batches: readonly Batch[],
  copies: readonly Copy[],
  floors: readonly number[],
  standingOf: (batch: Batch) => Standing,
): ReadonlyMap<string, readonly string[]> {
  const fits = (index: number, start: number) =>
    batches[index]?.lines.every(({ text }, offset) => {
      const copy = copies[start + offset];
      if (!copy || copy.place < (floors[index] ?? 0)) return false;
      const isVoice = copy.row.modality === 'audio';
      return isVoice === batches[index]?.isVoice && (isVoice || isSameText(copy.row.text, text));
    });
  const worthOf = (batch: Batch) =>
    batch.lines.length + (standingOf(batch) === 'answered' ? 0.5 : 0);

  /** The worth of the best match of the batches from `index` on with the copies from `start` on. */
  const best = batches.map(() => copies.map(() => 0));
  const bestFrom = (index: number, start: number) => best[index]?.[start] ?? 0;
  const worthAt = (index: number, start: number) => {
    const batch = batches[index];
    if (!batch || !fits(index, start)) return 0;
    return worthOf(batch) + bestFrom(index + 1, start + batch.lines.length);
  };
  for (let index = batches.length - 1; index >= 0; index -= 1) {
    const row = best[index] ?? [];
    for (let start = copies.length - 1; start >= 0; start -= 1) {
      const skipped = Math.max(bestFrom(index + 1, start), bestFrom(index, start + 1));
      row[start] = Math.max(skipped, worthAt(index, start));
    }
  }

  const found = new Map<string, readonly string[]>();
  const idsFrom = (start: number, { lines }: Batch) =>
    copies.slice(start, start + lines.length).map(({ row }) => row.id);
  let start = 0;
  for (const [index, batch] of batches.entries()) {
    const worth = bestFrom(index, start);
    if (worth === bestFrom(index + 1, start)) continue;
    while (worthAt(index, start) !== worth) start += 1;
    found.set(batch.key, idsFrom(start, batch));
    start += batch.lines.length;
  }

  for (const [index, batch] of batches.entries()) {
    if (found.has(batch.key)) continue;
    const foundIds = new Set([...found.values()].flat());
    const late = copies.findIndex(
      (_copy, place) => fits(index, place) && !idsFrom(place, batch).some((id) => foundIds.has(id)),
    );
    if (late >= 0) found.set(batch.key, idsFrom(late, batch));
  }
  return found;
}

const isSameText = (a: string, b: string) => a.trim() === b.trim();
