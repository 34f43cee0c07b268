/*
 * Runs the whole one-page form as a user would, with the sending of the profile replaced by a mock
 * whose arguments are checked. Timers are fake, so each step that opens, closes or sends something
 * is followed by a settle that lets timers and promises run. The screen is rendered before each
 * test with the skip button switched on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { pressBack } from '@/platform/input/backPress.web';
import { emitToastEvent } from '@/services/appEvents';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { createProfile } from '../submission/createProfile';
import { OnboardingScreen } from './OnboardingScreen';

// The window of a test has no size, and so would nothing in it.
jest.mock('@/platform/display/scaling', () => {
  // Sizes pass through unchanged, and the fixed window is spread after the real module so that it
  // wins over the measured one.
  const unscaled = (size: number) => size;
  const size = { S: unscaled, V: unscaled, M: unscaled, windowWidth: 350, windowHeight: 680 };
  return { ...jest.requireActual('@/platform/display/scaling'), ...size };
});
jest.mock('@/services/analytics/analytics', () => ({ trackEvent: jest.fn() }));
jest.mock('@/services/analytics/screenRecording', () => ({ useScreenRecording: jest.fn() }));
jest.mock('@/services/appEvents');
// Without this flag the header shows no skip button, and the skip test would find nothing to
// press.
jest.mock('@/services/userConfig/userConfigQuery', () => ({
  useUserConfigQuery: () => ({ userConfig: { skip_onboarding: true } }),
}));
jest.mock('../submission/createProfile', () => ({ createProfile: jest.fn() }));

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const navigation = { dispatch: jest.fn(), isFocused: () => true };
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * The async form also lets promises finish between timers, which a plain advance would not.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const sent = () => jest.mocked(createProfile).mock.calls.map(([profile]) => profile);

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Sets the position and fires the scroll event by hand, so that code listening for scrolling
  // hears of it.
  Element.prototype.scrollTo = function scrollTo(this: Element, options?: unknown) {
    this.scrollTop = (options as ScrollToOptions).top ?? 0;
    fireEvent.scroll(this);
  } as Element['scrollTo'];
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <OnboardingScreen navigation={navigation} />
    </SafeAreaProvider>,
  );
  await settle();
});

afterEach(() => {
  jest.useRealTimers();
});

/**
 * Moves one row down in the sheet and then closes it in the way given, by saving or by going back.
 */
async function pickAge(close: () => void): Promise<void> {
  fireEvent.click(screen.getByRole('button', { name: /age/i }));
  await settle();
  fireEvent.keyDown(screen.getByRole('listbox'), { key: 'ArrowDown' });
  act(close);
  await settle();
}

test('the first missing answer is asked for, then the profile is sent', async () => {
  // The form is still empty here, so the first press asks for the name; each later press finds one
  // answer more.
  press('GET STARTED');
  fireEvent.change(screen.getByLabelText('Name'), { target: { value: ' Ari ' } });
  await settle();
  press('GET STARTED');
  await pickAge(() => press('SAVE'));
  press('GET STARTED');
  expect(jest.mocked(emitToastEvent).mock.calls.map(([{ message }]) => message)).toEqual([
    'Please enter your name',
    'Please enter your age',
    'Please enter your gender',
  ]);
  // Three presses on an unfinished form have sent nothing.
  expect(sent()).toEqual([]);

  fireEvent.click(screen.getByRole('radio', { name: 'Female' }));
  await settle();
  press('GET STARTED');
  await settle();
  // The blanks around ' Ari ' are gone from what is sent.
  expect(sent()).toEqual([{ name: 'Ari', gender: 'Female', age: 19 }]);
});

test('an age sheet that is left without saving changes nothing', async () => {
  await pickAge(() => void pressBack());
  expect(screen.getByRole('button', { name: 'Add your age' })).toBeTruthy();
  // One row down gives 19 again, so the move made before going back was not kept as a new starting
  // point.
  await pickAge(() => press('SAVE'));
  expect(screen.getByRole('button', { name: 'Age, 19' })).toBeTruthy();
});

test('a skip sends nothing of what was entered', async () => {
  fireEvent.change(screen.getByLabelText('Name'), { target: { value: 'Ari' } });
  fireEvent.click(screen.getByRole('radio', { name: 'Other' }));
  press('Skip');
  await settle();
  // The typed name and the chosen gender are both replaced, not just the answers that were
  // missing.
  expect(sent()).toEqual([{ name: '.', gender: '', age: 0 }]);
});

test('a profile created elsewhere leads to the main tabs', async () => {
  // No button is pressed: the change in the store alone makes the screen leave.
  act(() => useOnboardingStore.setState({ isOnboardingComplete: true }));
  expect(navigation.dispatch.mock.calls[0]?.[0].payload.routes).toEqual([{ name: 'Main' }]);
});
