import type { Say } from '../../content/scripts/format/lines';
import type { BackendDeps } from '../../deps';
import type { RealtimeClient } from '../../realtime/realtime';
import type { User } from '../../users/users';
import { cueIn } from '../answering/cues';
import { suggestionsOnRequest } from '../answering/standing';
import type { Answer } from '../answering/state';
import { type Conversation, conversationWith, type Sent } from '../Conversation';
import type { StoredMessage, Turn } from '../chatStore';
import { previewOf, wireMessageOf } from '../wire';
import { Clock } from './Clock';
import { addressIn, sentIn } from './emissions';
import {
  emptyFrame,
  failedFrame,
  globalResponse,
  ratingRequest,
  standingOf,
  suggestionsOf,
  unavailableFrame,
} from './events';
import { type Frame, framesOf } from './frames';
import { Queues } from './Queues';

const BEFORE_TYPING_MS = 300;
const SUGGESTING_MS = 800;
const UNASKED_AFTER_MS = 5000;
const READING_MS_PER_WORD = 400;

const RESPONSE = 'chat:response';
const SUGGESTIONS = 'chat:replyGenerationResponse';

type Emit = RealtimeClient['emit'];
type Received =
  { conversation: Conversation; turn: Turn } | { status: number; reason: string } | 'unavailable';

/**
 * Answers what apps send over the socket. An app counts messages to tell which of its requests a
 * frame answers, so each request gets exactly one answer, and those of a chat come in order.
 */
export class Exchange {
  private readonly clock: Clock;
  private readonly queues = new Queues((error) => this.report(error));
  /** The chats whose "/401" was refused, and is answered when it comes again. */
  private readonly refused = new Set<string>();

  constructor(
    private readonly deps: BackendDeps,
    pace: number,
  ) {
    this.clock = new Clock(pace);
    this.answerOwed();
    const { realtime } = deps;
    realtime.onClientEvent('chat:message', (payload, client) => this.onMessage(payload, client));
    realtime.onClientEvent('chat:regenerateMessage', (payload, client) =>
      this.onRegenerate(payload, client),
    );
    realtime.onClientEvent('chat:generateReplies', (payload, client) =>
      this.onGenerateReplies(payload, client),
    );
  }

  /** Whatever the pace, the app must have the page first: its flags say where suggestions go. */
  suggestAfterPage(conversation: Conversation): void {
    const isUnchanged = this.watch(conversation);
    const emit: Emit = (event, payload) =>
      this.deps.realtime.offerToUser(conversation.user.uid, event, payload, isUnchanged);
    this.aside(this.pushSuggestions(conversation, emit, SUGGESTING_MS));
  }

  close(): void {
    this.clock.stop();
  }

  private onMessage(payload: unknown, client: RealtimeClient): void {
    const { slug } = addressIn(payload);
    const received = this.tryToReceive(payload, client.user);
    this.owe(client, { slug }, () => {
      if (received === 'unavailable') return client.emit(RESPONSE, unavailableFrame(slug));
      return 'status' in received
        ? client.emit(RESPONSE, failedFrame({ slug }, received.status, received.reason))
        : this.deliver(received.conversation, received.turn, client);
    });
  }

  /** The apps whose connection a restart has ended find these answers in the history. */
  private answerOwed(): void {
    const { bots, chats, database, users } = this.deps;
    for (const { turnId, userId, botId } of chats.owed()) {
      const [user, bot] = [users.byId(userId), bots.byId(botId)];
      const conversation = user && bot && conversationWith(this.deps, user, bot.slug);
      try {
        database.transaction(() => {
          conversation?.finishAnswer(turnId);
          chats.settle(turnId);
        })();
      } catch (error) {
        this.report(error);
      }
    }
  }

  /** All of it or nothing: what cannot be stored was not sent, and the app has to hear of that. */
  private tryToReceive(payload: unknown, user: User): Received {
    try {
      return this.deps.database.transaction(() => this.receive(payload, user))();
    } catch (error) {
      this.report(error);
      return { status: 500, reason: 'This message could not be kept.' };
    }
  }

