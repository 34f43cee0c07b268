/*
 * Checks with fake timers that the launch screen's element outlasts a change from one empty view
 * to the next.
 */
import { keepLaunchScreen } from './firstView';
import { launchScreenModule } from './launchScreenModule.web';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the launch screen covers the app until there is something to see', async () => {
  document.body.innerHTML = '<div id="launch-screen"></div>';
  const isThere = () => document.getElementById('launch-screen') !== null;
  const first = keepLaunchScreen();
  void launchScreenModule.hide();
  first();
  // Taken before the microtask queued by `first()` runs: the count goes 1, 0, 1, so `hide` keeps
  // waiting.
  const second = keepLaunchScreen();
  await jest.advanceTimersByTimeAsync(1000);
  expect(isThere()).toBe(true);

  second();
  await jest.advanceTimersByTimeAsync(1000);
  expect(isThere()).toBe(false);
});
