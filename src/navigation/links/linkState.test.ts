/*
 * Pins down what a path or link can hand to a screen, and that an address written by the app leads
 * back to the same screen. Params are read from the focused route, so each expectation concerns
 * the screen in front, however deeply it is nested. The address tests go a full circle:
 * addressOfState writes, getStateFromAddress reads.
 */
import { findFocusedRoute } from '@react-navigation/native';
import { parseDeepLink } from '@/services/links/deepLink';
import { addressOfState } from './addressOfState';
import { getStateFromAddress, getStateFromPath } from './linkState';
import { pathRoutes } from './pathRoutes';
import { pushedRoute } from './pushedRoute';

const moon = { id: 0, name: '', slug: 'moon' };

function paramsAt(path: string) {
  const state = getStateFromPath(path);
  return state && findFocusedRoute(state)?.params;
}

// The first path spells "params" as %70arams, so names have to be judged after decoding. In the
// second, the repeated "screen" yields an array, which is dropped, and bot=x loses to the bot
// built from the slug.
test.each([
  ['chats?screen=/x&%70arams=a&state=b&initial=c&from=mail', { from: 'mail' }],
  ['scenes/moon?screen=a&screen=b&__proto__=a&__proto__=b&bot=x', { slug: 'moon', bot: moon }],
  ['/chat/moon', { slug: 'moon', bot: moon }],
  ['read/moon?toString=x&bot_link=a&share_text=b', { bot: { ...moon, avatar: null } }],
  ['user/a\ud83d😀', { uuid: 'a\ufffd😀' }],
])('the path %j gives its screen nothing that could do harm', (path, params) => {
  expect(paramsAt(path)).toEqual(params);
});

test('the other tables get no reserved names and no half characters either', () => {
  expect(parseDeepLink('app://mirelo/chat/a\udc00?valueOf=x&bot_link=y&name=z')).toMatchObject({
    slug: 'a\ufffd',
    queryParams: { name: 'z' },
  });
  // toEqual is strict here: neither valueOf nor bot_link may remain.
  expect(parseDeepLink('app://mirelo/chat/a?valueOf=x&bot_link=y').queryParams).toEqual({});
});

describe.each(['Message', 'BotProfile', 'Scenes'])('the address of %s', (name) => {
  const addressOf = (slug: string) =>
    addressOfState({ routes: [{ name, params: { bot: { slug } } }] });

  // The slug a%20b would come back as "a b" if it were decoded once too often.
  test.each(['a/b', 'a?b#c', 'a%20b', 'चाँद'])('leads back to the slug %s', (slug) => {
    const state = getStateFromAddress(location.origin + addressOf(slug));
    expect(state?.routes.at(-1)).toMatchObject({ name, params: { bot: { slug } } });
  });

  test('can be written for half a character', () => {
    // encodeURIComponent throws on a lone surrogate, so the half has to become U+FFFD first, whose
    // UTF-8 bytes are EF BF BD.
    expect(addressOf('\ud83d')).toMatch(/\/%EF%BF%BD$/);
  });
});

test.each<[string, object | undefined]>([
  ['SearchOverlay', undefined],
  ['BioEditor', undefined],
  ['DeleteAccount', undefined],
  ['StudioCreation', undefined],
  ['MessageHistoryDetail', { date: '2026-12-24' }],
  ['ViewAll', { sectionSlug: 'a/b', sectionLabel: 'Up to 100% & more?' }],
  ['ViewAll', { sectionSlug: 'top', sectionLabel: '' }],
])('%s stays after a reload, with %j, and no link opens it', (name, params) => {
  const address = addressOfState({ routes: [{ name, params }] });
  const state = getStateFromAddress(location.origin + address);
  expect(state && findFocusedRoute(state)).toEqual({ name, ...(params && { params }) });
  // The slice drops the leading slash. The same path fails as a link because only addresses
  // consult reloadedRoutes.
  expect(getStateFromPath(address.slice(1))).toBeUndefined();
});

test('without a home tab, a link to one of its top tabs lands on the first tab', () => {
  const userConfig = { nav_items: ['unknown', 'search', 'chats'] };
  const link = 'app://mirelo/tab/anime';
  // "unknown" is no tab and "home" is absent, so "search" is the first one usable.
  const pushed = pushedRoute(link, parseDeepLink(link), { userConfig, installSource: '' });
  expect(pushed?.params).toEqual({ screen: 'search' });
  expect(pathRoutes('tab/anime', userConfig)?.routes[0]?.state).toEqual({
    routes: [{ name: 'search' }],
  });
});
