/*
 * Checks with a fake clock that a new local date is reported, whether time passes or the clock is
 * set. The mocked subscription keeps the listener in `wake`, so that a test can bring the app to
 * the front.
 */
import { appState } from './appState';
import { onNewLocalDate } from './clock';

let wake = () => {};
const days: string[] = [];
let stop = () => {};

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 4, 4, 23, 58, 30) });
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    wake = () => listener('active');
    return () => {};
  });
  days.length = 0;
  stop = onNewLocalDate(() => days.push(new Date().toTimeString().slice(0, 8)));
});
afterEach(() => {
  stop();
  jest.useRealTimers();
});

test('a new date is told once, as soon as the server has it too', () => {
  // From 23:58:30 this lands exactly on midnight, where nothing may be told yet.
  jest.advanceTimersByTime(90_000);
  expect(days).toEqual([]);
  jest.advanceTimersByTime(3_600_000);
  expect(days).toEqual(['00:00:02']);
});

test.each([
  ['wakes up', () => wake()],
  ['goes on', () => jest.advanceTimersByTime(60_000)],
])('a clock that was set, back or on, is noticed when the app %s', (_name, goOn) => {
  // The start is on the 4th, so the 9th sets the clock on and the 3rd sets it back.
  for (const date of [9, 3]) {
    jest.setSystemTime(new Date(2026, 4, date, 12));
    goOn();
  }
  expect(days).toHaveLength(2);
});
