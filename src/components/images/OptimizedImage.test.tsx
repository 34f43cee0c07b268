import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Text } from '@/components/text/Text';
import { OptimizedImage } from './OptimizedImage';

const server = jest.fn();
/** Lost pictures are counted for the whole app, whose clock goes on from test to test. */
let now = Date.now();

beforeEach(() => {
  jest.useFakeTimers({ now });
  globalThis.fetch = server.mockReset().mockRejectedValue(new TypeError('lost'));
});
afterEach(() => {
  cleanup();
  jest.runOnlyPendingTimers();
  now = Date.now();
  jest.useRealTimers();
});

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const pictures = () => screen.queryAllByRole<HTMLImageElement>('img');

/** Loads what the views have asked for since the last time. */
function answerAll(loads: (address: string) => boolean): string[] {
  const asked = pictures().filter((picture) => !picture.dataset.answered);
  for (const picture of asked) {
    picture.dataset.answered = 'yes';
    act(() => void (loads(picture.src) ? fireEvent.load(picture) : fireEvent.error(picture)));
  }
  return asked.map(({ src }) => src.replace(/.*\//, ''));
}

const Cards = ({ names }: { names: string[] }) =>
  names.map((name) => (
    <OptimizedImage
      key={name}
      uri={`/${name}`}
      aria-label={name}
      fallback={<Text>{name[0]}</Text>}
    />
  ));

test('of many lost pictures three ask for all whether they load again, ever more rarely', async () => {
  const names = Array.from({ length: 40 }, (_, index) => `${index}.webp`);
  render(<Cards names={names} />);
  expect(answerAll(() => false)).toEqual(names);
  expect(screen.getAllByText(/^\d$/)).toHaveLength(40);

  let asked = 0;
  for (let second = 0; second < 30; second += 1) {
    await pass(1000);
    asked += answerAll(() => false).length;
  }
  expect(asked).toBeGreaterThan(30);
  expect(asked).toBeLessThan(60);

  for (let second = 0; second < 5; second += 1) {
    await pass(1000);
    answerAll(() => true);
  }
  answerAll(() => true);
  expect(screen.queryAllByText(/^\d$/)).toHaveLength(0);
  expect(pictures()).toHaveLength(40);
});

test('a picture that is gone for good leaves its letter, and costs next to nothing', async () => {
  render(<Cards names={['gone.webp', 'here.webp']} />);
  answerAll((address) => address.includes('here'));
  let asked = 0;
  for (let second = 0; second < 600; second += 1) {
    await pass(1000);
    asked += answerAll(() => false).length;
  }
  expect(asked).toBeLessThan(50);
  expect(screen.queryByText('g')).not.toBeNull();
  expect(screen.queryByText('h')).toBeNull();
});

test('however long a server was silent, the pictures come soon after it answers', async () => {
  render(<Cards names={['a.webp', 'b.webp', 'c.webp', 'd.webp', 'e.webp']} />);
  for (let second = 0; second < 900; second += 1) {
    answerAll(() => false);
    await pass(1000);
  }
  server.mockResolvedValue({} as Response);
  for (let second = 0; second < 5; second += 1) {
    await pass(1000);
    answerAll(() => true);
  }
  expect(screen.queryAllByText(/^[a-e]$/)).toHaveLength(0);
  const asked = server.mock.calls.length;
  await pass(60_000);
  expect(server).toHaveBeenCalledTimes(asked);
});
