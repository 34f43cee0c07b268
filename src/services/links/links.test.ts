import {
  getSlugFromChatUrl,
  isChatNotification,
  parseDeepLink,
  resolveSingularDeepLink,
} from './deepLink';
import { readSourceFromUrl, stripSourceFromUrl, tagUrlWithSource } from './linkSource';
import { validateQrLoginLink } from './qrLoginLink';

const inner = encodeURIComponent('app://mirelo/chat/moon?name=Moon');

test.each([
  [
    'app://mirelo/chat/moon?source=notification&intent_id=42',
    'mirelo chat moon {"source":"notification","intent_id":"42"}',
  ],
  ['quillbrooks://mirelo/chat/moon?source=deeplink&name=Moon', '- chat moon {}'],
  ['https://mirelo.com/k/tab/trending', '- tab trending {}'],
  ['http://localhost/k/read/moon', '- read moon {}'],
  ['app://mirelo/streaks?source=notification', '- streaks?source=notification - {}'],
  ['app://mirelo/profile/edit', 'mirelo profile edit {}'],
  ['app://mirelo/chat/moon/extra', 'mirelo chat moon {}'],
  ['app://home', '- - - {}'],
  ['app://mirelo/chat/ ?x=1', 'mirelo chat - {"x":"1"}'],
  ['app://mirelo/chat/a?x=%20b', 'mirelo chat a {"x":"%20b"}'],
  ['app://mirelo/chat/a?k=v=w&=z&flag', 'mirelo chat a {"k":"v","flag":""}'],
  [`https://mirelo.sng.link/A1/b2?_dl=${inner}&campaign=c`, 'mirelo chat moon {"name":"Moon"}'],
  [`https://x.org/?_ddl=${inner}`, 'mirelo chat moon {"name":"Moon"}'],
  [`app://mirelo/read/sun?_dl=&_ddl=${inner}`, `mirelo read sun {"_dl":"","_ddl":"${inner}"}`],
  ['app://mirelo/read/sun?_dl=%E0%A4', 'mirelo read sun {"_dl":"%E0%A4"}'],
])('%s is read as %s', (link, expected) => {
  const { action = '-', screen = '-', slug = '-', queryParams } = parseDeepLink(link);
  expect(`${action} ${screen} ${slug} ${JSON.stringify(queryParams)}`).toBe(expected);
});

test.each([
  [`https://a.sng.link/x?_dl=${inner}&_smtype=3&c=d`, 'app://mirelo/chat/moon?name=Moon&c=d'],
  [`https://a.org/x?c=d&_dl=${encodeURIComponent('app://home')}`, 'app://home?c=d'],
  ['https://a.sng.link/x?_dl=&_ddl=app', 'https://a.sng.link/x?_dl=&_ddl=app'],
  ['https://a.sng.link/x', 'https://a.sng.link/x'],
  ['app://mirelo/chat/moon?a=b', 'app://mirelo/chat/moon?a=b'],
])('the wrapper %s holds %s', (link, resolved) => {
  expect(resolveSingularDeepLink(link)).toBe(resolved);
});

test.each([
  ['app://a?source=notification&intent_id=42#top', 'notification', 'app://a?intent_id=42#top'],
  ['app://a?source=deeplink', 'deeplink', 'app://a'],
  ['app://a?utm_source=x&source=%64eeplink', 'deeplink', 'app://a?utm_source=x'],
  ['app://a?utm_source=notification', 'organic', 'app://a?utm_source=notification'],
  ['app://a?source=push', 'organic', 'app://a'],
  ['app://a?source=%E0%A4', 'organic', 'app://a'],
  ['', 'organic', ''],
])('%s comes from %s and is %s without it', (link, source, stripped) => {
  expect(readSourceFromUrl(link)).toBe(source);
  expect(stripSourceFromUrl(link)).toBe(stripped);
});

test.each([
  ['app://a#top', 'app://a?source=deeplink#top'],
  ['app://a?b=c', 'app://a?b=c&source=deeplink'],
  ['app://a?source=organic', 'app://a?source=organic'],
])('%s becomes %s when it is tagged', (link, tagged) => {
  expect(tagUrlWithSource(link, 'deeplink')).toBe(tagged);
});

test.each([
  ['app://mirelo/chat/moon?a=b/c', 'moon'],
  ['quillbrooks://mirelo/chat/moon?source=x', 'moon'],
  ['https://app.mirelo.com/k/chat/moon#top', 'moon'],
  ['app://mirelo/chat/', null],
  ['app://mirelo/chats/x', null],
  ['app://mirelo/chat/moon/more', null],
])('the chat of %s is %s', (link, slug) => {
  expect(getSlugFromChatUrl(link)).toBe(slug);
  expect(isChatNotification(link)).toBe(true);
});

test.each([
  ['https://user:word@MIRELO.com:443/login/AbC-1_2.3~/?a=b', 'valid AbC-1_2.3~'],
  ['http://localhost:4100/login/abc', 'valid abc'],
  ['https://mirelo.com/login/a%20b', 'invalid'],
  ['https://mirelo.com/login/a/b', 'invalid'],
  ['https://mirelo.com/login', 'invalid'],
  ['https://mirelo.com/loginx', 'invalid'],
  ['https://mirelo.com/k/login/abc', 'not-applicable'],
  ['https://mirelo.com@evil.example/login/abc', 'not-applicable'],
  ['quillbrooks://mirelo/login/abc', 'not-applicable'],
  ['', 'not-applicable'],
])('as a sign-in link, %s is %s', (link, expected) => {
  const login = validateQrLoginLink(link);
  expect(login.kind === 'valid' ? `valid ${login.token}` : login.kind).toBe(expected);
});
