/*
 * Checks how answers from a mocked launch screen are read, and when the first screen is reported
 * as drawn. Whether the launch screen is hidden is module state that nothing resets, so the test
 * that hides it has to come last.
 */
import { act, renderHook } from '@testing-library/react';

jest.mock('./launchScreenModule', () => ({
  launchScreenModule: {
    hide: jest.fn(() => Promise.reject(new Error('no window'))),
    markFullyDrawn: jest.fn(),
    getPickedSplash: jest.fn(),
    getAssetDir: jest.fn(() => ''),
  },
}));

import { launchScreenModule } from './launchScreenModule';
import { nativeSplash, useReportFullyDrawnWhenReady } from './nativeSplash';

// Without a numeric index there is no pick; a missing source counts as bundled.
test.each([
  [
    { index: 2, source: 'remote' },
    { index: 2, source: 'remote' },
  ],
  [{ index: 0 }, { index: 0, source: 'bundled' }],
  [{ source: 'remote' }, null],
  ['2', null],
])('reads what the launch screen picked: %j', async (answer, picked) => {
  jest.mocked(launchScreenModule?.getPickedSplash)?.mockReturnValueOnce(answer);
  expect(await nativeSplash.getPickedSplash()).toEqual(picked);
  expect(await nativeSplash.getAssetDir()).toBeNull();
});

test('a screen is reported once, after the launch screen has gone, also when hiding failed', async () => {
  const { result, rerender } = renderHook(useReportFullyDrawnWhenReady, { initialProps: true });
  const late = jest.fn();
  const forgotten = jest.fn();
  nativeSplash.onHidden(late);
  // Unsubscribes at once, so hiding must not reach this listener.
  nativeSplash.onHidden(forgotten)();
  expect(result.current).toBe(false);
  expect(launchScreenModule?.markFullyDrawn).not.toHaveBeenCalled();

  await act(nativeSplash.hide);
  expect(late).toHaveBeenCalledTimes(1);
  expect(forgotten).not.toHaveBeenCalled();
  expect(result.current).toBe(true);

  // Changing `ready` runs the effect again; the hook's ref is what holds the count of reports at
  // one.
  rerender(false);
  rerender(true);
  expect(launchScreenModule?.markFullyDrawn).toHaveBeenCalledTimes(1);
});
