/*
 * Checks which screen a card opens, by its type, its challenge status and its place in the chat
 * list, and what a profile route carries.
 */
import type { HomeItem } from '@/services/home/homeFormat';
import { viewAllRoute } from './viewAllRoute';

test.each<[HomeItem, boolean, string]>([
  [{ bot_type: 'challenger' }, true, 'Message'],
  [{ bot_type: 'challenger', challenge_status: 'active' }, false, 'Message'],
  [{ bot_type: 'challenger', challenge_status: 'completed' }, false, 'BotProfile'],
  [{ bot_type: 'story' }, true, 'BotProfile'],
])('%j, in the chat list: %s, opens %s', (item, inChats, name) => {
  // The rows leave out the slug, so one is added here for them all.
  expect(viewAllRoute({ slug: 'a', ...item }, 'top', inChats)?.name).toBe(name);
});

test('a profile is given only the media that the item has', () => {
  const item = { slug: 'a', images: null, video_url: 'clip.mp4', video_thumbnail: '' };
  // A strict comparison also rejects keys that are present but undefined.
  expect(viewAllRoute(item, 'top', false)?.params).toStrictEqual({
    bot: expect.objectContaining(item),
    source: 'top',
    video_url: 'clip.mp4',
  });
});
