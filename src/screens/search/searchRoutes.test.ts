/*
 * Checks which screen a picked result opens, for plain bots and challenges, inside and outside the
 * chat list.
 */
import type { HomeItem } from '@/services/home/homeFormat';
import { pickRoute } from './searchRoutes';

const CHAT = { name: 'Message', params: { bot: expect.anything(), entry_point: 'search' } };
const NARRATED = { ...CHAT, params: { ...CHAT.params, showKaraoke: true } };
const PROFILE = { name: 'BotProfile', params: { bot: expect.anything(), source: 'search' } };

// Each row overrides a base item that has a slug and narration switched on, so `{}` is a narrated
// bot. A null slug yields no route at all.
test.each<[HomeItem, boolean, object | null]>([
  [{}, false, NARRATED],
  [{}, true, CHAT],
  [{ show_audio_flow: null }, false, CHAT],
  [{ bot_type: 'challenger' }, false, PROFILE],
  [{ bot_type: 'challenger', challenge_status: 'failed' }, false, PROFILE],
  [{ bot_type: 'challenger', challenge_status: 'active' }, false, CHAT],
  [{ bot_type: 'challenger' }, true, CHAT],
  [{ slug: null }, false, null],
])('a narrated result %j, in the chat list: %s', (item, inChats, route) => {
  expect(pickRoute({ id: '7', slug: 'a', show_audio_flow: true, ...item }, inChats)).toEqual(route);
});
