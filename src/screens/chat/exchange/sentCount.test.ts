import { queryClient } from '@/services/queryClient';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { useStreakHeaderProjectionStore } from '@/services/userConfig/streakCount';
import { projectStreakHeaderAfterMessageSend } from './sentCount';

const STREAK = {
  show_banner: true,
  type: 'start',
  streak_count: 4,
  streak_message_threshold: 3,
  n_streak_coins_claimable: 10,
  claim_banner_label: 'Claim',
};

afterEach(() => queryClient.clear());

test.each([
  [3, {}, 5],
  [2, {}, undefined],
  [3, { type: 'claim' }, undefined],
  [3, { n_streak_coins_claimable: undefined }, undefined],
])('%d messages with %j show the streak %s', (sent, change, shown) => {
  useStreakHeaderProjectionStore.setState({ projection: null });
  const config = { user: { user_id: 1 }, streak_doc: { ...STREAK, ...change } };
  queryClient.setQueryData(USER_CONFIG_QUERY_KEY, config);
  projectStreakHeaderAfterMessageSend(sent);
  expect(useStreakHeaderProjectionStore.getState().projection?.count).toBe(shown);
});
