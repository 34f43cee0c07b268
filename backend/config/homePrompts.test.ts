/** @jest-environment node */
import { IN_MEMORY, openDatabase } from '../storage/database';
import { createDailyCheckins } from './homePrompts';

test('each user is handed the reward once a day', () => {
  const database = openDatabase(IN_MEMORY);
  const take = createDailyCheckins(database);
  const visits = [
    [1, new Date(2026, 2, 5, 0, 1)],
    [1, new Date(2026, 2, 5, 23, 59)],
    [2, new Date(2026, 2, 5, 23, 59)],
    [1, new Date(2026, 2, 6, 0, 1)],
    [1, new Date(2026, 2, 6, 9)],
  ] as const;
  const rewarded = visits.map(([userId, now]) => take(userId, now) !== undefined);
  expect(rewarded).toEqual([true, false, true, true, false]);
  database.close();
});
