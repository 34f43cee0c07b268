/*
 * Runs `routeDynamicEvent` against the real emitter and the real rating nudge store, with
 * analytics alone replaced by mocks. Each envelope is followed to where it ends up: an emitted app
 * event, a change in the store, or a call to `processExternalEvent`. The emitter spy and the
 * analytics mock are cleared before each test, but the store keeps its state from one test to the
 * next.
 */
import { processExternalEvent } from '@/services/analytics/externalEvents';
import { AppEvents, appEventEmitter } from '@/services/appEvents';
import { useRatingNudgeStore } from '@/services/rating/ratingNudgeStore';
import { routeDynamicEvent } from './serverEvents';

jest.mock('@/services/analytics/analytics', () => ({ trackEvent: jest.fn() }));
jest.mock('@/services/analytics/externalEvents', () => ({ processExternalEvent: jest.fn() }));

/**
 * The spy still calls the real `emit`; it merely records the calls.
 */
const emit = jest.spyOn(appEventEmitter, 'emit');

beforeEach(() => {
  emit.mockClear();
  jest.mocked(processExternalEvent).mockClear();
});

test('a rating keeps a bot id that comes as text', () => {
  routeDynamicEvent({ event: 'event:episode_rating_popup', payload: { bot_id: '7' } });
  expect(emit.mock.lastCall?.[1]).toMatchObject({ bot_id: '7' });
});

test('each event reaches its feature', () => {
  routeDynamicEvent({ event: 'event:episode_rating_popup', payload: { bot_id: 7 } });
  // Keys that are undefined don't count in this comparison, so the absent title and subtitle need
  // not be listed.
  expect(emit).toHaveBeenLastCalledWith(AppEvents.EpisodeRatingPopup, {
    bot_id: 7,
    event_name: 'generic',
  });

  const toast = { text: 'Level up', text_color: '#fff', bg_color: '#000' };
  routeDynamicEvent({ event: 'event:chat_toast', payload: toast });
  expect(emit).toHaveBeenLastCalledWith(AppEvents.ChatToast, toast);

  routeDynamicEvent({ event: 'event:rating_nudge', payload: { title: 'Enjoying it?' } });
  expect(useRatingNudgeStore.getState()).toMatchObject({
    visible: true,
    title: 'Enjoying it?',
    subtitle: 'Rate your experience',
    event: 'dynamic_nudge',
  });

  routeDynamicEvent({ event: 'mixpanel:level_up:7', payload: { ignored: true } });
  expect(processExternalEvent).toHaveBeenCalledWith('mixpanel:level_up:7');
});

test('an event without a payload has empty fields', () => {
  // The test before this one left the nudge visible, which would make the check below pass by
  // itself.
  useRatingNudgeStore.getState().reset();
  routeDynamicEvent({ event: 'event:rating_nudge' });
  expect(useRatingNudgeStore.getState().visible).toBe(true);
  routeDynamicEvent({ event: 'event:episode_rating_popup', payload: null });
  // The one call is the rating popup: the nudge goes to its store and not through the emitter.
  expect(emit).toHaveBeenCalledTimes(1);
});

// The last row holds a known prefix in the middle of the name, which must not count as an external
// event.
test.each([
  [null],
  [{ payload: {} }],
  [{ event: 7 }],
  [{ event: 'event:chat_toast', payload: { text: '' } }],
  [{ event: 'event:chat_toast' }],
  [{ event: 'not:mixpanel:level_up' }],
])('%j does nothing', (envelope) => {
  routeDynamicEvent(envelope);
  expect(emit).not.toHaveBeenCalled();
  expect(processExternalEvent).not.toHaveBeenCalled();
});
