/*
 * Runs `OwedPage` against a scripted list under fake timers and checks when it asks for pages and
 * when it stops. Each character of the script answers one request, and `hasMore` holds until the
 * script is used up.
 */
import { ApiError } from '@/services/api/ApiError';
import { OwedPage } from './OwedPage';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** What becomes of each request: "x" is lost, "4" refused, "0" brings nothing new, "+" a row. */
function openList(answers: string, rows = 5) {
  const list = {
    rows,
    asked: 0,
    get hasMore() {
      return list.asked < answers.length;
    },
    async load() {
      const answer = answers[list.asked];
      list.asked += 1;
      if (answer === 'x') throw new Error('lost');
      if (answer === '4') return { error: new ApiError('Gone', 404) };
      if (answer === '+') list.rows += 1;
      return {};
    },
  };
  return {
    list,
    owed: new OwedPage(list),
    // The async variant also lets promises settle, so even `pass(0)` is enough for an answer to be
    // handled and the pause to start.
    pass: (ms: number) => jest.advanceTimersByTimeAsync(ms),
  };
}

test.each([
  ['xxxxxxx+xx', [0, 0.25, 0.75, 1.75, 3.75, 7.75, 11.75, 15.75]],
  ['00000000000+', [0, 0.25, 0.75, 1.75, 3.75, 7.75, 15.75, 31.75, 63.75, 123.75, 183.75, 243.75]],
  ['44444+', [0, 8, 24, 56, 116, 176]],
  ['xxx0xx+', [0, 0.25, 0.75, 1.75, 2, 2.25, 2.75]],
])('after %s a page was asked for at %j s, and then no more', async (answers, seconds) => {
  // Pauses double up to their limit: lost requests wait 0.25, 0.5, 1, 2, then 4 s each time. A
  // different result starts again at its first pause, as "0" does in the last script.
  const { list, owed, pass } = openList(answers);
  const times: number[] = [];
  owed.reachEnd();
  for (let time = 0, asked = 0; time < 300; time += 0.25) {
    if (list.asked > asked) times.push(time);
    asked = list.asked;
    await pass(250);
  }
  expect(times).toEqual(seconds);
  expect(list.rows).toBe(6);
});

test.each<[string, (owed: OwedPage) => void]>([
  ['the end comes near again', (owed) => owed.reachEnd()],
  ['an answer has become likely', (owed) => owed.ask()],
  ['it shows again', (owed) => [owed.setShown(false), owed.setShown(true)]],
])('nobody waits for the pause when %s', async (_, hint) => {
  const { list, owed, pass } = openList('xx');
  owed.reachEnd();
  await pass(0);
  hint(owed);
  // The second hint falls into the request that the first one started, and so adds none.
  hint(owed);
  expect(list.asked).toBe(2);
});

test('a list asks for nothing while it is hidden or nobody has come near its end', async () => {
  const { list, owed, pass } = openList('x+');
  owed.ask();
  expect(list.asked).toBe(0);
  owed.reachEnd();
  // The answer is still outstanding here. It arrives while the list is hidden, so no pause is
  // started.
  owed.setShown(false);
  await pass(10_000);
  expect(list.asked).toBe(1);
  owed.setShown(true);
  await pass(0);
  expect(list.rows).toBe(6);
});

test('an empty list is at its end, and one that is told so before its rows are counted goes on', async () => {
  const empty = openList('x+', 0);
  empty.owed.ask();
  await empty.pass(300);
  expect(empty.list.rows).toBe(1);

  const { list, owed, pass } = openList('++');
  owed.reachEnd();
  // Noted while the first page loads. When that page makes it six rows, they are already owed the
  // next.
  owed.reachEnd(6);
  await pass(0);
  expect(list.rows).toBe(7);
});
