import { type Bot, canOpen } from '../bots/bot';
import { UNAVAILABLE_DOCS } from '../content/samples/unlisted';
import type { Message } from '../content/scripts/format/lines';
import type { Script } from '../content/scripts/format/script';
import { scriptOf } from '../content/scripts/scripts';
import type { BackendDeps } from '../deps';
import { storedFilePath } from '../storage/fileStore';
import type { User } from '../users/users';
import { ANYBODY, answer, hasScene, openingOf, type Reader } from './answering/answer';
import {
  type Answer,
  type ChatState,
  type Input,
  type Names,
  namesIn,
  replayed,
} from './answering/state';
import type { Chat, ChatStore, StoredMessage, Turn } from './chatStore';

export const DAY_MS = 24 * 60 * 60_000;

export type Sent =
  | { kind: 'lines'; lines: readonly string[] }
  | { kind: 'voice'; key: string; durationMs: number }
  | Extract<Input, { kind: 'continue' | 'unasked' }>;

export type ConversationDeps = Pick<
  BackendDeps,
  'bots' | 'chats' | 'chatLanguages' | 'helpFor' | 'scriptFor'
>;

/** Null where this user may not chat with a bot of this slug. */
export function conversationWith(
  { bots, chats, chatLanguages, helpFor, scriptFor }: ConversationDeps,
  user: User,
  slug: string,
): Conversation | null {
  const bot = bots.bySlug(slug);
  const reader = () => {
    const language = chatLanguages.of(user.userId);
    return { language, help: helpFor(user, language) };
  };
  if (!bot || !isOpenForChat(bot, user.userId)) return null;
  const script = scriptFor(bot, chats.find(user.userId, bot.id)?.state.drawn);
  return new Conversation(chats, user, bot, script, reader);
}

export function isOpenForChat(bot: Bot, userId: number): boolean {
  return canOpen(bot, userId) && !UNAVAILABLE_DOCS.has(bot.slug);
}

/** What can happen in one user's chat with one bot. It holds nothing: the store has it all. */
export class Conversation {
  readonly names: Names;

  constructor(
    private readonly store: ChatStore,
    readonly user: User,
    readonly bot: Bot,
    readonly script: Script = scriptOf(bot),
    /** Asked for each answer, so that a change counts at once. */
    private readonly reader = (): Reader => ANYBODY,
  ) {
    this.names = { name: user.name?.trim().split(/\s+/)[0] || 'friend', bot: bot.name };
  }

  get chat(): Chat {
    return this.store.findOrCreate(this.user.userId, this.bot.id);
  }

  get lastMessage(): StoredMessage | undefined {
    return this.store.messages(this.chat.id, 1)[0];
  }

  /** Writes the opening into an empty chat. Until the user has sent something, the scene is free. */
  open(sceneId: string | null = null, at = new Date()): void {
    if (this.script.drawn && !this.chat.state.drawn) this.save(this.chat.state);
    if (this.store.sentByUser(this.chat.id) === 0) this.changeScene(sceneId, at);
    if (!this.lastMessage) this.writeOpening(at);
  }

  /** The script begins anew with the scene's opening, below whatever the user has played. */
  changeScene(sceneId: string | null, at = new Date()): void {
    const { chat } = this;
    if (!hasScene(this.script, sceneId) || sceneId === chat.sceneId) return;
    if (this.store.sentByUser(chat.id) === 0) this.store.removeTurnsFrom(chat.id, 0);
    this.store.save({ ...chat, sceneId, state: replayed(chat.state) });
    this.writeOpening(at);
  }

  /** Stores what was sent as a turn that waits for its answer. */
  receive(sent: Sent, at = new Date()): Turn {
    const chatId = this.chat.id;
    const awayMs = at.getTime() - Date.parse(this.lastMessage?.sentAt ?? '');
    const input = sent.kind === 'lines' ? { ...sent, isAfterAbsence: awayMs >= DAY_MS } : sent;
    const turn = this.store.addTurn(chatId, input);
    const fromUser = { sender: 'user', sentAt: at.toISOString() } as const;
    for (const content of sent.kind === 'lines' ? sent.lines : []) {
      this.store.addMessage(chatId, turn.id, { ...fromUser, body: { content } });
    }
    if (sent.kind === 'voice') {
      this.store.addMessage(chatId, turn.id, {
        ...fromUser,
        body: { modality: 'audio', media_url: storedFilePath(sent.key), duration: sent.durationMs },
        fileKey: sent.key,
      });
    }
    return turn;
  }

  /**
   * Moves the chat's state on, and leaves it to the caller to `write` the messages when they are
   * due. A turn that was answered before gets its next take. Null if the turn is gone.
   */
  answer(turnId: number): Answer | null {
    const turn = this.store.turn(turnId);
    if (!turn?.input) return null;
    const { chat } = this;
    const stateBefore = turn.stateBefore ?? chat.state;
    const take = turn.stateBefore ? turn.take + 1 : 0;
    const answered = answer(this.script, stateBefore, turn.input, this.names, take, this.reader());
    this.store.saveTurn({ ...turn, stateBefore, take });
    this.save(answered.state);
    return answered;
  }

  /** Writes what is missing of an answer that was interrupted, or all of one that had not begun. */
  finishAnswer(turnId: number): void {
    const turn = this.store.turn(turnId);
    if (!turn) return;
    // The same take again: what has been written of it stays.
    if (turn.stateBefore) this.store.saveTurn({ ...turn, take: turn.take - 1 });
    const messages = this.answer(turnId)?.messages ?? [];
    this.write(turnId, messages.slice(this.store.answerLength(turnId)));
  }

  write(turnId: number, messages: readonly Message[], at = new Date()): StoredMessage[] {
    const chatId = this.chat.id;
    return messages.map(({ sender_type: sender = 'bot', toast: _toast, ...body }) =>
      this.store.addMessage(chatId, turnId, { sender, body, sentAt: at.toISOString() }),
    );
  }

  /**
   * Undoes the turns of these messages, which must be answers that the user has not written after.
   * They can belong to several turns, when one was continued. Gives all that went, or null.
   */
  deleteTurn(messageIds: readonly number[]): number[] | null {
    const { chat } = this;
    const after = this.store.lastIdOfUser(chat.id);
    const turns = messageIds.map((id) => {
      const message = id > after ? this.store.message(chat.id, id) : null;
      return message && this.store.turn(message.turnId);
    });
    if (!turns.every((turn): turn is Turn => Boolean(turn?.input))) return null;
    const [first] = turns.sort((a, b) => a.id - b.id);
    if (!first?.stateBefore) return null;
    this.save(first.stateBefore);
    return this.store.removeTurnsFrom(chat.id, first.id).sort((a, b) => a - b);
  }

  clear(): void {
    const { chat } = this;
    this.store.removeTurnsFrom(chat.id, 0);
    this.store.save({ ...chat, state: replayed(chat.state) });
  }

  /** With what the story was put together from: until it is replayed, it stays the same. */
  private save(state: ChatState): void {
    this.store.save({ ...this.chat, state: { ...state, drawn: this.script.drawn } });
  }

  private writeOpening(at: Date): void {
    const { id, sceneId, state } = this.chat;
    const turn = this.store.addTurn(id, null);
    this.store.saveTurn({ ...turn, stateBefore: state });
    const names = namesIn(state, this.names);
    this.write(turn.id, openingOf(this.script, this.bot.opening, sceneId, names), at);
  }
}
