import { identityProvider } from './identityProvider';
import { identityRequest } from './identityRequest';

jest.mock('./identityRequest', () => ({
  ...jest.requireActual('./identityRequest'),
  identityRequest: jest.fn(),
}));

const request = jest.mocked(identityRequest);
const signInReply = { id_token: 'first', expires_in: 3600, refresh_token: 'r', user: { uid: 'u' } };

/** Whom the provider finds signed in after a restart of the app. */
function userAfterRestart(): string | undefined {
  let uid: string | undefined;
  jest.isolateModules(() => {
    const restarted: typeof import('./identityProvider') = jest.requireActual('./identityProvider');
    uid = restarted.identityProvider.currentUser()?.uid;
  });
  return uid;
}

test('a user stays signed in until they leave, and gets a new token when theirs has expired', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  request.mockResolvedValueOnce(signInReply);
  const user = await identityProvider.signInWithCustomToken('custom');
  expect(userAfterRestart()).toBe('u');

  await expect(user.getIdToken()).resolves.toBe('first');
  request.mockResolvedValueOnce({ id_token: 'second', expires_in: 3600 });
  now.mockReturnValue(3_600_000);
  await expect(user.getIdToken()).resolves.toBe('second');

  await identityProvider.signOut();
  expect(userAfterRestart()).toBeUndefined();
  expect(request).toHaveBeenLastCalledWith('sign-out', { refresh_token: 'r' });
  now.mockRestore();
});

test('a prepared sign-in replaces whoever is signed in only when it is completed', async () => {
  request.mockResolvedValueOnce(signInReply);
  await identityProvider.signInWithCustomToken('custom');
  request.mockResolvedValueOnce({ ...signInReply, user: { uid: 'other' } });
  const enter = await identityProvider.prepareSignIn('handed');
  expect(userAfterRestart()).toBe('u');

  expect(enter().uid).toBe('other');
  expect(userAfterRestart()).toBe('other');
});

test('answers that come after a sign-out bring nobody back', async () => {
  request.mockResolvedValueOnce(signInReply);
  const user = await identityProvider.signInWithCustomToken('custom');
  request.mockResolvedValueOnce({ id_token: 'second', expires_in: 3600 });
  const renewal = user.getIdToken(true);
  await identityProvider.signOut();
  await renewal;
  expect(userAfterRestart()).toBeUndefined();

  request.mockResolvedValueOnce(signInReply);
  const signIn = identityProvider.signInWithCustomToken('custom');
  await identityProvider.signOut();
  await expect(signIn).rejects.toMatchObject({ code: 'auth/superseded' });
  expect(identityProvider.currentUser()).toBeNull();
  expect(userAfterRestart()).toBeUndefined();
});
