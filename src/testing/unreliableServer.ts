import { ApiError } from '@/services/api/ApiError';
import type { ChatWireMessage } from '@/services/chat/wireMessage';
import type { ChatRig } from './chatRig';

type Fields = Record<string, unknown>;
export type Roll = (bound: number) => number;

/** The same numbers for the same seed: whole, and below the bound. */
export function dice(seed: number): Roll {
  let state = seed * 7919;
  return (bound) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % bound;
  };
}

/**
 * Takes lines, answers them in order and keeps its frames while there is no connection, as the real
 * one does, over a network that loses whatever the test wishes.
 */
export class UnreliableServer {
  /** The network is gone, though the app does not know yet. */
  isSilent = false;
  refusals = 0;
  failsHistory = false;
  slowHistoryMs = 0;
  /** A line is read up to so much later, whatever has become of its connection by then. */
  slowLinesMs = 0;
  private owed: (() => void)[] = [];
  private mailbox: Fields[] = [];
  private answers = 0;
  /** Of the lines that left over this connection. */
  private lastArrival = 0;
  /** What is still on its way, the next to arrive first. */
  private late: { at: number; take(): void }[] = [];
  private nextArrival?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly rig: ChatRig,
    private readonly roll: Roll,
  ) {
    rig.wire.onEmit = (event, data) => this.hear(event, data as Fields);
    rig.refresh.mockImplementation(async (reason) => {
      await this.wait(roll(2) * 700);
      if (reason === 'auth_rejection') this.connect();
    });
    rig.history.mockImplementation(async (slug, _scene, page) => {
      if (this.failsHistory) throw new ApiError('Network request failed', 0);
      const body = rig.page(slug, page);
      await this.wait(this.slowHistoryMs);
      return body;
    });
  }

  connect(): void {
    this.isSilent = false;
    this.lastArrival = 0;
    this.rig.wire.connect();
    for (const frame of this.mailbox.splice(0)) this.deliver(frame);
  }

  /** What was stored stays, and is never answered. */
  restart(): void {
    this.rig.wire.drop();
    this.forget();
  }

  forget(): void {
    this.late = [];
    this.owed = [];
    this.mailbox = [];
  }

  /** The device is busy: its timers are late, and the server's are not. */
  holdDevice(ms: number): void {
    jest.setSystemTime(Date.now() + ms);
    this.takeArrived();
  }

  get isOwing(): boolean {
    return this.owed.length > 0;
  }

  /** Sends the next frame. */
  step(): void {
    this.owed.shift()?.();
  }

  private hear(event: string, data: Fields): void {
    const slug = String(data.slug);
    if (event === 'chat:regenerateMessage' && !this.isSilent) this.oweAnother(slug);
    if (event !== 'chat:message') return;
    const lines = (data.user_messages ?? []) as string[];
    // What a connection still carries gets through in order, long after it seemed dead.
    const delayMs = this.roll((this.isSilent ? 2000 : this.slowLinesMs) + 1);
    this.lastArrival = Math.max(this.lastArrival, Date.now() + delayMs);
    if (this.isSilent && this.roll(2) === 0) this.lastArrival = Number.POSITIVE_INFINITY;
    if (!Number.isFinite(this.lastArrival)) return;
    this.late.push({ at: this.lastArrival, take: () => this.take(slug, lines) });
    this.late.sort((a, b) => a.at - b.at);
    this.takeArrived();
  }

  private takeArrived(): void {
    clearTimeout(this.nextArrival);
    while (this.late[0] && this.late[0].at <= Date.now()) this.late.shift()?.take();
    const [next] = this.late;
    if (next) this.nextArrival = setTimeout(() => this.takeArrived(), next.at - Date.now());
  }

  private take(slug: string, lines: readonly string[]): void {
    if (this.refusals > 0 && lines.length > 0) {
      this.refusals -= 1;
      this.owed.push(() => this.send({ success: false, status_code: 401, data: { slug } }));
      return;
    }
    this.rig.store(slug, 'user', ...lines);
    this.oweAnswer(slug);
  }

  private oweAnswer(slug: string, about: Fields = {}, onFirst = () => about): void {
    const n_messages = 1 + this.roll(3);
    for (let part = 0; part < n_messages; part += 1) {
      this.owed.push(() => {
        const more = part === 0 ? onFirst() : about;
        this.answers += 1;
        const messages = this.rig.store(slug, 'bot', `answer ${this.answers}`);
        this.send({ success: true, data: { slug, n_messages, messages, ...more } });
      });
    }
  }

  /** Replaces the newest run of the bot's messages. */
  private oweAnother(slug: string): void {
    this.oweAnswer(slug, { is_regeneration: true }, () => {
      const all = this.rig.stored.get(slug) ?? [];
      const isUser = ({ sender_type }: ChatWireMessage) => sender_type === 'user';
      const end = all.findLastIndex(isUser) + 1;
      this.rig.stored.set(slug, all.slice(0, end));
      const deleted_message_ids = all.slice(end).map(({ message_id }) => message_id);
      return { is_regeneration: true, deleted_message_ids };
    });
  }

  private send(frame: Fields): void {
    if (this.rig.wire.isConnected) this.deliver(frame);
    else this.mailbox.push(frame);
  }

  private deliver(frame: Fields): void {
    if (!this.isSilent) this.rig.wire.deliver('chat:response', frame);
  }

  private wait(ms: number): Promise<void> {
    return new Promise((resolve) => (ms === 0 ? resolve() : setTimeout(resolve, ms)));
  }
}
