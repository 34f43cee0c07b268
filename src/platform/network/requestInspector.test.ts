import { startRequestInspector, useRequestLog } from './requestInspector';

const send = jest.fn<Promise<Response>, Parameters<typeof fetch>>();
globalThis.fetch = send;
startRequestInspector();
startRequestInspector();

const logged = () => useRequestLog.getState().requests;

beforeEach(() => useRequestLog.getState().clear());

test('a request is listed once with its outcome, and reaches the caller unchanged', async () => {
  const response = { status: 503 } as Response;
  send.mockResolvedValueOnce(response);
  const answer = fetch('/v1/home/', { method: 'post' });
  expect(logged()).toMatchObject([{ method: 'POST', address: '/v1/home/', outcome: 'pending' }]);

  expect(await answer).toBe(response);
  expect(logged()).toMatchObject([{ outcome: 503, durationMs: expect.any(Number) }]);

  const failure = new TypeError('Failed to fetch');
  send.mockRejectedValueOnce(failure);
  await expect(fetch('https://elsewhere.example/')).rejects.toBe(failure);
  send.mockRejectedValueOnce(Object.assign(new Error(), { name: 'AbortError' }));
  await expect(fetch('/late')).rejects.toThrow();
  expect(logged().map(({ outcome }) => outcome)).toEqual(['aborted', 'failed', 503]);
});

test('nothing secret is kept', async () => {
  send.mockResolvedValue({ status: 200 } as Response);
  await fetch('https://me:secret@cdn.example/a.png?signature=secret&page=12&code=482913#secret', {
    headers: { Authorization: 'Bearer secret' },
    method: 'PUT',
    body: 'secret',
  });
  await fetch('data:text/plain,secret');
  await fetch('http://[secret');

  expect(logged().map(({ address }) => address)).toEqual([
    '(no valid address)',
    'data:',
    'https://cdn.example/a.png?signature=…&page=12&code=…',
  ]);
  expect(JSON.stringify(logged())).not.toMatch(/secret|482913/);
});
