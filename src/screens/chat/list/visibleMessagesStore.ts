import { useEffect, useState } from 'react';
import { create } from 'zustand';
import type { VisibleRow } from '@/components/invertedList/invertedListTypes';

interface VisibleMessagesState {
  /** The list that reported last: several chats can be mounted. */
  ownerId: string | null;
  ids: ReadonlySet<string>;
  /** Both are -1 while no row is reported. */
  minIndex: number;
  maxIndex: number;
  setVisible(ownerId: string, ids: ReadonlySet<string>, minIndex: number, maxIndex: number): void;
  reset(ownerId: string): void;
}

const NOTHING = { ownerId: null, ids: new Set<string>(), minIndex: -1, maxIndex: -1 };

/** The rows of the chat that are on screen. */
export const useVisibleMessagesStore = create<VisibleMessagesState>((set, get) => ({
  ...NOTHING,
  setVisible(ownerId, ids, minIndex, maxIndex) {
    const now = get();
    const isSameRange = now.minIndex === minIndex && now.maxIndex === maxIndex;
    if (now.ownerId === ownerId && isSameRange && sameIds(now.ids, ids)) return;
    set({ ownerId, ids, minIndex, maxIndex });
  },
  reset(ownerId) {
    if (get().ownerId === ownerId) set(NOTHING);
  },
}));

/** Gives a list the function by which it keeps the store up to date. */
export function useVisibleRowsReport(): (rows: readonly VisibleRow[]) => void {
  const [ownerId] = useState(nextOwnerId);
  const setVisible = useVisibleMessagesStore((state) => state.setVisible);
  const reset = useVisibleMessagesStore((state) => state.reset);
  useEffect(() => () => reset(ownerId), [reset, ownerId]);

  return (rows) => {
    if (rows.length === 0) return reset(ownerId);
    const indexes = rows.map(({ index }) => index);
    const ids = new Set(rows.map(({ id }) => id));
    setVisible(ownerId, ids, Math.min(...indexes), Math.max(...indexes));
  };
}

let listCount = 0;

function nextOwnerId(): string {
  listCount += 1;
  return `chat-list-${listCount}`;
}

function sameIds(one: ReadonlySet<string>, other: ReadonlySet<string>): boolean {
  return one.size === other.size && [...one].every((id) => other.has(id));
}
