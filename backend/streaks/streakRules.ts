/** What a user did on one calendar day. */
export interface ChatDay {
  /** Counted in days, so that the day before is one less. */
  date: number;
  messages: number;
  isClaimed: boolean;
}

/** A user's streak as it stands on one day. Its days are numbered from 1. */
export interface Streak {
  /** Earned days in a row, up to today or yesterday. */
  count: number;
  /** The number that today has, or will have once it is earned. */
  today: number;
  firstDate: number;
  /** The earned days whose coins wait, the oldest first, also those of a streak that has ended. */
  unlocked: { day: number; date: number }[];
  /** How many more messages earn today. */
  messagesToGo: number;
  isBroken: boolean;
}

export const MESSAGES_FOR_A_DAY = 3;

const COINS_THROUGH_A_WEEK = [25, 50, 75, 100, 150, 200, 300];
const WEEK = COINS_THROUGH_A_WEEK.length;

export function streakOn(date: number, history: readonly ChatDay[]): Streak {
  const earned = new Map(
    history.filter((day) => day.messages >= MESSAGES_FOR_A_DAY).map((day) => [day.date, day]),
  );
  let firstDate = date;
  while (earned.has(firstDate - 1)) firstDate--;

  const today = date - firstDate + 1;
  const count = earned.has(date) ? today : today - 1;
  const messagesToday = history.find((day) => day.date === date)?.messages ?? 0;
  return {
    count,
    today,
    firstDate,
    unlocked: numbered([...earned.keys()]).filter((day) => !earned.get(day.date)?.isClaimed),
    messagesToGo: Math.max(0, MESSAGES_FOR_A_DAY - messagesToday),
    isBroken: count === 0 && earned.size > 0,
  };
}

/** The days, rising, with the number that each had in its streak. */
function numbered(dates: readonly number[]): Streak['unlocked'] {
  const days: Streak['unlocked'] = [];
  for (const date of dates.toSorted((a, b) => a - b)) {
    const before = days.at(-1);
    days.push({ date, day: before?.date === date - 1 ? before.day + 1 : 1 });
  }
  return days;
}

export function coinsOf(day: number): number {
  return COINS_THROUGH_A_WEEK[(day - 1) % WEEK] ?? 0;
}

export function unlockedCoins({ unlocked }: Streak): number {
  return unlocked.reduce((sum, { day }) => sum + coinsOf(day), 0);
}

/** The next day after this one that ends a week, and pays the most. */
export function jackpotAfter(day: number): number {
  return (Math.floor(day / WEEK) + 1) * WEEK;
}

/**
 * The days of a page, rising. Page 1 has today in its middle and leaves room for the preview; later
 * pages go back in time. Only today's number decides the borders, so they hold through a day.
 */
export function daysOfPage(today: number, page: number, size: number): number[] {
  const daysOnFirst = Math.max(1, size - 1);
  const first = Math.max(1, today - Math.floor((daysOnFirst - 1) / 2));
  if (page === 1) return numbers(first, first + daysOnFirst - 1);
  const last = first - 1 - (page - 2) * size;
  return numbers(Math.max(1, last - size + 1), last);
}

function numbers(first: number, last: number): number[] {
  return Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => first + index);
}
