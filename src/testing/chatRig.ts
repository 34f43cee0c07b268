import type { RouteBot } from '@/navigation/routes';
import { appRuns } from '@/platform/lifecycle/appRuns';
import { Conversation } from '@/screens/chat/Conversation';
import { useChatToastStore } from '@/screens/chat/chatToastStore';
import { clearChatPrefetchCache } from '@/screens/chat/history/chatPrefetchCache';
import { resumeChat } from '@/screens/chat/resumeChat';
import { apiService } from '@/services/api/apiService';
import { AppEvents, appEventEmitter } from '@/services/appEvents';
import { useChatListStore } from '@/services/chat/chatListStore';
import { takeOverLines } from '@/services/chat/keptLines';
import type { ChatWireMessage } from '@/services/chat/wireMessage';
import { endKeptSession } from '@/services/keptWork';
import { queryClient } from '@/services/queryClient';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { useAuthStore } from '@/services/session/authStore';
import { socketClient } from '@/services/socket/socketClient';
import { SocketConnection } from './fakeSocketConnection';

type Fields = Record<string, unknown>;

export const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

/** The texts of a chat, from the top of the screen down. */
export const textsOf = ({ chat }: Conversation) => chat.messages.map(({ text }) => text).reverse();

export const rowOf = ({ chat }: Conversation, text: string) =>
  chat.messages.find((row) => row.text === text);

function signIn(uid: string): void {
  const user = { uid, name: '', email: '', createdAt: 0, lastActiveAt: 0 };
  useAuthStore.setState({ user, lastLoginAt: Date.now() });
}

/**
 * Conversations on a stopped clock, against a server that says only what the test makes it say.
 * The test file puts `fakeSocketConnection` under the socket client.
 */
export class ChatRig {
  readonly wire = SocketConnection.current;
  /** Every chat's messages, oldest first. */
  readonly stored = new Map<string, ChatWireMessage[]>();
  readonly emitted: { event: string; data: Fields }[] = [];
  /** What the user was told, in the chat or elsewhere. */
  readonly appToasts: string[] = [];
  readonly history = jest.spyOn(apiService, 'getChatHistory');
  readonly refresh = jest.spyOn(socketClient, 'refreshConnection');
  /** What every page carries beside its messages. */
  pageFields: Fields = {};
  private readonly opened: Conversation[] = [];
  private readonly toastListener = appEventEmitter.addListener(AppEvents.ToastShow, ({ message }) =>
    this.appToasts.push(message),
  );
  private readonly stopHearingChat = useChatToastStore.subscribe(
    ({ current }) => current && this.appToasts.push(current.text),
  );
  private lastId = 0;
  private lastTime = 0;
  /** How far the server's clock is ahead of the device's. */
  clockLeadMs = 0;
  /** By chat: the lines that the server has taken and not answered. */
  private readonly unanswered = new Map<string, ChatWireMessage[][]>();
  /** What leaves is lost, though the connection seems to stand. */
  isDeaf = false;

  constructor() {
    jest.useFakeTimers();
    this.history.mockImplementation(async (slug, _scene, page) => this.page(slug, page));
    this.refresh.mockImplementation(async (reason) => {
      await null;
      if (reason === 'auth_rejection') this.wire.connect();
    });
    this.wire.onEmit = (event, data) => {
      this.emitted.push({ event, data: data as Fields });
      if (event === 'chat:message' && !this.isDeaf) this.take(data as Fields);
    };
    signIn('asha');
    socketClient.beginAuthenticatedSession();
    this.wire.connect();
  }

  close(): void {
    endKeptSession();
    for (const { chat } of this.opened) chat.close();
    // A chat that was left lives on until its account leaves.
    invalidateAuthSessionEpoch();
    this.toastListener.remove();
    this.stopHearingChat();
    socketClient.handleLogout();
    useChatListStore.getState().reset();
    clearChatPrefetchCache();
    queryClient.clear();
    jest.restoreAllMocks();
    jest.clearAllTimers();
    jest.useRealTimers();
  }

  /** Signs out, and another user in, who has said nothing yet. */
  changeAccount(): void {
    for (const { chat } of this.opened.splice(0)) chat.close();
    this.endPage();
    endKeptSession();
    this.stored.clear();
    signIn('kabir');
    socketClient.beginAuthenticatedSession();
    this.wire.connect();
  }

