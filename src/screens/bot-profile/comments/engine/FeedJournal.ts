import { hashKey } from '@tanstack/react-query';
import { queryClient } from '@/services/queryClient';
import { accountScope } from '@/services/session/accountScope';
import { commentKeys } from '../commentKeys';
import type { Feed, Patch } from './feedPatchers';
import { createUnpostedTexts, type UnpostedTexts } from './unpostedTexts';

const journals = new Map<string, FeedJournal>();

/** One for each thread and account: a change outlives the screen on which it was made. */
export function journalOf(slug: string): FeedJournal {
  const known = journals.get(slug);
  if (known) return known;
  const journal = new FeedJournal(slug);
  journals.set(slug, journal);
  forgetWithFeed(slug, journal);
  return journal;
}

/** A journal holds a copy of its feed, so it goes when the cache lets go of that. */
function forgetWithFeed(slug: string, journal: FeedJournal): void {
  const feedHash = hashKey(commentKeys.feed(slug));
  const stopWatching = queryClient.getQueryCache().subscribe(({ type, query }) => {
    if (type !== 'removed' || query.queryHash !== feedHash) return;
    if (query.getObserversCount() > 0 || !journal.isSettled) return;
    stopWaiting();
    forget();
  });
  const stopWaiting = journal.account.onLeave(forget);

  function forget() {
    stopWatching();
    journals.delete(slug);
  }
}

/**
 * Keeps the cached feed equal to the feed as it was before the first unanswered change, with every
 * change since laid over it in order. An answer replaces or drops its own change, and no other.
 *
 * A fetched page cannot tell whether it holds a change that was on its way. So a change stops the
 * running fetch, and fetches wait for `settled`.
 */
export class FeedJournal {
  readonly account = accountScope();
  readonly unposted: UnpostedTexts;
  /** By temporary id; nothing for a row that could not be created. */
  readonly serverIds = new Map<string, Promise<string | undefined>>();
  /** By row key: the last like on its way, and whether the server then counts the row as liked. */
  readonly lastLikes = new Map<string, Promise<boolean>>();
  /** The comments whose replies were changed or loaded since the last refresh was asked for. */
  readonly freshReplies = new Set<string>();
  /** Counts the user's changes. */
  changes = 0;
  /** Counts everything that stopped the feed's fetch. */
  interruptions = 0;
  /** The comments that were deleted or reported since the last page was fetched. */
  removals = 0;

  private base: Feed | undefined;
  private entries: { patch?: Patch }[] = [];
  private readonly unanswered = new Set<Promise<unknown>>();

  constructor(private readonly slug: string) {
    this.unposted = createUnpostedTexts(slug);
  }

  get isSettled(): boolean {
    return this.unanswered.size === 0;
  }

  async settled(): Promise<void> {
    while (!this.isSettled) await Promise.all(this.unanswered);
  }

  snapshotFeed(): Feed | undefined {
    return queryClient.getQueryData<Feed>(commentKeys.feed(this.slug));
  }

  /** A change that needs no answer. */
  edit(patch: Patch): void {
    this.add({ patch });
  }

  /**
   * Shows the change at once. `outcome`, which must not reject, gives the patch that stands in its
   * place from then on, or nothing to take it back.
   */
  change(patch: Patch, outcome: Promise<Patch | undefined>): void {
    const entry: { patch?: Patch } = { patch };
    this.changes += 1;
    this.add(entry);
    const answered = outcome.then((confirmed) => {
      entry.patch = confirmed;
      this.unanswered.delete(answered);
      this.restoreFeed(this.entries.reduce(applied, this.base));
    });
    this.unanswered.add(answered);
  }

  private add(entry: { patch?: Patch }): void {
    const feed = this.snapshotFeed();
    if (this.isSettled) {
      this.base = feed;
      this.entries = [];
    }
    this.entries.push(entry);
    if (!feed || !this.account.isCurrent()) return;
    this.interruptions += 1;
    void queryClient.cancelQueries({ queryKey: commentKeys.feed(this.slug), exact: true });
    this.restoreFeed(applied(feed, entry));
  }

  private restoreFeed(feed: Feed | undefined): void {
    if (this.account.isCurrent()) queryClient.setQueryData(commentKeys.feed(this.slug), feed);
  }
}

function applied(feed: Feed | undefined, { patch }: { patch?: Patch }): Feed | undefined {
  return feed && patch ? patch(feed) : feed;
}
