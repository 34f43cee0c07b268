/** @jest-environment node */
import { playChat } from '../chat/seeding';
import { type SampleAccountId, sampleUser } from '../content/sampleAccounts';
import { type Backend, createBackend } from '../createBackend';

/**
 * One backend serves both tests, so reported events outlast a test. They keep apart by using
 * different accounts.
 */
let backend: Backend;
beforeAll(async () => {
  backend = await createBackend();
});
afterAll(() => backend.close());

/**
 * A body makes the call a POST, and without one it is a GET. The status is not looked at.
 */
function callAs(account: SampleAccountId) {
  const token = backend.deps.tokens.issueIdToken(sampleUser(backend.deps, account).uid);
  return async (path: string, body?: object) => {
    const method = body ? 'POST' : 'GET';
    const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
    const answer = await fetch(backend.url + path, { method, headers, body: JSON.stringify(body) });
    return answer.json();
  };
}

test('the reward of a day is sent until it was seen, to each user', async () => {
  const [asha, kabir] = [callAs('asha'), callAs('kabir')];
  const rewardOf = async (call: typeof asha) => (await call('/v1/config/app/')).daily_checkin_doc;
  const reward = await rewardOf(asha);
  expect(reward).toMatchObject({ coin_amount: 15 });
  // Asking again gives the same reward: sending it does not use it up, only reporting its event
  // does.
  expect(await rewardOf(asha)).toEqual(reward);
  await asha('/v1/users/event/sync/', { events: [reward.event] });
  expect(await rewardOf(asha)).toBeUndefined();
  expect(await rewardOf(kabir)).toMatchObject({ coin_amount: 15 });
});

test('nobody is introduced to what they have done', async () => {
  const [novels, challenges] = [
    'first_time_novel_popup_viewed',
    'first_time_challenge_popup_viewed',
  ];
  const staff = callAs('staff');
  const owed = async () => (await staff('/v1/config/app/')).events;
  // isDue holds both introductions back on the day of signing up, so this needs a staff account
  // that is older than today.
  expect(await owed()).toEqual(expect.arrayContaining([novels, challenges]));
  // Opening the novel is enough; the test itself reports no event.
  await staff('/v1/read/the-last-lighthouse/novel/');
  expect(await owed()).not.toContain(novels);
  // Leaves a chat with a turn sent by the user, which hasPlayed looks for among bots of type
  // `challenger`.
  playChat(backend.deps, sampleUser(backend.deps, 'staff'), 'fennick-riddle-fox', 1);
  expect(await owed()).not.toContain(challenges);
});
