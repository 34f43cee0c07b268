/*
 * Turns what the viewer does to comments and replies into optimistic changes of the cached feed,
 * each paired with a request. An action sends its request, or queues it behind one that it depends
 * on, and gives the journal two things: a patch that shows at once, and a promise of the patch
 * that replaces it, or of nothing when the request failed. Actions on a row still being created
 * wait for its server id through serverIds. Failed requests are caught in attempt, so they do not
 * reject the promises that the journal gets.
 */
import { emitToastEvent } from '@/services/appEvents';
import type { CommentDraft } from '../commentsApi';
import { commentRowKey } from '../commentView';
import type { CommentWire, ReplyWire } from '../commentWire';
import { forgetProfileComment, recordCreatedProfileComment } from './cachedProfile';
import { type FeedJournal, journalOf } from './FeedJournal';
import {
  appendReply,
  type Feed,
  findComment,
  findReply,
  type Likes,
  type Patch,
  patchComment,
  patchReply,
  prependComment,
  removeComment,
  removeReply,
  replaceComment,
  replaceReply,
} from './feedPatchers';
import {
  nextTempCommentId,
  nextTempReplyId,
  optimisticRecord,
  type Viewer,
  withVerifiedAuthor,
} from './optimisticRecord';
import { toastError } from './toastError';
import type { Unposted } from './unpostedTexts';

interface Requests {
  create(draft: CommentDraft): Promise<CommentWire>;
  like(commentId: string): Promise<Likes>;
  remove(commentId: string): Promise<unknown>;
  report(report: { commentId: string; reportText: string }): Promise<unknown>;
}

/**
 * What the viewer does to a thread. Each action shows at once and finishes with its own request,
 * also after the screen has gone. Any id may be a temporary one.
 */
export class CommentWriter {
  private readonly journal: FeedJournal;

  constructor(
    private readonly slug: string,
    private readonly viewer: Viewer,
    private readonly requests: Requests,
  ) {
    this.journal = journalOf(slug);
  }

  addComment = (typed: string): void => {
    const text = typed.trim();
    if (!this.slug || !text) return;
    const row = optimisticRecord(nextTempCommentId(), text, this.viewer);
    const created = this.attempt(() => this.requests.create({ text }));
    this.create(
      row.id,
      { text },
      created,
      (feed) => prependComment(feed, row),
      (feed, record) => replaceComment(feed, row.id, record),
      (record) => recordCreatedProfileComment(this.slug, record),
    );
  };

  addReply = (parentId: string, typed: string): void => {
    const text = typed.trim();
    if (!this.slug || !text) return;
    const row = optimisticRecord(nextTempReplyId(), text, this.viewer);
    // If the parent itself could not be created, nothing is sent, and the reply's text lands among
    // the unposted ones.
    const created = this.about(parentId, (id) => this.requests.create({ text, parentId: id }));
    this.journal.freshReplies.add(parentId);
    this.create(
      row.id,
      { text, parentId },
      created,
      (feed) => appendReply(feed, parentId, row),
      (feed, record) => replaceReply(feed, parentId, row.id, record),
    );
  };

  toggleLike = (id: string): void => {
    this.like(
      (feed) => findComment(feed, id),
      (feed, likes) => patchComment(feed, id, likes),
    );
  };

  toggleReplyLike = (parentId: string, id: string): void => {
    this.journal.freshReplies.add(parentId);
    this.like(
      (feed) => findReply(feed, parentId, id),
      (feed, likes) => patchReply(feed, parentId, id, likes),
    );
  };

  deleteComment = (id: string): void => this.remove({ id }, 'Comment deleted');

  deleteReply = (parentId: string, id: string): void =>
    this.remove({ parentId, id }, 'Reply deleted');

  reportComment = (id: string, reportText: string): void =>
    this.remove({ id, reportText }, 'Comment reported');

  reportReply = (parentId: string, id: string, reportText: string): void =>
    this.remove({ parentId, id, reportText }, 'Reply reported');

