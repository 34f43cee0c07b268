import { idsOf } from '@/screens/chat/messages/turns';
import type { ChatMessage } from '@/services/chat/chatMessage';

interface Lines {
  lines: readonly unknown[];
}

/** A row that may be the copy of a line, and its place among all rows, from the oldest. */
export interface Copy {
  row: ChatMessage;
  place: number;
}

/** Where a batch could be. */
export interface Spot<Batch> {
  batch: Batch;
  copies: readonly Copy[];
  start: number;
  /** Rows of others between its lines. */
  gaps: number;
  /** By the server's clock it was stored so long after it had left by the device's. */
  delayMs: number;
  isAnswered: boolean;
  /** There may be others that are older than the page. */
  isOneOfMore: boolean;
}

type Choice<Batch> = ReadonlyMap<Batch, Spot<Batch>>;

/** Lines take much the same time to the server, give or take this. */
const SAME_MOMENT_MS = 3000;

/**
 * Gives each batch one spot, and no row to two. Those that are known to be there choose first. Which
 * of equal lines is which is told by the time, not by the order of leaving: what a broken connection
 * still carried may be stored after lines that left over the next one.
 */
export function chooseSpots<Batch extends Lines>(
  spots: readonly Spot<Batch>[],
): ReadonlyMap<Batch, readonly string[]> {
  const usualMs = usualDelayOf(spots);
  const lateness = ({ delayMs }: Spot<Batch>) =>
    Math.floor(Math.abs(delayMs - usualMs) / SAME_MOMENT_MS) || 0;
  const bestFirst = spots.toSorted(
    (a, b) =>
      Number(b.isAnswered) - Number(a.isAnswered) ||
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
    if (!chosen.has(batch)) chosen = makeRoom(batch, chosen, open, new Set());
  }
  const idsAt = ({ copies }: Spot<Batch>) => idsOf(copies.map(({ row }) => row));
  return new Map([...chosen].map(([batch, spot]) => [batch, idsAt(spot)]));
}

/** Finds the batch a spot by moving those that hold it, where more lines then have one. */
function makeRoom<Batch>(
  batch: Batch,
  chosen: Choice<Batch>,
  spots: readonly Spot<Batch>[],
  asked: Set<Batch>,
): Choice<Batch> {
  asked.add(batch);
  let best = chosen;
  for (const spot of spots.filter((other) => other.batch === batch)) {
    const holders = holdersOf(spot, chosen);
    if (holders.some((holder) => asked.has(holder))) continue;
    const others = [...chosen].filter(([other]) => !holders.includes(other));
    const made = holders.reduce<Choice<Batch>>(
      (room, holder) => makeRoom(holder, room, spots, asked),
      new Map([...others, [batch, spot]]),
    );
    if (linesIn(made) > linesIn(best)) best = made;
  }
  return best;
}

function linesIn<Batch>(chosen: Choice<Batch>): number {
  return [...chosen.values()].reduce((sum, { copies }) => sum + copies.length, 0);
}

function holdersOf<Batch>(spot: Spot<Batch>, chosen: Choice<Batch>): Batch[] {
  const isShared = (copy: Copy) => spot.copies.includes(copy);
  return [...chosen.values()]
    .filter(({ copies }) => copies.some(isShared))
    .map(({ batch }) => batch);
}

/** The delay that fits the most lines. It has the difference of the two clocks in it. */
function usualDelayOf(spots: readonly Spot<Lines>[]): number {
  const counts = spots.map(({ delayMs }) => {
    const near = spots.filter((other) => Math.abs(other.delayMs - delayMs) < SAME_MOMENT_MS);
    return new Set(near.flatMap(({ batch }) => batch.lines)).size;
  });
  return spots[counts.indexOf(Math.max(...counts))]?.delayMs ?? 0;
}
