/*
 * Calls the registered back listener by hand while the screen's state changes, recording which
 * handler each press reaches. It also checks that rerenders do not register another listener.
 */
import { renderHook } from '@testing-library/react';
import { onBackPress } from '@/platform/input/backPress';
import { useMessageScreenBackHandler } from './useMessageScreenBackHandler';

jest.mock('@/platform/input/backPress', () => ({ onBackPress: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  // Stands in for focus with a plain effect that reruns whenever the callback's identity changes,
  // which would show up as a second registration.
  useFocusEffect: (effect: () => void) => require('react').useEffect(effect, [effect]),
}));

test('back closes the narration, the video and the suggestions, and only then leaves', () => {
  const steps: string[] = [];
  const screen = {
    isKaraokeTileDismissibleOnBack: true,
    showFullScreenVideo: true,
    areSuggestionsVisible: true,
    isSmartReplyMode: false,
    dismissKaraokeFromTile: () => steps.push('narration'),
    handleCloseFullScreenVideo: () => steps.push('video'),
    setShouldCloseSuggestions: () => steps.push('suggestions'),
    handleBack: () => steps.push('leave'),
  };
  const { rerender } = renderHook(useMessageScreenBackHandler, { initialProps: { ...screen } });
  // The mock's live list of calls, so later registrations appear in it too.
  const listeners = jest.mocked(onBackPress).mock.calls;

  // The changes add up. With the narration and video gone, smart reply mode keeps the visible
  // suggestions from being closed, so back leaves; the last step leaves because none are visible.
  for (const change of [
    {},
    { isKaraokeTileDismissibleOnBack: false },
    { showFullScreenVideo: false },
    { isSmartReplyMode: true },
    { isSmartReplyMode: false, areSuggestionsVisible: false },
  ]) {
    Object.assign(screen, change);
    rerender({ ...screen });
    expect(listeners.at(-1)?.[0]()).toBe(true);
  }
  expect(steps).toEqual(['narration', 'video', 'suggestions', 'leave', 'leave']);
  // Listening anew would put the screen above whatever has begun to listen since.
  expect(listeners).toHaveLength(1);
});
