/*
 * Holds the separate tables that map links to screens against each other, so that a change in one
 * shows up beside the rest. Each path is run through the pushed route, the path rules, the gate
 * and the fallback, and the results are shortened to strings for comparison. Further tests cover
 * what the tables may differ in, such as the description of a character, and what they must share,
 * such as the choice of a tutorial film and the limit on length.
 */
import { baseUrl } from '@/config/buildConfig';
import { parseDeepLink } from '@/services/links/deepLink';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';
import { fallbackRoutes, isFallbackArmable } from './fallbackTarget';
import { gateRoute } from './gateRoute';
import { hasPathRoute, isOpenableLink } from './linkState';
import type { LinkRoute } from './linkTargets';
import { pathRoutes } from './pathRoutes';
import { pushedRoute } from './pushedRoute';

/**
 * Reels and search are left out on purpose of the rows below: pushed links to them land on home,
 * while the fallback, which gets no configuration, still names them.
 */
const userConfig: UserConfig = { nav_items: ['home', 'chats'] };
const context = { userConfig, installSource: 'google' };

/** One line for each table: routes from the bottom up, nested ones after a "/". */
function routesOf(path: string): Record<'pushed' | 'byPath' | 'atGate' | 'fallback', string> {
  const link = `app://mirelo/${path}`;
  const parsed = parseDeepLink(link);
  const pushed = pushedRoute(link, parsed, context);
  const gate = gateRoute(link, parsed);
  const byPath = pathRoutes(path, userConfig);
  // The fallback takes the parsed link together with its full text, from which the character's
  // deeplink is made.
  const fallback = fallbackRoutes({ ...parsed, deepLinkUrl: link });
  return {
    pushed: pushed
      ? nameOf(pushed.name, (pushed.params as { screen?: string })?.screen, pushed.homeTab)
      : '-',
    byPath: byPath ? namesOf(byPath.routes, byPath.homeTab) : hasPathRoute(link) ? 'kit' : '-',
    atGate: gate ? nameOf(gate.initialRoute, gate.forcedMainTabInitialRoute, gate.homeTab) : '-',
    fallback: namesOf(fallback.routes, fallback.homeTab),
  };
}

/**
 * Missing parts are filtered out: "Main", "home" and "anime" give "Main/home/#anime", while a
 * plain screen gives just its name.
 */
const nameOf = (name: string, nested?: string, homeTab?: string) =>
  [name, nested, homeTab && `#${homeTab}`].filter(Boolean).join('/');
/**
 * Only the first nested route is shown, and a space separates the stacked routes, so "Main
 * BotProfile" means that going back leads to the main tabs.
 */
const namesOf = (routes: readonly LinkRoute[], homeTab?: string) =>
  routes.map(({ name, state }) => nameOf(name, state?.routes[0]?.name, homeTab)).join(' ');

// "kit" marks paths that the rules leave to the configured patterns, and "-" means no answer. In
// "user?back=a/b" the slash belongs to the query, so "b" must not pass for a user's id. "chat/"
// has an empty slug and opens nothing, though the fallback still offers the main tabs.
test.each([
  //  path                pushed                     by path                                at gate            fallback
  ['chat/moon', 'Message', 'Message', 'Message', 'Message'],
  ['read/moon', 'Read', 'Read', 'Read', 'Read'],
  ['bot/moon', 'BotProfile', 'Main BotProfile', 'BotProfile', 'Main BotProfile'],
  ['tutorial/moon', 'TutorialVideo', 'TutorialVideo', 'TutorialVideo', 'Main'],
  ['user/u-1', 'CreatorProfile', 'Main CreatorProfile', 'CreatorProfile', 'Main CreatorProfile'],
  ['user?back=a/b', '-', '-', '-', 'Main'],
  ['studio/7', 'StudioCreation', 'Main StudioCreation', 'StudioCreation', 'Main StudioCreation'],
  ['studio', 'StudioCreation', '-', '-', 'Main StudioCreation'],
  ['explore-picks', 'ExplorePicks', 'ExplorePicks', 'ExplorePicks', 'ExplorePicks'],
  ['streaks', 'DailyStreaks', 'Main DailyStreaks', '-', 'Main DailyStreaks'],
  ['streak?a=b', 'DailyStreaks', 'Main DailyStreaks', '-', 'Main'],
  [
    'edit-profile',
    'ProfileStack/EditProfile',
    'ProfileStack/EditProfile',
    '-',
    'ProfileStack/EditProfile',
  ],
  [
    'profile/edit',
    'ProfileStack/EditProfile',
    'Main Profile ProfileStack/EditProfile',
    '-',
    'Main/profile',
  ],
  ['profile/other', 'Profile', '-', 'Main', 'Main/profile'],
  ['profile', 'Profile', 'Main Profile', 'Main', 'Main/profile'],
  ['tab/anime', 'Main/home/#anime', 'Main/home/#anime', 'Main/home/#anime', 'Main/home/#anime'],
  ['home', 'Main/home', '-', 'Main', 'Main/home'],
  ['chats', 'Main/chats', 'kit', 'Main', 'Main/chats'],
  ['reels', 'Main/home', 'kit', 'Main', 'Main/reels'],
  ['search', 'Main/home', 'kit', 'Main', 'Main/search'],
  ['scenes/moon', '-', 'kit', '-', 'Main'],
  ['faq', '-', 'kit', '-', 'Main'],
  ['chat/', '-', '-', '-', 'Main'],
  ['nonsense/moon', '-', '-', '-', 'Main'],
])('%s', (path, pushed, byPath, atGate, fallback) => {
  expect(routesOf(path)).toEqual({ pushed, byPath, atGate, fallback });
  // What the gate opens, the running app opens too, and what neither it nor a path knows is refused.
  if (atGate !== '-') expect(pushed).not.toBe('-');
  // "kit" counts as known here, so a link is refused only when both columns hold "-". The fallback
  // has no say, because it answers even for nonsense.
  expect(isOpenableLink(`app://mirelo/${path}`)).toBe(pushed !== '-' || byPath !== '-');
});

