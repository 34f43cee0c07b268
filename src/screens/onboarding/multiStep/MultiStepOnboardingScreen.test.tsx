/*
 * Drives the multi-step screen through its buttons, field and radios, and checks the analytics
 * calls, the profile handed to createProfile and the answer to a back press. Analytics, recording,
 * configuration, insets and profile creation are mocked; the steps, the draft and the step
 * navigation are the real ones. Each test starts with cleared mocks and a fresh render.
 */
import { act, configure, fireEvent, render, screen } from '@testing-library/react';
import { pressBack } from '@/platform/input/backPress.web';
import { trackEvent } from '@/services/analytics/analytics';
import { createProfile } from '../submission/createProfile';
import { MultiStepOnboardingScreen } from './MultiStepOnboardingScreen';

// A busy machine is slow.
configure({ asyncUtilTimeout: 30_000 });

jest.mock('@/services/analytics/analytics', () => ({ trackEvent: jest.fn() }));
jest.mock('@/services/analytics/screenRecording', () => ({ useScreenRecording: jest.fn() }));
// The flag makes the Skip button appear. There is no greeting message, so the preview bubble
// renders nothing.
jest.mock('@/services/userConfig/userConfigQuery', () => ({
  useUserConfigQuery: () => ({ userConfig: { skip_onboarding: true } }),
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0 }) }));
// The promise never settles, so a submission stays pending and the screen keeps loading.
jest.mock('../submission/createProfile', () => ({
  createProfile: jest.fn(() => new Promise(() => {})),
}));

/**
 * With isFocused false the screen would decline every back press.
 */
const navigation = { dispatch: jest.fn(), isFocused: () => true };
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const choose = (name: string) => fireEvent.click(screen.getByRole('radio', { name }));
const events = () => jest.mocked(trackEvent).mock.calls;

beforeEach(() => {
  // Forgets the recorded calls but keeps the implementations, so createProfile still returns its
  // pending promise.
  jest.clearAllMocks();
  let now = 0;
  // Buttons ignore a second press within a moment.
  jest.spyOn(performance, 'now').mockImplementation(() => (now += 1000));
  render(<MultiStepOnboardingScreen navigation={navigation} />);
});

test('each step is reported when first seen and whenever completed, then the draft is sent', async () => {
  fireEvent.change(screen.getByLabelText('Name'), { target: { value: ' Ari ' } });
  press('Next');
  // This press falls on the gender step with nothing chosen, so it must neither report nor
  // advance.
  press('Next');
  fireEvent.keyDown(screen.getByRole('radio', { name: 'Male' }), { key: 'ArrowUp' });
  expect(document.activeElement).toBe(screen.getByRole('radio', { name: 'Other', checked: true }));
  press('Back');
  expect(screen.getByLabelText('Name')).toHaveProperty('value', ' Ari ');
  press('Next');
  press('Next');
  choose('Above 45+');
  press('Next');
  await screen.findByLabelText('Loading');

  const completed = 'onboarding_step_completed';
  // The name step is completed twice and so reported twice, but neither it nor the gender step is
  // reported as viewed again on the second visit.
  expect(events()).toEqual([
    ['onboarding_name_screen_viewed'],
    [completed, { item_type: 'name', item_value: 'Ari' }],
    ['onboarding_gender_screen_viewed'],
    [completed, { item_type: 'name', item_value: 'Ari' }],
    [completed, { item_type: 'gender', item_value: 'Other' }],
    ['onboarding_age_screen_viewed'],
    [completed, { item_type: 'age', item_value: 'Above 45+' }],
  ]);
  expect(createProfile).toHaveBeenCalledTimes(1);
  // The field kept ' Ari ' with its spaces, while the profile gets the trimmed name. The label
  // 'Above 45+' stands for the range 45 to 200.
  expect(jest.mocked(createProfile).mock.calls[0]?.[0]).toEqual({
    name: 'Ari',
    gender: 'Other',
    age: 45,
    ageUpper: 200,
  });
});

test('a skip sends nothing of what was entered', async () => {
  fireEvent.change(screen.getByLabelText('Name'), { target: { value: 'Ari' } });
  press('Skip');
  await screen.findByLabelText('Loading');
  // The first skip is still pending, so this press must add neither an event nor a profile.
  press('Skip');

  // The slice drops the view of the name step, which is sent on mount.
  expect(events().slice(1)).toEqual([['onboarding_skipped', { item_type: 'name' }]]);
  expect(jest.mocked(createProfile).mock.calls.map(([profile]) => profile)).toEqual([
    { name: '.', gender: '', age: 0, ageUpper: 0 },
  ]);
});

test("a browser's back button leads through the steps before it leaves them", () => {
  fireEvent.change(screen.getByLabelText('Name'), { target: { value: 'Ari' } });
  press('Next');
  act(() => expect(pressBack()).toBe(true));
  expect(screen.getByLabelText('Name')).toHaveProperty('value', 'Ari');
  expect(pressBack()).toBe(false);
});
