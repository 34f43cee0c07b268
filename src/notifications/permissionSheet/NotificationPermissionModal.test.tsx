/*
 * Drives the modal through an owner that holds its visibility, with the request, the settings and
 * the escalation check mocked. Fake timers step through the entry, the exit and pending questions,
 * so a test can look at the sheet in the middle of each. What counts is how often the owner hears
 * of a dismissal, and whether the sheet can return afterwards.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { openNotificationSettings } from '@/notifications/notificationSettings';
import { requestNotificationPermission } from '@/notifications/permissionRequest';
import { pressBack } from '@/platform/input/backPress.web';
import { notificationPermission } from '@/platform/notifications/notificationPermission';
import { shouldEscalateToSettings } from '@/services/notificationPermission/permissionState';
import { NotificationPermissionModal } from './NotificationPermissionModal';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
jest.mock('@/notifications/notificationSettings');
jest.mock('@/notifications/permissionRequest');
jest.mock('@/services/notificationPermission/permissionState');

const onDismiss = jest.fn();
/**
 * Advances the timers and lets promises settle in between, inside act so that React applies the
 * updates.
 */
const pass = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

/**
 * A dismissal ends it for good, since nothing sets isWanted back to true; isHidden only hides it
 * for a while.
 */
function Owner({ isHidden = false }) {
  const [isWanted, setIsWanted] = useState(true);
  const dismiss = () => {
    onDismiss();
    setIsWanted(false);
  };
  return <NotificationPermissionModal visible={isWanted && !isHidden} onDismiss={dismiss} />;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // The modal calls then on the answer, so a bare mock's undefined would throw. Clearing mocks
  // keeps their implementations, so this also undoes a true set by another test.
  jest.mocked(shouldEscalateToSettings).mockResolvedValue(false);
});

test.each([
  ['"Not now"', () => press('Not now')],
  ['the close button', () => press('Close')],
  ['a press beside it', () => press('Dismiss')],
  ['back', () => act(() => void pressBack())],
])('%s closes it once, after its exit, without asking', async (_name, close) => {
  render(<Owner />);
  await pass(100);
  close();
  await pass(100);
  // Comes 100 ms after the first close, while the exit still runs, and must not count again.
  close();
  expect(onDismiss).not.toHaveBeenCalled();
  await pass(1000);
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(requestNotificationPermission).not.toHaveBeenCalled();
});

test('hidden by its owner it reports nothing, and can come back', async () => {
  const { rerender } = render(<Owner />);
  await pass(400);
  rerender(<Owner isHidden />);
  await pass(400);
  expect(screen.queryByRole('dialog')).toBeNull();
  rerender(<Owner />);
  await pass(400);
  expect(screen.getByRole('dialog')).toBeTruthy();
  expect(onDismiss).not.toHaveBeenCalled();
});

test('once its button has led elsewhere, it is over, also while its owner hides it', async () => {
  let finish = () => {};
  // The promise's executor runs at once, so finish is the real resolver before the modal renders.
  jest.mocked(requestNotificationPermission).mockReturnValue(
    new Promise((resolve) => {
      finish = () => resolve(false);
    }),
  );
  const { rerender } = render(<Owner />);
  press('Turn on notifications');
  await pass(0);
  // Hidden while the question is pending: the dismissal must still reach the owner, or the sheet
  // would come back below.
  rerender(<Owner isHidden />);
  await act(async () => finish());
  expect(onDismiss).toHaveBeenCalledTimes(1);
  rerender(<Owner />);
  await pass(400);
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('goes when notifications are allowed beside it', async () => {
  let change = () => {};
  // Keeps the modal's listener, so that the test can announce a change itself.
  const listen = jest.spyOn(notificationPermission, 'onChange').mockImplementation((listener) => {
    change = listener;
    return () => {};
  });
  jest.spyOn(notificationPermission, 'isGranted').mockResolvedValue(true);
  render(<Owner />);
  await pass(400);
  // The event carries no answer; the modal asks isGranted, which says true here.
  await act(async () => change());
  await pass(400);
  expect(onDismiss).toHaveBeenCalledTimes(1);
  listen.mockRestore();
});

test('stays up until the system’s question, asked once, has been answered', async () => {
  let answer = (_isGranted: boolean) => {};
  jest.mocked(requestNotificationPermission).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  render(<Owner />);
  press('Turn on notifications');
  // The second press finds the first still waiting and is dropped.
  press('Turn on notifications');
  await pass(5000);
  expect(requestNotificationPermission).toHaveBeenCalledTimes(1);
  expect(onDismiss).not.toHaveBeenCalled();
  await act(async () => answer(false));
  await pass(400);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('leads to the settings when the system would not ask again', async () => {
  // Read twice: for the button's title, and again when it is pressed.
  jest.mocked(shouldEscalateToSettings).mockResolvedValue(true);
  render(<Owner />);
  await pass(400);
  press('Open settings');
  await pass(0);
  await pass(400);
  expect(openNotificationSettings).toHaveBeenCalledTimes(1);
  expect(requestNotificationPermission).not.toHaveBeenCalled();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
