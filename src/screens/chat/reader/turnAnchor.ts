import type { ChatMessage } from '@/services/chat/chatMessage';

export type TurnRow = Pick<ChatMessage, 'id' | 'isUser' | 'fromBot'>;

export interface TurnAnchor {
  /**
   * The newest row at the moment the turn began. A continuation also knows the older ones: the answer
   * that it replaces may still be leaving.
   */
  anchorIds: ReadonlySet<string>;
  /** The turn goes on from a bot's row, and pins the first row after it. */
  isContinuation: boolean;
}

export function anchorAt(rows: readonly TurnRow[], isContinuation: boolean): TurnAnchor {
  const known = isContinuation ? rows : rows.slice(0, 1);
  return { anchorIds: new Set(known.map(({ id }) => id)), isContinuation };
}

export interface Growth {
  polls: number;
  previousTotal: number;
  stablePolls: number;
}

export const NO_GROWTH: Growth = { polls: 0, previousTotal: -1, stablePolls: 0 };

const STABLE_POLLS = 2;
const MOST_POLLS = 9;

/** The row to pin to the top; -1 until the answer has begun. */
export function anchorIndexOf(rows: readonly TurnRow[], anchor: TurnAnchor): number {
  const position = rows.findIndex((row) => anchor.anchorIds.has(row.id));
  if (position <= 0) return -1;
  return anchor.isContinuation ? position - 1 : position;
}

/** The bot's rows that came since the turn began. */
export function collectTrackedBotIds(rows: readonly TurnRow[], anchor: TurnAnchor): Set<string> {
  const end = anchorIndexOf(rows, anchor) + (anchor.isContinuation ? 1 : 0);
  const answer = rows.slice(0, Math.max(end, 0)).filter((row) => row.fromBot);
  return new Set(answer.map((row) => row.id));
}

export function advanceGrowth(growth: Growth, heights: readonly number[]): Growth {
  const total = heights.reduce((sum, height) => sum + height, 0);
  const isStable = heights.length > 0 && total === growth.previousTotal;
  return {
    polls: growth.polls + 1,
    previousTotal: total,
    stablePolls: isStable ? growth.stablePolls + 1 : 0,
  };
}

export function hasSettled({ polls, stablePolls }: Growth): boolean {
  return stablePolls >= STABLE_POLLS || polls >= MOST_POLLS;
}
