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

/** Lines take much the same time to the server, give or take this. */
const SAME_MOMENT_MS = 3000;

/** A row that may be the copy of a line, and its place among all rows, from the oldest. */
interface Copy {
  row: ChatMessage;
  place: number;
}

/** Where a batch could be. */
interface Spot<Batch> {
  batch: Batch;
  copies: readonly Copy[];
  start: number;
  /** Rows of others between its lines. */
  gaps: number;
  /** By the server's clock it was stored so long after it had left by the device's. */
  delayMs: number;
  /** There may be others that are older than the page. */
  isOneOfMore: boolean;
}

type Choice<Batch> = ReadonlyMap<Batch, Spot<Batch>>;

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
    return spotsOf(batch, younger, !isInReach(batch));
  });
  const found = choose(spots, standingOf);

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
    return found.get(batch.key) ?? (isInReach(batch) ? 'absent' : 'unclear');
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
  isOneOfMore: boolean,
): Spot<Batch>[] {
  const { lines, isVoice, leftAt } = batch;
  const isCopy = (row: ChatMessage | undefined, text: string) =>
    row !== undefined &&
    isVoice === (row.modality === 'audio') &&
    (isVoice || isSameText(row.text, text));

  return copies.flatMap(({ row, place: start }, index) => {
    const own = copies.slice(index, index + lines.length);
    if (!lines.every(({ text }, offset) => isCopy(own[offset]?.row, text))) return [];
    const gaps = (own.at(-1)?.place ?? start) - start + 1 - own.length;
    const delayMs = Date.parse(row.timestamp) - leftAt;
    return [{ batch, copies: own, start, gaps, delayMs, isOneOfMore }];
  });
}

/**
 * Gives each batch one spot, and no row to two. Those that are known to be there choose first. Which
 * of equal lines is which is told by the time, as a rule and not by the order of leaving: what a
 * broken connection still carried may be stored after lines that left over the next one.
 */
function choose<Batch extends SaidBatch>(
  spots: readonly Spot<Batch>[],
  standingOf: (batch: Batch) => Standing,
): ReadonlyMap<string, readonly string[]> {
  const usualMs = usualDelayOf(spots);
  const isAnswered = ({ batch }: Spot<Batch>) => Number(standingOf(batch) === 'answered');
  const lateness = ({ delayMs }: Spot<Batch>) =>
    Math.floor(Math.abs(delayMs - usualMs) / SAME_MOMENT_MS) || 0;
  const bestFirst = spots.toSorted(
    (a, b) =>
      isAnswered(b) - isAnswered(a) ||
      lateness(a) - lateness(b) ||
      a.gaps - b.gaps ||
      a.start - b.start ||
      b.copies.length - a.copies.length,
  );

  const open = bestFirst.filter((spot) => !spot.isOneOfMore || lateness(spot) === 0);
  const batches = new Set(open.map(({ batch }) => batch));
  let chosen: Choice<Batch> = new Map();
  for (const spot of open) {
    if (!chosen.has(spot.batch) && holdersOf(spot, chosen).length === 0) {
      chosen = new Map([...chosen, [spot.batch, spot]]);
    }
  }
  for (const batch of batches) {
    if (!chosen.has(batch)) chosen = makeRoom(batch, chosen, open, new Set()) ?? chosen;
  }
  const idsAt = ({ copies }: Spot<Batch>) => idsOf(copies.map(({ row }) => row));
  return new Map([...chosen].map(([{ key }, spot]) => [key, idsAt(spot)]));
}

/** Finds the batch a spot by moving those that hold it; null when one of them has no other. */
function makeRoom<Batch>(
  batch: Batch,
  chosen: Choice<Batch>,
  spots: readonly Spot<Batch>[],
  asked: Set<Batch>,
): Choice<Batch> | null {
  asked.add(batch);
  for (const spot of spots.filter((other) => other.batch === batch)) {
    const holders = holdersOf(spot, chosen);
    if (holders.some((holder) => asked.has(holder))) continue;
    const others = [...chosen].filter(([other]) => !holders.includes(other));
    const made = holders.reduce<Choice<Batch> | null>(
      (room, holder) => room && makeRoom(holder, room, spots, asked),
      new Map([...others, [batch, spot]]),
    );
    if (made) return made;
  }
  return null;
}

function holdersOf<Batch>(spot: Spot<Batch>, chosen: Choice<Batch>): Batch[] {
  const isShared = (copy: Copy) => spot.copies.includes(copy);
  return [...chosen.values()]
    .filter(({ copies }) => copies.some(isShared))
    .map(({ batch }) => batch);
}

/** The delay that fits the most lines. It has the difference of the two clocks in it. */
function usualDelayOf(spots: readonly Spot<SaidBatch>[]): number {
  const counts = spots.map(({ delayMs }) => {
    const near = spots.filter((other) => Math.abs(other.delayMs - delayMs) < SAME_MOMENT_MS);
    return new Set(near.flatMap(({ batch }) => batch.lines)).size;
  });
  return spots[counts.indexOf(Math.max(...counts))]?.delayMs ?? 0;
}

const isSameText = (a: string, b: string) => a.trim() === b.trim();
