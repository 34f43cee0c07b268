/*
 * Runs both erasures against real storage, with the server, the sign-out and the messages to the
 * user mocked. Each test looks at what is left of three stored values: the user id, a document and
 * the last login method. The shared cases at the end cover a refused request and an answer that
 * arrives after another sign-in, where nothing may be touched.
 */
import { documentStore } from '@/platform/storage/documentStore';
import { getItem, MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { deleteMyAccount, eraseAllData } from './erasure';

/**
 * Jest hoists the `jest.mock` calls above these lines, and lets their factories refer to outer
 * variables whose names start with `mock`. The factories wrap them in functions, so they are read
 * only when called.
 */
const mockRequest = jest.fn();
const mockSignOut = jest.fn();
const mockTell = jest.fn();
jest.mock('@/services/api/apiService', () => ({
  apiService: { clearHistory: () => mockRequest(), deleteAccount: () => mockRequest() },
}));
jest.mock('@/session/signOut', () => ({
  signOut: async (options: unknown) => mockSignOut(options),
}));
// Erasing reports by toast and deleting by system alert. Both end up in `mockTell`, so one test
// can check either message.
jest.mock('@/platform/feedback/systemAlert', () => ({
  showSystemAlert: (_: string, message: string) => mockTell(message),
}));
jest.mock('@/services/appEvents', () => ({
  ...jest.requireActual('@/services/appEvents'),
  emitToastEvent: ({ message }: { message: string }) => mockTell(message),
}));

beforeEach(async () => {
  jest.useFakeTimers();
  // A reset mock returns undefined, which stands for a successful request unless a test sets
  // something else.
  for (const mock of [mockRequest, mockSignOut, mockTell]) mock.mockReset();
  setItem(MMKV_KEYS.USER_ID, '7');
  setItem(MMKV_KEYS.LAST_LOGIN_METHOD, 'google');
  await documentStore.setItem('note', 'kept');
});
afterEach(() => jest.useRealTimers());

async function storedAfter(run: () => Promise<unknown>) {
  await run();
  // Fires the zero-delay timer behind which a deletion wipes the device, and lets its promises
  // settle.
  await jest.advanceTimersByTimeAsync(0);
  const { USER_ID, LAST_LOGIN_METHOD } = MMKV_KEYS;
  return [getItem(USER_ID), await documentStore.getItem('note'), getItem(LAST_LOGIN_METHOD)];
}

test('erasing wipes the device before the sign-out, which so finds no user to send events for', async () => {
  // Reads the user id at the moment of the sign-out, so the result shows the order of the steps.
  mockSignOut.mockImplementation(() => getItem(MMKV_KEYS.USER_ID));
  expect(await storedAfter(eraseAllData)).toEqual([null, null, 'google']);
  expect(mockSignOut.mock.results).toEqual([{ type: 'return', value: null }]);
});

test('a deletion wipes the device even when its sign-out is over at once', async () => {
  // Ends the session within the call, before the wipe has begun; the wipe has to go through all
  // the same.
  mockSignOut.mockImplementation(invalidateAuthSessionEpoch);
  expect(await storedAfter(deleteMyAccount)).toEqual([null, null, null]);
  expect(mockSignOut.mock.calls).toEqual([[{ purgeClientEvents: true }]]);
});

describe.each([
  ['erasing', eraseAllData, 'Failed to erase data. Please try again.'],
  ['deleting', deleteMyAccount, 'Failed to process request. Please try again.'],
])('%s', (_, run, failure) => {
  const refusal = () => Promise.reject(new Error('500'));

  test('that is refused says so and keeps everything', async () => {
    mockRequest.mockImplementation(refusal);
    expect(await storedAfter(run)).toEqual(['7', 'kept', 'google']);
    expect(mockTell).toHaveBeenLastCalledWith(failure);
    expect(mockSignOut).not.toHaveBeenCalled();
  });

  test.each([
    ['success', async () => ({})],
    ['refusal', refusal],
  ])('whose %s comes after another sign-in does nothing more', async (__, answer) => {
    mockRequest.mockImplementation(() => {
      // Moves the session on while the request is out, so its answer belongs to a former one.
      invalidateAuthSessionEpoch();
      return answer();
    });
    expect(await storedAfter(run)).toEqual(['7', 'kept', 'google']);
    // Erasing has already announced itself by toast, so only the failure text is ruled out.
    expect(mockTell).not.toHaveBeenCalledWith(failure);
    expect(mockSignOut).not.toHaveBeenCalled();
  });
});
