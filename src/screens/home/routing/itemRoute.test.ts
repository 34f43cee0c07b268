/*
 * Checks the three decisions made about a pressed item or link: what it opens, what analytics
 * hears of it, and whether a link belongs to the app. They are pure functions, so the tests
 * compare results from tables without rendering or navigating.
 */
import { baseUrl } from '@/config/buildConfig';
import type { HomeItem, HomeWidgetType } from '@/services/home/homeFormat';
import { botItem } from '@/testing/homeFeed';
import { isAppLink, isStreaksLink } from './homeLinks';
import { itemClickParameters, resolveItemTarget } from './itemRoute';

const link = 'https://example.com/';
const narrated = { show_audio_flow: true };

// Each row gives the section type, the fields that vary the bot, and the expected target. The row
// with a null text expects no karaoke, since the mere presence of that field counts.
test.each<[HomeWidgetType, HomeItem, object | null]>([
  ['grid', narrated, { kind: 'chat', showKaraoke: true }],
  ['continue-chat-circular', narrated, { kind: 'chat' }],
  ['grid', { ...narrated, text: null }, { kind: 'chat' }],
  ['grid', { creator: { name: 'Asha' }, bot_type: 'challenger' }, { kind: 'reader' }],
  ['continue-chat', { bot_type: 'challenger', challenge_status: null }, { kind: 'profile' }],
  ['grid', { ...narrated, bot_type: 'challenger', challenge_status: 'failed' }, { kind: 'chat' }],
  [
    'grid',
    { link, open_external: true, creator: { name: 'Asha' } },
    { kind: 'link', link, openExternal: true },
  ],
  ['grid', { slug: '' }, null],
  ['dynamic-image-grid', {}, null],
  ['image-banner', { link, action: 'show' }, null],
  ['image-banner', { link, action: 'navigate' }, { kind: 'link', link, bot: undefined }],
])('in a %s, a bot with %j opens %j', (sectionType, fields, target) => {
  const item = botItem(1, fields);
  // Null stays null; other targets are expected to carry the bot, unless a row overrides it with
  // undefined, as the image banner does.
  expect(resolveItemTarget(item, { sectionType })).toEqual(target && { bot: item, ...target });
});

test('a press names the bot, a press on a picture only its link', () => {
  const context = { sectionSlug: 'all', tabSlug: 'trending' };
  const place = { screen_slug: 'home', section_slug: 'all', top_tab_slug: 'trending' };
  expect(itemClickParameters(botItem(1), { ...context, sectionType: 'grid' })).toEqual({
    ...place,
    widget_type: 'grid',
    bot_id: 1,
  });
  // The expected object has no bot_id, so the -1 must not be reported.
  expect(
    itemClickParameters({ id: -1, link }, { ...context, sectionType: 'image-banner' }),
  ).toEqual({ ...place, widget_type: 'image-banner', link });
});

// The host must match as a whole: neither an own domain at the start of a longer host nor one
// before an @ is enough. The backend's address counts only below /k/.
test.each([
  ['APP://mirelo/studio', true],
  ['https://Mirelo.com/k/chat/a', true],
  [`${baseUrl}/k/streaks`, true],
  [`${baseUrl}/about`, false],
  ['https://mirelo.com.example.org/k/chat/a', false],
  ['https://mirelo.com@example.org/', false],
  ['mailto:a@mirelo.com', false],
])('%s is a link into the app: %p', (address, isOwn) => {
  expect(isAppLink(address)).toBe(isOwn);
});

test('the streaks are known under each of their links', () => {
  // Case, a plural, a trailing slash and a query are accepted; a further path segment or another
  // ending is not.
  const paths = ['streak', 'Streaks/?from=banner', 'streaks/day', 'streaky'];
  expect(paths.map((path) => isStreaksLink(`app://mirelo/${path}`))).toEqual([
    true,
    true,
    false,
    false,
  ]);
});
