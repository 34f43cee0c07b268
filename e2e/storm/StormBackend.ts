import { conversationWith } from '../../backend/chat/Conversation';
import { type SampleAccountId, sampleUser } from '../../backend/content/sampleAccounts';
import { type Backend, createBackend } from '../../backend/createBackend';
import { webBuildFolder } from '../../scripts/webBuild';
import { QUIET_HOME, signedInState, silencePrompts } from '../signedInState';

/** A real backend that can be restarted, and whose every answer can be told from the others. */
export class StormBackend {
  /** How far the page's clock is ahead. */
  aheadMs = 0;
  private backend: Backend | null = null;
  private starting = Promise.resolve();
  private answers = 0;
  /** Of a message. Before the first one, nothing is owed. */
  private newestId = Number.MAX_SAFE_INTEGER;
  private onStored: (() => void) | null = null;

  constructor(private readonly databasePath: string) {}

  get deps() {
    if (!this.backend) throw new Error('The backend is down.');
    return this.backend.deps;
  }

  get port(): number {
    return this.backend?.port ?? 0;
  }

  async start(): Promise<void> {
    const backend = await createBackend({
      databasePath: this.databasePath,
      staticDir: webBuildFolder,
      overrides: QUIET_HOME,
      pace: 0,
    });
    const { chats, database } = backend.deps;
    const { addMessage } = chats;
    chats.addMessage = (chatId, turnId, message) => {
      const { sender } = message;
      const sentAt = this.timeOf(message.sentAt);
      if (sender === 'user') this.tellStored();
      const body = sender === 'user' ? message.body : this.nextAnswer();
      const stored = addMessage(chatId, turnId, { ...message, body, sentAt });
      this.newestId = stored.id;
      return stored;
    };
    this.backend = backend;
    this.dressOwedAnswers(database);
  }

  /** At once: what has been stored is answered at the next start. */
  restart(): Promise<void> {
    const { backend } = this;
    if (backend) {
      this.backend = null;
      this.starting = backend.close().then(() => this.start());
    }
    return this.starting;
  }

  restartAfterNextLine(onRestart: () => void): void {
    this.onStored = () => {
      onRestart();
      void this.restart();
    };
  }

  started(): Promise<void> {
    return this.starting;
  }

  calm(): void {
    this.onStored = null;
    this.deps.realtime.setFaults({ answerDelayMs: 0 });
  }

  /** What a browser holds in which this account is signed in and has seen all introductions. */
  signedIn(account: SampleAccountId, url: string) {
    if (!this.backend) throw new Error('The backend is down.');
    silencePrompts(this.backend, sampleUser(this.deps, account));
    return signedInState({ ...this.backend, url }, account);
  }

  /** The texts of a conversation, oldest first. */
  storedTexts(account: SampleAccountId, slug: string): string[] {
    const conversation = conversationWith(this.deps, sampleUser(this.deps, account), slug);
    if (!conversation) return [];
    return this.deps.chats
      .messages(conversation.chat.id, 1000)
      .map(({ body }) => body.content ?? '')
      .reverse();
  }

  async close(): Promise<void> {
    await this.starting;
    await this.backend?.close();
  }

  /** A backend that starts answers at once what the one before it was asked. */
  private dressOwedAnswers(database: Backend['deps']['database']): void {
    const added = database
      .prepare<[number], { id: number; sentAt: string }>(
        'SELECT id, sent_at AS sentAt FROM chat_messages WHERE id > ? ORDER BY id',
      )
      .all(this.newestId);
    const change = database.prepare('UPDATE chat_messages SET sent_at = ?, body = ? WHERE id = ?');
    for (const { id, sentAt } of added) {
      change.run(this.timeOf(sentAt), JSON.stringify(this.nextAnswer()), id);
      this.newestId = id;
    }
  }

  /** By the page's clock. */
  private timeOf(sentAt: string): string {
    return new Date(Date.parse(sentAt) + this.aheadMs).toISOString();
  }

  private nextAnswer(): { content: string } {
    this.answers += 1;
    return { content: `answer ${this.answers}.` };
  }

  private tellStored(): void {
    const tell = this.onStored;
    this.onStored = null;
    tell?.();
  }
}
