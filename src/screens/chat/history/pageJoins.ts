import { idsOf, removePlayButtons } from '@/screens/chat/messages/turns';
import type { ChatMessage } from '@/services/chat/chatMessage';

type Rows = readonly ChatMessage[];

/**
 * The rows of a page that lie behind everything held. Pages count from the newest message, so they
 * slide as the chat grows and repeat what is held: the user's own lines too, under other ids.
 */
export function rowsOlderThanHeld(held: Rows, page: Rows): Rows {
  const oldest = held.at(-1);
  if (!oldest) return page;
  const heldIds = new Set(idsOf(held));
  const isNew = (row: ChatMessage) => !heldIds.has(row.id);

  const seam = page.findIndex((row) => row.id === oldest.id);
  if (seam >= 0) return page.slice(seam + 1).filter(isNew);

  const overlaps = !page.every(isNew);
  const oldestTime = Date.parse(oldest.timestamp);
  return page.filter(isNew).filter((row) => {
    const time = Date.parse(row.timestamp);
    // Where the times do not tell, a page that repeats nothing is taken to begin at the seam.
    return overlaps ? time < oldestTime : !(time > oldestTime);
  });
}

/** The bot's rows of the first page that never reached the list, less those that lie behind it. */
export function missedBotRows(held: Rows, firstPage: Rows): Rows {
  const heldIds = new Set(idsOf(held));
  const oldestHeld = firstPage.map(({ id }) => heldIds.has(id)).lastIndexOf(true);
  const recent = oldestHeld < 0 ? firstPage : firstPage.slice(0, oldestHeld);
  return recent.filter((row) => row.fromBot && !heldIds.has(row.id));
}

/** A first page replaces the list as it was when the page was asked for; what came since stays. */
export function replaceAskedRows(current: Rows, whenAsked: Rows, page: Rows): Rows {
  const replacedIds = new Set(idsOf([...whenAsked, ...page]));
  const since = current.filter(({ id }) => !replacedIds.has(id));
  return since.length === 0 ? page : [...since, ...removePlayButtons(page)];
}
