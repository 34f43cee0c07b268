/*
 * Tests the store that keeps its entries in local storage. A second store opened with the same id
 * and key stands for the next visit, since it reads everything anew from the disk. Each test
 * begins with an empty disk and an id of its own.
 */
import { openKeyValueStore } from './keyValueStore';

const options = { id: '', encryptionKey: 'a-key-of-words' };

beforeEach(() => {
  localStorage.clear();
  // Stores of earlier tests still listen to the disk.
  options.id = `store of "${expect.getState().currentTestName}"`;
});

test('values outlive the page in their own type and cannot be read from the disk', () => {
  const store = openKeyValueStore(options);
  store.set('greeting', 'Grüße 😀');
  store.set('count', 3);
  store.set('seen', false);
  store.set('gone', 'soon');
  store.remove('gone');

  const reopened = openKeyValueStore(options);
  expect(reopened.getString('greeting')).toBe('Grüße 😀');
  expect(reopened.getNumber('count')).toBe(3);
  expect(reopened.getBoolean('seen')).toBe(false);
  expect(reopened.getString('count')).toBeUndefined();
  expect(reopened.getAllKeys().sort()).toEqual(['count', 'greeting', 'seen']);

  // The entries are base64, which would hide readable words if it were not decoded first.
  const disk = Object.values({ ...localStorage }).map(atob);
  for (const secret of ['greeting', 'false', 'count']) {
    expect(disk.join()).not.toContain(secret);
  }
});

test('a long text survives', () => {
  const text = 'word '.repeat(50_000);
  openKeyValueStore(options).set('long', text);
  expect(openKeyValueStore(options).getString('long')).toBe(text);
});

test('damaged entries and those of another key are dropped, the rest stays', () => {
  const store = openKeyValueStore(options);
  store.set('kept', 'yes');
  localStorage.setItem(`${options.id}/damaged`, 'not encrypted');
  localStorage.setItem('elsewhere', 'of another program');

  expect(openKeyValueStore(options).getAllKeys()).toEqual(['kept']);
  // Left are the slot of 'kept' and 'elsewhere', which lacks the store's prefix and is not
  // touched.
  expect(localStorage).toHaveLength(2);
  // This opening also deletes 'kept' from the disk, so it has to come last.
  expect(openKeyValueStore({ ...options, encryptionKey: 'another' }).getAllKeys()).toEqual([]);
});

test('clearing one store leaves the other', () => {
  const other = openKeyValueStore({ ...options, id: 'other' });
  other.set('a', 1);
  const store = openKeyValueStore(options);
  store.set('a', 2);
  store.clearAll();
  expect(store.getAllKeys()).toEqual([]);
  expect(openKeyValueStore(options).getAllKeys()).toEqual([]);
  expect(openKeyValueStore({ ...options, id: 'other' }).getNumber('a')).toBe(1);
});

test('a full disk does not stop the app', () => {
  const store = openKeyValueStore(options);
  const setItem = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  // The value goes into memory before the write that throws, so it can still be read.
  store.set('draft', 'text');
  setItem.mockRestore();
  expect(store.getString('draft')).toBe('text');
});

test('follows what another tab stores, also when both store a new key at once', () => {
  const [first, second] = [openKeyValueStore(options), openKeyValueStore(options)];
  first.set('token', 'one');
  second.set('token', 'two');
  // A browser tells only other tabs of a change, so the events are sent by hand. Both stores hear
  // both: the greater slot wins, and the lesser is removed from the disk while this loop runs over
  // a copy.
  for (const [key, newValue] of Object.entries({ ...localStorage })) {
    window.dispatchEvent(new StorageEvent('storage', { key, newValue, storageArea: localStorage }));
  }
  expect(first.getString('token')).toBe(second.getString('token'));
  expect(openKeyValueStore(options).getString('token')).toBe(first.getString('token'));

  const [slot = null] = Object.keys(localStorage);
  localStorage.clear();
  // Without newValue the event means a removal, and both stores forget the entry of that slot.
  window.dispatchEvent(new StorageEvent('storage', { key: slot, storageArea: localStorage }));
  expect(first.getAllKeys()).toEqual([]);
});
