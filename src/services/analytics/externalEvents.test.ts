/** @jest-environment node */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { ValidationError } from '@/services/api/ValidationError';
import { trackEvent } from './analytics';
import { parseExternalEventKey, processExternalEvent } from './externalEvents';
import { EXTERNAL_SYNC_PATH, getExternalEventStatus } from './externalEventsApi';

jest.mock('./analytics', () => ({ trackEvent: jest.fn() }));
jest.mock('@/services/api/apiFetch', () => ({
  getAuthHeaders: async () => ({ Authorization: 'Bearer token' }),
}));
const origin = { baseUrl: '' };
jest.mock('@/config/buildConfig', () => ({
  ...jest.requireActual('@/config/buildConfig'),
  get baseUrl() {
    return origin.baseUrl;
  },
}));

let server: Server;
let answer: { status?: number; body: string };
let requests: string[];

beforeAll(async () => {
  server = createServer(async (request, response) => {
    let body = '';
    for await (const chunk of request) body += chunk;
    requests.push(`${request.method} ${request.url} ${body}`.trim());
    response.statusCode = answer.status ?? 200;
    response.end(answer.body);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  origin.baseUrl = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'info').mockImplementation(() => undefined);
  requests = [];
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const reply = (fields: object) => ({ body: JSON.stringify({ event: 'key', ...fields }) });
const statusRequest = (key: string) => `GET ${EXTERNAL_SYNC_PATH}?event=${encodeURIComponent(key)}`;
const markRequest = (key: string) => `POST ${EXTERNAL_SYNC_PATH} {"event":"${key}"}`;

test.each([
  ['mixpanel:campaign_seen', { provider: 'mixpanel', eventName: 'campaign_seen', suffix: '' }],
  ['mixpanel:seen:a:b', { provider: 'mixpanel', eventName: 'seen', suffix: 'a:b' }],
  ['mixpanel', null],
  [':seen', null],
  ['', null],
])('the key "%s"', (key, parsed) => {
  expect(parseExternalEventKey(key)).toEqual(parsed);
});

test('a pending event is tracked with its payload and marked, once for two calls', async () => {
  answer = reply({ status: 'pending', payload: { plan: 'gold' } });
  const key = 'mixpanel:seen:a:b';
  await Promise.all([processExternalEvent(key), processExternalEvent(key)]);
  expect(trackEvent).toHaveBeenCalledTimes(1);
  expect(trackEvent).toHaveBeenCalledWith('seen', { plan: 'gold', variable: 'a:b' });
  expect(requests).toEqual([statusRequest(key), markRequest(key)]);
});

test('an event of an unknown provider is only marked', async () => {
  answer = reply({ status: 'pending' });
  await processExternalEvent('fb:seen');
  expect(trackEvent).not.toHaveBeenCalled();
  expect(requests).toEqual([statusRequest('fb:seen'), markRequest('fb:seen')]);
});

test.each([
  ['that was fired already', reply({ status: 'fired' })],
  ['without a status', reply({})],
  ['behind an error', { status: 500, body: 'down' }],
])('an event %s is neither tracked nor marked', async (_name, given) => {
  answer = given;
  await processExternalEvent('mixpanel:seen');
  expect(trackEvent).not.toHaveBeenCalled();
  expect(requests).toHaveLength(1);
});

test('failures tell what went wrong', async () => {
  answer = reply({});
  const invalid = await getExternalEventStatus('key').catch((error) => error);
  expect(invalid).toBeInstanceOf(ValidationError);
  expect(invalid.message).toBe(`Response validation failed for ${EXTERNAL_SYNC_PATH}`);
  expect(invalid.schemaError.issues).toHaveLength(1);

  answer = { status: 403, body: '{"error_message":"No access","error_code":"FORBIDDEN"}' };
  await expect(getExternalEventStatus('key')).rejects.toMatchObject({
    message: 'No access',
    statusCode: 403,
    errorCode: 'FORBIDDEN',
  });
  answer = { status: 502, body: 'no JSON' };
  await expect(getExternalEventStatus('key')).rejects.toMatchObject({
    message: `Request failed for ${EXTERNAL_SYNC_PATH}`,
    statusCode: 502,
  });
  await expect(getExternalEventStatus('key', AbortSignal.abort())).rejects.toMatchObject({
    statusCode: 0,
  });
});

test('a server that never answers is given up after 15 seconds', async () => {
  jest.useFakeTimers();
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_url, request) =>
      new Promise((_, reject) => {
        request?.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
      }),
  );
  const outcome = getExternalEventStatus('key').catch((error) => error);
  await jest.advanceTimersByTimeAsync(14_999);
  expect(fetch.mock.calls[0]?.[1]?.signal?.aborted).toBe(false);
  await jest.advanceTimersByTimeAsync(1);
  expect(await outcome).toMatchObject({ message: 'Aborted', statusCode: 0 });
});
