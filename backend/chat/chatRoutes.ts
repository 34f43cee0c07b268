/*
 * Answers the app's plain HTTP calls about chats: reading a conversation, changing its scene,
 * clearing it, deleting its last turn, listing chats and uploading media. A slug becomes a
 * `Conversation` through one shared lookup, which throws the refusal itself, so the handlers need
 * no check of their own. Reading the first page also opens the chat and may count a play, while
 * older pages are just read. Handlers for the conversation path depend on the one registered
 * before them, which checks the user and answers for withdrawn bots.
 */
import { type Context, Hono } from 'hono';
import * as v from 'valibot';
import { closedBotIn, shownTo } from '../bots/bot';
import { UNAVAILABLE_DOCS } from '../content/samples/unlisted';
import type { BackendDeps, SignedIn } from '../deps';
import { mediaUrl, originOf } from '../http/caller';
import { ApiError, invalidParameter, readForm, readJsonObject } from '../http/errors';
import { readCount, readPage } from '../http/paging';
import { STORED_FILES_PATH } from '../storage/fileStore';
import { playGuideFlags } from '../studio/playGuide';
import { createStoryStore } from '../studio/storyStore';
import { Conversation, conversationWith } from './Conversation';
import { type ChatSummary, chatSummariesOf } from './chatSummaries';
import { conversationPage, wireBotOf } from './conversationPage';
import type { Exchange } from './exchange/Exchange';
import { idSchema, readBody, sceneIdSchema } from './requests';

const CHATS_ON_A_PAGE = 12;
const MESSAGES_ON_A_PAGE = 20;
const MOST_MESSAGES_ON_A_PAGE = 100;
const CONVERSATION = '/v1.2/bots/:slug/conversation/';

export const unknownBot = (details?: Record<string, unknown>) =>
  new ApiError(400, 'INVALID_REQUEST', 'This character is not available.', details);

