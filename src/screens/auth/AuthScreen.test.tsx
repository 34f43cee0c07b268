/*
 * Renders the signed-out navigator and drives it as a user would, through labels, roles, keys and
 * the back button. Sign-in, the API, SMS reading, analytics and the user configuration are mocked,
 * whereas the auth store, the offered login options and the key-value store are set directly. Time
 * is faked and moves only through pass, so each test states how long it waits. Login options and
 * stored values are usually set before openScreen; tests that change them later do so to watch the
 * open screen react.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { UnAuthNavigator } from '@/app/signedOut/UnAuthNavigator';
import { showSystemToast } from '@/platform/feedback/systemToast';
import { smsRetriever } from '@/platform/identity/smsCode';
import { pressBack } from '@/platform/input/backPress.web';
import { nativeSplash } from '@/platform/launchScreen/nativeSplash';
import { getItem, MMKV_KEYS, setItem, storage } from '@/platform/storage/storage';
import { firePostAuthAnalyticsEvents, trackEvent } from '@/services/analytics/analytics';
import { apiService } from '@/services/api/apiService';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { SIGNED_OUT_STATE, useAuthStore } from '@/services/session/authStore';
import { getUserConfig, setUserConfig } from '@/services/userConfig/userConfigCache';
import { type PreAppConfig, usePreAppConfigStore } from '@/session/preAppConfig';
import { signInWithGoogle, signInWithOTP, signInWithTruecaller } from '@/session/signIn';
import { isTruecallerUsable } from '@/session/truecaller';

jest.mock('@/platform/input/secondBack');
jest.mock('@/platform/identity/smsCode');
jest.mock('@/services/analytics/analytics');
// The factory supplies sendOTP alone, so the real API service is never loaded.
jest.mock('@/services/api/apiService', () => ({ apiService: { sendOTP: jest.fn() } }));
jest.mock('@/platform/feedback/systemToast');
jest.mock('@/services/crashReporting');
jest.mock('@/services/userConfig/userConfigCache');
jest.mock('@/session/signIn');
jest.mock('@/session/truecaller');

const sendOTP = jest.mocked(apiService.sendOTP);
const signIn = jest.mocked(signInWithOTP);
const sms = jest.mocked(smsRetriever);

/**
 * SafeAreaProvider renders its children only once it knows the insets, and no native side reports
 * them here.
 */
const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const PHONE_AND_GOOGLE: PreAppConfig['login_options'] = [
  { type: 'phone', is_primary: true },
  { type: 'google', is_primary: false },
];

/**
 * Replaces the whole configuration. Once the screen is open the call belongs inside act, because
 * the screen renders again on it.
 */
function offer(login_options: PreAppConfig['login_options']): void {
  usePreAppConfigStore.setState({ config: { login_options, phone_country_suggestions: [] } });
}

beforeEach(async () => {
  jest.useFakeTimers();
  // This also drops the implementations of the mocks, so the defaults below have to be set after
  // it. A test then overrides only what it is about.
  jest.resetAllMocks();
  storage.clearAll();
  useAuthStore.setState(SIGNED_OUT_STATE);
  offer(PHONE_AND_GOOGLE);
  sendOTP.mockResolvedValue({ success: true });
  signIn.mockResolvedValue(true);
  sms.startSmsRetriever.mockResolvedValue();
  sms.stopSmsRetriever.mockResolvedValue();
  sms.extractOtpFromMessage.mockImplementation(async (message) => message);
  jest.mocked(getUserConfig).mockResolvedValue(null);
  jest.mocked(isTruecallerUsable).mockResolvedValue(true);
  await nativeSplash.hide();
});

afterEach(() => {
  // Unmounting comes before the real clock returns, so that timers are cleared by the same fake
  // clock that created them.
  cleanup();
  jest.useRealTimers();
});