  /** Stores what was sent at once, though its answer may have to wait for earlier ones. */
  private receive(payload: unknown, user: User): Received {
    const { slug, scene_id } = addressIn(payload);
    const sent = sentIn(payload);
    if (!sent || !this.mayBeSent(sent, user)) {
      return { status: 400, reason: 'This message cannot be read.' };
    }
    const conversation = conversationWith(this.deps, user, slug);
    if (!conversation) return 'unavailable';
    const cue = sent.kind === 'lines' && cueIn(sent.lines);
    if (cue === '/401' && !this.refused.delete(this.keyOf(user, slug))) {
      this.refused.add(this.keyOf(user, slug));
      return { status: 401, reason: 'Authentication required' };
    }

    conversation.open(scene_id);
    const turn = conversation.receive(sent);
    this.deps.bots.count(conversation.bot.id, 'messages');
    this.deps.streaks.countMessages(user.userId, sent.kind === 'lines' ? sent.lines.length : 1);
    if (cue === '/fail') return { status: 500, reason: 'Failed on cue.' };
    this.deps.chats.owe(turn.id);
    return { conversation, turn };
  }

  private mayBeSent(sent: Sent, { userId }: User): boolean {
    if (sent.kind !== 'voice') return true;
    const file = this.deps.files.find(sent.key);
    return file?.ownerId === userId && file.kind === 'sound';
  }

  private onRegenerate(payload: unknown, client: RealtimeClient): void {
    const about = { slug: addressIn(payload).slug, is_regeneration: true };
    this.owe(client, about, () => {
      const conversation = conversationWith(this.deps, client.user, about.slug);
      const turn = conversation && this.deps.chats.lastAnsweredTurn(conversation.chat.id);
      if (!conversation || !turn?.input) {
        return client.emit(RESPONSE, failedFrame(about, 400, 'There is nothing to answer again.'));
      }
      this.deps.streaks.countMessages(client.user.userId, 1);
      return this.deliver(conversation, turn, client);
    });
  }

  /** Its answer names no slug: by that the app tells it from pushed suggestions. */
  private async onGenerateReplies(payload: unknown, client: RealtimeClient): Promise<void> {
    await this.clock.wait(SUGGESTING_MS);
    const conversation = conversationWith(this.deps, client.user, addressIn(payload).slug);
    const data = conversation ? suggestionsOf(conversation, suggestionsOnRequest) : {};
    client.emit(SUGGESTIONS, { success: conversation !== null, data });
  }

  /** Queues an answer. Should it break, the app still hears that its request is over. */
  private owe(client: RealtimeClient, about: { slug: string }, job: () => unknown): void {
    this.queues.add(this.keyOf(client.user, about.slug), async () => {
      try {
        await job();
      } catch (error) {
        this.report(error);
        client.emit(RESPONSE, failedFrame(about, 500, 'Something went wrong.'));
      }
    });
  }

  private async deliver(conversation: Conversation, turn: Turn, client: RealtimeClient) {
    const { slug } = conversation.bot;
    const typing = { success: true, data: { slug } };
    await this.clock.wait(BEFORE_TYPING_MS);
    client.emit('chat:botTypingStart', typing);
    const answer = conversation.answer(turn.id);
    const frames = answer ? framesOf(conversation.script, answer) : [];
    const written = answer && (await this.sendFrames(conversation, turn, answer, frames, client));
    client.emit('chat:botTypingStop', typing);
    this.deps.chats.settle(turn.id);

    if (!answer || !written?.length) {
      client.emit(RESPONSE, emptyFrame({ slug, ...regenerationOf(turn) }));
      return;
    }
    if (!turn.stateBefore) this.announce(conversation, answer, written, client);
    this.aside(this.pushSuggestions(conversation, client.emit));
    if (answer.afterthought || answer.writesLater) {
      this.aside(this.writeUnasked(conversation, client, answer.afterthought));
    }
  }

  /** Gives the stored messages, or null where the turn was deleted or cleared meanwhile. */
  private async sendFrames(
    conversation: Conversation,
    turn: Turn,
    answer: Answer,
    frames: readonly Frame[],
    client: RealtimeClient,
  ): Promise<StoredMessage[] | null> {
    const { chats } = this.deps;
    const written: StoredMessage[] = [];
    for (const [index, { typingMs, messages, delaysMs }] of frames.entries()) {
      await this.clock.wait(typingMs);
      if (!chats.turn(turn.id)) return null;
      const isReplacing = index === 0 && turn.stateBefore !== null;
      if (isReplacing) chats.owe(turn.id);
      const replaced = isReplacing ? chats.removeAnswer(turn.id) : undefined;
      const stored = conversation.write(turn.id, messages);
      written.push(...stored);
      client.emit(RESPONSE, {
        success: true,
        data: {
          slug: conversation.bot.slug,
          ...regenerationOf(turn),
          ...standingOf(conversation, turn, answer.state),
          n_messages: answer.messages.length,
          deleted_message_ids: replaced?.map(String),
          score_delta: index === 0 ? answer.scoreDelta : undefined,
          toast: messages.findLast(({ toast }) => toast)?.toast,
          messages: stored.map((message, at) => ({
            ...wireMessageOf(message, client.origin),
            delay: this.clock.scaled(delaysMs[at] ?? 0),
          })),
        },
      });
      await this.clock.wait(delaysMs.reduce((sum, delay) => sum + delay, 0));
    }
    return written;
  }

