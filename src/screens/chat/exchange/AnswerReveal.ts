import { wait } from '@/platform/lifecycle/Timer';
import type { ChatRegenerate } from '@/screens/chat/actions/ChatRegenerate';
import type { ChatContext } from '@/screens/chat/ChatContext';
import type { ChallengeMode } from '@/screens/chat/challenge/ChallengeMode';
import type { ChatHistory } from '@/screens/chat/history/ChatHistory';
import { applyReadAloudButtons, withTurnButtonsOf } from '@/screens/chat/messages/turns';
import { withScoreDelta } from '@/screens/chat/messages/userRowChanges';
import type { ChatSuggestions } from '@/screens/chat/replies/ChatSuggestions';
import type { ResponseCycles } from '@/screens/chat/replies/ResponseCycles';
import { announceFrame, showServerToast } from './announce';
import { type AnswerFrame, buildBotMessage, buttonsOf } from './answerFrame';
import type { ShowFrame } from './waiting/waiting';

/** The controllers that an answer touches. */
export interface AnswerAudience {
  history: ChatHistory;
  cycles: ResponseCycles;
  suggestions: ChatSuggestions;
  challenge: ChallengeMode;
  regenerate: ChatRegenerate;
  /** Told just before a frame's first row shows, and of an answer that ends without any. */
  onResponseLanded(completed: boolean): void;
}

/** Puts the frames of an answer on the screen, message by message. */
export class AnswerReveal {
  private epoch = 0;

  constructor(
    private readonly chat: ChatContext,
    private readonly audience: AnswerAudience,
  ) {}

  /** Frames do not wait for each other: all that must agree between them is done before a delay. */
  async show({ frame, completed, settles, toast }: ShowFrame): Promise<void> {
    const { chat, audience, epoch } = this;
    audience.suggestions.withdraw();
    if (frame.isRegeneration) this.makeRoomForRegeneration(frame);

    const step = audience.challenge.updateFromResponse(frame.data);
    announceFrame(chat, frame, step);
    if (toast && chat.isFocused) showServerToast(toast);
    if (step.scoreDelta !== 0) {
      chat.setMessages((rows) => withScoreDelta(rows, step.scoreDelta, Date.now()));
    }
    if (frame.offers.showReadAloudButton) chat.setMessages(applyReadAloudButtons);

    const isSameConversation = audience.history.watchConversation();
    for (const [index, wire] of frame.messages.entries()) {
      if (wire.delay && wire.delay > 0) await wait(wire.delay);
      if (epoch !== this.epoch || !this.isWanted(frame)) return;
      if (index === 0) audience.onResponseLanded(completed);
      if (!isSameConversation()) break;
      const isLast = completed && index === frame.messages.length - 1;
      const row = buildBotMessage(wire, buttonsOf(wire, frame.offers, isLast));
      // A page that was quicker than the frame has brought the row, but not its buttons.
      chat.setMessages((rows) => withTurnButtonsOf(rows, row));
      audience.history.paging.addBotMessages([row]);
    }
    if (completed) this.finish(frame, settles);
  }

  /** Messages that wait for their delay never show. */
  endRunning(): void {
    this.epoch += 1;
  }

  /** A regeneration that has been given up shows no more. */
  isWanted({ isRegeneration }: AnswerFrame): boolean {
    return this.chat.isOpen && (!isRegeneration || this.audience.regenerate.isRunning);
  }

  private makeRoomForRegeneration({ deletedMessageIds }: AnswerFrame): void {
    const { regenerate, history } = this.audience;
    // The rest of an older regeneration may have come first.
    const isStale = this.chat.messages.some(({ id }) => deletedMessageIds.includes(id));
    if (isStale || (!regenerate.deletionsApplied && deletedMessageIds.length > 0)) {
      this.chat.setMessages((rows) => rows.filter(({ id }) => !deletedMessageIds.includes(id)));
      history.turnDeleted();
    }
    regenerate.deletionsApplied = true;
    regenerate.armRegenTimeout();
  }

  private finish({ isRegeneration }: AnswerFrame, settles: boolean): void {
    const { regenerate, cycles, suggestions } = this.audience;
    if (isRegeneration) regenerate.resetRegenState();
    // The end of the last cycle asks for smart replies by itself.
    else if (settles && cycles.isGenerating()) cycles.settleResponseCycle();
    else suggestions.askForSmartReplies();
  }
}
