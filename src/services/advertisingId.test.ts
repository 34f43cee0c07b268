/**
 * Checks that the advertising identifier is read from the device once and shared by later callers.
 * Each case gives the mocked module one outcome, an id, null or a rejection, then asks three times
 * and counts the reads.
 */
const mockRead = jest.fn<Promise<string | null>, []>();
// The arrow function looks up mockRead only when the identifier is asked for, so each case can
// swap the behaviour behind the same mock.
jest.mock('@/platform/device/advertisingIdModule', () => ({
  advertisingIdModule: { getAdvertisingId: () => mockRead() },
}));

test.each([
  ['the identifier of the device', () => Promise.resolve('an-id'), 'an-id'],
  ['null when it has none', () => Promise.resolve(null), null],
  ['null when it fails', () => Promise.reject(new Error('no service')), null],
])('%s, read once for all who ask', async (_what, read, expected) => {
  // The module under test keeps its promise in a module variable. Without a fresh copy, the second
  // case would get the first one's answer and mockRead would not be called.
  jest.resetModules();
  const { getAdvertisingId }: typeof import('./advertisingId') =
    jest.requireActual('./advertisingId');
  mockRead.mockReset().mockImplementation(read);
  expect(await Promise.all([getAdvertisingId(), getAdvertisingId()])).toEqual([expected, expected]);
  // This third request comes after the first read has settled, so it proves that the result is
  // kept and not merely shared while pending. That holds for null and for a failure too.
  expect(await getAdvertisingId()).toBe(expected);
  expect(mockRead).toHaveBeenCalledTimes(1);
});
