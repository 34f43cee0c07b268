/*
 * Checks which screens resume or pause the recorder, by reading the calls that the session replay
 * module collects. openScreen mounts the hook under a fake navigation object, and move plays focus
 * and blur on it, so two screens can take turns. The recorder outlives a single test, so each one
 * initializes it and clears the calls before opening a screen.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import {
  initializeScreenRecording,
  sessionReplayCalls,
} from '@/platform/analyticsVendors/sessionReplay';
import { useScreenRecording } from './screenRecording';

const calls = () => sessionReplayCalls.entries().map(({ call }) => call);

/** A screen in front, until `move` sends another one over it or takes that away. */
function openScreen(screenName: string, isRecordingEnabled?: boolean) {
  const listeners = new Map<string, () => void>();
  // useFocusEffect asks for this when its effect runs, so it has to follow the events; otherwise a
  // render of a covered screen would count as focused.
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener: (event: string, listener: () => void) => {
      listeners.set(event, listener);
      return () => listeners.delete(event);
    },
  } as never;
  const { rerender } = renderHook((enabled) => useScreenRecording({ screenName, enabled }), {
    initialProps: isRecordingEnabled,
    wrapper: ({ children }: { children: ReactNode }) => (
      <NavigationContext value={navigation}>{children}</NavigationContext>
    ),
  });
  const move = (event: 'focus' | 'blur') => {
    isFocused = event === 'focus';
    act(() => listeners.get(event)?.());
  };
  return { rerender, move };
}

test('settings that arrive later hold for the screen that is already shown', async () => {
  await initializeScreenRecording({});
  sessionReplayCalls.clear();
  openScreen('home');
  for (const allowed_screens of [['home'], ['home', 'reels'], ['reels']]) {
    await initializeScreenRecording({ allowed_screens });
  }
  // The second list still allows 'home' and brings no call; the third leaves it out and pauses.
  expect(calls().filter((call) => call !== 'initialize')).toEqual(['pause', 'resume', 'pause']);
});

test('the focused screen decides whether the recorder runs', async () => {
  await initializeScreenRecording({ allowed_screens: ['home'] }, '857');
  sessionReplayCalls.clear();

  const home = openScreen('home');
  expect(calls()).toEqual(['resume']);
  home.move('blur');
  // A render behind another screen must leave the recorder alone.
  home.rerender();
  expect(calls()).toEqual(['resume']);

  // 'Message' is not on the list, yet a disabled screen changes nothing. Enabling it while it is
  // focused applies the rule and pauses.
  const chat = openScreen('Message', false);
  expect(calls()).toEqual(['resume']);
  chat.rerender(true);
  expect(calls()).toEqual(['resume', 'pause']);

  chat.move('blur');
  home.move('focus');
  expect(calls()).toEqual(['resume', 'pause', 'resume']);
});
