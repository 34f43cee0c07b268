/*
 * Checks `promptOrder` row by row. A row lays a few changes over a calm state without wishes, and
 * names only what differs from a result in which everything waits. The whole result is compared,
 * so a field that a row leaves out is checked as well.
 */
import { type Blockers, type PromptOrder, promptOrder, type Wishes } from './promptOrder';

const NOTHING: Wishes = {
  welcome: false,
  reward: false,
  intro: null,
  owedIntro: null,
  isTutorialOwed: false,
  notifications: false,
  isDecided: true,
};
const CALM: Blockers = { isBlocked: false, isSettled: true, isWebViewOpen: false };
/**
 * An empty expectation therefore means that nothing is shown or due, no decision may run and the
 * gate is held.
 */
const WAITING: PromptOrder = {
  shown: null,
  dueIntro: null,
  isTutorialDue: false,
  mayDecide: false,
  holdsGate: true,
};

/**
 * Each of these states adds an earlier wish to the one before, so a row also proves that the
 * wishes further back stay hidden.
 */
const notifications = { notifications: true };
const tutorial = { ...notifications, isTutorialOwed: true };
const owed = { ...tutorial, owedIntro: 'challenge' } as const;
const intro = { ...owed, intro: 'novels' } as const;

test.each<[string, Partial<Wishes & Blockers>, Partial<PromptOrder>]>([
  ['the welcome comes first', { ...owed, reward: true, welcome: true }, { shown: 'welcome' }],
  ['the reward hides an introduction', { ...intro, reward: true }, { shown: 'reward' }],
  [
    'the reward does not stop the decision',
    { ...owed, reward: true },
    { shown: 'reward', mayDecide: true },
  ],
  ['one introduction waits for the other', intro, { shown: 'novels' }],
  ['an introduction holds all back during its pause', owed, { dueIntro: 'challenge' }],
  ['the tutorial needs no settling', { ...tutorial, isSettled: false }, { isTutorialDue: true }],
  ['notifications come last', notifications, { shown: 'notifications', mayDecide: true }],
  ['a sheet needs settling', { welcome: true, isSettled: false }, {}],
  ['a block hides at once', { ...intro, isBlocked: true }, {}],
  ['nothing is due while blocked', { ...owed, isBlocked: true }, {}],
  ['a web view hides nothing', { welcome: true, isWebViewOpen: true }, { shown: 'welcome' }],
  ['a web view holds the gate', { isWebViewOpen: true }, { mayDecide: true }],
  ['a running decision holds the gate', { isDecided: false }, { mayDecide: true }],
  ['otherwise the gate is open', {}, { mayDecide: true, holdsGate: false }],
])('%s', (_name, state, order) => {
  // A row may mix wishes and blockers, so it is spread into both arguments, and `promptOrder`
  // picks out the fields it needs from each.
  expect(promptOrder({ ...NOTHING, ...state }, { ...CALM, ...state })).toEqual({
    ...WAITING,
    ...order,
  });
});