/**
 * The async variant lets promises settle between timers, and act applies the resulting renders.
 * pass(0) therefore means: finish what is due now without letting time go by.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

async function openScreen(): Promise<void> {
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <NavigationContainer>
        <UnAuthNavigator />
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  await pass(0);
}

const numberField = () => screen.getByLabelText<HTMLInputElement>('Enter your number');
const codeField = () => screen.getByLabelText<HTMLInputElement>('Verification code');
const type = (field: HTMLElement, value: string) => fireEvent.change(field, { target: { value } });
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * Takes the callback of the newest listener, as an older one may hold outdated state. If none was
 * registered, the optional chain ends early and the message goes nowhere.
 */
const receiveMessage = (message: string) =>
  act(async () => sms.addEventListener.mock.calls.at(-1)?.[1]({ message }));

async function openCodeStep(): Promise<void> {
  await openScreen();
  await requestCode();
}

async function requestCode(): Promise<void> {
  type(numberField(), '9876543210');
  press('Continue');
  // The same 150 ms that the test of a single press splits into 100 and 50. With a send that
  // succeeds at once, the code step is open afterwards.
  await pass(150);
}

// The third number is ten characters long but has only nine digits, so counting characters is not
// enough. The last has ten digits, but not ASCII ones.
test.each(['', '987654321', '98765 4321', '९८७६५४३२१०'])(
  'no code is sent to the number "%s"',
  async (number) => {
    await openScreen();
    type(numberField(), number);
    // Enter reaches the form without the Continue button, so a disabled button alone would not
    // pass this test.
    fireEvent.keyDown(numberField(), { key: 'Enter' });
    await pass(200);
    expect(sendOTP).not.toHaveBeenCalled();
  },
);

// A country code of +91 or a leading 0 is dropped to leave ten digits. The American number must
// give nothing, although ten digits would remain without its country code.
test.each([
  ['+91 98765 43210', '9876543210'],
  ['098765-43210', '9876543210'],
  ['+1 415 555 2671', ''],
])('a copied "%s" gives the number "%s"', async (copied, number) => {
  await openScreen();
  fireEvent.paste(numberField(), { clipboardData: { getData: () => copied } });
  expect(numberField().value).toBe(number);
});

test('one press sends one code, and the code step keeps the number that it went to', async () => {
  await openScreen();
  type(numberField(), '9876543210');
  fireEvent.keyDown(numberField(), { key: 'Enter' });
  // The second Enter falls into the same moment as the first and must not request another code.
  fireEvent.keyDown(numberField(), { key: 'Enter' });
  await pass(100);
  expect(trackEvent).toHaveBeenCalledWith('otp_requested');
  expect(getItem(MMKV_KEYS.authItemSource)).toBe('phone');
  // The number is edited while the request is under way. The code step and the sign-in must still
  // use the number that the code went to.
  type(numberField(), '1111111111');
  fireEvent.keyDown(numberField(), { key: 'Enter' });
  await pass(50);
  expect(sendOTP.mock.calls).toEqual([['+919876543210']]);

  expect(screen.getByText('+91 9876543210')).toBeTruthy();
  // The fourth digit submits the code without a press. Sign-in receives the bare number, while the
  // request for the code and the cached profile carry +91.
  type(codeField(), '1234');
  await pass(0);
  expect(signIn.mock.calls).toEqual([['9876543210', '1234']]);
  expect(trackEvent).toHaveBeenCalledWith('otp_verified', { autoRead: 'false' });
  expect(firePostAuthAnalyticsEvents).toHaveBeenCalledWith('phone');
  expect(jest.mocked(setUserConfig).mock.calls[0]?.[0].user?.phone).toBe('+919876543210');
});

test.each([
  [new Error('Too many codes for today.'), 'Too many codes for today.'],
  [{}, 'Failed to send OTP. Please try again later.'],
])('a failed send says why and leaves the number', async (error, message) => {
  // Only the first send fails; the second falls back to the success set in beforeEach.
  sendOTP.mockRejectedValueOnce(error);
  await openCodeStep();
  expect(showSystemToast).toHaveBeenCalledWith(message);
  expect(numberField().value).toBe('9876543210');
  await pass(300);
  press('Continue');
  await pass(150);
  expect(codeField()).toBeTruthy();
});

