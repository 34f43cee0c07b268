/*
 * Exercises the stored user documents against a real document store, switching the signed-in user
 * through the two ids in key-value storage. Writes wrap a payload with its owner, and reads hand
 * it out only while that owner's id is the current one. The tests cover ownership, sign-outs that
 * happen during a write, the queue that orders writes and clears, and bare records without an
 * owner. Where a getter would hide a leftover by returning null, the test reads the document store
 * directly.
 */
import { documentStore } from '@/platform/storage/documentStore';
import { MMKV_KEYS, removeItem, setItem } from '@/platform/storage/storage';
import { saveUnreadCounts } from './localDocuments';
import {
  clearUserConfig,
  getOnboardingCompleted,
  getOnboardingProgress,
  getUserConfig,
  setOnboardingCompleted,
  setOnboardingProgress,
  setUserConfig,
} from './userConfigCache';

const ann = { user: { user_id: 42, name: 'Ann' }, onboarding_completed: true, extra: [1] };
const progress = { name: 'Ann', gender: 'Female', age: 25, updatedAt: 1 };

/**
 * Both ids are removed first, so an id that is left out is really absent and not inherited from
 * the previous call.
 */
const signIn = (userId: string | null, firebaseId: string | null = null) => {
  removeItem(MMKV_KEYS.USER_ID);
  removeItem(MMKV_KEYS.FIREBASE_USER_ID);
  if (userId) setItem(MMKV_KEYS.USER_ID, userId);
  if (firebaseId) setItem(MMKV_KEYS.FIREBASE_USER_ID, firebaseId);
};

beforeEach(async () => {
  jest.restoreAllMocks();
  await documentStore.clear();
  signIn('42', 'firebase-ann');
});

test('documents are returned to their owner alone, and stay for the owner to come back', async () => {
  await setUserConfig(ann);
  await setOnboardingCompleted(true);
  await setOnboardingProgress(progress);
  const readAll = () =>
    Promise.all([getUserConfig(), getOnboardingCompleted(), getOnboardingProgress()]);

  expect(await readAll()).toEqual([ann, true, progress]);
  signIn('43', 'firebase-bob');
  expect(await readAll()).toEqual([null, null, null]);
  signIn(null);
  expect(await readAll()).toEqual([null, null, null]);
  // The firebase id is missing this time, but the documents were stored under the backend id 42,
  // which alone decides here.
  signIn('42');
  expect(await readAll()).toEqual([ann, true, progress]);
});

test('an odd field of a stored configuration counts as absent', async () => {
  const odd = { default_navigation_path: 5, nav_items: ['home', {}], languages: 'en' };
  // The JSON round trip yields an untyped value, so fields of the wrong type get past the
  // compiler. Of `nav_items` only the string entry is kept.
  await setUserConfig(JSON.parse(JSON.stringify({ ...ann, ...odd })));
  expect(await getUserConfig()).toEqual({ ...ann, nav_items: ['home'] });
});

test("nobody's data is stored when nobody is signed in", async () => {
  signIn(null);
  // Even a session test that agrees cannot help, since without either id there is no owner to
  // store for.
  await setUserConfig(ann, () => true);
  await setOnboardingCompleted(true);
  await setOnboardingProgress(progress);
  signIn('42');
  expect(await getUserConfig()).toBeNull();
  expect(await getOnboardingCompleted()).toBeNull();
  expect(await getOnboardingProgress()).toBeNull();
});

test('a configuration without the backend user id needs a session test to be stored', async () => {
  const stub = { user: { name: null, phone: '+911' } };
  signIn(null, 'firebase-ann');
  // The stub names no backend id, so its owner is the firebase id, and for such an owner the
  // default session test answers false.
  await setUserConfig(stub);
  expect(await getUserConfig()).toBeNull();
  await setUserConfig(stub, () => false);
  expect(await getUserConfig()).toBeNull();
  await setUserConfig(stub, () => true);
  expect(await getUserConfig()).toEqual(stub);
});