  private create(
    tempId: string,
    said: Unposted,
    created: Promise<CommentWire | undefined>,
    insert: Patch,
    confirm: (feed: Feed, record: CommentWire) => Feed,
    onCreated?: (record: CommentWire) => void,
  ): void {
    const serverId = created.then((record) => record?.id);
    // Stored before the row shows, so a like, reply or delete on the temporary id finds a promise
    // to wait for.
    this.journal.serverIds.set(tempId, serverId);
    const outcome = created.then((answer) => {
      if (!answer) {
        // The row is dropped from the feed, but what was typed is kept here, with its parent if it
        // was a reply.
        this.journal.unposted.setState((texts) => [...texts, said], true);
        return undefined;
      }
      const record = withVerifiedAuthor(answer, this.viewer);
      onCreated?.(record);
      // The journal replays patches on the feed from before the row was shown, so the row has to
      // be inserted again before the record can take its place.
      return (feed: Feed) => confirm(insert(feed), record);
    });
    this.journal.change(insert, outcome);
  }

  /** The server toggles, so the likes of one row go out one after the other. */
  private like(
    find: (feed: Feed | undefined) => ReplyWire | undefined,
    patch: (feed: Feed, likes: Likes) => Feed,
  ): void {
    const { journal } = this;
    const row = find(journal.snapshotFeed());
    if (!this.slug || !row) return;
    const liked = !row.liked;
    const key = commentRowKey(row);
    // With no change unanswered, the row itself tells the current state, and promises from earlier
    // likes are of no more use.
    if (journal.isSettled) journal.lastLikes.clear();

    // Say an unliked row is pressed twice. The first press sends a like; the second wants false
    // and waits. If the like succeeds, was is true and a second request takes it back. If it
    // fails, was is false already and nothing is sent.
    const wasLiked = journal.lastLikes.get(key) ?? Promise.resolve(row.liked);
    // After a failed like there is nothing to take back.
    const answer = wasLiked.then((was) =>
      was === liked ? undefined : this.about(row.id, this.requests.like),
    );
    // A failed or unsent like leaves the state as it was before.
    const isLiked = answer.then((likes) => likes?.liked ?? wasLiked);
    journal.lastLikes.set(key, isLiked);

    journal.change(
      (feed) => {
        // Looked up anew on each replay, since the feed beneath may differ. A row already in the
        // wanted state keeps its count; an unliked one with 4 likes goes to 5.
        const now = find(feed);
        if (!now || now.liked === liked) return feed;
        return patch(feed, { liked, like_count: now.like_count + (liked ? 1 : -1) });
      },
      answer.then(
        (likes) =>
          likes && ((feed) => patch(feed, { liked: likes.liked, like_count: likes.like_count })),
      ),
    );
  }

  /** With a text the row is reported, else deleted. */
  private remove(
    { parentId, id, reportText }: { parentId?: string; id: string; reportText?: string },
    message: string,
  ): void {
    if (!this.slug) return;
    const { remove, report } = this.requests;
    // The same patch hides the row at once and, after success, stands as the confirmed one.
    const patch: Patch = (feed) =>
      parentId === undefined ? removeComment(feed, id) : removeReply(feed, parentId, id);
    if (parentId !== undefined) this.journal.freshReplies.add(parentId);

    const removed = this.about(id, async (commentId) => {
      await (reportText === undefined ? remove(commentId) : report({ commentId, reportText }));
      return commentId;
    });
    const outcome = removed.then((serverId) => {
      if (serverId === undefined) return undefined;
      if (parentId === undefined) {
        // Counts comments alone, as a removed reply does not shift the comments on later pages.
        this.journal.removals += 1;
        forgetProfileComment(this.slug, serverId);
      }
      emitToastEvent({ message });
      return patch;
    });
    this.journal.change(patch, outcome);
  }

  /** Sends under the server's id of the row, once that is known. Nothing for a row that failed. */
  private async about<Answer>(id: string, send: (serverId: string) => Promise<Answer>) {
    // An id without an entry is taken to be the server's own. An entry that resolves to nothing
    // belongs to a row whose creation failed.
    const serverId = await (this.journal.serverIds.get(id) ?? id);
    return serverId === undefined ? undefined : this.attempt(() => send(serverId));
  }

  /** Answers nothing after a failure, which it shows, and after a sign-out. */
  private async attempt<Answer>(send: () => Promise<Answer>): Promise<Answer | undefined> {
    const { account } = this.journal;
    try {
      account.assertCurrent();
      const answer = await send();
      // Checked again, because the account may have changed during the request. The answer is then
      // dropped without a toast.
      account.assertCurrent();
      return answer;
    } catch (error) {
      if (account.isCurrent()) toastError(error);
      return undefined;
    }
  }
}
