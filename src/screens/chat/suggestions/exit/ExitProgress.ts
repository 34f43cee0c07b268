import type { MessageListRef } from '@/screens/chat/list/messageListProps';
import { useStorySuggestionsStore } from '@/screens/chat/replies/storySuggestionsStore';
import { DismissFollow } from './DismissFollow';

/** What both kinds of exit share: where the list stands, and whether the chat must wait. */
export class ExitProgress {
  private offset = 0;
  isRunning = false;
  readonly dismissFollow = new DismissFollow(() => this.scrollTo(0, true));

  constructor(
    private readonly list: MessageListRef,
    private readonly isNearBottom: () => boolean,
  ) {}

  /** Of a reader further up; 0 at the newest message. */
  get offsetToKeep(): number {
    return this.isNearBottom() ? 0 : this.offset;
  }

  noteOffset(offset: number): void {
    this.offset = offset;
  }

  scrollTo(offset: number, animated: boolean): void {
    this.list.current?.scrollToOffset({ offset, animated });
  }

  /** Of the whole group. */
  beginFull(): void {
    const { dismissed } = useStorySuggestionsStore.getState();
    this.dismissFollow.begin(dismissed && this.isNearBottom());
    this.begin();
  }

  begin(): void {
    this.isRunning = true;
    useStorySuggestionsStore.getState().setExiting(true);
  }

  end(): void {
    if (!this.isRunning) return;
    this.isRunning = false;
    useStorySuggestionsStore.getState().setExiting(false);
    this.dismissFollow.complete();
  }
}
