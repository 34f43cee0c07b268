import { fetchCommentsPage, PAGE_SIZE } from '../commentsApi';
import type { FeedPage } from '../commentWire';
import { journalOf } from './FeedJournal';
import { findComment } from './feedPatchers';

/**
 * The server cuts its pages by position, so each removal moves a comment up into a page that is
 * already held. Such comments are fetched too, and come first.
 */
export async function fetchFeedPage(
  slug: string,
  page: number,
  signal: AbortSignal,
): Promise<FeedPage> {
  const journal = journalOf(slug);
  await journal.settled();

  const stepsBack = Math.min(Math.ceil(journal.removals / PAGE_SIZE), page - 1);
  const again = Array.from({ length: stepsBack }, (_, step) => page - stepsBack + step);
  const [fetched, ...earlier] = await Promise.all([
    fetchCommentsPage(slug, page, signal),
    ...again.map((number) => fetchCommentsPage(slug, number, signal)),
  ]);
  if (!signal.aborted) journal.removals = 0;

  const before = earlier.flatMap(({ items }) => items);
  const lastHeld = before.findLastIndex(({ id }) => findComment(journal.snapshotFeed(), id));
  return { ...fetched, items: [...before.slice(lastHeld + 1), ...fetched.items] };
}
