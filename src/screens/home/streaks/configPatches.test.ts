/*
 * Runs each patch against a real query client and compares the cached config before and after,
 * including cases where the config or the streak document is absent.
 */
import { QueryClient } from '@tanstack/react-query';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { patchConfigStreakClaimed, patchConfigStreakCount } from './configPatches';

const COINS = { n_streak_coins_claimable: 25, claim_banner_label: '+25' };

function patched(config: unknown, patch: (client: QueryClient) => void) {
  // An infinite `gcTime` sets no collection timer, which could otherwise hold the test run open.
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  client.setQueryData(USER_CONFIG_QUERY_KEY, config);
  patch(client);
  return client.getQueryData(USER_CONFIG_QUERY_KEY);
}

test.each([
  [undefined, undefined],
  [{ streak_doc: null }, { streak_doc: null, streak_count: 5 }],
  [{ streak_doc: COINS }, { streak_doc: { ...COINS, streak_count: 5 }, streak_count: 5 }],
])('the count goes into %j', (config, expected) => {
  expect(patched(config, (client) => patchConfigStreakCount(client, 5))).toEqual(expected);
});

// Both types lose their coin fields, but only a "claim" document has its banner switched off; a
// "start" document goes on showing its own.
test.each([
  ['claim', false],
  ['start', true],
])('a claim takes the coins out of a "%s" document', (type, isShown) => {
  expect(
    patched({ streak_doc: { type, show_banner: true, ...COINS } }, patchConfigStreakClaimed),
  ).toEqual({
    streak_doc: { type, show_banner: isShown },
  });
});
