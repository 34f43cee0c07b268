/*
 * Checks the phases that useChallengeIntro gives as a chat loads, types its opening and is
 * replayed. Each test mounts the hook while loading and then feeds it new inputs, so the phase
 * comes from a change and not from the first render.
 */
import { act, renderHook } from '@testing-library/react';
import { rowsFrom } from '@/testing/chatRows';
import type { ChallengeIntroInputs } from './challengeIntro';
import { useChallengeIntro } from './useChallengeIntro';

/**
 * Not yet active and without rows, as before a chat has arrived.
 */
const LOADING = { isActive: false, challengeStatus: 'inactive', isLoading: true, messages: [] };

function loaded(challengeStatus: string, shouldAnimate: boolean): ChallengeIntroInputs {
  const messages = rowsFrom('bot').map((row) => ({ ...row, isFirstInBlock: true, shouldAnimate }));
  return { isActive: true, challengeStatus, isLoading: false, messages };
}

const mount = () =>
  renderHook(useChallengeIntro, { initialProps: LOADING as ChallengeIntroInputs });

// Only an active challenge with an animated opening waits; if either condition is missing, the
// phase is skip.
test.each([
  ['active', true, 'pending'],
  ['active', false, 'skip'],
  ['won', true, 'skip'],
])('a challenge that is %s, with an opening that animates (%s): %s', (status, animates, phase) => {
  const { result, rerender } = mount();
  rerender(loaded(status, animates));
  expect(result.current.phase).toBe(phase);
});

test('the pill gives way to the points, and comes again when the challenge is replayed', () => {
  const { result, rerender } = mount();
  rerender(loaded('active', true));
  act(result.current.onFirstTypingStart);
  expect(result.current.phase).toBe('pill');
  act(result.current.onFirstBotRevealed);
  rerender(loaded('failed', true));
  expect(result.current.phase).toBe('revealed');

  // Empty messages under an active status, after a failed one, stand for the replay's cleared
  // chat.
  rerender({ ...loaded('active', true), messages: [] });
  expect(result.current.phase).toBe('loading');
  rerender(loaded('active', true));
  expect(result.current.phase).toBe('pending');
});
