/*
 * Keeps chats, their turns and their messages in SQLite and hands them out as plain objects. Every
 * statement is prepared once when the store is created, and the returned methods are thin closures
 * over them, so no chat is held in memory. Messages hang on turns and turns on chats; a change to
 * an object lasts only once it is saved. Structured values are stored as JSON text and parsed
 * again on reading. Stored files are outside the database's cascades, so messages are deleted
 * explicitly before the turns or chat above them.
 */
import type { Message } from '../content/scripts/format/lines';
import { beginNewIds, type Database } from '../storage/database';
import type { FileStore } from '../storage/fileStore';
import { type ChatState, FIRST_STATE, type Input } from './answering/state';

/** One user's conversation with one bot. */
export interface Chat {
  id: number;
  botId: number;
  sceneId: string | null;
  state: ChatState;
}

/** What the user sent at once, with its answer. An opening is a turn without input. */
export interface Turn {
  id: number;
  input: Input | null;
  /** Null while the turn waits for its answer. */
  stateBefore: ChatState | null;
  /** How often it was regenerated. */
  take: number;
}

/**
 * The sender has a column of its own, and a toast is not stored, so neither belongs in the JSON.
 */
export type MessageBody = Omit<Message, 'sender_type' | 'toast'>;
/**
 * Within a turn, 'user' alone separates what was sent from its answer: the queries for answers
 * take every other sender.
 */
export type Sender = NonNullable<Message['sender_type']> | 'user';

export interface NewMessage {
  sender: Sender;
  body: MessageBody;
  /** ISO 8601. */
  sentAt: string;
  /** The stored file that goes when the message does. */
  fileKey?: string;
}

export interface StoredMessage extends NewMessage {
  id: number;
  turnId: number;
}

export interface ChatStore {
  find(userId: number, botId: number): Chat | null;
  findOrCreate(userId: number, botId: number): Chat;
  /** Those that have messages, the one written in last first. */
  allOf(userId: number): { chat: Chat; last: StoredMessage }[];
  save(chat: Chat): void;
  /** Forgets scene and memory too. What stays tells that the user has played the bot before. */
  empty(chatId: number): void;
  emptyAllOf(userId: number): void;
  /** Everybody's, with their voice messages, which the bot's removal alone would leave behind. */
  removeAllWith(botId: number): void;

  addTurn(chatId: number, input: Input | null): Turn;
  saveTurn(turn: Turn): void;
  turn(turnId: number): Turn | null;
  lastAnsweredTurn(chatId: number): Turn | null;
  /** Lines, voice messages and presses of continue. */
  sentByUser(chatId: number): number;
  /** This turn and all later ones; gives the ids of their messages. */
  removeTurnsFrom(chatId: number, turnId: number): number[];
  answerLength(turnId: number): number;
  /** Leaves what the user sent. */
  removeAnswer(turnId: number): number[];
  /** Remembers, over a restart too, that the turn is waiting for its answer or for the rest of it. */
  owe(turnId: number): void;
  settle(turnId: number): void;
  /** In the order in which they came. */
  owed(): { turnId: number; userId: number; botId: number }[];

  addMessage(chatId: number, turnId: number, message: NewMessage): StoredMessage;
  saveMessage(message: StoredMessage): void;
  message(chatId: number, messageId: number): StoredMessage | null;
  /** Newest first. */
  messages(chatId: number, count: number, skipped?: number): StoredMessage[];
  /** The id of the user's newest message, or 0. */
  lastIdOfUser(chatId: number): number;
}

const CHAT = 'SELECT id, bot_id AS botId, scene_id AS sceneId, state FROM chats';
const TURN = 'SELECT id, input, state_before AS stateBefore, take FROM chat_turns';
const MESSAGE = `
  SELECT id, turn_id AS turnId, sender, body, sent_at AS sentAt, file_key AS fileKey
  FROM chat_messages`;