  /** The page ends without a warning. The next one, not connected yet, knows only what was kept. */
  reload(): void {
    this.opened.length = 0;
    this.endPage();
    appRuns.current += '+';
    socketClient.beginAuthenticatedSession();
    takeOverLines(resumeChat);
  }

  private endPage(): void {
    invalidateAuthSessionEpoch();
    socketClient.handleLogout();
    this.wire.drop();
    clearChatPrefetchCache();
    queryClient.clear();
    useChatListStore.getState().reset();
  }

  /** Opens a screen, whose first page is then under way. */
  mount(slug = 'meera', bot: Partial<RouteBot> = {}): Conversation {
    const conversation = new Conversation({ slug, ...bot });
    this.opened.push(conversation);
    conversation.chat.open();
    conversation.chat.focus();
    return conversation;
  }

  async open(slug = 'meera', bot: Partial<RouteBot> = {}): Promise<Conversation> {
    const conversation = this.mount(slug, bot);
    await pass();
    return conversation;
  }

  /** Sends the lines as one batch, now. */
  say({ input }: Conversation, ...lines: string[]): void {
    for (const line of lines) input.handleSend(line);
    input.forceSendPendingMessages();
  }

  /** Writes messages into a chat's history. */
  store(slug: string, sender_type: string, ...contents: string[]): ChatWireMessage[] {
    const messages = contents.map((content) => {
      this.lastId += 1;
      this.lastTime = Math.max(this.lastTime + 1, Date.now() + this.clockLeadMs);
      const timestamp = new Date(this.lastTime).toISOString();
      return { message_id: `m${this.lastId}`, sender_type, content, timestamp };
    });
    this.stored.set(slug, [...(this.stored.get(slug) ?? []), ...messages]);
    return messages;
  }

  /** Stores what the bot says and sends it as one frame. */
  answer(contents: string[], { slug = 'meera', ...data }: { slug?: string } & Fields = {}): void {
    this.unanswered.get(slug)?.shift();
    const messages = this.store(slug, 'bot', ...contents);
    this.wire.deliver('chat:response', { success: true, data: { slug, messages, ...data } });
  }

  /** A refused token takes the oldest lines back that were not answered. */
  fail(status_code: number, slug = 'meera'): void {
    const failed = this.unanswered.get(slug)?.shift() ?? [];
    if (status_code === 401) {
      const kept = this.stored.get(slug)?.filter((message) => !failed.includes(message)) ?? [];
      this.stored.set(slug, kept);
    }
    this.wire.deliver('chat:response', { success: false, status_code, data: { slug } });
  }

  /** Refuses the token of a line that it has not taken. */
  refuse(slug = 'meera'): void {
    this.wire.deliver('chat:response', { success: false, status_code: 401, data: { slug } });
  }

  private take({ slug, user_messages: lines = [], s3_key }: Fields): void {
    const chat = String(slug);
    const messages = this.store(chat, 'user', ...(s3_key ? [''] : (lines as string[])));
    for (const message of messages) if (s3_key) message.modality = 'audio';
    if (messages.length === 0) return;
    this.unanswered.set(chat, [...(this.unanswered.get(chat) ?? []), messages]);
  }

  sent(event = 'chat:message'): Fields[] {
    return this.emitted.filter((emission) => emission.event === event).map(({ data }) => data);
  }

  page(slug: string, page = 1): Fields {
    const all = this.stored.get(slug) ?? [];
    const end = Math.max(all.length - (page - 1) * 20, 0);
    const messages = all.slice(Math.max(end - 20, 0), end);
    return { messages, has_more: end > 20, bot: { id: 7, slug, name: slug }, ...this.pageFields };
  }

  /** Reads the next page at once and answers with it when the result is called. */
  holdNextPage(): () => Promise<void> {
    let release = () => {};
    this.history.mockImplementationOnce((slug, _scene, page) => {
      const body = this.page(slug, page);
      return new Promise((resolve) => {
        release = () => resolve(body);
      });
    });
    return () => {
      release();
      return pass();
    };
  }
}