test('the code is read from the message, once the code step shows', async () => {
  const cached = { user: { name: 'Ann' }, nav_items: ['home'] };
  jest.mocked(getUserConfig).mockResolvedValue(cached);
  await openScreen();
  // Arrives while the number form still shows, so it must neither fill the code field later nor
  // count as a received code.
  await receiveMessage('5555');
  await requestCode();
  expect(codeField().value).toBe('');
  await receiveMessage('1234');
  expect(codeField().value).toBe('1234');
  expect(signIn.mock.calls).toEqual([['9876543210', '1234']]);
  // The phone number is merged into the cached configuration, so the name and the navigation items
  // survive.
  expect(jest.mocked(setUserConfig).mock.calls[0]?.[0]).toEqual({
    ...cached,
    user: { name: 'Ann', phone: '+919876543210' },
  });
  expect(trackEvent).toHaveBeenCalledWith('otp_verified', { autoRead: 'true' });
  // Two messages came, but only the one that the code step took is reported.
  expect(jest.mocked(trackEvent).mock.calls.filter(([name]) => name === 'otp_received')).toEqual([
    ['otp_received'],
  ]);
});

// The code that was read waits for the running attempt. If that one fails, it is tried next; if it
// succeeds, it is dropped.
test.each([
  ['fails', false, ['0000', '1234']],
  ['succeeds', true, ['0000']],
])('a code that is read while another attempt runs and %s', async (_, isAuthenticated, tried) => {
  // The mocked sign-in has to keep isLoading itself, since the screen learns from the store that
  // an attempt is running. It lasts 1000 ms, so the message arrives in the middle.
  signIn.mockImplementationOnce(async () => {
    useAuthStore.setState({ isLoading: true });
    await new Promise((resolve) => setTimeout(resolve, 1000));
    useAuthStore.setState({ isLoading: false, isAuthenticated });
    if (!isAuthenticated) throw new Error('no');
    return true;
  });
  await openCodeStep();
  type(codeField(), '0000');
  await receiveMessage('1234');
  expect(signIn).toHaveBeenCalledTimes(1);
  await pass(1000);
  expect(signIn.mock.calls.map(([, code]) => code)).toEqual(tried);
  // The failure of "0000" must not be shown against "1234", which has taken its place.
  expect(screen.queryByText('Invalid OTP')).toBeNull();
});

test('neither the sheet of methods nor a late Truecaller covers the code step', async () => {
  // The slow answer leaves the number form up long enough to open the sheet over it.
  sendOTP.mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  await openCodeStep();
  press('Or Login using another method');
  await pass(500);
  expect(screen.getByRole('dialog')).toBeTruthy();
  // By now 150 + 500 + 500 = 1150 ms have passed since the press, so the answer has come and the
  // code step has replaced the form.
  await pass(500);
  // Truecaller becomes available only now, when its prompt would interrupt the typing of the code.
  act(() => offer([...PHONE_AND_GOOGLE, { type: 'truecaller', is_primary: false }]));
  await pass(1000);
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(codeField()).toBeTruthy();
  expect(signInWithTruecaller).not.toHaveBeenCalled();
});

test('a wrong code is called invalid until it is changed', async () => {
  signIn.mockRejectedValueOnce(new Error('no'));
  await openCodeStep();
  type(codeField(), '0000');
  await pass(0);
  expect(screen.getByText('Invalid OTP')).toBeTruthy();
  expect(codeField().value).toBe('0000');
  expect(document.activeElement).toBe(codeField());
  // The rejected code stays in the field, so Enter can send the same one again.
  fireEvent.keyDown(codeField(), { key: 'Enter' });
  await pass(0);
  expect(signIn).toHaveBeenCalledTimes(2);

  signIn.mockRejectedValueOnce(new Error('no'));
  type(codeField(), '0001');
  await pass(0);
  // One digit is too short to be submitted, so the message goes because of the edit and not
  // because of a new attempt.
  type(codeField(), '1');
  expect(screen.queryByText('Invalid OTP')).toBeNull();
});

