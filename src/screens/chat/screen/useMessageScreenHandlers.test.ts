/*
 * Checks the chat screen's handlers and the server's rating request through rendered hooks.
 * mount() supplies a full set of inputs around bot 7, with mock setters for the assertions, and
 * returns them so that a test can rerender with some replaced. The rating request and the store
 * review are spies, while the event emitter is the real one and has to be emptied after each test.
 */
import { renderHook } from '@testing-library/react';
import { InAppReview } from '@/platform/appStore/storeReview';
import { apiService } from '@/services/api/apiService';
import { AppEvents, appEventEmitter } from '@/services/appEvents';
import { rowsFrom } from '@/testing/chatRows';
import { useEpisodeRatingEvent } from './useEpisodeRatingEvent';
import { useMessageScreenHandlers } from './useMessageScreenHandlers';

/**
 * One object for all renders, so that a new navigation cannot be what changes a handler's
 * identity. Jest lifts the mock above this line and accepts an outer variable there because its
 * name starts with "mock".
 */
const mockNavigation = {};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

function mount(messages = rowsFrom('bot')) {
  const inputs = {
    bot: { id: 7, slug: 'meera' },
    messages,
    activeScene: null,
    requestedScene: null,
    showSceneConfirmationModal: false,
    setShowSceneConfirmationModal: jest.fn(),
    handleChangeScene: jest.fn(),
    setShowRatingModal: jest.fn(),
    ratingEventNameRef: { current: 'episode_end' },
    setShowFullScreenVideo: jest.fn(),
    setSelectedVideoUrl: jest.fn(),
    setDisableChatForScene: jest.fn(),
    writeInField: jest.fn(),
    tutorialVideoUrl: null,
  };
  const view = renderHook(useMessageScreenHandlers, { initialProps: inputs });
  return { ...view, inputs };
}

afterEach(() => {
  jest.restoreAllMocks();
  appEventEmitter.removeAllListeners();
});

// Three given values, then the chip, the message and the steps expected. With the chip "Other" the
// text is joined to it as "Other: Too short"; with "Boring" the text "left over" is dropped and
// the message stays empty.
test.each([
  [5, [], null, '', '', ['review', 'Aww Thank you! You are such a cutie!']],
  [3, ['Other'], 'Too short', 'Other', 'Other: Too short', ['Damn! Did I do something wrong?']],
  [1, ['Boring'], 'left over', 'Boring', '', ['🥲']],
])('%d stars with %j are answered, even if they fail', async (...given) => {
  const [stars, chips, text, chip, message, steps] = given;
  // The request fails in every row, yet the toast must still appear and the awaited save must not
  // reject.
  const request = jest.spyOn(apiService, 'ratingBot').mockRejectedValue(new Error('offline'));
  const seen: string[] = [];
  jest.spyOn(InAppReview, 'isAvailable').mockReturnValue(true);
  jest.spyOn(InAppReview, 'isInstalledFromPlayStore').mockResolvedValue(true);
  jest.spyOn(InAppReview, 'show').mockImplementation(async () => seen.push('review'));
  appEventEmitter.addListener(AppEvents.ToastShow, (toast) => seen.push(toast.message));

  await mount().result.current.handleRatingSave(stars, chips, text);
  expect(request.mock.calls).toEqual([['meera', stars, chip, message, 'episode_end']]);
  expect(seen).toEqual(steps);
});

// A null makes that row a picture. With three videos the last row's is played; with none the
// setter is not called, so its last call is undefined.
test.each([
  [['new.mp4', 'middle.mp4', 'old.mp4'], 'old.mp4'],
  [[null, 'middle.mp4', null], 'middle.mp4'],
  [[null, null, null], undefined],
])('of the videos %j the scene plays %s, by a handler that stays the same', (urls, played) => {
  const { result, rerender, inputs } = mount();
  const { handlePlaySceneVideo } = result.current;
  const messages = rowsFrom('bot bot scene').map((row, index) => ({
    ...row,
    assets: [{ type: urls[index] ? 'video' : 'image', url: urls[index] ?? 'picture.webp' }],
  }));
  rerender({ ...inputs, messages });
  expect(result.current.handlePlaySceneVideo).toBe(handlePlaySceneVideo);
  // This handler was taken before the rerender, so it finds the videos only if it reads the
  // messages when called.
  handlePlaySceneVideo();
  expect(inputs.setSelectedVideoUrl.mock.lastCall?.[0]).toBe(played);
});

// Ids are compared as strings, so 7 and "7" both match. A request without an id opens in whichever
// chat is listening, and 8 is ignored.
test.each([
  [7, 1],
  ['7', 1],
  [undefined, 1],
  [8, 0],
])('a request to rate bot %j opens %d modal in the chat of bot 7', (bot_id, count) => {
  const setShowRatingModal = jest.fn();
  renderHook(() => useEpisodeRatingEvent({ botId: 7, setShowRatingModal }));
  appEventEmitter.emit(AppEvents.EpisodeRatingPopup, { bot_id, event_name: 'episode_end' });
  expect(setShowRatingModal).toHaveBeenCalledTimes(count);
});
