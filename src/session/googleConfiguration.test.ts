/*
 * Checks that a configure call that throws leaves the module unconfigured, so that a later call
 * tries again, and that a success turns further calls into no-ops.
 */
import { googleSignIn } from '@/platform/identity/googleSignIn';
import { ensureGoogleSignInConfigured, isGoogleSignInConfigured } from './googleConfiguration';

jest.mock('@/platform/identity/googleSignIn');

test('Google Sign-In is configured once, and again only after a failure', () => {
  const configure = jest.mocked(googleSignIn.configure);
  configure.mockImplementationOnce(() => {
    throw new Error('broken');
  });
  expect(ensureGoogleSignInConfigured).toThrow('broken');
  expect(isGoogleSignInConfigured()).toBe(false);

  ensureGoogleSignInConfigured();
  ensureGoogleSignInConfigured();
  expect(isGoogleSignInConfigured()).toBe(true);
  // The failed attempt and the successful one; the third call returned early.
  expect(configure).toHaveBeenCalledTimes(2);
});
