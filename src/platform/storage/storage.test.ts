/*
 * Checks the storage helpers through their exported functions and touches the underlying store
 * directly just to empty it or to list its keys. That one store is shared by the tests, so it is
 * emptied before each of them. The cases cover what survives a wipe, how the message count depends
 * on account and day, and what the readers return for values they refuse.
 */
import * as store from './storage';

const { MMKV_KEYS, storage } = store;

beforeEach(() => {
  storage.clearAll();
});
// Runs after a failed assertion too, so the fixed clock of one test cannot leak into the next.
afterEach(() => jest.useRealTimers());

test('a wipe keeps what the next sign-in needs, with its exact text', () => {
  // The leading space would be lost if the wipe parsed the text and wrote it anew, so it proves
  // that the raw text is carried over.
  store.setItem(MMKV_KEYS.PRE_APP_CONFIG, ' {"a": 1}');
  store.setItem(MMKV_KEYS.LAST_LOGIN_METHOD, 'phone');
  store.setItem('auth-storage', 'secret');
  store.clearAll();
  expect(store.getItem(MMKV_KEYS.LAST_LOGIN_METHOD)).toBe('phone');

  // With this entry gone, the wipe must not write it back as an empty one: a single key may be
  // left.
  store.removeItem(MMKV_KEYS.LAST_LOGIN_METHOD);
  store.clearAll();
  expect(storage.getAllKeys()).toEqual([MMKV_KEYS.PRE_APP_CONFIG]);
  expect(store.getItem(MMKV_KEYS.PRE_APP_CONFIG)).toBe(' {"a": 1}');
});

describe('the daily message count', () => {
  test('starts again on a new day and for another account', () => {
    // Months count from zero, so this is 5 March 2024 at 23:00 local time, one hour before the day
    // changes.
    jest.useFakeTimers({ now: new Date(2024, 2, 5, 23, 0) });
    store.setItem(MMKV_KEYS.FIREBASE_USER_ID, 'abc');
    store.setItem(MMKV_KEYS.USER_ID, '7');
    store.incrementDailyUserMessageCount(2);
    store.incrementDailyUserMessageCount(3);
    expect(store.getDailyAccountScope()).toBe('7:Tue Mar 05 2024');
    expect(store.getDailyAccountScope('9')).toBe('9:Tue Mar 05 2024');
    expect(store.getDailyUserMessageCount()).toBe(5);

    store.setItem(MMKV_KEYS.USER_ID, '8');
    expect(store.getDailyUserMessageCount()).toBe(0);

    // Back on account 7 only the date differs: the record still says Mar 05 while the scope now
    // says Mar 06, so the next increment starts from 0 and gives 3, not 8.
    store.setItem(MMKV_KEYS.USER_ID, '7');
    jest.setSystemTime(new Date(2024, 2, 6, 0, 1));
    expect(store.getDailyUserMessageCount()).toBe(0);
    store.incrementDailyUserMessageCount(3);
    expect(store.getDailyUserMessageCount()).toBe(3);
  });

  test('ignores senseless numbers, and everybody who is not signed in', () => {
    store.incrementDailyUserMessageCount(1);
    expect(storage.getAllKeys()).toEqual([]);
    store.setItem(MMKV_KEYS.FIREBASE_USER_ID, 'abc');
    // An account is stored by now, so only the check of the number can refuse these.
    for (const sent of [0, -1, 2.5, Number.NaN]) store.incrementDailyUserMessageCount(sent);
    expect(store.getItem(MMKV_KEYS.DAILY_USER_MESSAGE_COUNT)).toBeNull();
  });

  // The scope matches in these records, so it is the count that is refused. 9007199254740992 is 2
  // to the power of 53, one more than the largest safe integer, and a lone brace makes the whole
  // text invalid JSON.
  test.each(['-1', '1.5', '"4"', '9007199254740992', 'null', '}'])('reads %s as 0', (count) => {
    const scope = '7:Tue Mar 05 2024';
    store.setItem(MMKV_KEYS.DAILY_USER_MESSAGE_COUNT, `{"scope":"${scope}","count":${count}}`);
    expect(store.getDailyUserMessageCount(scope)).toBe(0);
  });
});

test('a pending link carries its install source until it is cleared', () => {
  store.pendingDeepLink('mirelo://chat/luna');
  expect(store.getPendingInstallSource()).toBe('deeplink');
  store.pendingDeepLink('mirelo://chat/luna', 'google');
  store.setPendingDeepLinkSource('notification');
  expect(store.getPendingInstallSource()).toBe('google');
  expect(store.getPendingDeepLinkSource()).toBe('notification');
  store.pendingDeepLink('mirelo://chat/luna', 'singular');
  expect(store.getPendingInstallSource()).toBeNull();
  store.clearPendingDeepLink();
  expect(storage.getAllKeys()).toEqual([]);
});

test.each([
  [store.markDeeplinkPendingForUserConfig, store.consumeDeeplinkPendingForUserConfig],
  [store.markAsJsReload, store.consumeJsReloadFlag],
])('a mark is consumed once', (mark, consume) => {
  expect(consume()).toBe(false);
  mark();
  expect(consume()).toBe(true);
  expect(consume()).toBe(false);
});

test('the guard of deferred links knows the last link only', () => {
  store.markFBDeferredLinkConsumed('a');
  store.markFBDeferredLinkConsumed('b');
  expect(store.isFBDeferredLinkConsumed('b')).toBe(true);
  // Marking "b" has overwritten "a" in the single slot, and Google's links have a slot of their
  // own.
  expect(store.isFBDeferredLinkConsumed('a')).toBe(false);
  expect(store.isGoogleDeferredLinkConsumed('b')).toBe(false);
});

test('attribution is a plain record or nothing', () => {
  for (const text of ['[1]', '3', 'null', '{']) {
    store.setItem(MMKV_KEYS.SINGULAR_ATTRIBUTION, text);
    expect(store.getSingularAttribution()).toBeNull();
  }
  store.setSingularAttribution({ network: 'organic' });
  const endless: Record<string, unknown> = {};
  // JSON.stringify throws on a cycle, and the attribution saved before must survive that.
  endless.self = endless;
  store.setSingularAttribution(endless);
  expect(store.getSingularAttribution()).toEqual({ network: 'organic' });
});
