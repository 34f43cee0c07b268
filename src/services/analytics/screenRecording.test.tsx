import { useIsFocused } from '@react-navigation/native';
import { renderHook } from '@testing-library/react';
import {
  initializeScreenRecording,
  sessionReplayCalls,
} from '@/platform/analyticsVendors/sessionReplay';
import { useScreenRecording } from './screenRecording';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));

const calls = () => sessionReplayCalls.entries().map(({ call }) => call);
const focus = (isFocused: boolean) => jest.mocked(useIsFocused).mockReturnValue(isFocused);

test('settings that arrive later hold for the screen that is already shown', async () => {
  await initializeScreenRecording({});
  sessionReplayCalls.clear();
  focus(true);
  renderHook(() => useScreenRecording({ screenName: 'home' }));
  for (const allowed_screens of [['home'], ['home', 'reels'], ['reels']]) {
    await initializeScreenRecording({ allowed_screens });
  }
  expect(calls().filter((call) => call !== 'initialize')).toEqual(['pause', 'resume', 'pause']);
});

test('the focused screen decides whether the recorder runs', async () => {
  await initializeScreenRecording({ allowed_screens: ['home'] }, '857');
  sessionReplayCalls.clear();

  focus(true);
  const home = renderHook(() => useScreenRecording({ screenName: 'home' }));
  expect(calls()).toEqual(['resume']);
  focus(false);
  home.rerender();
  expect(calls()).toEqual(['resume']);

  focus(true);
  const chat = renderHook(({ enabled }) => useScreenRecording({ screenName: 'Message', enabled }), {
    initialProps: { enabled: false },
  });
  expect(calls()).toEqual(['resume']);
  chat.rerender({ enabled: true });
  expect(calls()).toEqual(['resume', 'pause']);
});
