/*
 * Checks how memory maps to a tier, that detection runs once, and which stored texts are accepted.
 */
import { deviceInfo } from '@/platform/device/deviceInfo';
import { MMKV_KEYS, storage } from '@/platform/storage/storage';
import * as tiers from './deviceTier';

const GIB = 2 ** 30;
const memory = jest.spyOn(deviceInfo, 'getTotalMemoryBytes');

beforeEach(() => {
  storage.clearAll();
  // The module holds on to its detection promise, so without this a test would get the tier of an
  // earlier one.
  tiers.resetDeviceTierCache();
  memory.mockReset();
});

// The lower bounds are inclusive: 8 GiB is 'high', and a single byte less is 'mid'.
test.each([
  [8 * GIB, 'high'],
  [8 * GIB - 1, 'mid'],
  [4 * GIB, 'mid'],
  [3 * GIB, 'base'],
  [2.9 * GIB, 'low'],
])('%d bytes of memory make a device "%s"', async (bytes, tier) => {
  memory.mockResolvedValue(bytes);
  await expect(tiers.detectDeviceTier()).resolves.toBe(tier);
});

test('asks the device once a run and stores the answer', async () => {
  expect(tiers.getCachedDeviceTier()).toBeNull();
  memory.mockResolvedValue(3 * GIB);
  await tiers.getDeviceTier();
  expect(tiers.getCachedDeviceTier()).toBe('base');
  // Overwrites the stored tier only; the answer of this run stays 'base'.
  tiers.persistDeviceTier('low');
  await expect(tiers.getDeviceTier()).resolves.toBe('base');
  expect(memory).toHaveBeenCalledTimes(1);
});

test('a device that does not tell counts as "mid"', async () => {
  memory.mockRejectedValue(new Error('unknown'));
  await tiers.getDeviceTier();
  expect(tiers.getCachedDeviceTier()).toBe('mid');
});

// 'toString' exists on every plain object by inheritance, so only a check for own keys turns it
// down.
test.each(['', 'huge', 'toString'])('the stored text %j is no tier', (text) => {
  storage.set(MMKV_KEYS.DEVICE_TIER, text);
  expect(tiers.getCachedDeviceTier()).toBeNull();
});
