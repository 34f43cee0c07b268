/*
 * Feeds raw configuration values to the normalizer and both resolvers and compares the exact
 * results. A field that fails its check drops out alone, while a `show_banner` that is no boolean
 * voids the whole document; the last table shows what the resolvers then fall back to.
 */
import { normalizeStreakDoc, resolveStreakCount, resolveStreakThreshold } from './streakDoc';

test('keeps the usable fields of a document', () => {
  const doc = {
    show_banner: true,
    type: 'claim',
    title: `  ${'x'.repeat(250)}  `,
    subtitle: '   ',
    align: 'left',
    streak_count: 0,
    streak_message_threshold: 2.5,
    n_streak_coins_claimable: 50,
    claim_banner_label: ' +50 ',
    action: 'navigate',
    link: 7,
    open_external: 'true',
    cta: { action: 'claim', label: ' Claim ' },
    auto_dismiss_trigger_time: 1500.5,
  };
  // Strict equality also rejects keys that hold undefined, so dropped fields must be missing. The
  // title is trimmed before it is cut to 200; 2.5 fails as a message count, while 1500.5 passes as
  // a time.
  expect(normalizeStreakDoc(doc)).toStrictEqual({
    show_banner: true,
    type: 'claim',
    title: 'x'.repeat(200),
    streak_count: 0,
    n_streak_coins_claimable: 50,
    claim_banner_label: '+50',
    action: 'navigate',
    cta: { action: 'claim', label: 'Claim' },
    auto_dismiss_trigger_time: 1500.5,
  });
});

test.each([
  [{ n_streak_coins_claimable: 50, claim_banner_label: ' ' }, {}],
  [{ n_streak_coins_claimable: 0, claim_banner_label: 'Coins' }, {}],
  [{ cta: { action: 'navigate' } }, { cta_invalid: true }],
  [{ cta: null }, { cta_invalid: true }],
  [{ cta: { action: 'claim' } }, { cta: { action: 'claim' } }],
])('reads %j as %j', (fields, expected) => {
  expect(normalizeStreakDoc({ show_banner: false, ...fields })).toStrictEqual({
    show_banner: false,
    ...expected,
  });
});

// For an unusable document the count ignores the older 3, which is read only when `streak_doc` is
// absent, but the threshold still falls back to the older 5.
test.each([
  ['no configuration', null, undefined, 1],
  ['the older fields', { streak_count: 3, streak_message_threshold: 5 }, 3, 5],
  [
    'a document over the older fields',
    { streak_doc: { show_banner: false }, streak_count: 3 },
    0,
    1,
  ],
  [
    'an unusable document',
    { streak_doc: { show_banner: 'yes' }, streak_count: 3, streak_message_threshold: 5 },
    undefined,
    5,
  ],
  [
    'a full document',
    { streak_doc: { show_banner: true, streak_count: 4, streak_message_threshold: 2 } },
    4,
    2,
  ],
])('count and threshold of %s', (_case, config, count, threshold) => {
  expect(resolveStreakCount(config)).toBe(count);
  expect(resolveStreakThreshold(config)).toBe(threshold);
});