export function createChatStore(database: Database, files: FileStore): ChatStore {
  // Ids are never given again: an answer under way knows by them that its turn is gone.
  database.exec(`
    CREATE TABLE IF NOT EXISTS chats (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      user_id INTEGER NOT NULL REFERENCES users (user_id) ON DELETE CASCADE,
      bot_id INTEGER NOT NULL REFERENCES bots (id) ON DELETE CASCADE,
      scene_id TEXT, state TEXT NOT NULL,
      UNIQUE (user_id, bot_id)
    ) STRICT;
    CREATE TABLE IF NOT EXISTS chat_turns (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      chat_id INTEGER NOT NULL REFERENCES chats (id) ON DELETE CASCADE,
      sent_by_user INTEGER NOT NULL, take INTEGER NOT NULL DEFAULT 0,
      input TEXT NOT NULL, state_before TEXT NOT NULL DEFAULT 'null'
    ) STRICT;
    CREATE INDEX IF NOT EXISTS turns_of_chat ON chat_turns (chat_id, id, sent_by_user);
    CREATE TABLE IF NOT EXISTS chat_messages (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      chat_id INTEGER NOT NULL,
      turn_id INTEGER NOT NULL REFERENCES chat_turns (id) ON DELETE CASCADE,
      sender TEXT NOT NULL, body TEXT NOT NULL, sent_at TEXT NOT NULL, file_key TEXT
    ) STRICT;
    CREATE INDEX IF NOT EXISTS messages_of_chat ON chat_messages (chat_id, id);
    CREATE INDEX IF NOT EXISTS messages_of_turn ON chat_messages (turn_id);
    CREATE TABLE IF NOT EXISTS owed_answers (
      turn_id INTEGER PRIMARY KEY REFERENCES chat_turns (id) ON DELETE CASCADE
    ) STRICT`);
  beginNewIds(database, 'chat_messages');

  /** A statement as a function that gives its rows, with the named columns read as JSON. */
  function query<Row>(sql: string, ...jsonColumns: string[]) {
    // Preparing compiles the SQL at once, so the tables must exist by now, and a mistyped
    // statement fails at start instead of at its first use.
    const statement = database.prepare<unknown[], Record<string, unknown>>(sql);
    return (...values: unknown[]) =>
      statement.all(...values).map((row) => {
        // An SQL NULL would pass too: String makes it "null", which parses to null.
        const parsed = jsonColumns.map((column) => [column, JSON.parse(String(row[column]))]);
        // The parsed values are spread last so that they replace the JSON text under the same
        // names.
        return { ...row, ...Object.fromEntries(parsed) } as Row;
      });
  }
  // The number means something after an INSERT only. Updates and deletes report the id of some
  // earlier insert, so their callers drop it.
  function command(sql: string) {
    const statement = database.prepare(sql);
    return (...values: unknown[]) => Number(statement.run(...values).lastInsertRowid);
  }
  // RETURNING yields exactly the rows that were deleted, so no second query has to find their
  // files. The condition becomes part of the SQL and takes its values through placeholders.
  function messageRemoval(condition: string) {
    const remove = query<{ id: number; fileKey: string | null }>(
      `DELETE FROM chat_messages WHERE ${condition} RETURNING id, file_key AS fileKey`,
    );
    return (...values: unknown[]) =>
      remove(...values).map(({ id, fileKey }) => {
        if (fileKey) files.remove(fileKey);
        return id;
      });
  }

  const chatWith = query<Chat>(`${CHAT} WHERE user_id = ? AND bot_id = ?`, 'state');
  const chatsOf = query<Chat>(`${CHAT} WHERE user_id = ?`, 'state');
  const chatsWithBot = query<Chat>(`${CHAT} WHERE bot_id = ?`, 'state');
  const addChat = command('INSERT INTO chats (user_id, bot_id, state) VALUES (?, ?, ?)');
  const saveChat = command('UPDATE chats SET scene_id = ?, state = ? WHERE id = ?');
  const removeChat = command('DELETE FROM chats WHERE id = ?');

  const turns = (rest: string) => query<Turn>(`${TURN} WHERE ${rest}`, 'input', 'stateBefore');
  const turnWithId = turns('id = ?');
  // The column holds JSON, so a turn without an answer has the text 'null' and not an SQL NULL;
  // hence the comparison with a string.
  const lastAnswered = turns(`chat_id = ? AND state_before <> 'null' ORDER BY id DESC LIMIT 1`);
  const addTurn = command('INSERT INTO chat_turns (chat_id, input, sent_by_user) VALUES (?, ?, ?)');
  // The input and its count are fixed when the turn is added; only what answering changes is
  // written here.
  const saveTurn = command('UPDATE chat_turns SET state_before = ?, take = ? WHERE id = ?');
  const removeTurns = command('DELETE FROM chat_turns WHERE chat_id = ? AND id >= ?');
  const answerLength = query<{ total: number }>(
    `SELECT count(*) AS total FROM chat_messages WHERE turn_id = ? AND sender <> 'user'`,
  );
  // The turn id is the primary key, so owing a turn a second time keeps the one row instead of
  // failing.
  const owe = command('INSERT OR IGNORE INTO owed_answers VALUES (?)');
  const settle = command('DELETE FROM owed_answers WHERE turn_id = ?');
  // Turn ids only grow, so sorting by them gives the order of arrival.
  const owed = query<{ turnId: number; userId: number; botId: number }>(`
    SELECT turn_id AS turnId, user_id AS userId, bot_id AS botId
    FROM owed_answers JOIN chat_turns t ON t.id = turn_id JOIN chats c ON c.id = chat_id
    ORDER BY turn_id`);
  // Unlike sum, total gives 0 and not NULL for a chat without turns. Turns of three lines, one
  // voice message and an opening make 3 + 1 + 0 = 4.
  const sentByUser = query<{ total: number }>(
    'SELECT total(sent_by_user) AS total FROM chat_turns WHERE chat_id = ?',
  );

  // The chat id is always the first value, so a message id from another chat finds nothing.
  const messages = (rest: string) =>
    query<StoredMessage>(`${MESSAGE} WHERE chat_id = ? ${rest}`, 'body');
  const messageWithId = messages('AND id = ?');
  const newest = messages('ORDER BY id DESC LIMIT ? OFFSET ?');
  const lastOfUser = messages(`AND sender = 'user' ORDER BY id DESC LIMIT 1`);
  const addMessage = command(`
    INSERT INTO chat_messages (chat_id, turn_id, sender, body, sent_at, file_key)
    VALUES (?, ?, ?, ?, ?, ?)`);
  const saveMessage = command('UPDATE chat_messages SET body = ?, file_key = ? WHERE id = ?');
  const removeMessagesFrom = messageRemoval('chat_id = ? AND turn_id >= ?');

  // Deleting the chat first would cascade to its messages and leave their files behind. The turns
  // may go by that cascade, as they own no files.
  function remove(chatId: number): void {
    removeMessagesFrom(chatId, 0);
    removeChat(chatId);
  }

  // Ids start above 0, so 0 as the lower bound takes everything. The chat's row stays and keeps
  // its id, while owed answers go with their turns.
  function empty(chatId: number): void {
    removeMessagesFrom(chatId, 0);
    removeTurns(chatId, 0);
    saveChat(null, JSON.stringify(FIRST_STATE), chatId);
  }

  return {
    find: (userId, botId) => chatWith(userId, botId)[0] ?? null,
    // A new chat carries the shared FIRST_STATE object itself, so its state must be replaced and
    // not altered in place.
    findOrCreate: (userId, botId) =>
      chatWith(userId, botId)[0] ?? {
        id: addChat(userId, botId, JSON.stringify(FIRST_STATE)),
        botId,
        sceneId: null,
        state: FIRST_STATE,
      },
    // A chat without messages yields an empty list here and so drops out. Times compare as text,
    // which works for ISO strings of one format; at equal times message 9 comes before message 7.
    allOf: (userId) =>
      chatsOf(userId)
        .flatMap((chat) => newest(chat.id, 1, 0).map((last) => ({ chat, last })))
        .sort((a, b) => b.last.sentAt.localeCompare(a.last.sentAt) || b.last.id - a.last.id),
    save: ({ id, sceneId, state }) => void saveChat(sceneId, JSON.stringify(state), id),
    empty,
    emptyAllOf(userId) {
      for (const { id } of chatsOf(userId)) empty(id);
    },
    removeAllWith(botId) {
      for (const { id } of chatsWithBot(botId)) remove(id);
    },

    addTurn(chatId, input) {
      // The name means the prepared statement above, not this method. A null input is stored as
      // the text 'null', which satisfies NOT NULL.
      const id = addTurn(chatId, JSON.stringify(input), countOf(input));
      return { id, input, stateBefore: null, take: 0 };
    },
    saveTurn: ({ id, stateBefore, take }) => void saveTurn(JSON.stringify(stateBefore), take, id),
    turn: (turnId) => turnWithId(turnId)[0] ?? null,
    lastAnsweredTurn: (chatId) => lastAnswered(chatId)[0] ?? null,
    sentByUser: (chatId) => sentByUser(chatId)[0]?.total ?? 0,
    // Messages go first: after the cascade from the turns there would be no rows left to give ids
    // or file keys.
    removeTurnsFrom(chatId, turnId) {
      const ids = removeMessagesFrom(chatId, turnId);
      removeTurns(chatId, turnId);
      return ids;
    },
    removeAnswer: messageRemoval(`turn_id = ? AND sender <> 'user'`),
    answerLength: (turnId) => answerLength(turnId)[0]?.total ?? 0,
    owe: (turnId) => void owe(turnId),
    settle: (turnId) => void settle(turnId),
    owed: () => owed(),

    addMessage(chatId, turnId, message) {
      // A missing key becomes null, since SQLite cannot bind undefined.
      const { sender, body, sentAt, fileKey = null } = message;
      const id = addMessage(chatId, turnId, sender, JSON.stringify(body), sentAt, fileKey);
      return { ...message, id, turnId };
    },
    // Saving without a file key clears the stored one but does not remove the file.
    saveMessage: ({ id, body, fileKey = null }) =>
      void saveMessage(JSON.stringify(body), fileKey, id),
    message: (chatId, messageId) => messageWithId(chatId, messageId)[0] ?? null,
    messages: (chatId, count, skipped = 0) => newest(chatId, count, skipped),
    lastIdOfUser: (chatId) => lastOfUser(chatId)[0]?.id ?? 0,
  };
}

/**
 * Three lines count as 3, a voice message or a press of continue as 1, and an opening or an
 * unasked message as 0.
 */
function countOf(input: Input | null): number {
  if (input === null || input.kind === 'unasked') return 0;
  return input.kind === 'lines' ? input.lines.length : 1;
}
