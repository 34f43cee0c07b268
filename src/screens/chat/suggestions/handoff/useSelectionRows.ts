import { useState } from 'react';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { messageNativeId } from './nativeIds';

/** A row that a pick became. It keeps its marks, so that it is never mounted anew for losing them. */
export interface SelectionRow {
  nativeId: string;
  /** The picked card was moved onto it. */
  isHandoff: boolean;
}

export function useSelectionRows(
  messages: readonly ChatMessage[],
  expectedNativeId: string | undefined,
  isHandoff: boolean,
): readonly SelectionRow[] {
  const [rows, setRows] = useState<readonly SelectionRow[]>([]);
  if (expectedNativeId !== undefined && rows.at(-1)?.nativeId !== expectedNativeId) {
    const listed = new Set(messages.map(({ id }) => messageNativeId(id)));
    const kept = rows.filter(({ nativeId }) => listed.has(nativeId));
    setRows([...kept, { nativeId: expectedNativeId, isHandoff }]);
  }
  return rows;
}
