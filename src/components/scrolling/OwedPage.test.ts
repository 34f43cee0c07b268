import { OwedPage } from './OwedPage';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Each letter is what becomes of one request: "x" fails, "0" brings nothing new, "+" a row. */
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
      if (answer === '+') list.rows += 1;
    },
  };
  return {
    list,
    owed: new OwedPage(list),
    pass: (ms: number) => jest.advanceTimersByTimeAsync(ms),
  };
}

test('a page is asked for with growing pauses until the list has grown, and then no more', async () => {
  const { list, owed, pass } = openList('x0xxxxx+xx');
  const times: number[] = [];
  owed.reachEnd();
  for (let time = 0, asked = 0; time < 30_000; time += 250) {
    if (list.asked > asked) times.push(time / 250);
    asked = list.asked;
    await pass(250);
  }
  expect(times).toEqual([0, 1, 3, 7, 15, 31, 47, 63]);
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
  hint(owed);
  expect(list.asked).toBe(2);
});

test('a list asks for nothing while it is hidden or nobody has come near its end', async () => {
  const { list, owed, pass } = openList('x+');
  owed.ask();
  expect(list.asked).toBe(0);
  owed.reachEnd();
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
  owed.reachEnd(6);
  await pass(0);
  expect(list.rows).toBe(7);
});