test('each table describes the character of a chat in its own way', () => {
  const path = 'chat/moon?source=notification&tone=so%20soft&name=Support&avatar=x';
  const link = `app://mirelo/${path}`;
  const parsed = parseDeepLink(link);
  // This much is common to every table: name and avatar from the query are gone, since only the
  // server may tell them, while "tone" stays.
  const bot = { id: 0, name: '', slug: 'moon', source: 'notification', tone: 'so%20soft' };
  // Only the source is cut from the link that the server gets; the name and avatar remain in its
  // text, although the bot ignores them.
  const deeplink = 'app://mirelo/chat/moon?tone=so%20soft&name=Support&avatar=x';
  const entry_point = 'notification';

  expect(pushedRoute(link, parsed, context)?.params).toEqual({
    bot: { ...bot, deeplink, install_source: 'google' },
    entry_point,
  });
  // The path rules decode the query, so "so%20soft" becomes "so soft"; the other tables pass it on
  // as written. They also add no deeplink.
  expect(pathRoutes(path, null)?.routes[0]?.params).toEqual({
    bot: { ...bot, tone: 'so soft', avatar: null },
    entry_point,
  });
  expect(gateRoute(link, parsed)?.initialParams).toEqual({
    bot: { ...bot, avatar: '', deeplink },
    entry_point,
  });
  // The fallback puts the slug in place of the avatar, where the gate has an empty text and the
  // path rules have null.
  expect(fallbackRoutes({ ...parsed, deepLinkUrl: link }).routes[0]?.params).toEqual({
    bot: { ...bot, avatar: 'moon', deeplink },
    entry_point,
  });
});

// Everything after the keyword is the slug, slashes included. "%E0%A4" is a cut-off UTF-8
// sequence, so it stays undecoded instead of throwing. A "slug" in the query overrides the one in
// the path, because createDeepLinkBot spreads the query after it.
test.each([
  ['chat/a/b', { slug: 'a/b' }],
  ['chat/x?k=%E0%A4&=y', { k: '%E0%A4' }],
  ['chat/x?slug=y', { slug: 'y' }],
  ['tutorial/x', { avatar: 'x' }],
])('the path %s gives a character with %j', (path, expected) => {
  expect(pathRoutes(path, null)?.routes[0]?.params).toMatchObject({ bot: expected });
});

/**
 * Built on baseUrl so that it counts as our own media in whichever build the tests run.
 */
const OWN_FILM = `${baseUrl}/media/tutorial.mp4`;
// The order of precedence: the configuration's film beats the link's, and the link's counts only
// if it is our own. With a null configuration even our own film gives an empty text, on which the
// screen waits.
test.each([
  ['the configuration has', OWN_FILM, { tutorial_video_url: 'c' }, 'c'],
  ['the link names, of our media', OWN_FILM, {}, OWN_FILM],
  ['nobody knows yet', OWN_FILM, null, ''],
  ['a stranger has', 'https://evil.example/media/tutorial.mp4', {}, ''],
])('a tutorial link plays the film that %s', (_whose, film, config, tutorialVideoUrl) => {
  // Encoding keeps the slashes and colon of the film's address inside one query value;
  // resolveTutorialVideoUrl decodes it again.
  const path = `tutorial/moon?url=${encodeURIComponent(film)}`;
  const link = `app://mirelo/${path}`;
  const pushed = pushedRoute(link, parseDeepLink(link), { ...context, userConfig: config });
  expect(pushed?.params).toMatchObject({ tutorialVideoUrl });
  expect(pathRoutes(path, config)?.routes[0]?.params).toMatchObject({ tutorialVideoUrl });
});

test('a link that is far too long is refused', () => {
  // The prefix has 13 characters and "chat/" has 5, so 2030 more make exactly 2048, the longest
  // length allowed; one more is refused.
  expect(isOpenableLink(`app://mirelo/chat/${'a'.repeat(2030)}`)).toBe(true);
  expect(isOpenableLink(`app://mirelo/chat/${'a'.repeat(2031)}`)).toBe(false);
});

test('only screens that the user leaves by going on can have a fallback', () => {
  const screens = ['chat', 'read', 'explore-picks', 'bot', 'tutorial', 'chat?x', undefined];
  // "chat?x" fails because the keyword is compared with its query still attached, and undefined
  // stands for a link without a keyword.
  expect(screens.filter(isFallbackArmable)).toEqual(['chat', 'read', 'explore-picks']);
});
