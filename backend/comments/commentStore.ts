/*
 * Stores comments, replies, likes and reports in SQL tables and reads them back as one viewer sees
 * them. Single lookups and lists share one SELECT, which counts likes and replies and leaves out
 * what the viewer reported; each adds its own filter, and fromRow turns the rows into comments.
 * The tables must exist before the statements are prepared, so creating the store does both, in
 * that order. Removal is one DELETE, and the foreign keys carry it on to replies, likes and
 * reports.
 */
import type { Database } from '../storage/database';

/** A comment or a reply, as one user sees it. */
export interface Comment {
  id: number;
  botId: number;
  /** Null for a comment, which alone can have replies. */
  parentId: number | null;
  /** Null when nobody knows who wrote it. */
  authorId: number | null;
  text: string;
  isReportable: boolean;
  /** ISO 8601. */
  createdOn: string;
  /**
   * The number given to `add` plus one for each user in comment_likes: added with 10 and liked by
   * two users, it reads 12.
   */
  likes: number;
  isLiked: boolean;
  /**
   * Leaves out replies that the viewer reported, so two users can read different numbers.
   */
  replies: number;
}

export type NewComment = Pick<Comment, 'botId' | 'authorId' | 'text'> &
  Partial<Pick<Comment, 'parentId' | 'isReportable' | 'createdOn' | 'likes'>>;

interface Range {
  offset: number;
  limit: number;
}

/** Whatever reads takes the viewer: likes are their own, and what they reported is hidden. */
export interface CommentStore {
  byId(id: number, viewerId: number): Comment | null;
  /** The newest first. */
  ofBot(botId: number, viewerId: number, range: Range): Comment[];
  countOfBot(botId: number, viewerId: number): number;
  /** The oldest first. */
  repliesTo(id: number, viewerId: number, range: Range): Comment[];
  /** Answers the new id. */
  add(comment: NewComment): number;
  toggleLike(id: number, userId: number): void;
  /**
   * A second report by the same user changes nothing, and the first text stays.
   */
  report(id: number, userId: number, text: string): void;
  /** Its replies go with it. */
  remove(id: number): void;
}

/**
 * The flags come out of the database as 0 or 1.
 */
type Row = Omit<Comment, 'isReportable' | 'isLiked'> & { isReportable: number; isLiked: number };

const isShown = (alias: string) => `NOT EXISTS (
  SELECT 1 FROM comment_reports WHERE comment_id = ${alias}.id AND user_id = @viewerId)`;

/**
 * Ends inside its WHERE clause, so that a filter can follow with AND.
 */
const SELECT = `
  SELECT id, bot_id AS botId, parent_id AS parentId, author_id AS authorId, text,
    is_reportable AS isReportable, created_on AS createdOn,
    past_likes + (SELECT count(*) FROM comment_likes WHERE comment_id = c.id) AS likes,
    EXISTS (SELECT 1 FROM comment_likes WHERE comment_id = c.id AND user_id = @viewerId) AS isLiked,
    (SELECT count(*) FROM comments r WHERE r.parent_id = c.id AND ${isShown('r')}) AS replies
  FROM comments c WHERE ${isShown('c')}`;
/**
 * Shared by the list and the count, so that the total fits the pages. Replies carry a bot_id too,
 * hence the test for a null parent.
 */
const OF_BOT = 'bot_id = @botId AND parent_id IS NULL';
const RANGE = 'LIMIT @limit OFFSET @offset';

export function createCommentStore(database: Database): CommentStore {
  database.exec(`
    CREATE TABLE IF NOT EXISTS comments (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      bot_id INTEGER NOT NULL REFERENCES bots (id) ON DELETE CASCADE,
      parent_id INTEGER REFERENCES comments (id) ON DELETE CASCADE,
      author_id INTEGER REFERENCES users (user_id) ON DELETE CASCADE,
      text TEXT NOT NULL,
      is_reportable INTEGER NOT NULL,
      past_likes INTEGER NOT NULL,
      created_on TEXT NOT NULL
    ) STRICT;
    CREATE INDEX IF NOT EXISTS comments_of_bot ON comments (bot_id, created_on);
    CREATE INDEX IF NOT EXISTS replies_of_comment ON comments (parent_id, created_on);
    CREATE TABLE IF NOT EXISTS comment_likes (
      comment_id INTEGER NOT NULL REFERENCES comments (id) ON DELETE CASCADE,
      user_id INTEGER NOT NULL REFERENCES users (user_id) ON DELETE CASCADE,
      PRIMARY KEY (comment_id, user_id)
    ) STRICT;
    CREATE TABLE IF NOT EXISTS comment_reports (
      comment_id INTEGER NOT NULL REFERENCES comments (id) ON DELETE CASCADE,
      user_id INTEGER NOT NULL REFERENCES users (user_id) ON DELETE CASCADE,
      text TEXT NOT NULL,
      PRIMARY KEY (comment_id, user_id)
    ) STRICT`);
  // Prepares the statement once and returns a function that runs it with named values.
  const select = (rest: string) => {
    const statement = database.prepare<object, Row>(`${SELECT} AND ${rest}`);
    return (values: object) => statement.all(values).map(fromRow);
  };
  const withId = select('id = @id');
  // The id settles the order of comments with the same time. Without it, a row could come twice or
  // be missed between pages.
  const ofBot = select(`${OF_BOT} ORDER BY created_on DESC, id DESC ${RANGE}`);
  const repliesTo = select(`parent_id = @id ORDER BY created_on, id ${RANGE}`);
  const count = database
    .prepare<object, number>(`SELECT count(*) FROM comments c WHERE ${OF_BOT} AND ${isShown('c')}`)
    .pluck();
  const insert = database.prepare(`
    INSERT INTO comments (bot_id, parent_id, author_id, text, is_reportable, past_likes, created_on)
    VALUES (@botId, @parentId, @authorId, @text, @isReportable, @likes, @createdOn)`);
  // The values go in by position, so they follow the column order of the table.
  const like = database.prepare('INSERT INTO comment_likes VALUES (?, ?)');
  const unlike = database.prepare('DELETE FROM comment_likes WHERE comment_id = ? AND user_id = ?');
  const report = database.prepare('INSERT OR IGNORE INTO comment_reports VALUES (?, ?, ?)');
  const remove = database.prepare('DELETE FROM comments WHERE id = ?');

  return {
    // Null both for an unknown id and for a comment that this viewer reported.
    byId: (id, viewerId) => withId({ id, viewerId })[0] ?? null,
    ofBot: (botId, viewerId, range) => ofBot({ botId, viewerId, ...range }),
    countOfBot: (botId, viewerId) => count.get({ botId, viewerId }) ?? 0,
    repliesTo: (id, viewerId, range) => repliesTo({ id, viewerId, ...range }),
    add({ parentId = null, isReportable = true, likes = 0, createdOn, ...written }) {
      const { lastInsertRowid } = insert.run({
        ...written,
        parentId,
        likes,
        isReportable: Number(isReportable),
        createdOn: createdOn ?? new Date().toISOString(),
      });
      return Number(lastInsertRowid);
    },
    toggleLike(id, userId) {
      // Deletes first and lets the number of deleted rows tell whether there was a like: 1 means
      // it is now taken back, 0 means it has yet to be added.
      if (unlike.run(id, userId).changes === 0) like.run(id, userId);
    },
    report: (id, userId, text) => void report.run(id, userId, text),
    remove: (id) => void remove.run(id),
  };
}

function fromRow(row: Row): Comment {
  return { ...row, isReportable: row.isReportable === 1, isLiked: row.isLiked === 1 };
}
