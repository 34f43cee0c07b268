/*
 * Pins which banner a server document leads to, together with the streak count projected on the
 * device, and what that banner says and does. The first table covers the choice of variant, the
 * tests after it the reward key, titles, button and tap, and the last table the copy markers on
 * their own.
 */
import { formatCopy } from './bannerCopy';
import { resolveHomeStreakBanner } from './resolveOffer';

const COINS = { n_streak_coins_claimable: 50, claim_banner_label: '{{coin}} +50 waiting' };
/**
 * `doc` is spread last, so a case can override `show_banner`. The day key is always `today`.
 */
const resolve = (doc: object, projected?: number) =>
  resolveHomeStreakBanner({ show_banner: true, ...doc }, projected, 'today');

// The third column is the projected streak. A hidden document with 4 days gives nothing at a
// projection of 4 but a claim at 5, because only growth earns the day's coins. A `broken` document
// keeps its variant whatever is projected, unless it still counts days.
test.each([
  ['a start', { type: 'start' }, undefined, 'nudge'],
  ['a start with a streak', { type: 'start', streak_count: 2 }, undefined, 'none'],
  ['a start whose day is earned, without coins', { type: 'start' }, 1, 'none'],
  ['a start whose day is earned', { type: 'start', ...COINS }, 1, 'claim'],
  ['a broken streak', { type: 'broken', ...COINS }, 0, 'broken'],
  ['a broken streak, whatever is projected', { type: 'broken' }, 1, 'broken'],
  ['a broken streak with days', { type: 'broken', streak_count: 1 }, 1, 'none'],
  ['a claim', { type: 'claim', ...COINS }, 0, 'claim'],
  ['a claim with a blank label', { type: 'claim', ...COINS, claim_banner_label: ' ' }, 0, 'none'],
  ['a hidden claim', { type: 'claim', ...COINS, show_banner: false }, 1, 'none'],
  ['a hidden streak', { ...COINS, show_banner: false, streak_count: 4 }, 4, 'none'],
  ['a hidden streak that grew', { ...COINS, show_banner: false, streak_count: 4 }, 5, 'claim'],
  ['no type', {}, 0, 'none'],
  ['a switch that is no boolean', { type: 'start', ...COINS, show_banner: 'yes' }, 1, 'none'],
])('%s', (_name, doc, projected, variant) => {
  expect(resolve(doc, projected).variant).toBe(variant);
});

// The document's own count names the claim: 3 gives `today:3` although 4 is projected. The coin
// marker reads as a word in the subtitle.
test('a claim is named by its day and carries what the document says of a tap', () => {
  const tap = { action: 'navigate', link: 'https://a.test', auto_dismiss_trigger_time: 900 };
  expect(resolve({ type: 'claim', streak_count: 3, ...COINS, ...tap }, 4)).toMatchObject({
    config: { title: 'Day 3 Reward is ready', subtitle: 'coin +50 waiting', subtitleCoin: false },
    rewardKey: 'today:3',
    action: 'navigate',
    link: 'https://a.test',
    openExternal: false,
    autoDismissMs: 900,
  });
  // Without a count the title leaves the day out.
  expect(resolve({ type: 'claim', ...COINS }).config.title).toBe('Reward is ready');
});

// With a type of `start`, the title and alignment written for that banner are not reused for the
// claim, while the button label still is.
test('a projected claim takes the copy only of a document without a type, and any button', () => {
  const doc = { ...COINS, title: 'Own', align: 'center', cta: { action: 'claim', label: 'Take' } };
  expect(resolve(doc, 1)).toMatchObject({
    rewardKey: 'today:1',
    config: { title: 'Own', alignment: 'center', claimLabel: 'Take' },
  });
  expect(resolve({ ...doc, type: 'start' }, 1).config).toMatchObject({
    title: 'Day 1 Reward is ready',
    alignment: 'left',
    claimLabel: 'Take',
  });
});

// A button needs both a claim and the action `claim`; without a label it falls back to "Claim".
test.each([
  ['claim', { action: 'claim' }, 'Claim'],
  ['claim', { action: 'navigate', label: 'Go' }, undefined],
  ['claim', null, undefined],
  ['start', { action: 'claim', label: 'Take' }, undefined],
])('a "%s" with the call to action %j has the button %s', (type, cta, label) => {
  expect(resolve({ type, cta, ...COINS }).config.claimLabel).toBe(label);
});

// A blank title counts as none and brings the built-in one. An arrow marker in server copy becomes
// a text character instead, as the next table shows.
test('the drawn arrow comes only with the built-in title', () => {
  const runsOf = (title?: string) => resolve({ type: 'start', title }).config.titleRuns;
  expect(runsOf(' ')).toContainEqual({ kind: 'arrow' });
  expect(runsOf('Go')).toEqual([{ kind: 'text', value: 'Go' }]);
});

// In the first case the name is trimmed and lower-cased, the double space shrinks to one in the
// text, and the empty piece after the arrow adds no run. Unknown markers vanish and an unclosed
// one stays as text. With two unknown markers only a space is left, so the fallback steps in.
test.each([
  ['Get {{ COIN }}5  now{{arrow}}', 'Get coin5 now→', ['text', 'coin', 'text', 'text']],
  ['a{{star}}b {{', 'ab {{', ['text', 'text']],
  ['{{coin}}', 'coin', ['coin']],
  ['{{star}} {{moon}}', 'Fallback', ['text']],
  [undefined, 'Fallback', ['text']],
])('the copy %j reads "%s"', (copy, text, kinds) => {
  const formatted = formatCopy(copy, 'Fallback');
  expect(formatted.text).toBe(text);
  expect(formatted.runs.map((run) => run.kind)).toEqual(kinds);
});
