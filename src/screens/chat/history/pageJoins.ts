import { idsOf, removePlayButtons } from '@/screens/chat/messages/turns';
import type { ChatMessage } from '@/services/chat/chatMessage';

type Rows = readonly ChatMessage[];

/** What was read of a history without a gap, newest first. */
export interface Stretch {
  rows: Rows;
  /** There are no older rows, or none that are to stay. */
  reachesBeginning: boolean;
}

/**
 * Joins what is held with a page, in the server's order: held rows stay as and where they are, and
 * each other row comes in front of the first that is older on the page. A line that was not sent stays
 * with what it was said after.
 */
export function mergeRows(held: Rows, page: Rows): Rows {
  const places = placesOn(page, held);
  const taken = new Set(places.values());
  const missed = (from: number, to: number) =>
    page.slice(from, to).filter((_row, index) => !taken.has(from + index));
  const lastShared = lastSharedIndex(held, places);
  const isPageNewer = lastShared >= 0 || isNewer(page.at(-1), held.find(isAnswer));

  const placeAt = (index: number): number => {
    const row = held[index];
    if (row?.isNotSent) return placeAt(index + 1);
    const isBehindPage = row && isPageNewer && index > lastShared && isAnswer(row);
    return (row && places.get(row)) ?? (isBehindPage ? page.length : -1);
  };

  const merged: ChatMessage[] = [];
  let next = 0;
  for (const [index, row] of held.entries()) {
    const place = placeAt(index);
    if (place >= next) {
      merged.push(...missed(next, place));
      next = place + 1;
    }
    merged.push(row);
  }
  return [...merged, ...missed(next, page.length)];
}

/**
 * Brings what is held level with the newest rows of the history: adds what it missed, and takes away
 * what has been deleted since it was as in `whenAsked`.
 */
export function levelRows(held: Rows, whenAsked: Rows, { rows, reachesBeginning }: Stretch): Rows {
  const places = placesOn(rows, held);
  const lastShared = lastSharedIndex(held, places);
  const askedIds = new Set(idsOf(whenAsked));
  const isDeleted = (row: ChatMessage, index: number) =>
    isStored(row) &&
    !places.has(row) &&
    askedIds.has(row.id) &&
    (reachesBeginning || index < lastShared);
  const merged = mergeRows(
    held.filter((row, index) => !isDeleted(row, index)),
    rows,
  );
  const isSame = merged.length === held.length && merged.every((row, index) => row === held[index]);
  return isSame ? held : merged;
}

/**
 * Likewise for a list that begins anew with this page, whose own rows take the place of those held.
 * Older pages come again, and with them the user's lines that stand behind this one.
 */
export function replaceRows(held: Rows, whenAsked: Rows, page: Rows): Rows {
  const merged = levelRows(held, whenAsked, { rows: page, reachesBeginning: true });
  const shownIds = new Set(merged.map(storedIdOf));
  const fresh = page.filter(({ id }) => shownIds.has(id));
  const freshIds = new Set(idsOf(fresh));
  const isFresh = (row: ChatMessage) => freshIds.has(storedIdOf(row));

  const inOrder = merged[0] && isFresh(merged[0]) ? fresh : removePlayButtons(fresh);
  const oldest = merged.findLastIndex(isFresh);
  let next = 0;
  return merged
    .filter((row, index) => oldest < 0 || index <= oldest || row.status === 'sent')
    .map((row) => (isFresh(row) && inOrder[next++]) || row);
}

/** What an older page has behind all that is held. Pages slide as a chat grows, and repeat rows. */
export function rowsBehind(held: Rows, page: Rows): Rows {
  const oldest = held.at(-1);
  const merged = mergeRows(held, page);
  return oldest ? merged.slice(merged.indexOf(oldest) + 1) : merged;
}

/** The server's id of a row; that of a line which no page has shown yet is the device's own. */
export function storedIdOf({ id, storedAs }: ChatMessage): string {
  return storedAs ?? id;
}

export const isStored = ({ storedAs }: ChatMessage) => storedAs !== null;

/** The user's lines may stand lower than in the history: an answer was on its way meanwhile. */
const lastSharedIndex = (held: Rows, places: ReadonlyMap<ChatMessage, number>) =>
  held.findLastIndex((row) => isAnswer(row) && places.has(row));

const isAnswer = ({ isUser }: ChatMessage) => !isUser;

const isNewer = (row?: ChatMessage, other?: ChatMessage) =>
  Date.parse(row?.timestamp ?? '') > Date.parse(other?.timestamp ?? '');

/**
 * Where the page has the rows that are held. A line that has left and was not found in the history is
 * taken to be the user's next row with its words, if that is newer than what the line was said after.
 */
function placesOn(page: Rows, held: Rows): ReadonlyMap<ChatMessage, number> {
  const byId = new Map(page.map((row, place) => [storedIdOf(row), place]));
  const places = new Map<ChatMessage, number>();
  for (const row of held) {
    const place = byId.get(storedIdOf(row));
    if (place !== undefined) places.set(row, place);
  }
  const taken = new Set(places.values());
  for (const [index, line] of held.entries()) {
    if (isStored(line) || line.status === 'sent') continue;
    const older = held.slice(index + 1).map((row) => places.get(row) ?? page.length);
    const end = Math.min(page.length, ...older);
    const isCopy = (row: ChatMessage, place: number) =>
      place < end && row.isUser && !taken.has(place) && row.text.trim() === line.text.trim();
    const place = page.findIndex(isCopy);
    if (place < 0) continue;
    places.set(line, place);
    taken.add(place);
  }
  return places;
}
