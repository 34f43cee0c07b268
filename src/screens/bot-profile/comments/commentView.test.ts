/*
 * Checks the age texts at the limits of their units, and what a row shows and opens for different
 * authors.
 */
import { formatCompactRelativeTime, mapWireToReply, resolveCommentAuthorUuid } from './commentView';
import type { AuthorWire } from './commentWire';

const DAY = 24 * 60;

test.each([
  [-5, 'now'],
  [0.9, 'now'],
  [59, '59min'],
  [60, '1hr'],
  [DAY, '1day'],
  [7 * DAY, '1w'],
  [29 * DAY, '4w'],
  [30 * DAY, '1mo'],
  [364 * DAY, '12mo'],
  [365 * DAY, '1y'],
])('%d minutes read "%s"', (minutes, text) => {
  // The clock stands still, so the time built here and the age read from it share one now.
  jest.useFakeTimers();
  const time = new Date(Date.now() - minutes * 60_000).toISOString();
  expect(formatCompactRelativeTime(time)).toBe(text);
  jest.useRealTimers();
});

// A numeric 7 must match the viewer id '7', and a row with the uuid 'self' must open nothing.
test.each<[user: AuthorWire | null, viewerId: string | undefined, name: string, key?: string]>([
  [{ name: ' Asha ', user_id: 7, uuid: 'u' }, '7', 'Asha', 'me'],
  [{ name: 'Kabir', user_id: '8', uuid: ' u ' }, '7', 'Kabir', 'u'],
  [{ name: 'You', uuid: 'self' }, undefined, 'You', undefined],
  [{ name: ' ', uuid: ' ' }, '7', 'Unknown', undefined],
  [null, undefined, 'Unknown', undefined],
])('the author %j, seen by %s', (user, viewerId, name, key) => {
  const counts = { like_count: 0, reply_count: 0, liked: false };
  // 'soon' parses as no date, hence the empty age expected below.
  const view = mapWireToReply({ id: '1', text: '', user, created_on: 'soon', ...counts }, viewerId);
  expect([
    view.name,
    resolveCommentAuthorUuid(view),
    formatCompactRelativeTime(view.createdOn),
  ]).toEqual([name, key, '']);
});
