import type { ChatContext } from '@/screens/chat/ChatContext';
import type { ChatPaging } from '@/screens/chat/history/ChatPaging';
import { storedIdOf } from '@/screens/chat/history/pageJoins';
import { idsOf } from '@/screens/chat/messages/turns';
import { userRow } from '@/screens/chat/messages/userRow';
import {
  asNotSent,
  updateLocalUserMessageStatus,
  withStoredIds,
} from '@/screens/chat/messages/userRowChanges';
import { type ChatMessage, hasFailed, type MessageStatus } from '@/services/chat/chatMessage';
import { tellOfFailure } from './announce';
import type { PendingEntry } from './waiting/waiting';

/** The user's lines among the rows, from being written until a page of history has shown them. */
export class UserLines {
  constructor(
    private readonly chat: ChatContext,
    private readonly paging: ChatPaging,
  ) {}

  /** Some wait for a connection. */
  get areWaiting(): boolean {
    return this.unseen.some((row) => row.status === 'sent' && !hasFailed(row));
  }

  /** Some were not sent, and only the list has them. */
  get haveFailed(): boolean {
    return this.unseen.some(hasFailed);
  }

  /** What the server has of the rows that are held. */
  get knownIds(): ReadonlySet<string> {
    const known = this.paging.heldRows.filter(({ storedAs }) => storedAs !== null);
    return new Set(known.map(storedIdOf));
  }

  get heldIds(): ReadonlySet<string> {
    return new Set(idsOf(this.paging.heldRows));
  }

  setStatus(ids: readonly string[], status: MessageStatus): void {
    this.paging.changeRows((rows) => updateLocalUserMessageStatus(rows, ids, status));
  }

  /** Where the list lacks a line, because it reaches less far back, its copy stands for it. */
  nameStored(copies: ReadonlyMap<string, string>): void {
    const { heldIds } = this;
    const held = new Map([...copies].filter(([id]) => heldIds.has(id)));
    this.paging.changeRows((rows) => withStoredIds(rows, held));
  }

  /** Shows those again that a first page has taken for older ones. */
  bringBack(lines: readonly PendingEntry[], status: MessageStatus): void {
    const { heldIds } = this;
    const gone = lines.filter(({ id, text, row }) => (text || row) && !heldIds.has(id));
    const rows = gone
      .map(({ id, text, row }) => ({ ...(row ?? userRow(text)), id, status }))
      .reverse();
    if (rows.length > 0) this.chat.setMessages((others) => [...rows, ...others]);
  }

  /** Keeps their texts, and tells the user. */
  giveUp(lines: readonly PendingEntry[]): void {
    const { chat } = this;
    this.bringBack(lines, 'sent');
    this.paging.changeRows((others) => asNotSent(others, idsOf(lines)));
    const tell = (what: string) => `${what} not sent. Please try again.`;
    const { name } = chat.bot;
    tellOfFailure(chat, tell('Message'), tell(name ? `Message to ${name}` : 'Message'));
  }

  forget(): void {
    this.chat.setMessages((rows) => rows.filter(({ storedAs }) => storedAs !== null));
  }

  private get unseen(): readonly ChatMessage[] {
    return this.paging.heldRows.filter(({ storedAs }) => storedAs === null);
  }
}
