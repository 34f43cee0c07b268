/*
 * Answers a press on a message: pauses it if it is being read, resumes or starts it if its audio
 * URL is known, and otherwise requests speech from the server and plays that. The busy id spans
 * the request and the start of playback, and the store shows it only while the chat has the focus.
 * Leaving the chat stops the sound but not a pending request, whose result still reaches the rows
 * if the chat is open.
 */
import { createStore } from 'zustand';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { useChatToastStore } from '@/screens/chat/chatToastStore';
import { chatSocket } from '@/screens/chat/exchange/chatSocket';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { playingReadAloudId, useAudioPlaybackStore } from '@/services/audio/audioPlaybackStore';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { playReadAloudFromStart, toggleReadAloudPlayback } from './readAloudPlayback';
import { isReadAloudRequestInFlight, startReadAloudRequest } from './readAloudRequest';
import {
  applyReadAloudResults,
  applyReadAloudUrl,
  getReadAloudResult,
  type ReadAloudResult,
  subscribeReadAloudResults,
} from './readAloudResults';

const audio = useAudioPlaybackStore.getState;

/** Plays a bot's message as speech, which the server makes at the first press. */
export class ReadAloud {
  /** The message that shows the spinner: until its sound has begun, and only while in front. */
  readonly store = createStore<{ synthesizingId: string | null }>(() => ({ synthesizingId: null }));
  /** The same, whether or not the chat is in front. */
  private busyId: string | null = null;
  /** Grows whenever the chat loses the focus, which takes back a start that is under way. */
  private playbackGeneration = 0;

  constructor(private readonly chat: ChatContext) {
    chat.whileFocused(() => {
      this.setBusy(this.busyId);
      return () => {
        // Raised before the stop, so that a start still waiting inside playReadAloudFromStart
        // finds its permission gone. Focus alone would not do: after a quick return isFocused is
        // true again, but the 0 that was copied no longer equals 1.
        this.playbackGeneration += 1;
        this.store.setState({ synthesizingId: null });
        this.stopReadAloud();
      };
    });
    chat.whileOpen(() => this.adoptResults());
  }

  readonly onReadAloudPress = (messageId: string): void => {
    const row = findReadAloudMessage(this.chat.messages, messageId);
    if (!row) return;
    const url = row.readAloudUrl || getReadAloudResult(this.chat.slug, messageId)?.audioUrl;
    if (playingReadAloudId(audio()) === messageId) void audio().pause();
    else if (url) void toggleReadAloudPlayback(messageId, url);
    else if (!this.isSynthesisBusy()) this.requestSynthesis(messageId);
  };

  /** Stops a voice message too. */
  readonly stopReadAloud = (): void => void audio().stop();

  private isSynthesisBusy(): boolean {
    // Both are needed: the request may belong to another chat, and it counts as finished when the
    // answer lands, while busyId stays set until playback has been started.
    return isReadAloudRequestInFlight() || this.busyId !== null;
  }

  private requestSynthesis(messageId: string): void {
    if (!chatSocket.isConnected()) {
      showFailure();
      return;
    }
    const botSlug = this.chat.slug;
    // Set before the request is made, because a failed send calls onFailed, which clears it,
    // before startReadAloudRequest returns.
    this.setBusy(messageId);
    const wasSent = startReadAloudRequest({
      botSlug,
      messageId,
      onSpoken: (result) => void this.playSynthesizedReadAloud(messageId, result),
      onFailed: () => {
        this.setBusy(null);
        if (this.chat.isFocused) showFailure();
      },
    });
    if (!wasSent) return;
    trackEvent(ANALYTICS_EVENTS.MESSAGE_READ_ALOUD_TAPPED, {
      bot_slug: botSlug,
      message_id: messageId,
    });
  }

  private async playSynthesizedReadAloud(id: string, result: ReadAloudResult): Promise<void> {
    // The generation is copied when the answer arrives, not at the press, so leaving and coming
    // back during the synthesis does not prevent playback.
    const { chat, playbackGeneration } = this;
    if (chat.isOpen) chat.setMessages((rows) => applyReadAloudUrl(rows, id, result));
    const mayPlay = () =>
      chat.isFocused && chat.account.isCurrent() && playbackGeneration === this.playbackGeneration;
    await playReadAloudFromStart(id, result.audioUrl, mayPlay);
    this.setBusy(null);
  }

  private setBusy(id: string | null): void {
    this.busyId = id;
    this.store.setState({ synthesizingId: this.chat.isFocused ? id : null });
  }

  /** Rows take the speech that any chat screen has had made for them. */
  private adoptResults(): () => void {
    const { chat } = this;
    const adopt = chat.account.guard(() =>
      chat.setMessages((rows) => applyReadAloudResults(rows, chat.slug)),
    );
    const stopResults = subscribeReadAloudResults(adopt);
    // Filling a row changes the messages and so runs this again; the second pass fills nothing,
    // keeps the same list and ends the cycle.
    const stopRows = chat.store.subscribe((now, before) => {
      if (now.messages !== before.messages) adopt();
    });
    adopt();
    return () => {
      stopResults();
      stopRows();
    };
  }
}

function findReadAloudMessage(rows: readonly ChatMessage[], id: string): ChatMessage | undefined {
  return rows.flatMap((row) => [row, ...(row.blockMessages ?? [])]).find((row) => row.id === id);
}

function showFailure(): void {
  useChatToastStore.getState().show({ text: 'Could not play audio. Try again.' });
}
