/*
 * Checks both ends of the history messages: which ones the reader accepts, and what the script
 * posts when it runs in the test's window.
 */
import { PAGE_SCRIPT, readHistoryStep } from './pageHistory';

test.each([
  ['{"source":"mirelo-nav","delta":-1}', -1],
  ['{"source":"another","delta":1}', null],
  ['{"source":"mirelo-nav","delta":"1"}', null],
  ['null', null],
  ['hello', null],
])('the message %s', (message, step) => {
  expect(readHistoryStep(message)).toBe(step);
});

test('a page reports the steps within its document, each once', () => {
  const postMessage = jest.fn();
  Object.assign(window, { ReactNativeWebView: { postMessage } });
  // biome-ignore lint/security/noGlobalEval: the page runs it the same way
  const run = () => window.eval(PAGE_SCRIPT);
  expect(run()).toBe(true);
  // The flag on window ends this second run early; otherwise pushState would be wrapped twice.
  run();

  // The second push keeps the address and replaceState is not wrapped, so only 1 and -1 are
  // reported.
  history.pushState(null, '', '/one');
  history.pushState(null, '', '/one');
  history.replaceState(null, '', '/two');
  window.dispatchEvent(new PopStateEvent('popstate'));
  expect(postMessage.mock.calls.map(([message]) => readHistoryStep(message))).toEqual([1, -1]);
});
