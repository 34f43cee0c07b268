import { notifyManager, onlineManager, QueryClient, QueryObserver } from '@tanstack/react-query';
import { ApiError } from './api/ApiError';
import { askForLostQueries, clientOfView, followLostQueries } from './lostQueries';

const LOST = new ApiError('Network request failed', 0);

function watch(answers: unknown[], isShown = () => true) {
  const app = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  followLostQueries(app);
  const client = clientOfView(app, isShown);
  const fetch = jest.fn(async () => {
    const answer = answers.length > 1 ? answers.shift() : answers[0];
    if (answer instanceof Error) throw answer;
    return answer;
  });
  const observer = new QueryObserver(client, { queryKey: ['any'], queryFn: fetch });
  const shown: string[] = [];
  // As a hook does it: told of a change, it reads the state of that moment.
  const draw = notifyManager.batchCalls(() => {
    const { status } = observer.getCurrentResult();
    if (shown.at(-1) !== status) shown.push(status);
  });
  const leave = observer.subscribe(draw);
  return { app, fetch, shown, leave, refetch: () => observer.refetch() };
}

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  onlineManager.setOnline(true);
  jest.clearAllTimers();
  jest.useRealTimers();
});

test('a lost answer comes by itself, and its view says so until then', async () => {
  const { fetch, shown } = watch([LOST, LOST, LOST, LOST, LOST, 'data']);
  await pass(60_000);
  expect(fetch).toHaveBeenCalledTimes(6);
  expect(shown).toEqual(['error', 'success']);
});

test('the pauses grow, but never past the five seconds that a user waits', async () => {
  const { fetch, refetch } = watch([LOST]);
  await pass(500);
  expect(fetch).toHaveBeenCalledTimes(2);
  await pass(60_000);
  const before = fetch.mock.calls.length;
  await refetch();
  await pass(20_000);
  expect(fetch.mock.calls.length - before).toBe(7);
});

test('what is refused, or that no view reads any longer, is left alone', async () => {
  const refused = watch([new ApiError('Not found', 404)]);
  const left = watch([LOST]);
  await pass(1);
  left.leave();
  await pass(60_000);
  expect(refused.fetch).toHaveBeenCalledTimes(1);
  expect(left.fetch).toHaveBeenCalledTimes(1);
});

test('nothing is asked without a network, and all of it at once with its return', async () => {
  const { fetch, shown } = watch([LOST, 'data']);
  await pass(1);
  onlineManager.setOnline(false);
  await pass(60_000);
  expect(fetch).toHaveBeenCalledTimes(1);
  onlineManager.setOnline(true);
  await pass(1);
  expect(shown).toEqual(['error', 'success']);
});

test('a covered view asks for nothing until it is shown again', async () => {
  let isShown = true;
  const { app, fetch, shown } = watch([LOST, LOST, 'data'], () => isShown);
  await pass(1);
  isShown = false;
  await pass(60_000);
  expect(fetch).toHaveBeenCalledTimes(1);
  isShown = true;
  askForLostQueries(app);
  await pass(2000);
  expect(shown).toEqual(['error', 'success']);
});
