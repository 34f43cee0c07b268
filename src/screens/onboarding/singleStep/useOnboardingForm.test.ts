/*
 * Checks how the form's entries are restored and saved, against the real cache and document store.
 * Each test starts with an empty store and user 42, whose configuration knows the name 'Ann'.
 * Visits are played by mounting the hook and unmounting it, and the account is changed through the
 * stored user id.
 */
import { act, configure, renderHook, waitFor } from '@testing-library/react';
import { ASYNC_STORAGE_KEYS, documentStore } from '@/platform/storage/documentStore';
import { MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import {
  getOnboardingProgress,
  setOnboardingCompleted,
  setOnboardingProgress,
  setUserConfig,
} from '@/services/userConfig/userConfigCache';
import { useOnboardingForm } from './useOnboardingForm';

// A busy machine is slow.
configure({ asyncUtilTimeout: 30_000 });

const signIn = (userId: string) => setItem(MMKV_KEYS.USER_ID, userId);

/**
 * Waits for the restore to end, because it would overwrite any entry made before.
 */
async function openForm() {
  const form = renderHook(useOnboardingForm);
  await waitFor(() => expect(form.result.current.hydrating).toBe(false));
  return form;
}

/** Leaving saves; the next visit comes after that. */
async function leave(form: { unmount(): void }) {
  form.unmount();
  // Unmounting gives no promise for its save, so the test awaits this write, which starts after
  // it.
  await setOnboardingCompleted(false);
}

beforeEach(async () => {
  await documentStore.clear();
  signIn('42');
  await setUserConfig({ user: { user_id: 42, name: 'Ann' } });
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a first visit begins with the known name', async () => {
  const { result } = await openForm();
  // A known name alone is not enough: gender and age are still missing.
  expect(result.current).toMatchObject({ name: 'Ann', gender: '', age: 0, isFormValid: false });
});

test('entries are found again, by their owner alone', async () => {
  const form = await openForm();
  act(() => {
    form.result.current.setName(' Ari ');
    form.result.current.setGender('Other');
    form.result.current.setAge(25);
  });
  expect(form.result.current.isFormValid).toBe(true);
  await leave(form);

  const later = await openForm();
  // The name comes back with its blanks, since it is trimmed when sent and not when saved.
  expect(later.result.current).toMatchObject({ name: ' Ari ', gender: 'Other', age: 25 });
  await leave(later);
  // The other user gets neither the entries nor the name 'Ann', which belongs to user 42.
  signIn('43');
  expect((await openForm()).result.current).toMatchObject({ name: '', gender: '', age: 0 });
});

test('a pause in typing saves, and so does an app that goes away', async () => {
  jest.useFakeTimers();
  const { result } = await openForm();
  act(() => result.current.setName('Ari'));
  // One millisecond short of the delay of 600, nothing may be stored yet; the next one completes
  // it.
  await act(() => jest.advanceTimersByTimeAsync(599));
  expect(await getOnboardingProgress()).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(await getOnboardingProgress()).toMatchObject({ name: 'Ari' });

  act(() => result.current.setName('Arin'));
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  document.dispatchEvent(new Event('visibilitychange'));
  // No time passes here, only promises finish, so this save can't come from the typing delay.
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(await getOnboardingProgress()).toMatchObject({ name: 'Arin' });
});

test('a form that outlives its session saves nothing', async () => {
  const form = await openForm();
  act(() => form.result.current.setName('Late'));
  // The session ends while the form is still mounted, so the save on unmount comes too late and
  // has to be dropped.
  invalidateAuthSessionEpoch();
  await leave(form);
  expect(await getOnboardingProgress()).toBeNull();
});

test('only entries of the right kind are taken over', async () => {
  // The name is a string and stays; the gender 7 and the age '25' have the wrong type and fall
  // back to '' and 0.
  const damaged = { name: 'Ari', gender: 7, age: '25', updatedAt: 1 };
  await setOnboardingProgress(damaged as unknown as Parameters<typeof setOnboardingProgress>[0]);
  const first = await openForm();
  expect(first.result.current).toMatchObject({ name: 'Ari', gender: '', age: 0 });
  await leave(first);

  // Text that can't be parsed leads to an empty form instead of an error.
  await documentStore.setItem(ASYNC_STORAGE_KEYS.onboardingProgress, '{no JSON');
  expect((await openForm()).result.current).toMatchObject({ name: '', gender: '', age: 0 });
});
