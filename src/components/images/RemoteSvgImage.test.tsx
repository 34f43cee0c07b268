import { act, render, screen } from '@testing-library/react';
import { Text } from '@/components/text/Text';
import { RemoteSvgImage } from './RemoteSvgImage';

type Answer = { ok: boolean; status: number; text(): Promise<string> };

test('a lost drawing comes by itself', async () => {
  jest.useFakeTimers();
  const request = jest.fn().mockRejectedValueOnce(new TypeError('Failed to fetch'));
  global.fetch = request.mockResolvedValue({ ok: true, status: 200, text: async () => '<svg/>' });
  const { container } = render(
    <RemoteSvgImage uri="/lost.svg" width={20} height={20} fallback={<Text>no drawing</Text>} />,
  );
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(screen.queryByText('no drawing')).not.toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(container.querySelector('img')).not.toBeNull();
  jest.useRealTimers();
});

test('shows the drawing of the latest URL, and the fallback for what is no drawing', async () => {
  const answers = new Map<string, (answer: Answer) => void>();
  global.fetch = ((url: string) =>
    new Promise((resolve) => answers.set(url, resolve))) as unknown as typeof fetch;
  const settle = (url: string, body: string) =>
    act(async () => answers.get(url)?.({ ok: true, status: 200, text: async () => body }));
  const image = (uri: string) => (
    <RemoteSvgImage uri={uri} width={20} height={20} fallback={<Text>no drawing</Text>} />
  );

  const { container, rerender } = render(image('/old.svg'));
  expect(screen.queryByRole('progressbar')).not.toBeNull();
  rerender(image('/new.svg'));
  await settle('/new.svg', '<svg id="new"/>');
  await settle('/old.svg', '<svg id="old"/>');
  expect(container.querySelector('img')?.src).toContain('new');
  expect(screen.queryByRole('progressbar')).toBeNull();

  rerender(image('/page.svg'));
  await settle('/page.svg', '<html>Sign in to this network</html>');
  expect(screen.queryByText('no drawing')).not.toBeNull();
});
