import type { ChatContext } from '@/screens/chat/ChatContext';
import { removePlayButtons } from '@/screens/chat/messages/turns';
import type { ResponseCycles } from '@/screens/chat/replies/ResponseCycles';
import { chatSocket } from './chatSocket';

const MAX_STORY_FORWARD_COUNTER = 6;

/** Asks a story to go on without a word from the user. */
export class StoryForward {
  /** Requests that wait for a connection. */
  queued = 0;
  private counter = 0;

  constructor(
    private readonly chat: ChatContext,
    private readonly cycles: ResponseCycles,
  ) {}

  /** False: refused, and no callback will come. */
  ask(onSettled: (hasLeft: boolean) => void): boolean {
    const { chat } = this;
    chat.setMessages(removePlayButtons);
    this.counter = (this.counter % MAX_STORY_FORWARD_COUNTER) + 1;
    this.queued += 1;
    const isAccepted = chatSocket.sendMessageWhenConnected(
      {
        slug: chat.slug,
        scene_id: chat.bot.sceneId ?? '',
        user_messages: [],
        story_forward_counter: this.counter,
      },
      () => onSettled(true),
      () => onSettled(false),
    );
    if (isAccepted) this.cycles.armResponseCycle();
    else this.queued -= 1;
    return isAccepted;
  }
}
