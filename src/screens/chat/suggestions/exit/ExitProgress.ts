import type { MessageListRef } from '@/screens/chat/list/messageListProps';
import { useStorySuggestionsStore } from '@/screens/chat/replies/storySuggestionsStore';
import { DismissFollow } from './DismissFollow';

/** What both kinds of exit share: where the list stands, and whether the chat must wait. */
export class ExitProgress {
  offset = 0;
  isRunning = false;
  readonly dismissFollow = new DismissFollow(() => this.scrollTo(0, true));

  constructor(private readonly list: MessageListRef) {}

  noteOffset(offset: number): void {
    this.offset = offset;
  }

  scrollTo(offset: number, animated: boolean): void {
    this.list.current?.scrollToOffset({ offset, animated });
  }

  /** Of the whole group. */
  beginFull(): void {
    this.dismissFollow.begin(useStorySuggestionsStore.getState().dismissed, this.offset);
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
