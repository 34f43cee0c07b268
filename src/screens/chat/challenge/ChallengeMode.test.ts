/*
 * Checks how a challenge begins from a history page, how a server frame moves its score and may
 * end it, and how it behaves once it is over.
 */
import { ChallengeMode } from './ChallengeMode';

/**
 * A win needs 30 points, and ten messages without it are a failure.
 */
const PAGE = { bot_type: 'challenger', max_score: 30, challenge_message_threshold: 10 };

function begin(page: Record<string, unknown> = {}) {
  const challenge = new ChallengeMode();
  challenge.initFromHistory({ ...PAGE, ...page });
  return challenge;
}

// A score already at its minimum opens as failed even without a status from the server.
test.each([
  [{}, 'active', false, false],
  [{ challenge_status: 'completed' }, 'won', true, false],
  [{ challenge_status: 'failed' }, 'failed', false, true],
  [{ score: -20, min_score: -20 }, 'failed', false, true],
  [{ challenge_status: 'paused' }, 'paused', false, false],
  [{ bot_type: 'story' }, 'inactive', false, false],
])('a page with %j opens as %s', (page, challengeStatus, shouldShowWin, shouldShowFail) => {
  expect(begin(page).store.getState()).toMatchObject({
    challengeStatus,
    shouldShowWin,
    shouldShowFail,
  });
});

// A score of 40 out of 30 is capped at 100 percent, and one below zero gives 0. A delta sent by
// the server wins over the computed one, as with -5. The text '30' is not taken as a score, so 15
// stays and progress is 50. A threshold of 0 sets no message limit, and a maximum of 0 gives no
// percentage.
test.each([
  [{}, { current_score: 40, challenge_message_count: 10 }, 'won', 40, 100],
  [{}, { score: 15, current_message_count: 10 }, 'failed', 15, 50],
  [{ min_score: -20 }, { current_score: -20, score_delta: -5 }, 'failed', -5, 0],
  [{}, { current_score: -50 }, undefined, -50, 0],
  [{ challenge_message_threshold: 0 }, { challenge_message_count: 99 }, undefined, 0, 0],
  [{ score: 15 }, { current_score: '30', score_delta: null }, undefined, 0, 50],
  [{ max_score: 0 }, { current_score: 5 }, undefined, 5, undefined],
])('after a page with %j, a frame with %j is %s', (page, frame, outcome, delta, progress) => {
  const update = begin(page).updateFromResponse(frame);
  expect([update.outcome, update.scoreDelta, update.progressPercentage]).toEqual([
    outcome,
    delta,
    progress,
  ]);
});

test('an ended challenge only moves its figures, until a page begins it anew', () => {
  const challenge = begin();
  challenge.handleGiveUp();
  challenge.dismissFail();
  // Thirty points would win a running challenge, but after giving up they change the score alone.
  expect(challenge.updateFromResponse({ current_score: 30 }).outcome).toBeUndefined();
  expect(challenge.store.getState()).toMatchObject({
    score: 30,
    challengeStatus: 'given_up',
    shouldShowWin: false,
    shouldShowFail: false,
  });

  // The same thirty points win now, which shows that a new page clears the earlier ending.
  challenge.initFromHistory(PAGE);
  expect(challenge.updateFromResponse({ current_score: 30 }).outcome).toBe('won');
});
