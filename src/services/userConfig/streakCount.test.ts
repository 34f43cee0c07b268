/*
 * Checks when a projected streak replaces the configured one, with the configuration query mocked.
 */
import { act, renderHook } from '@testing-library/react';
import { getDailyAccountScope, MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { useStreakCountFromConfig, useStreakHeaderProjectionStore } from './streakCount';
import type { UserConfig } from './types';

/**
 * Jest lifts its mock calls above the imports and lets their factories use outer variables only if
 * the names begin with 'mock'.
 */
let mockConfig: UserConfig;
jest.mock('./userConfigQuery', () => ({
  useUserConfigQuery: () => ({ userConfig: mockConfig }),
}));

const shownCount = () => renderHook(useStreakCountFromConfig).result.current;
const project = (count: number, scope = getDailyAccountScope('7') ?? '') =>
  act(() => useStreakHeaderProjectionStore.getState().project(scope, count, mockConfig));

beforeEach(() => {
  setItem(MMKV_KEYS.USER_ID, 'another');
  mockConfig = { user: { user_id: 7 }, streak_count: 4 };
});

test('a projection shows until the configuration, the day or the account changes', () => {
  expect(shownCount()).toBe(4);
  project(5);
  expect(shownCount()).toBe(5);
  // A copy with equal content ends the projection, because its source is compared by identity.
  mockConfig = { ...mockConfig };
  expect(shownCount()).toBe(4);
  project(5, '7:yesterday');
  expect(shownCount()).toBe(4);
});

test('a projection never lowers the count', () => {
  // The larger of 4 and 3 is shown.
  project(3);
  expect(shownCount()).toBe(4);
});