  /** No event says which chat is open, so the app hears of every answer once more. */
  private announce(
    conversation: Conversation,
    { state, asksForRating }: Answer,
    written: readonly StoredMessage[],
    client: RealtimeClient,
  ): void {
    if (!written.every(({ turnId }) => this.deps.chats.turn(turnId))) return;
    client.emit('chat:globalResponse', globalResponse(conversation, written, state, client.origin));
    if (asksForRating) this.aside(this.askForRating(conversation, written, client));
  }

  /** Once the answer has been read: the question would cover it. */
  private async askForRating(
    conversation: Conversation,
    written: readonly StoredMessage[],
    client: RealtimeClient,
  ): Promise<void> {
    const words = written.flatMap(({ body }) => previewOf(body).split(' '));
    await this.clock.wait(words.length * READING_MS_PER_WORD);
    if (!written.every(({ turnId }) => this.deps.chats.turn(turnId))) return;
    client.emit('global:event', ratingRequest(conversation));
  }

  private async pushSuggestions(conversation: Conversation, emit: Emit, atLeastMs = 0) {
    if (!conversation.script.pushesSuggestions) return;
    const isUnchanged = this.watch(conversation);
    await this.clock.wait(SUGGESTING_MS, atLeastMs);
    await this.queues.idle(this.keyOf(conversation.user, conversation.bot.slug));
    if (!isUnchanged()) return;
    const data = { ...suggestionsOf(conversation), slug: conversation.bot.slug };
    emit(SUGGESTIONS, { success: true, data });
  }

  /** In one frame and only while nothing is owed: the app would take it for the answer it awaits. */
  private async writeUnasked(conversation: Conversation, client: RealtimeClient, say?: Say) {
    const key = this.keyOf(conversation.user, conversation.bot.slug);
    const isUnchanged = this.watch(conversation);
    const lastTurnId = conversation.lastMessage?.turnId ?? 0;
    await this.clock.wait(UNASKED_AFTER_MS);
    await this.queues.idle(key);
    if (say ? !isUnchanged() : !this.deps.chats.turn(lastTurnId)) return;

    const turn = conversation.receive({ kind: 'unasked', say });
    const answer = conversation.answer(turn.id);
    if (!answer) return;
    const frameSizes = [answer.messages.length];
    const frames = framesOf(conversation.script, { ...answer, frameSizes });
    const atOnce = frames.map((frame) => ({ ...frame, typingMs: 0 }));
    this.queues.add(key, async () => {
      const written = await this.sendFrames(conversation, turn, answer, atOnce, client);
      if (!written?.length) return;
      this.announce(conversation, answer, written, client);
      this.aside(this.pushSuggestions(conversation, client.emit));
    });
  }

  /** Tells later whether the chat still ends with the message that it ends with now. */
  private watch({ user, bot }: Conversation): () => boolean {
    const { chats } = this.deps;
    const lastId = () => {
      const chat = chats.find(user.userId, bot.id);
      return chat ? chats.messages(chat.id, 1)[0]?.id : undefined;
    };
    const watched = lastId();
    return () => watched !== undefined && lastId() === watched;
  }

  /** The same for every slug that the bot has had: two tabs may know it by different ones. */
  private keyOf({ userId }: User, slug: string): string {
    return `${userId} ${this.deps.bots.bySlug(slug)?.id ?? slug}`;
  }

  private aside(work: Promise<void>): void {
    work.catch((error) => this.report(error));
  }

  private report(error: unknown): void {
    this.deps.log(`chat: ${error instanceof Error ? error.stack : String(error)}`);
  }
}

/** Takes the turn as it was before this answer began. */
const regenerationOf = ({ stateBefore }: Turn) => (stateBefore ? { is_regeneration: true } : {});
