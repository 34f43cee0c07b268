import { outlastSilentImports } from './lateScripts.web';

const ADDRESS = '/screen.js';

test('a silent script is asked for anew after a while, and at once by whoever asks again', async () => {
  jest.useFakeTimers();
  const answers: ((text?: string) => void)[] = [];
  const ask = jest.fn((_address: string, calledOff: AbortSignal) => {
    calledOff.addEventListener('abort', () => answers.shift()?.());
    return new Promise<string | undefined>((resolve) => answers.push(resolve));
  });
  Object.assign(globalThis, { __DEV__: false, fetchDoggedly: ask });
  outlastSilentImports();

  // A document of the tests loads no scripts.
  const first = globalThis.__loadBundleAsync(ADDRESS);
  const second = globalThis.__loadBundleAsync(ADDRESS);
  await jest.advanceTimersByTimeAsync(3900);
  expect(ask).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(ask).toHaveBeenCalledTimes(1);

  const third = globalThis.__loadBundleAsync(ADDRESS);
  expect(ask).toHaveBeenCalledTimes(2);
  answers[0]?.('globalThis.hasRun = true');
  await Promise.all([first, second, third]);
  expect(globalThis).toHaveProperty('hasRun', true);
});
