/*
 * Fills the browser's store of recordings at chosen ages, cleans up, and compares the bytes that
 * remain.
 */
import { keepRecording } from '@/platform/audio/recordingFile.web';
import { cleanupOldRecordings, clearAllRecordings, getTotalCacheSize } from './recordings';

const MIB = 1024 * 1024;
const HOUR = 3_600_000;

afterEach(() => jest.useRealTimers());

test.each([
  ['what is older than a day', { 25: 3, 5: 5, 1: 4 }, 9],
  ['that even from a small folder', { 30: 1, 25: 1, 1: 1 }, 1],
  ['the oldest until 10 MiB remain', { 9: 1, 8: 1, 7: 4, 1: 6 }, 10],
])('a clean-up deletes %s', async (_name, sizesByAge, remainder) => {
  URL.revokeObjectURL = () => {};
  // Integer keys come in ascending order, so the youngest recording is stored first.
  for (const [age, size] of Object.entries(sizesByAge)) {
    jest.useFakeTimers({ now: (100 - Number(age)) * HOUR });
    URL.createObjectURL = () => `blob:${age}`;
    keepRecording({ size: size * MIB } as Blob);
  }
  jest.setSystemTime(100 * HOUR);
  await cleanupOldRecordings();
  expect(await getTotalCacheSize()).toBe(remainder * MIB);
  await clearAllRecordings();
  expect(await getTotalCacheSize()).toBe(0);
});
