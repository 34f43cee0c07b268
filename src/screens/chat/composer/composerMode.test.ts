/*
 * Runs composerMode over a table of chats. Each row names just what differs from a chat at rest,
 * so the rows with several flags show which of them wins.
 */
import { type ComposerMode, composerMode } from './composerMode';

/**
 * With everything false the result is `writing`, which makes this a neutral base for the rows.
 */
const AT_REST: Parameters<typeof composerMode>[0] = {
  disableChatForScene: false,
  disableInput: false,
  isRegenerating: false,
  isResponseGenerating: false,
  isSmartReplyMode: false,
  isGeneratingReplyWithLimit: false,
  haveSuggestionsFailed: false,
  hasText: false,
};
const PICKS = { isSmartReplyMode: true };
/**
 * Both flags together close the composer, until there is text or the suggestions have failed.
 */
const LATE_PICKS = { ...PICKS, isGeneratingReplyWithLimit: true };

const CLOSED: ComposerMode = { name: 'closed' };
const WRITING: ComposerMode = { name: 'writing', isAnswering: false };
const PICKING: ComposerMode = { name: 'picking', isAnswering: false };

test.each<[string, Partial<typeof AT_REST>, ComposerMode]>([
  ['at rest', {}, WRITING],
  ['whose bot answers', { isResponseGenerating: true }, { ...WRITING, isAnswering: true }],
  ['with a new answer', { isRegenerating: true, hasText: true }, { name: 'regenerating' }],
  ['that the server closed', { disableInput: true, isRegenerating: true }, CLOSED],
  ['with picks', PICKS, PICKING],
  ['after a pick', { ...PICKS, isResponseGenerating: true }, { ...PICKING, isAnswering: true }],
  ['whose picks are coming', LATE_PICKS, CLOSED],
  ['whose picks come after a typed word', { ...LATE_PICKS, hasText: true }, WRITING],
  ['whose picks failed', { ...LATE_PICKS, haveSuggestionsFailed: true }, WRITING],
  ['with a scene to watch', { disableChatForScene: true, disableInput: true }, { name: 'scene' }],
])('the composer of a chat %s', (_chat, state, mode) => {
  // The row is spread last, so that its flags replace those of the resting chat.
  expect(composerMode({ ...AT_REST, ...state })).toEqual(mode);
});
