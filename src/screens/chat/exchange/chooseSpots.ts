import { idsOf } from '@/screens/chat/messages/turns';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { SAME_MOMENT_MS } from './waiting/lookTimes';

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

/** Spots that share no row. */
interface Plan<Batch> {
  spots: ReadonlyMap<Batch, Spot<Batch>>;
  /** The first place behind them. */
  end: number;
  worth: number;
}

/** Only many equal lines make more, and then these differ little. */
const MOST_PLANS = 50;

/**
 * Gives each batch one spot, and no row to two, so that as many lines as possible have one; those that
 * are known to be there come first. Which of equal lines is which is told by the time, not by the
 * order of leaving: what a broken connection still carried may be stored after lines that left over
 * the next one.
 */
export function chooseSpots<Batch extends Lines>(
  spots: readonly Spot<Batch>[],
): ReadonlyMap<Batch, readonly string[]> {
  const usualMs = usualDelayOf(spots);
  const lateness = ({ delayMs }: Spot<Batch>) =>
    Math.floor(Math.abs(delayMs - usualMs) / SAME_MOMENT_MS) || 0;
  const worthOf = (spot: Spot<Batch>) =>
    spot.copies.length * (spot.isAnswered ? 100 : 1) -
    Math.min(lateness(spot), 100) / 10_000 -
    Math.min(spot.gaps, 100) / 100_000_000;

  let plans: readonly Plan<Batch>[] = [{ spots: new Map(), end: 0, worth: 0 }];
  const open = spots.filter((spot) => !spot.isOneOfMore || lateness(spot) === 0);
  for (const spot of open.toSorted((a, b) => a.start - b.start)) {
    const longer = plans
      .filter((plan) => plan.end <= spot.start && !plan.spots.has(spot.batch))
      .map((plan) => ({
        spots: new Map([...plan.spots, [spot.batch, spot]]),
        end: (spot.copies.at(-1)?.place ?? spot.start) + 1,
        worth: plan.worth + worthOf(spot),
      }));
    plans = bestOf([...plans, ...longer], spot.start);
  }
  const idsAt = ({ copies }: Spot<Batch>) => idsOf(copies.map(({ row }) => row));
  return new Map([...(plans[0]?.spots ?? [])].map(([batch, spot]) => [batch, idsAt(spot)]));
}

/** The most worthy first. Of plans that leave the same open from a place on, one is enough. */
function bestOf<Batch>(plans: readonly Plan<Batch>[], from: number): readonly Plan<Batch>[] {
  const kept: Plan<Batch>[] = [];
  for (const plan of plans.toSorted((a, b) => b.worth - a.worth)) {
    const isSame = ({ spots, end }: Plan<Batch>) =>
      Math.max(end, from) === Math.max(plan.end, from) &&
      spots.size === plan.spots.size &&
      [...spots.keys()].every((batch) => plan.spots.has(batch));
    if (!kept.some(isSame)) kept.push(plan);
    if (kept.length === MOST_PLANS) break;
  }
  return kept;
}

/** The delay that fits the most lines. It has the difference of the two clocks in it. */
function usualDelayOf(spots: readonly Spot<Lines>[]): number {
  const counts = spots.map(({ delayMs }) => {
    const near = spots.filter((other) => Math.abs(other.delayMs - delayMs) < SAME_MOMENT_MS);
    return new Set(near.flatMap(({ batch }) => batch.lines)).size;
  });
  return spots[counts.indexOf(Math.max(...counts))]?.delayMs ?? 0;
}
