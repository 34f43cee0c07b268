/*
 * Takes a raw frame from the realtime connection and spreads the answer in it over the app. After
 * validation it raises the unread count, updates the chat list and emits the event for continued
 * chats. Then it picks at most one notice: a system notification if the app is not active,
 * otherwise a banner, unless the screen on top already shows the answer.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';
import { MAIN_TAB_SCREENS, ROOT_STACK_SCREENS } from '@/config/routeNames';
import { botSlugOf } from '@/navigation/botSlugOf';
import { navigationRef } from '@/navigation/navigationRef';
import { useNotificationBannerStore } from '@/notifications/bannerStore';
import { displayMessagingStyleNotification } from '@/notifications/chatNotification';
import { logger } from '@/platform/diagnostics/logger';
import { appState } from '@/platform/lifecycle/appState';
import { emitContinueChatUpdatedEvent } from '@/services/appEvents';
import { activeChatTracker } from '@/services/chat/activeChats';
import { listedSlugOf, useChatListStore } from '@/services/chat/chatListStore';
import { messageForAssetType } from '@/services/chat/messagePreview';
import { asRecord } from '@/values/records';
import { type AnswerMessage, readChatAnswer } from './chatAnswerSchema';

/** Shows an answer everywhere but in its own chat: in the lists, and as a notice to the user. */
export function handleGlobalResponse(payload: unknown): void {
  logger.log('chatlist:globalresponse', payload);
  // The payload may be anything, even null; asRecord makes it possible to take fields from it, and
  // the schema then judges the data.
  const { success, data } = asRecord(payload);
  const answer = readChatAnswer(data);
  if (success !== true || !answer) return;
  const { slug, messages } = answer;
  const [first] = messages;
  // Preview and date come from the first message, so an answer with an empty list has nothing to
  // show.
  if (!slug || !first) return;

  const isAppActive = appState.current === 'active';
  // A chat that is open in an inactive app does not count as seen, so its answer goes on to the
  // lists and the notification.
  if (isAppActive && activeChatTracker.isActive(slug)) return;

  const lastMessage = previewOf(first);
  // With || an empty name also gives way to the other one, and later to the slug.
  const name = answer.bot_name || answer.name;
  const avatar = answer.bot_avatar || answer.avatar;

  // The count comes first: a chat that is new to the list enters it with its messages unread.
  const chatList = useChatListStore.getState();
  const listedSlug = listedSlugOf({ id: answer.bot_id, slug });
  chatList.incrementUnreadCount(listedSlug, messages.length);
  // Without a bot ID the slug stands in, so the entry still has an ID of its own.
  chatList.updateChatList({
    id: answer.bot_id ?? slug,
    name: name || slug,
    slug,
    avatar: avatar || undefined,
    last_updated: first.timestamp,
    last_message: lastMessage,
    language: answer.language ?? [],
  });
  emitContinueChatUpdatedEvent({
    botId: answer.bot_id,
    botName: name || '',
    botSlug: slug,
    botAvatar: avatar || null,
    lastMessage,
    progressPercentage: answer.progress_percentage,
  });

  if (!isAppActive) {
    notify(slug, name || slug, avatar || '', messages);
  } else if (!isShownAnyway(slug)) {
    // The banner prefers name and avatar over bot_name and bot_avatar, the reverse of the list. A
    // missing bot ID becomes 0 here.
    useNotificationBannerStore.getState().show({
      slug,
      botId: answer.bot_id ?? 0,
      botName: answer.name || answer.bot_name || slug,
      botAvatar: answer.avatar || answer.bot_avatar || '',
      lastMessage,
    });
  }
}

/**
 * The type of the first asset decides before the text does: 'Look up!' with an image gives '📷
 * Image'. With neither, the preview is empty.
 */
function previewOf({ content, assets }: AnswerMessage): string {
  const mediaType = assets?.[0]?.type;
  return mediaType ? messageForAssetType(mediaType) : (content ?? '');
}

function notify(
  slug: string,
  name: string,
  avatar: string,
  messages: readonly AnswerMessage[],
): void {
  const uri = `app://mirelo/chat/${slug}`;
  // Times are converted to milliseconds, whether they came as text or as a number; a message
  // without one gets the present moment.
  displayMessagingStyleNotification(
    {
      sender_name: name,
      sender_avatar: avatar,
      sender_identifier: slug,
      messages: messages.map(({ content, timestamp }) => ({
        text: content ?? '',
        timestamp: timestamp ? new Date(timestamp).getTime() : Date.now(),
      })),
    },
    { uri, sender_identifier: slug },
  ).catch((error) => logger.error('[AuthNavigator] Failed to show background notification', error));
}

/** The user is in that chat, or looks at the list of chats. */
function isShownAnyway(slug: string): boolean {
  // Before navigation is ready no screen is known, the result is false, and the banner is shown.
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const route = root?.routes.at(-1);
  if (route?.name === ROOT_STACK_SCREENS.MESSAGE) return botSlugOf(route.params) === slug;
  return (
    route?.name === ROOT_STACK_SCREENS.MAIN && shownTab(route.state) === MAIN_TAB_SCREENS.CHATS
  );
}

function shownTab(tabs: NavigationState | PartialState<NavigationState> | undefined) {
  // A partial state may lack its index, which then means the first tab. Without any tab state the
  // result is undefined, which matches no tab.
  return tabs?.routes[tabs.index ?? 0]?.name;
}
