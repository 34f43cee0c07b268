/*
 * Checks the way of a creator reply from the wire schema through the mapper to the counts in the
 * cached user configuration. Replies are parsed by the real schemas, so what a schema repairs or
 * drops is tested together with the mapping. Only the essential fields are given, which makes the
 * fallbacks do the work.
 */
import { QueryClient } from '@tanstack/react-query';
import * as v from 'valibot';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { adjustConfigBotCounts, syncSelfStatsToUserConfig } from './botCounts';
import { fetchCreatorDetail } from './creatorApi';
import { mapWireToCreatorDetail, parseBotTagLabel } from './creatorRecords';
import { creatorBotsResponseWireSchema, creatorDetailWireSchema } from './creatorWire';
import { normalizeBio } from './normalizeBio';

/**
 * `reply` is spread last, so it can replace the default user as well. Without `is_notify_enabled`
 * the detail counts as the user's own, even under 'u1'.
 */
const detailOf = (reply: object, uuid = 'u1') =>
  mapWireToCreatorDetail(
    v.parse(creatorDetailWireSchema, { user_doc: { uuid: 'u1', name: 'Ann' }, ...reply }),
    uuid,
  );

// Only a number in parentheses at the very end is a count: 'A (1) (2)' keeps its first pair, and
// 'Top 10' stays whole.
test.each([
  ['Drafts (3)', { label: 'Drafts', count: 3 }],
  ['Public(12) ', { label: 'Public', count: 12 }],
  ['A (1) (2)', { label: 'A (1)', count: 2 }],
  ['Top 10', { label: 'Top 10' }],
])('the tab %j', (label, parsed) => expect(parseBotTagLabel(label)).toEqual(parsed));

// Blanks shrink to one, each kind of line break counts, and empty lines vanish. From the fifth
// line on, the rest is joined by spaces: '5 6 7'.
test.each([
  [' one \t two\r\n\r\n\u00a0three\rfour ', 'one two\nthree\nfour'],
  ['1\n2\n3\n4\n5\n6\n\n7', '1\n2\n3\n4\n5 6 7'],
])('the bio %j', (text, normal) => expect(normalizeBio(text)).toBe(normal));

test('a sparse detail takes its counts from the tabs, and drops unusable sort options', () => {
  const bot_tags = [
    { label: 'Public (4)', slug: 'unheard-of' },
    { label: 'Private (1)', slug: 'private' },
    { label: 'Drafts', slug: 'draft' },
  ];
  // Without `n_bots` the published count comes from the Public tab, 4. The total is 4 + 1 + 0, as
  // the Drafts tab bears no number.
  expect(detailOf({ bot_tags, bot_sorting_filter: null })).toMatchObject({
    nBots: 4,
    nBotsTotal: 5,
    sortOptions: [],
  });
  expect(detailOf({ bot_sorting_filter: [{ label: ' ', slug: 'a' }] }).sortOptions).toEqual([]);
});

test('a detail is the own one under "me", or without the subscription flag', () => {
  // False still means that the flag is there, so 'u1' is somebody else; only a missing flag marks
  // the own detail.
  const flagged = { is_notify_enabled: false };
  const details = [detailOf(flagged), detailOf(flagged, 'me'), detailOf({})];
  expect(details.map(({ isSelf }) => isSelf)).toEqual([false, true, true]);
});

test('one bad story empties its page, which still leads on', () => {
  // The second story lacks its required fields. `page` has to survive, or a list could not go on
  // to the next page.
  const items = [{ id: 1, name: 'A', slug: 'a', status: 'live' }, { id: 2 }];
  const page = { has_more: true };
  expect(v.parse(creatorBotsResponseWireSchema, { items, page })).toEqual({ items: [], page });
});

test('a uuid that would lead to another endpoint is not asked for', async () => {
  await expect(fetchCreatorDetail('..')).rejects.toThrow('Not usable in a request path');
});

test("the configuration's counts follow the studio and the own detail, never below 0", () => {
  const client = new QueryClient();
  client.setQueryData(USER_CONFIG_QUERY_KEY, { user: { n_draft_bots: 1, n_plays: 7 } });
  const expectUser = (user: object) =>
    expect(client.getQueryData(USER_CONFIG_QUERY_KEY)).toEqual({ user });

  // Drafts go from 1 to -1 and are held at 0; the missing `n_bots` counts as 0 and becomes 1.
  adjustConfigBotCounts(client, { draftDelta: -2, totalDelta: 1 });
  // The flag marks somebody else's detail, so this call must change nothing.
  syncSelfStatsToUserConfig(client, detailOf({ is_notify_enabled: true }));
  expectUser({ n_draft_bots: 0, n_bots: 1, n_plays: 7 });

  // Without the flag the detail is the own one. The 3 comes from the label of the draft tab, while
  // the missing stories and plays overwrite 1 and 7 with 0.
  syncSelfStatsToUserConfig(client, detailOf({ bot_tags: [{ label: 'D (3)', slug: 'draft' }] }));
  expectUser({ n_draft_bots: 3, n_bots: 0, n_plays: 0 });
  client.clear();
});
