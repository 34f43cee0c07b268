/*
 * Drives the launcher through its rendered buttons, with the real logger stores behind it and only
 * the clipboard replaced. Both stores are reset before each test and the launcher is mounted
 * afresh, so a test starts with the menu closed and no socket events. Presses go by accessible
 * name, and the button texts read back in document order show which layer is up: handle, menu or
 * panel.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useNetworkLoggerStore } from '@/screens/settings/debug/networkLoggerStore';
import { captureSocketEvent, useSocketLoggerStore } from '@/services/socket/eventLog';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { DevToolsLauncher } from './DevToolsLauncher';
import { formatTimestamp } from './devTools/formatTimestamp';

/**
 * The mock prefix matters: Jest lifts jest.mock above this line and lets its factory mention only
 * outer variables named this way. The wrapper reads mockCopy when called, after it has been set.
 */
const mockCopy = jest.fn();
jest.mock('@/platform/sharing/clipboard', () => ({
  copyText: async (text: string) => mockCopy(text),
}));

const METRICS = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, width: 390, height: 844 },
};

beforeEach(() => {
  useNetworkLoggerStore.setState({ visible: true });
  useSocketLoggerStore.setState({ visible: true, events: [] });
  // A list draws rows only where there is room.
  jest.spyOn(Element.prototype, 'clientWidth', 'get').mockReturnValue(390);
  jest.spyOn(Element.prototype, 'clientHeight', 'get').mockReturnValue(50);
  render(
    <ThemeProvider>
      <SafeAreaProvider initialMetrics={METRICS}>
        <DevToolsLauncher />
      </SafeAreaProvider>
    </ThemeProvider>,
  );
});

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * Hidden elements are skipped by role queries, so a closed menu adds nothing here although it
 * stays mounted. The backdrop has a label but no text and reads as ''.
 */
const buttons = () => screen.queryAllByRole('button').map((button) => button.textContent);

test('the menu opens a tool over everything else, and closes beside it', () => {
  expect(buttons()).toEqual(['‹']);
  press('Dev tools');
  expect(buttons()).toEqual(['', '🌐Network', '📡Socket', '›']);
  press('Close dev tools menu');
  expect(buttons()).toEqual(['‹']);

  press('Dev tools');
  press(/Network/);
  expect(buttons()).toEqual(['✕', 'Clear']);
  press('Close Network');
  expect(buttons()).toEqual(['‹']);
});

test('with both tools switched off the handle goes too', () => {
  act(() => useNetworkLoggerStore.getState().setVisible(false));
  press('Dev tools');
  expect(buttons()).toEqual(['', '📡Socket', '›']);
  act(() => useSocketLoggerStore.getState().setVisible(false));
  expect(screen.queryByRole('button')).toBeNull();
});

test('socket events are filtered by name and direction, opened and copied', () => {
  captureSocketEvent('in', 'chat:message', { text: 'hello' });
  captureSocketEvent('out', 'chat:send', undefined);
  captureSocketEvent('in', 'connect', { id: 'a' });
  press('Dev tools');
  press(/Socket/);
  screen.getByText('3 events');

  // The filter trims and lowercases ' CHAT ' to 'chat', which keeps chat:message and chat:send and
  // drops connect. Pressing In then leaves chat:message alone.
  fireEvent.change(screen.getByRole('textbox'), { target: { value: ' CHAT ' } });
  screen.getByText('2 events');
  press('In');
  screen.getByText('1 events');

  press(/chat:message/);
  press('Copy');
  expect(mockCopy).toHaveBeenCalledWith('{\n  "text": "hello"\n}');

  press('Clear');
  screen.getByText('No socket events captured yet');
});

test('times are told to the millisecond', () => {
  expect(formatTimestamp(new Date(2026, 0, 2, 9, 5, 3, 7).getTime())).toBe('09:05:03.007');
});
