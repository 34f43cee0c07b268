import { getAdvertisingId } from './advertisingId';

const mockRead = jest.fn<Promise<string | null>, []>();
jest.mock('@/platform/device/advertisingIdModule', () => ({
  advertisingIdModule: { getAdvertisingId: () => mockRead() },
}));

test('the identifier of the device, or null when it has none or fails', async () => {
  mockRead.mockResolvedValueOnce('an-id').mockResolvedValueOnce(null);
  expect(await getAdvertisingId()).toBe('an-id');
  expect(await getAdvertisingId()).toBeNull();
  mockRead.mockRejectedValueOnce(new Error('no service'));
  expect(await getAdvertisingId()).toBeNull();
});
