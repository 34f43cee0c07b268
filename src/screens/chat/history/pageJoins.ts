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
  const heldIds = new Set(held.map(storedIdOf));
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

/** The rows with those that `before` has behind the oldest of them. */
export function withRowsBehind(rows: Rows, before: Rows): Rows {
  const oldest = rows.at(-1);
  const seam = before.findIndex((row) => oldest && storedIdOf(row) === storedIdOf(oldest));
  if (seam < 0) return rows;
  const ids = new Set(rows.map(storedIdOf));
  const isOlder = (row: ChatMessage) => isStored(row) && !ids.has(storedIdOf(row));
  return [...rows, ...before.slice(seam + 1).filter(isOlder)];
}

/** The server's id of a row; that of a line which no page has shown yet is the device's own. */
export function storedIdOf({ id, storedAs }: ChatMessage): string {
  return storedAs ?? id;
}

/**
 * A first page replaces the list as it was when the page was asked for. What came since stays, and
 * so do the user's lines that it lacks, unless they stand behind all of it: an older page has them.
 */
export function replaceAskedRows(current: Rows, whenAsked: Rows, page: Rows): Rows {
  const pageIds = new Set(idsOf(page));
  const askedIds = new Set(idsOf(whenAsked));
  const isShared = (row: ChatMessage) => pageIds.has(storedIdOf(row));
  const newestShared = current.findIndex(isShared);
  const oldestShared = current.findLastIndex(isShared);

  const since: ChatMessage[] = [];
  const between: ChatMessage[] = [];
  for (const [place, row] of current.entries()) {
    if (isShared(row) || (isStored(row) && askedIds.has(row.id))) continue;
    const isNewest = newestShared < 0 || place < newestShared;
    if (isNewest && !row.isNotSent) since.push(row);
    else if (place < oldestShared || row.status === 'sent') between.push(row);
  }
  const kept = new Set([...since, ...between]);
  const joined = [
    ...withoutCopies(
      page,
      current.filter((row) => kept.has(row) || isShared(row)),
    ),
  ];
  for (const row of between.reverse()) {
    const older = current.slice(current.indexOf(row) + 1).map(storedIdOf);
    const place = joined.findIndex((other) => older.includes(storedIdOf(other)));
    // The oldest row stays the oldest: it is where older pages are joined.
    const behindAll = older.length > 0 ? Math.max(joined.length - 1, 0) : 0;
    joined.splice(place < 0 ? behindAll : place, 0, row);
  }
  return since.length === 0 ? joined : [...since, ...removePlayButtons(joined)];
}

/**
 * Brings the list level with the newest page: adds what it missed, and takes away what the server
 * has deleted since the list was as it is in `whenAsked`. The other rows stay as and where they are.
 * The rows `aside` lie behind the list, and come back by themselves.
 */
export function joinNewestRows(
  current: Rows,
  aside: Rows,
  whenAsked: Rows,
  { rows, reachesBeginning }: { rows: Rows; reachesBeginning: boolean },
): Rows {
  const asideIds = new Set(aside.map(storedIdOf));
  const page = rows.filter(({ id }) => !asideIds.has(id));
  const placeOf = (rows: Rows, id: string | undefined) =>
    rows.findIndex((row) => storedIdOf(row) === id);
  const isHeld = ({ id }: ChatMessage) => placeOf(current, id) >= 0;
  const oldestShared = page.findLastIndex(isHeld);

  const askedIds = new Set(idsOf(whenAsked));
  const pageIds = new Set(idsOf(page));
  const from = reachesBeginning ? 0 : timeOf(page.at(-1));
  const to = timeOf(page[0]);
  // A page may be late, and does not reach back to the oldest rows.
  const isDeleted = (row: ChatMessage) =>
    row.storedAs === undefined &&
    askedIds.has(row.id) &&
    !pageIds.has(row.id) &&
    timeOf(row) > from &&
    timeOf(row) < to;
  const joined = current.filter((row) => !isDeleted(row));

  const oldestHeld = timeOf(current.findLast((row) => row.storedAs === undefined));
  const recent = page.filter(
    (row, place) => oldestShared < 0 || place < oldestShared || timeOf(row) > oldestHeld,
  );
  const missed = withoutCopies(recent, [...current, ...aside]).filter((row) => !isHeld(row));
  for (const row of missed.toReversed()) {
    const place = page.indexOf(row);
    const beforeOlder = placeOf(joined, page[place + 1]?.id);
    const newer = page.slice(0, place).findLast(({ id }) => placeOf(joined, id) >= 0);
    joined.splice(beforeOlder >= 0 ? beforeOlder : placeOf(joined, newer?.id) + 1, 0, row);
  }
  const isSame = joined.length === current.length && joined.every((row, at) => row === current[at]);
  if (isSame) return current;
  return joined[0] === current[0] ? joined : removePlayButtons(joined);
}

const timeOf = (row?: ChatMessage) => Date.parse(row?.timestamp ?? '');

/**
 * Leaves out what may be the copies of lines that have left and were not found in the page. None is
 * older than what the list has behind its line.
 */
function withoutCopies(page: Rows, current: Rows): Rows {
  const places = new Map(current.map((row, place) => [storedIdOf(row), place]));
  const copies = new Set<ChatMessage>();
  for (const [place, line] of current.entries()) {
    if (isStored(line) || line.status === 'sent') continue;
    const end = page.findIndex(({ id }) => (places.get(id) ?? -1) > place);
    const copy = page
      .slice(0, end < 0 ? page.length : end)
      .find(
        (row) =>
          row.isUser &&
          !places.has(row.id) &&
          !copies.has(row) &&
          row.text.trim() === line.text.trim(),
      );
    if (copy) copies.add(copy);
  }
  return page.filter((row) => !copies.has(row));
}

const isStored = ({ storedAs }: ChatMessage) => storedAs !== null;
