/*
 * Follows the launch screen's element in real time, while two views that are still empty overlap.
 */
import { keepLaunchScreen, launchScreenModule } from './launchScreenModule.web';

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

test('the launch screen covers the app until there is something to see', async () => {
  document.body.innerHTML = '<div id="launch-screen"></div>';
  const isThere = () => document.getElementById('launch-screen') !== null;
  const first = keepLaunchScreen();
  const hidden = Promise.resolve(launchScreenModule?.hide?.());
  // Taken before the first is given back, so there is no moment without a hold.
  const second = keepLaunchScreen();
  first();
  await wait(300);
  expect(isThere()).toBe(true);

  second();
  await hidden;
  await wait(250);
  expect(isThere()).toBe(false);
});