test('an abandoned verification fails unseen', async () => {
  // A placeholder until the promise below hands over its reject function, which lets the test
  // choose the moment of the failure.
  let fail: (error: Error) => void = () => undefined;
  signIn.mockReturnValueOnce(
    new Promise((_resolve, reject) => {
      fail = reject;
    }),
  );
  await openCodeStep();
  type(codeField(), '0000');
  act(() => {
    // True means that the press was used, here to return to the number form. The false further
    // down shows that the form leaves the press to others.
    expect(pressBack()).toBe(true);
  });
  expect(numberField().value).toBe('9876543210');
  expect(pressBack()).toBe(false);

  press('Continue');
  await pass(450);
  // The first attempt fails only after a second code step has opened. That step must neither show
  // the error nor stay locked.
  await act(async () => fail(new Error('no')));
  expect(screen.queryByText('Invalid OTP')).toBeNull();
  expect(codeField().readOnly).toBe(false);
});

test('a sign-out during the verification ends it quietly', async () => {
  // Ending the session inside the call makes its result outdated: although it resolves to true,
  // nothing may be reported or cached for it.
  signIn.mockImplementationOnce(async () => {
    invalidateAuthSessionEpoch();
    return true;
  });
  await openCodeStep();
  type(codeField(), '1234');
  await pass(200);
  expect(firePostAuthAnalyticsEvents).not.toHaveBeenCalled();
  expect(setUserConfig).not.toHaveBeenCalled();
  expect(screen.queryByText('Invalid OTP')).toBeNull();
});

test('a new code can be had after half a minute', async () => {
  await openCodeStep();
  type(codeField(), '12');
  // A press during the countdown must send nothing, so the count of calls below is still the one
  // from opening the step.
  press('Resend OTP in 30');
  // Steps of one second let React render between the ticks of the countdown.
  for (let second = 0; second < 30; second++) await pass(1000);
  expect(sendOTP).toHaveBeenCalledTimes(1);

  // A failed resend keeps the typed digits and leaves the button ready for another press.
  sendOTP.mockRejectedValueOnce(new Error('no'));
  press('Resend OTP');
  await pass(0);
  expect(codeField().value).toBe('12');
  press('Resend OTP');
  await pass(0);
  // Index 2 is the third call, after the first send and the failed resend. Only this success
  // empties the field and starts the countdown again.
  expect(sendOTP.mock.calls[2]).toEqual(['+919876543210']);
  expect(codeField().value).toBe('');
  expect(screen.getByRole('button', { name: 'Resend OTP in 30' })).toBeTruthy();
});

test('a social sign-in that fails can be tried again', async () => {
  jest.mocked(signInWithGoogle).mockRejectedValueOnce(new Error('cancelled'));
  await openScreen();
  press('Or Login using another method');
  await pass(500);
  // The first press meets the rejection; the second has to get through, which shows that the
  // failure did not leave the buttons blocked.
  for (let attempt = 0; attempt < 2; attempt++) {
    press('Continue with Google');
    await pass(0);
  }
  expect(signInWithGoogle).toHaveBeenCalledTimes(2);
  expect(trackEvent).toHaveBeenCalledWith('auth_item_clicked', { item: 'google' });
  expect(getItem(MMKV_KEYS.authItemSource)).toBe('google');
});

test('whoever came with Google last time finds it first, and the phone form behind it', async () => {
  // The stored method outranks the configuration, where the phone is marked as primary.
  setItem(MMKV_KEYS.LAST_LOGIN_METHOD, 'google');
  offer([...PHONE_AND_GOOGLE, { type: 'truecaller', is_primary: false }]);
  await openScreen();
  expect(screen.getByText('Last Login')).toBeTruthy();
  press('Continue with Phone Number');
  await pass(1000);
  expect(numberField()).toBeTruthy();
  // Truecaller is among the options, yet going to the phone form by choice must not bring up its
  // prompt.
  expect(signInWithTruecaller).not.toHaveBeenCalled();
});

test('no second sign-in starts while one runs', async () => {
  await openScreen();
  type(numberField(), '9876543210');
  press('Or Login using another method');
  await pass(0);
  // Set after the sheet has opened, so that its button and the form behind it are both tried while
  // a sign-in runs.
  act(() => useAuthStore.setState({ isLoading: true }));
  press('Continue with Google');
  fireEvent.keyDown(numberField(), { key: 'Enter' });
  await pass(200);
  expect(signInWithGoogle).not.toHaveBeenCalled();
  expect(sendOTP).not.toHaveBeenCalled();
  expect(trackEvent).not.toHaveBeenCalledWith('auth_item_clicked', expect.anything());
});

