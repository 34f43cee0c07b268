/*
 * Runs real stack screens under fake timers to check how double presses are split between a screen
 * and the one it uncovers or opens. Taps and system back presses are simulated, time is advanced
 * by hand, and the current route's name tells where each press led.
 */
import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Text } from 'react-native';
import { navigationRef } from '@/navigation/navigationRef';
import { useScreenBack } from '@/navigation/useScreenBack';
import { screenLayout } from './screenLayout';
import { STACK_OPTIONS } from './stackOptions';

jest.mock('@/services/crashReporting');

const NAMES = ['Main', 'Message', 'BotProfile', 'CreatorProfile'];
const Stack = createNativeStackNavigator();

const shown = () => navigationRef.getCurrentRoute()?.name;
const open = (name?: string) => navigationRef.navigate(name as never);
const openNext = () => open(NAMES[NAMES.indexOf(String(shown())) + 1]);

/** Leads to the next by a press, and back by the system's button. */
function Page() {
  useScreenBack();
  return <Text onPress={openNext}>{useRoute().name}</Text>;
}

beforeAll(() => jest.useFakeTimers());
beforeEach(() => {
  // The time of the last touch outlives a test because it is kept in a module variable; this gap
  // stops it from deafening the next test's first screen.
  pass(2000);
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenLayout={screenLayout} screenOptions={STACK_OPTIONS}>
        {NAMES.map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

/**
 * `fireEvent.press` sends no touch event, so the touch end is fired first, as on a device: the
 * opened screen measures its deafness from it.
 */
function tap() {
  const page = screen.getByText(String(shown()));
  fireEvent(page, 'touchEndCapture');
  fireEvent.press(page);
}

const pressBack = () => act(() => void DeviceEventEmitter.emit('hardwareBackPress'));

// At 80 and 380 ms the second tap hits a Message that is still deaf; at 450 ms it opens
// BotProfile. Going back from CreatorProfile, the first press shows BotProfile, and the second
// reaches Message only after 450 ms.
test.each([
  [80, 'Message', 'BotProfile'],
  [380, 'Message', 'BotProfile'],
  [450, 'BotProfile', 'Message'],
])('two presses %i ms apart lead on to %s, and back to %s', (gapMs, next, previous) => {
  tap();
  pass(gapMs);
  tap();
  expect(shown()).toBe(next);

  for (const name of NAMES) act(() => open(name));
  pass(1000);
  pressBack();
  pass(gapMs);
  pressBack();
  expect(shown()).toBe(previous);
});

test('what was opened since the last back can be left at once', () => {
  act(() => open('Message'));
  pass(1000);
  pressBack();
  pass(200);
  // Mounting a screen allows back again, so the press below counts although only 200 ms have
  // passed since the last.
  act(() => open('Message'));
  pressBack();
  expect(shown()).toBe('Main');
});

test('a screen that no press has opened takes presses at once', () => {
  act(() => open('Message'));
  tap();
  expect(shown()).toBe('BotProfile');
  // Going back in code is no press, so the system's button right after it is not taken for a
  // second one.
  act(() => navigationRef.goBack());
  pressBack();
  expect(shown()).toBe('Main');
});