test.each([
  ['userConfig', () => setUserConfig(ann)],
  ['onboardingCompleted', () => setOnboardingCompleted(true)],
  ['ONBOARDING_PROGRESS', () => setOnboardingProgress(progress)],
])('a sign-out during the write of "%s" leaves nothing behind', async (key, write) => {
  const { setItem: store } = documentStore;
  const slowWrite = jest.spyOn(documentStore, 'setItem').mockImplementation(async (...entry) => {
    await store(...entry);
    // The sign-out comes after the text was stored, so the check before the write has passed and
    // only the one after it can remove the document.
    signIn(null);
  });
  await write();
  expect(slowWrite).toHaveBeenCalled();
  expect(await documentStore.getItem(key)).toBeNull();
});

test('writes and clears take effect in call order, also after a failed one', async () => {
  const { setItem: store } = documentStore;
  jest
    .spyOn(documentStore, 'setItem')
    .mockRejectedValueOnce(new Error('disk full'))
    .mockImplementation(async (...entry) => {
      await new Promise((resolve) => setTimeout(resolve, 10));
      await store(...entry);
    });

  // The first write fails, the second takes 10 ms and the clear is asked for last. If the failure
  // broke the queue, or the clear did not wait, the second write would leave a document behind.
  await Promise.all([setUserConfig(ann), setUserConfig(ann), clearUserConfig()]);
  expect(await getUserConfig()).toBeNull();
  await Promise.all([clearUserConfig(), setUserConfig(ann)]);
  expect(await getUserConfig()).toEqual(ann);
});

test('clearing leaves nothing that tells about the user', async () => {
  await setUserConfig(ann);
  await setOnboardingCompleted(true);
  await setOnboardingProgress(progress);
  await saveUnreadCounts({ mira: 2 });
  await clearUserConfig();

  const keys = ['userConfig', 'onboardingCompleted', 'ONBOARDING_PROGRESS', 'UNREAD_COUNTS'];
  expect(await Promise.all(keys.map(documentStore.getItem))).toEqual(keys.map(() => null));
});

describe('documents of older versions, stored without an owner', () => {
  const store = (key: string, value: unknown) => documentStore.setItem(key, JSON.stringify(value));

  test('a configuration belongs to the user whom it names', async () => {
    await store('userConfig', ann);
    expect(await getUserConfig()).toEqual(ann);
    signIn('43');
    expect(await getUserConfig()).toBeNull();
    signIn(null);
    // A record that names no user must not match the state in which nobody is signed in, where
    // both ids would be null.
    await store('userConfig', { user: { name: 'Ann' } });
    expect(await getUserConfig()).toBeNull();
  });

  test("the onboarding flag counts when the user's configuration says the same", async () => {
    await store('onboardingCompleted', true);
    expect(await getOnboardingCompleted()).toBeNull();
    await setUserConfig(ann);
    expect(await getOnboardingCompleted()).toBe(true);
    // The stored configuration says true, so a bare false contradicts it and counts as unknown,
    // not as false.
    await store('onboardingCompleted', false);
    expect(await getOnboardingCompleted()).toBeNull();
    await store('onboardingCompleted', 'true');
    expect(await getOnboardingCompleted()).toBeNull();
  });

  test('profile entries cannot be claimed by anybody', async () => {
    await store('ONBOARDING_PROGRESS', progress);
    expect(await getOnboardingProgress()).toBeNull();
  });
});

test('unreadable documents read as none', async () => {
  await documentStore.setItem('userConfig', '{');
  await documentStore.setItem('ONBOARDING_PROGRESS', '{');
  expect(await getUserConfig()).toBeNull();
  // An unreadable progress record gives an empty record, unlike the null for a missing one, so
  // callers can tell the two apart.
  expect(await getOnboardingProgress()).toEqual({});
});
