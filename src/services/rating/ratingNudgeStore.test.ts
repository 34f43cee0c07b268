/*
 * Checks when the rating nudge may show, using the real store over the app's storage. Both outlive
 * a test, and `reset()` leaves the stored flags alone, so the setup clears storage as well.
 */
import { storage } from '@/platform/storage/storage';
import { useRatingNudgeStore } from './ratingNudgeStore';

const nudge = () => useRatingNudgeStore.getState();

beforeEach(() => {
  storage.clearAll();
  nudge().reset();
});

test("the app's own nudge comes once in the life of an installation", () => {
  nudge().armOnBotMessage();
  expect(nudge()).toMatchObject({ visible: true, event: 'bot_message_nudge' });
  // Hides the nudge, so that only the stored flag can stop the second call.
  nudge().reset();
  nudge().armOnBotMessage();
  expect(nudge().visible).toBe(false);
});

test('it does not come after a rating', () => {
  nudge().persistSubmitted();
  nudge().armOnBotMessage();
  expect(nudge().visible).toBe(false);
});

test("the server's nudge always comes, with its own words where it has some", () => {
  nudge().persistSubmitted();
  // An empty title is kept, since only null and undefined fall back to the default.
  nudge().triggerDynamic({ title: '', subtitle: null, event: 'episode_end' });
  expect(nudge()).toMatchObject({
    visible: true,
    title: '',
    subtitle: 'Rate your experience',
    event: 'episode_end',
  });
  nudge().dismissSession();
  expect(nudge()).toMatchObject({ visible: false, event: 'episode_end' });
});
