/*
 * Turns chat actions into backend requests. A call builds a query string or a JSON body, lets
 * `botPath` fill in the slug where the endpoint has one, and hands both to `apiFetch`. The pending
 * answer then goes through `logged`; reading the history, reading the scenes and changing the
 * scene add `reported` around that, so their failures reach crash reporting as well. Nothing is
 * kept between calls.
 */
import { apiFetch } from './apiFetch';
import { API_ENDPOINTS, botPath } from './endpoints';
import { formQuery, logged, postJson, reported } from './requestParts';

export async function getChatList(page?: number): Promise<unknown> {
  // Compared with `undefined` instead of tested for truth, so a page 0 would still be sent.
  const query = page === undefined ? '' : `?page=${page}`;
  return logged('chat list', apiFetch(API_ENDPOINTS.CHAT_LIST + query));
}

export async function searchChatList(text: string): Promise<unknown> {
  // Encoded so that the text stays one parameter: "a&b c" gives `?q=a%26b%20c`. An empty text
  // still sends `?q=`.
  const query = `?q=${encodeURIComponent(text)}`;
  return logged('chat list search', apiFetch(API_ENDPOINTS.CHAT_LIST + query));
}

/** Where the user came from (`source`, `deeplink`) only goes out with the first page. */
export async function getChatHistory(
  slug: string,
  sceneId?: string | number | null,
  page = 1,
  pageSize = 20,
  source?: string | null,
  deeplink?: string | null,
  installSource?: string | null,
): Promise<unknown> {
  // An empty `source` becomes `undefined`, which `formQuery` drops. `install_source` only goes
  // along with a deeplink: a deeplink "x" without an install source adds
  // `deeplink=x&install_source=deeplink`.
  const origin =
    page === 1
      ? {
          source: source || undefined,
          ...(deeplink && { deeplink, install_source: installSource || 'deeplink' }),
        }
      : {};
  // With the defaults and no scene or origin this is `?page=1&page_size=20`. A scene id of 0 or ''
  // counts as no scene.
  const query = formQuery({
    page,
    page_size: pageSize,
    scene_id: sceneId || undefined,
    ...origin,
  });
  // `botPath` throws for a slug such as '' or '..'. In an async function that is a rejection,
  // raised before the request starts and outside `logged` and `reported`.
  const path = botPath(API_ENDPOINTS.CHAT_HISTORY, slug);
  return reported(logged('chat history', apiFetch(path + query)));
}

export async function getBotScenes(slug: string, requireBotDoc?: boolean): Promise<unknown> {
  // `false` and `undefined` both leave the parameter out; an explicit `False` is not sent.
  const query = requireBotDoc ? '?require_bot_doc=True' : '';
  const path = botPath(API_ENDPOINTS.BOT_SCENES, slug);
  return reported(logged('bot scenes', apiFetch(path + query)));
}

/**
 * Posts to the same path that `getChatHistory` reads, so the method and the `action` field are
 * what set the two apart.
 */
export async function updateNewScene(slug: string, sceneId: string | number): Promise<unknown> {
  const request = postJson({ scene_id: sceneId, action: 'change_scene' });
  const path = botPath(API_ENDPOINTS.CHAT_HISTORY, slug);
  return reported(logged('update new scene', apiFetch(path, request)));
}

export async function reportBot(
  slug: string,
  reportText: string,
  messageId?: string | number | null,
): Promise<unknown> {
  // `message_id` stays in the body without a message, as an empty string, because `JSON.stringify`
  // would drop an `undefined`. An id of 0 becomes '' too.
  const request = postJson({ report_text: reportText, message_id: messageId || '' });
  return logged('report bot', apiFetch(botPath(API_ENDPOINTS.REPORT_BOT, slug), request));
}

export async function ratingBot(
  slug: string,
  rating: number,
  selectedChip: unknown,
  message: string,
  event = 'generic',
): Promise<unknown> {
  // A `selectedChip` of `undefined` disappears from the JSON, while `null` is sent as `null`.
  const request = postJson({ rating, selected_chip: selectedChip, message, event });
  return logged('rate bot', apiFetch(botPath(API_ENDPOINTS.RATING_BOT, slug), request));
}

/** Empties the chat; with `isDelete` it also leaves the chat list. */
export async function clearChat(slug: string, isDelete = false): Promise<unknown> {
  // The flag goes out in both cases, so a plain clearing says `false` explicitly.
  const request = postJson({ is_delete: isDelete });
  return logged('clear chat', apiFetch(botPath(API_ENDPOINTS.CLEAR_CHAT, slug), request));
}

export async function deleteTurn(
  slug: string,
  messageIds: readonly (string | number)[],
): Promise<unknown> {
  // Ids keep their type and order: `[7, "8"]` is sent as just that, and an empty list is sent too.
  const request = postJson({ message_ids: messageIds });
  return logged('delete turn', apiFetch(botPath(API_ENDPOINTS.DELETE_TURN, slug), request));
}

export async function getMessageHistoryList(page = 1, pageSize = 20): Promise<unknown> {
  const query = formQuery({ page, page_size: pageSize });
  return logged('message history', apiFetch(API_ENDPOINTS.MESSAGE_HISTORY + query));
}

export async function getMessageHistoryDate(
  date: string,
  page = 1,
  pageSize = 20,
): Promise<unknown> {
  // Differs from `getMessageHistoryList` only by `date`, which is form-encoded but not checked for
  // its format.
  const query = formQuery({ date, page, page_size: pageSize });
  return logged('message history of a day', apiFetch(API_ENDPOINTS.MESSAGE_HISTORY + query));
}