test('Truecaller is offered by itself once, and the phone form waits for the answer', async () => {
  let answer: (result: { status: 'denied' }) => void = () => undefined;
  jest.mocked(signInWithTruecaller).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  offer([...PHONE_AND_GOOGLE, { type: 'truecaller', is_primary: false }]);
  await openScreen();
  type(numberField(), '9876543210');
  // Pressed while Truecaller still waits for its answer. The Enter is dropped, not saved up: after
  // the denial there is still no send until Continue is pressed.
  fireEvent.keyDown(numberField(), { key: 'Enter' });
  await pass(1000);
  expect(document.activeElement).not.toBe(numberField());

  await act(async () => answer({ status: 'denied' }));
  await pass(1000);
  // The field gets the focus only after the answer, so the keyboard does not compete with the
  // prompt.
  expect(document.activeElement).toBe(numberField());
  expect(signInWithTruecaller).toHaveBeenCalledTimes(1);
  expect(sendOTP).not.toHaveBeenCalled();
  press('Continue');
  await pass(0);
  expect(sendOTP).toHaveBeenCalledTimes(1);
});

// The option is offered, but the device cannot use it. The usual 150 ms must then be enough,
// without any pause for a prompt.
test('a phone without Truecaller waits for no answer', async () => {
  jest.mocked(isTruecallerUsable).mockResolvedValue(false);
  offer([...PHONE_AND_GOOGLE, { type: 'truecaller', is_primary: false }]);
  await openCodeStep();
  expect(codeField()).toBeTruthy();
  expect(signInWithTruecaller).not.toHaveBeenCalled();
});

test('another layout shows only when the old one has faded out', async () => {
  await openScreen();
  act(() => offer([{ type: 'google', is_primary: true }]));
  // After 100 ms the old form is still mounted, as it has to fade out before the layout changes.
  await pass(100);
  expect(numberField()).toBeTruthy();
  await pass(1000);
  expect(screen.queryByLabelText('Enter your number')).toBeNull();
  expect(screen.getByRole('button', { name: 'Continue with Google' })).toBeTruthy();
  // The change of layout is not reported as another view of the screen.
  expect(trackEvent).toHaveBeenCalledTimes(1);
  expect(trackEvent).toHaveBeenCalledWith('auth_screen_viewed');
});

test('the sheet of other methods hides the form until back or a press beside it', async () => {
  await openScreen();
  const isOpen = () => screen.queryByRole('dialog') !== null;
  // Both ways of closing run on the same mounted screen, so the second round also proves that the
  // sheet opens again.
  for (const close of [pressBack, () => press('Close login methods')]) {
    press('Or Login using another method');
    await pass(500);
    expect(isOpen()).toBe(true);
    // Queries by role skip whatever lies under aria-hidden, so this checks that the form is hidden
    // from screen readers too, not merely covered.
    expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
    // The void drops the boolean that pressBack returns, so act receives a callback without a
    // result.
    act(() => void close());
    await pass(1000);
    expect(isOpen()).toBe(false);
    expect(screen.getByRole('button', { name: 'Continue' })).toBeTruthy();
  }
});

test('the terms open inside the app', async () => {
  await openScreen();
  fireEvent.click(screen.getByText('Terms'));
  await pass(500);
  const page = screen.getByTitle<HTMLIFrameElement>('Terms of Service');
  expect(page.src).toContain('/terms-of-service');
  act(() => void pressBack());
  await pass(500);
  expect(screen.queryByTitle('Terms of Service')).toBeNull();
  // The second link is opened by keyboard, as these texts must work without a pointer.
  fireEvent.keyDown(screen.getByText('Privacy Policy'), { key: 'Enter' });
  await pass(500);
  expect(screen.getByTitle('Privacy Policy')).toBeTruthy();
});
