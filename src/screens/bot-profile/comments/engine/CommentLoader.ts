/*
 * Loads further pages, a fresh start of the feed and the replies of a comment, and keeps these
 * fetches in step with the viewer's changes. They go through undisturbed, which waits until the
 * journal is settled, fetches, and repeats if the journal's count moved meanwhile. Feed pages come
 * in through the query passed in, while replies are merged into the cached feed by a journal edit.
 * A refresh takes precedence over paging: it voids a waiting loadMore, and a new one is refused
 * while it runs.
 */
import { createStore } from 'zustand';
import { type LoadOutcome, NOT_ASKED } from '@/services/api/loadOutcome';
import { fetchRepliesPage } from '../commentsApi';
import { type FeedJournal, journalOf } from './FeedJournal';
import { carryOver, findComment, firstPageOnly, mergeReplies } from './feedPatchers';
import { toastError } from './toastError';

interface FeedQuery {
  refetch(options: { cancelRefetch: boolean; throwOnError: boolean }): Promise<unknown>;
  fetchNextPage(options: { cancelRefetch: boolean }): Promise<LoadOutcome>;
}

/** Fetches a thread for one screen. What a change overtakes is fetched again after it. */
export class CommentLoader {
  readonly repliesLoadingIds = createStore<ReadonlySet<string>>(() => new Set());
  private readonly journal: FeedJournal;
  private refreshing: Promise<void> | undefined;
  /** Stands for the `loadMore` that is running. */
  private paging: object | undefined;

  constructor(
    private readonly slug: string,
    private readonly query: FeedQuery,
  ) {
    this.journal = journalOf(slug);
  }

  loadMore = async (): Promise<LoadOutcome> => {
    const hasMore = this.journal.snapshotFeed()?.pages.at(-1)?.has_more;
    if (!this.slug || !hasMore || this.paging || this.refreshing) return NOT_ASKED;
    // A fresh object serves as a token. A refresh clears the field, so a loadMore still waiting
    // finds that it is no longer the current one and asks for nothing.
    const paging = {};
    this.paging = paging;
    const outcome = await this.undisturbed('interruptions', async () =>
      this.paging === paging ? this.query.fetchNextPage({ cancelRefetch: false }) : NOT_ASKED,
    ).finally(() => {
      // A later loadMore may have set its own token by now, which must stay.
      if (this.paging === paging) this.paging = undefined;
    });
    return outcome ?? NOT_ASKED;
  };

  /** Starts again from the first page. Never rejects. */
  refetch = (): Promise<void> => {
    if (!this.slug) return Promise.resolve();
    this.refreshing ??= this.refresh()
      .catch(this.journal.account.guard(toastError))
      .finally(() => {
        this.refreshing = undefined;
      });
    return this.refreshing;
  };

  /** Only ever the first page of them. */
  loadReplies = (commentId: string): void => {
    const { journal, slug } = this;
    const comment = findComment(journal.snapshotFeed(), commentId);
    // With reply_count 5 and 5 replies held there is nothing to load; with 3 held the first page
    // is fetched.
    if (!slug || !comment || (comment.replies?.length ?? 0) >= comment.reply_count) return;
    const { id } = comment;
    if (this.repliesLoadingIds.getState().has(id)) return;

    this.markLoading(id, true);
    // Edits of the feed do not stop this request, as it is no part of the feed's query, so just
    // the viewer's changes call for a repeat.
    void this.undisturbed('changes', async () => {
      // It may have been deleted while this waited.
      if (findComment(journal.snapshotFeed(), id)) return fetchRepliesPage(slug, id, 1);
    })
      .then((page) => {
        if (!page) return;
        journal.freshReplies.add(id);
        journal.edit((feed) => mergeReplies(feed, id, page.items));
      })
      .catch(journal.account.guard(toastError))
      .finally(() => this.markLoading(id, false));
  };

  private async refresh(): Promise<void> {
    const { journal } = this;
    this.paging = undefined;
    journal.freshReplies.clear();
    // This edit also cancels a running fetch of the feed. It comes before undisturbed takes its
    // count, so it causes no repeat by itself.
    journal.edit(firstPageOnly);
    const before = await this.undisturbed('interruptions', async () => {
      const feed = journal.snapshotFeed();
      await this.query.refetch({ cancelRefetch: false, throwOnError: true });
      return feed;
    });
    if (before) journal.edit((fetched) => carryOver(fetched, before, journal.freshReplies));
  }

  /** Repeats the fetch until one has run with nothing under way beside it. */
  private async undisturbed<Result>(by: 'changes' | 'interruptions', fetch: () => Promise<Result>) {
    const { journal } = this;
    for (;;) {
      // Also lets a change go first that the same press makes.
      do await journal.settled();
      while (!journal.isSettled);
      if (!journal.account.isCurrent()) return undefined;
      const count = journal[by];
      const result = await fetch();
      if (journal[by] === count) return result;
    }
  }

  private markLoading(id: string, isLoading: boolean): void {
    // A copy, because the store tells its subscribers of a new Set and not of one changed in
    // place.
    const ids = new Set(this.repliesLoadingIds.getState());
    if (isLoading) ids.add(id);
    else ids.delete(id);
    this.repliesLoadingIds.setState(ids, true);
  }
}
