/*
 * Checks how feed entries become reel items: the fallbacks for missing fields, and the profile
 * slug and chat link derived from the `uri`.
 */
import {
  chatLinkOf,
  DEFAULT_BOT,
  defaultPosterUrl,
  mapApiItemToReelItem,
  profileBotOf,
} from './reelItem';

test('an entry without anything is about the fallback character and leads to no chat', () => {
  const item = mapApiItemToReelItem({});
  expect(item).toMatchObject({ posterUrl: defaultPosterUrl, bot: DEFAULT_BOT });
  expect(chatLinkOf(item)).toBeNull();
});

test("the poster prefers the entry's picture, the avatar that of the metadata", () => {
  // The empty `sub_text` is kept as the description, since only a missing one is replaced.
  const metadata = { thumbnail_url: 'face', thumbnail: 'small', sub_text: '' };
  expect(mapApiItemToReelItem({ thumbnail_url: 'scene', metadata })).toMatchObject({
    posterUrl: 'scene',
    bot: { avatar: 'face', description: '' },
  });
  // A bare `thumbnail` serves as the poster but not as the avatar, which falls back to the
  // default.
  expect(mapApiItemToReelItem({ metadata: { thumbnail: 'small' } })).toMatchObject({
    posterUrl: 'small',
    bot: { avatar: DEFAULT_BOT.avatar },
  });
});

test.each([
  ['app://mirelo/chat/riya', 'app://mirelo/chat/riya?skipSceneCta=true'],
  ['app://mirelo/chat/riya?a=1', 'app://mirelo/chat/riya?a=1&skipSceneCta=true'],
])('%s leads to the profile by its bare slug, and to the chat with its query', (uri, link) => {
  // The item's own slug still holds the query, as in `riya?a=1`; `profileBotOf` cuts it off.
  const item = mapApiItemToReelItem({ uri });
  expect([profileBotOf(item).slug, chatLinkOf(item)]).toEqual(['riya', link]);
});