export function chatRoutes(deps: BackendDeps, exchange: Exchange): Hono {
  const { bots, chats, files, requireUser } = deps;
  const stories = createStoryStore(deps);
  const app = new Hono();

  function conversationOf(c: Context<SignedIn>): Conversation {
    const slug = c.req.param('slug') ?? '';
    const conversation = conversationWith(deps, c.get('user'), slug);
    if (conversation) return conversation;
    // Only who has chatted with a bot may learn that it is closed.
    const { userId } = c.get('user');
    const bot = knownBot(slug);
    const isKnown = bot && chats.find(userId, bot.id);
    // The slug is set last, so the caller gets back the one that was asked for, whatever `shownTo`
    // puts in its place.
    throw unknownBot(
      isKnown ? { bot: { ...wireBotOf(shownTo(userId, bot), originOf(c)), slug } } : {},
    );
  }

  const knownBot = (slug: string) => bots.bySlug(slug) ?? bots.byId(closedBotIn(slug) ?? 0);

  // Must stay ahead of the two handlers below: they have the same path and no `requireUser` of
  // their own, and rely on the user that is set here.
  app.on(['GET', 'POST'], CONVERSATION, requireUser, async (c, next) => {
    const bot = bots.bySlug(c.req.param('slug'));
    // Looked up by the bot's current slug, so a renamed bot is found under its old one too.
    const doc = bot && UNAVAILABLE_DOCS.get(bot.slug);
    if (!doc) return next();
    return c.json({ success: true, bot: wireBotOf(bot, originOf(c)), bot_unavailable_doc: doc });
  });

  app.get(CONVERSATION, (c: Context<SignedIn>) => {
    const conversation = conversationOf(c);
    // A bad page number throws here, before a play is counted or the chat opened.
    const { page, size } = readPage(c, MESSAGES_ON_A_PAGE, MOST_MESSAGES_ON_A_PAGE);
    if (page === 1) {
      const { user, bot } = conversation;
      // Has to be worked out before `open`, after which the chat exists and a first visit looks
      // like any other.
      const isPlay =
        bot.status !== 'draft' && bot.ownerId !== user.userId && !chats.find(user.userId, bot.id);
      if (isPlay) bots.count(bot.id, 'plays');
      conversation.open(c.req.query('scene_id'));
      exchange.suggestAfterPage(conversation);
    }
    return c.json({
      ...conversationPage(chats, conversation, { page, size, origin: originOf(c) }),
      ...playGuideFlags(stories.of(conversation.bot), conversation.script.drawn),
    });
  });

  app.post(CONVERSATION, async (c: Context<SignedIn>) => {
    const change = v.object({ action: v.literal('change_scene'), scene_id: sceneIdSchema });
    const { scene_id } = await readBody(c, change);
    const conversation = conversationOf(c);
    conversation.changeScene(scene_id);
    // `changeScene` does not report an unknown scene, so the result is compared with what was
    // asked for.
    if (conversation.chat.sceneId !== scene_id) throw invalidParameter('There is no such scene.');
    return c.json({ success: true });
  });

  /** Also for a bot that has been closed since: its chat must be able to leave the list. */
  app.post('/v1.1/bots/:slug/clear/', requireUser, async (c) => {
    const { is_delete } = await readBody(c, v.object({ is_delete: v.optional(v.boolean()) }));
    const user = c.get('user');
    const bot = knownBot(c.req.param('slug'));
    const chat = bot && chats.find(user.userId, bot.id);
    // Called for its refusal alone: an unknown bot throws, while an open one without a chat has
    // nothing to clear and succeeds. Otherwise `is_delete` decides whether the character forgets
    // as well.
    if (!chat) conversationOf(c);
    else if (is_delete) chats.empty(chat.id);
    else new Conversation(chats, user, bot).clear();
    return c.json({ success: true });
  });

  app.post('/v1/bots/:slug/delete-turn/', requireUser, async (c) => {
    // Malformed ids become an empty list, which `deleteTurn` refuses like any wrong choice, so
    // both get the same error.
    const ids = v.safeParse(v.array(idSchema), (await readJsonObject(c)).message_ids);
    const deleted = conversationOf(c).deleteTurn(ids.success ? ids.output : []);
    if (!deleted) {
      throw new ApiError(400, 'INVALID_MESSAGE_IDS', 'Only the last turn can be deleted.');
    }
    return c.json({ success: true, deleted_message_ids: deleted.map(String) });
  });

  app.get('/v1.2/users/chat-list/', requireUser, (c) => {
    const all = chatSummariesOf(deps, c.get('user').userId);
    const text = c.req.query('q')?.trim().toLowerCase();
    const page = readCount(c, 'page') ?? 1;
    // Page 2 ends at 24 and shows chats 12 to 23, counted from 0; of 13 chats that is one, with no
    // more to come. A search ignores pages and gives its matches together.
    const end = page * CHATS_ON_A_PAGE;
    const shown = text
      ? all.filter(({ bot }) => bot.name.toLowerCase().includes(text))
      : all.slice(end - CHATS_ON_A_PAGE, end);
    return c.json({
      success: true,
      items: shown.map((summary) => listItemOf(summary, originOf(c))),
      page: { has_more: !text && all.length > end, current_page: page },
    });
  });

  /** Voice messages, and the studio's pictures. */
  app.post('/v1/bots/upload-media-file/', requireUser, async (c) => {
    const { raw_file: file, file_type: type } = await readForm(c);
    // A missing field is undefined and a plain text field a string; neither has bytes to read.
    if (file === undefined || typeof file === 'string') throw invalidParameter('A file is needed.');
    const content = new Uint8Array(await file.arrayBuffer());
    const { key } = files.save(
      c.get('user').userId,
      type === 'image' ? 'picture' : 'sound',
      content,
    );
    // The app joins `cdn` and `s3_key` with a slash to get the address of the file.
    return c.json({ success: true, s3_key: key, cdn: mediaUrl(originOf(c), STORED_FILES_PATH) });
  });

  return app;
}

/**
 * `availability` follows from the type of the bot, not from anyone's presence: role_play is
 * online, the rest offline.
 */
function listItemOf({ bot, lastMessage, lastUpdated, hasNarration }: ChatSummary, origin: string) {
  return {
    id: bot.id,
    slug: bot.slug,
    name: bot.name,
    avatar: mediaUrl(origin, bot.avatar),
    last_message: lastMessage,
    last_updated: lastUpdated,
    availability: bot.type === 'role_play' ? 'online' : 'offline',
    show_audio_flow: hasNarration,
  };
}
