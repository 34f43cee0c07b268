/*
 * Checks when sent messages let the header show an earned day at once, and when the server is
 * asked for the user config again. Messages are counted for one chat, and confirmEarnedDay must
 * then ask once, and for that chat alone. The refetch is mocked, so its calls stand for the
 * questions to the server.
 */
import { MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { queryClient } from '@/services/queryClient';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { noteUserConfigAnswer } from '@/services/userConfig/renewal';
import { useStreakHeaderProjectionStore } from '@/services/userConfig/streakCount';
import { confirmEarnedDay, countForDay } from './sentCount';

const STREAK = {
  show_banner: true,
  type: 'start',
  streak_count: 4,
  streak_message_threshold: 3,
  n_streak_coins_claimable: 10,
  claim_banner_label: 'Claim',
};

const renewals = jest.spyOn(queryClient, 'refetchQueries').mockResolvedValue();
let day = 1;

function say(slug: string, lines: number): void {
  countForDay(slug, { user_messages: Array(lines).fill('Hi') });
}

beforeEach(() => {
  // Each test counts from zero.
  jest.useFakeTimers({ now: new Date(2026, 4, day++, 12) });
  setItem(MMKV_KEYS.USER_ID, '1');
  useStreakHeaderProjectionStore.setState({ projection: null });
  renewals.mockClear();
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

// With a threshold of 3, three messages take the count from 0 to 3 and the streak from 4 to 5.
// Without claimable coins nothing is projected, yet the threshold was crossed, so the server is
// still asked.
test.each([
  [3, {}, 5, true],
  [2, {}, undefined, false],
  // Yesterday's coins wait: only the server can tell what they come to.
  [3, { type: 'claim' }, undefined, true],
  [3, { n_streak_coins_claimable: undefined }, undefined, true],
])(
  '%d messages with %j show the streak %s, and ask the server: %s',
  (sent, change, shown, asks) => {
    const config = { user: { user_id: 1 }, streak_doc: { ...STREAK, ...change } };
    queryClient.setQueryData(USER_CONFIG_QUERY_KEY, config);
    // Marks the copy as today's; otherwise nothing would be projected from it.
    noteUserConfigAnswer();
    say('meera', sent);
    expect(useStreakHeaderProjectionStore.getState().projection?.count).toBe(shown);

    confirmEarnedDay('another chat');
    expect(renewals).not.toHaveBeenCalled();
    confirmEarnedDay('meera');
    // The call before has cleared the remembered chat, so this one does nothing.
    confirmEarnedDay('meera');
    expect(renewals).toHaveBeenCalledTimes(asks ? 1 : 0);
  },
);

test('nothing is projected from the copy of another day, which is replaced', () => {
  queryClient.setQueryData(USER_CONFIG_QUERY_KEY, { user: { user_id: 1 }, streak_doc: STREAK });
  say('meera', 3);
  expect(useStreakHeaderProjectionStore.getState().projection).toBeNull();
  // Here countForDay itself asks, without any confirmEarnedDay.
  expect(renewals).toHaveBeenCalledTimes(1);
});
