/*
 * Renders the debug page in a DOM and reads it as a user would, by captions, button names and
 * headings. Most tests use the sections alone, which need no navigation; the last one mounts the
 * whole screen in a navigator to try both ways back. Fake timers drive the periodic refresh of the
 * figures, so a test must call `refresh` before it reads a changed one.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, within } from '@testing-library/react';
import * as buildConfig from '@/config/buildConfig';
import { pressBack } from '@/platform/input/backPress.web';
import { storage } from '@/platform/storage/storage';
import { setClientEventsUserId } from '@/services/clientEvents/recorder';
import { useSocketLoggerStore } from '@/services/socket/eventLog';
import { truncateId } from './clientEventStats';
import { DebugScreen, DebugSections } from './DebugScreen';

beforeEach(() => jest.useFakeTimers());
// Restoring the mocks also puts back the build settings that the release test replaces.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** What stands under a caption. */
const shown = (caption: string) => screen.getByText(caption).nextElementSibling?.textContent;
/**
 * A name given as a string must match in full, which is why callers include the arrow.
 */
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const refresh = () => act(() => jest.advanceTimersByTime(1000));

test('the figures of the event queue follow what the buttons do', () => {
  setClientEventsUserId('');
  render(<DebugSections />);
  expect(shown('User id')).toBe('(none)');
  // The dash means that there is no count, unlike the '0' expected after the deletion below.
  expect(shown('Total rows (user)')).toBe('—');
  expect(shown('Last flush reason')).toBe('(none)');

  // Thirteen characters, just long enough to be shortened on the page.
  setClientEventsUserId('user-12345678');
  press('Record test event →');
  press('Flush now →');
  refresh();
  expect(shown('User id')).toBe('user-1…5678');
  expect(shown('Total rows (user)')).toBe('1');
  // Asking for a flush records its reason, but the event is still in the queue.
  expect(shown('Pending now')).toBe('1');
  expect(shown('Last flush reason')).toBe('debug');

  press('Delete all rows →');
  refresh();
  expect(shown('Total rows (user)')).toBe('0');
});

// Twelve characters are the limit. A longer id keeps its first six and last four.
test('only long ids are shortened', () => {
  expect(truncateId('123456789012')).toBe('123456789012');
  expect(truncateId('1234567890123')).toBe('123456…0123');
});

test('each log is hidden with its switch, for later starts too', () => {
  render(<DebugSections />);
  fireEvent.click(screen.getByRole('switch', { name: 'Network Logger Overlay' }));
  expect(shown('Network Logger Overlay')).toBe('Hidden');
  expect(shown('Socket Event Logger Overlay')).toBe('Visible (📡 button shown)');
  const stored = storage.getString('network-logger-storage') ?? '';
  // The stored value is JSON within a JSON string, so it takes two passes to reach the state.
  expect(JSON.parse(JSON.parse(stored))).toEqual({ state: { visible: false }, version: 0 });

  fireEvent.click(screen.getByRole('switch', { name: 'Socket Event Logger Overlay' }));
  expect(useSocketLoggerStore.getState().visible).toBe(false);
});

test('a release build shows its settings alone, and no secret', () => {
  // Developer mode is switched off before the render, since the page reads these values as it
  // draws.
  jest.replaceProperty(buildConfig, 'devMode', false);
  jest.replaceProperty(buildConfig, 'isProduction', true);
  jest.replaceProperty(buildConfig, 'MIXPANEL_PROJECT_TOKEN', '0123456789abcdef');
  const { container } = render(<DebugSections />);

  // The list is compared whole, so a heading from any developer section would fail the test.
  expect(screen.getAllByRole('heading').map((heading) => heading.textContent)).toEqual([
    'Environment Variables',
  ]);
  expect(within(container).queryAllByRole('button')).toEqual([]);
  expect(shown('APP_ENV')).toBe('production');
  // Looks for the first and last four characters of the token, so that even a shortened form of it
  // would be noticed.
  expect(container.textContent).not.toMatch(/0123|cdef/);
});

test('the header and the back button lead back', () => {
  const Stack = createNativeStackNavigator<{ Profile: undefined; Debug: undefined }>();
  const navigation = createNavigationContainerRef<{ Profile: undefined; Debug: undefined }>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Profile">{() => null}</Stack.Screen>
        <Stack.Screen name="Debug" component={DebugScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Each round opens the page anew, then leaves it by the system's back button or the one in the
  // header.
  for (const goBack of [pressBack, () => press('Back')]) {
    act(() => navigation.navigate('Debug'));
    screen.getByRole('heading', { name: 'Debug' });
    act(() => void goBack());
    expect(navigation.getCurrentRoute()?.name).toBe('Profile');
  }
  // On the first screen there is nothing left to go back to, so the press is reported as not
  // handled.
  expect(pressBack()).toBe(false);
});
