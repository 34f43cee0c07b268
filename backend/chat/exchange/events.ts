/* What the backend sends over the socket for a chat. */
import { randomUUID } from 'node:crypto';
import { mediaUrl } from '../../http/caller';
import { withNames } from '../answering/answer';
import { challengeAt, goesOn, isPlaying, progressAt, suggestionsAt } from '../answering/standing';
import type { ChatState } from '../answering/state';
import type { Conversation } from '../Conversation';
import type { StoredMessage, Turn } from '../chatStore';
import { previewOf } from '../wire';

/** Names the chat: without a slug the app would take it for the answer of another. */
export const failedFrame = (data: object, status: number, message: string) => ({
  success: false,
  status_code: status,
  error_message: message,
  data: { ...data, messages: [], n_messages: 0 },
});

export const emptyFrame = (data: object) => ({
  success: true,
  data: { ...data, messages: [], n_messages: 0 },
});

/** For who still has the chat with a bot open that was deleted or made private meanwhile. */
export const unavailableFrame = (slug: string) => ({
  success: true,
  data: {
    slug,
    n_messages: 1,
    messages: [
      {
        message_id: `unavailable-${randomUUID()}`,
        sender_type: 'system',
        content: 'This story is no longer available, so nobody can answer you here.',
        timestamp: new Date().toISOString(),
      },
    ],
  },
});

/** What every frame of an answer carries. */
export function standingOf({ script }: Conversation, { input }: Turn, state: ChatState) {
  const { page } = script;
  const hasUserMessage = input?.kind === 'lines' || input?.kind === 'voice';
  const isPlay = isPlaying(state);
  return {
    show_continue: goesOn(script, state) && isPlay,
    show_regenerate:
      page.regenerate_message_enabled === true &&
      script.type !== 'challenger' &&
      isPlay &&
      input?.kind !== 'unasked',
    // The app deletes back to the user's last message, which may lie many continued turns away.
    show_delete: page.delete_message_enabled === true && hasUserMessage,
    show_read_aloud: page.read_aloud_enabled === true,
    progress_percentage: progressAt(script, state),
    ...challengeAt(script, state),
  };
}

/** For the lists and banners of an app in which this chat is not open. */
export function globalResponse(
  { bot, script }: Conversation,
  messages: readonly StoredMessage[],
  state: ChatState,
  origin: string,
) {
  return {
    success: true,
    data: {
      slug: bot.slug,
      bot_id: bot.id,
      bot_name: bot.name,
      bot_avatar: mediaUrl(origin, bot.avatar),
      progress_percentage: progressAt(script, state),
      messages: messages
        .filter(({ sender }) => sender === 'bot')
        .map(({ id, body, sentAt }) => ({
          message_id: String(id),
          content: previewOf(body),
          timestamp: sentAt,
        })),
    },
  };
}

export function ratingRequest({ bot, script }: Conversation) {
  const texts = script.type === 'story' ? script.rating : {};
  return {
    event: 'event:episode_rating_popup',
    payload: { ...texts, bot_id: bot.id, event_name: 'episode_end' },
  };
}

/** Chips know only texts; the inline layouts take texts or cards. */
export function suggestionsOf(
  { script, chat, names, lastMessage }: Conversation,
  read: typeof suggestionsAt = suggestionsAt,
) {
  const suggestions = read(script, chat.state);
  const layout = script.page.reply_generation_layout;
  const showsChips = layout ? layout === 'bottom' : script.type === 'challenger';
  const cards = suggestions.map((suggestion, index) => {
    const { title, body } =
      typeof suggestion === 'string' ? { title: '', body: suggestion } : suggestion;
    return { id: `${lastMessage?.id}-${index}`, title, body: withNames(body, names) };
  });
  const message_id = lastMessage && String(lastMessage.id);
  return showsChips || suggestions.every((suggestion) => typeof suggestion === 'string')
    ? { replies: cards.map(({ body }) => body), message_id }
    : { suggestions: cards, message_id };
}
