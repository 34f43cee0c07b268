/*
 * Passes on what happens in one chat to the rest of the app: the chat list store, event listeners,
 * analytics and toasts. announceBatch does so for the user's lines and announceFrame for the bot's
 * answer, and both use listChat and updateContinueChat, so that the two places show the same
 * newest message. Without a bot id, neither emits an event about continuing the chat.
 */
import * as v from 'valibot';
import { playNotificationSound } from '@/notifications/notificationSound';
import { serverTime } from '@/platform/lifecycle/serverTime';
import type { ChatContext } from '@/screens/chat/ChatContext';
import type { ChallengeUpdate } from '@/screens/chat/challenge/challengeRecord';
import { useChatToastStore } from '@/screens/chat/chatToastStore';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import {
  type ChatToastPayload,
  emitChallengeProgressUpdatedEvent,
  emitContinueChatUpdatedEvent,
  emitToastEvent,
} from '@/services/appEvents';
import { listedSlugOf, useChatListStore } from '@/services/chat/chatListStore';
import { buildLastMessage } from '@/services/chat/messagePreview';
import { orMissing } from '@/values/lenient';
import { withoutAbsent } from '@/values/records';
import type { AnswerFrame } from './answerFrame';

const number = orMissing(v.number());

/**
 * An answer need not carry any of these, so the code that reads them allows for undefined.
 */
const progressSchema = v.object({
  challenge_message_count: number,
  challenge_message_threshold: number,
  challenge_status: orMissing(v.picklist(['active', 'completed', 'failed'])),
  current_score: number,
  max_score: number,
  progress_percentage: number,
});

/**
 * Translates a step's outcome into its analytics event and into the status word that
 * progressSchema knows: 'won' becomes 'completed'.
 */
const OUTCOMES = {
  won: { event: ANALYTICS_EVENTS.CHALLENGE_WON, status: 'completed' },
  failed: { event: ANALYTICS_EVENTS.CHALLENGE_FAILED, status: 'failed' },
} as const;

/** Moves the chat to the top of the Chats tab. Without a time, the message is of now. */
export function listChat(
  { bot, botId, slug }: ChatContext,
  newest: { last_message: string; last_updated?: string },
): void {
  // A chat without a bot id is listed under its slug.
  useChatListStore.getState().updateChatList({
    id: botId ?? slug,
    slug,
    name: bot.name ?? '',
    avatar: bot.avatar ?? null,
    last_message: newest.last_message,
    last_updated: newest.last_updated ?? new Date(serverTime()).toISOString(),
  });
}

/** Tells the rest of the app of lines that have left. */
export function announceBatch(chat: ChatContext, texts: readonly string[]): void {
  const { botId } = chat;
  if (!botId) return;
  // The newest line is last, and it is the one that the list previews. An empty batch gives an
  // empty preview.
  const lastMessage = texts.at(-1) ?? '';
  listChat(chat, { last_message: lastMessage });
  updateContinueChat(chat, lastMessage);
  // Counts by line and not by batch: three texts make three increments.
  for (const _text of texts) useChatListStore.getState().incrementTotalMessages(botId);
}

/** Tells the rest of the app of what the bot has said. */
export function announceFrame(chat: ChatContext, frame: AnswerFrame, step: ChallengeUpdate): void {
  const { botId, slug } = chat;
  const chatList = useChatListStore.getState();
  const outcome = step.outcome && OUTCOMES[step.outcome];
  if (outcome) {
    const { score = 0, maxScore = 0 } = step;
    trackEvent(outcome.event, { bot_id: botId, score, max_score: maxScore });
  }

  const lastMessage = buildLastMessage(frame.messages.at(-1) ?? {});
  // The preview comes from the frame's last message, but the time from its first. Without messages
  // there is no time, and listChat takes the present.
  listChat(chat, { last_message: lastMessage, last_updated: frame.messages[0]?.timestamp });
  // A chat that is open but not in front keeps its unread count.
  if (chat.isFocused) chatList.clearUnreadCount(listedSlugOf({ id: botId, slug }));
  if (!botId) return;

  const progress = v.parse(progressSchema, frame.data);
  // The step's own percentage wins over the frame's, even when it is 0, because ?? passes over
  // only null and undefined.
  updateContinueChat(chat, lastMessage, step.progressPercentage ?? progress.progress_percentage);
  // A count of 0 is progress too, hence the comparison with undefined. With neither a count nor an
  // outcome, no event goes out.
  if (outcome || progress.challenge_message_count !== undefined) {
    // The frame's status comes first. If it has none and the step was won, this gives 'completed'.
    // It stands after the spread below so that it replaces the missing value.
    const challenge_status = progress.challenge_status ?? outcome?.status;
    emitChallengeProgressUpdatedEvent(
      withoutAbsent({ botId, botSlug: slug, ...progress, challenge_status }),
    );
  }
  // A step without a change leaves an earlier delta in place; the user's next line clears it.
  if (step.scoreDelta !== 0) chatList.setScoreDelta(botId, step.scoreDelta);
}

/**
 * Tells the user what has failed: above the messages while they look at the chat, so that the row
 * which it is about stays in sight, and else wherever they are.
 */
export function tellOfFailure(chat: ChatContext, text: string, elsewhere = text): void {
  if (chat.isFocused) useChatToastStore.getState().show({ text });
  else emitToastEvent({ message: elsewhere });
}

export function showServerToast({ text, text_color, bg_color }: ChatToastPayload): void {
  // Without a text there is neither a toast nor a sound.
  if (!text) return;
  useChatToastStore.getState().show({ text, textColor: text_color, bgColor: bg_color });
  playNotificationSound();
}

/**
 * announceBatch gives no percentage, and the event then carries undefined.
 */
function updateContinueChat(
  { bot, botId, slug }: ChatContext,
  lastMessage: string,
  progressPercentage?: number,
): void {
  emitContinueChatUpdatedEvent({
    botId,
    botName: bot.name ?? '',
    botSlug: slug,
    botAvatar: bot.avatar ?? null,
    lastMessage,
    progressPercentage,
  });
}
