/*
 * Checks both ways in which the hook can take over a changed layout, with the launch screen's
 * state as the only difference.
 */
import { act, renderHook } from '@testing-library/react';
import { nativeSplash } from '@/platform/launchScreen/nativeSplash';
import { type AuthLayout, resolveAuthLayout } from '../authLayout';
import { useAuthLayoutTransition } from './useAuthLayoutTransition';

const layoutFor = (type: 'google' | 'phone'): AuthLayout =>
  resolveAuthLayout({
    loginOptions: [{ type, is_primary: true }],
    lastLoginMethod: null,
    platform: 'android',
    truecaller: 'unavailable',
    phoneForced: false,
  });

test('a new layout takes the old one’s place at once below the launch screen, and fades in after it', async () => {
  const { result, rerender } = renderHook((layout) => useAuthLayoutTransition(layout), {
    initialProps: layoutFor('google'),
  });
  // The key is replaced during this render, so the result is right without waiting for an effect
  // or an animation.
  rerender(layoutFor('phone'));
  expect(result.current).toMatchObject({ layout: { mode: 'phone' }, isSettled: true });

  // From here on the content counts as seen, so the phone layout stays while its exit has only
  // begun.
  await act(() => nativeSplash.hide());
  rerender(layoutFor('google'));
  expect(result.current).toMatchObject({ layout: { mode: 'phone' }, isSettled: false });
});
