/** @jest-environment node */
import { createServer, request } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createBackend } from '../createBackend';
import { createStrangerCheck } from './strangers';

test.each([
  ['localhost:4100', undefined, false],
  ['localhost:4100', 'http://localhost:4100', false],
  ['192.168.1.20:4100', 'http://192.168.1.20:4100', false],
  ['[::1]:4100', 'http://[::1]:4100', false],
  ['Desk.local', 'http://desk.local:80', false],
  [undefined, undefined, true],
  ['evil.example:4100', undefined, true],
  ['evil.example:4100', 'http://evil.example:4100', true],
  ['localhost.evil.example', undefined, true],
  ['127.0.0.1.evil.example', undefined, true],
  ['localhost:4100', 'http://evil.example', true],
  ['localhost:4100', 'http://localhost:3000', true],
  ['localhost:4100', 'null', true],
])('Host %s with Origin %s is a stranger: %s', (host, origin, expected) => {
  // Beside localhost and the configured name, only a literal IP address is accepted as Host.
  // "127.0.0.1.evil.example" merely begins like one and is a name.
  expect(createStrangerCheck('desk.local')({ host, origin })).toBe(expected);
});

// Following a link from another site is allowed, loading something from here into its page is not.
// "same-site" is refused too, since a page on another port of localhost counts as that.
test.each([
  ['same-origin', 'no-cors', false],
  ['none', 'navigate', false],
  ['cross-site', 'navigate', false],
  ['cross-site', 'no-cors', true],
  ['same-site', 'no-cors', true],
])('a request from %s to %s is a stranger: %s', (site, mode, expected) => {
  const headers = { host: 'localhost:4100', 'sec-fetch-site': site, 'sec-fetch-mode': mode };
  expect(createStrangerCheck('')(headers)).toBe(expected);
});

/**
 * With these headers Node treats the request as an upgrade, which reaches the server by another
 * way than the routes do.
 */
const UPGRADE = {
  Connection: 'Upgrade',
  Upgrade: 'websocket',
  'Sec-WebSocket-Version': '13',
  'Sec-WebSocket-Key': 'AAAAAAAAAAAAAAAAAAAAAA==',
};

test.each([
  ['a route', '/v1/config/pre-app/', {}],
  ['the page', '/', {}],
  ['the socket by polling', '/socket.io/?EIO=4&transport=polling', {}],
  ['the socket', '/socket.io/?EIO=4&transport=websocket', UPGRADE],
  ['hot reload', '/hot', UPGRADE],
])('%s is closed to strangers', async (_door, path, headers) => {
  const devServer = createServer((_request, response) => response.end());
  // This Metro server agrees to any upgrade and hangs up at once, which is enough for the caller
  // to see that it got through.
  devServer.on('upgrade', (_request, socket) =>
    socket.end('HTTP/1.1 101 Switching Protocols\r\nConnection: Upgrade\r\nUpgrade: x\r\n\r\n'),
  );
  // Port 0 lets the system choose a free port, which can be read only once the server listens.
  await new Promise<void>((listening) => devServer.listen(0, '127.0.0.1', listening));
  const devServerUrl = `http://127.0.0.1:${(devServer.address() as AddressInfo).port}`;
  const { port, url, close } = await createBackend({ devServerUrl });

  // Let in means a 200 or a completed upgrade. Any other status and a broken connection count as
  // refused.
  const isLetIn = (caller: object) =>
    new Promise<boolean>((resolve) => {
      request({ host: 'localhost', family: 4, port, path, headers: { ...headers, ...caller } })
        .on('response', (answer) => resolve(answer.resume().statusCode === 200))
        .on('upgrade', (_answer, socket) => {
          // After an upgrade the socket belongs to the caller, who has to end it.
          socket.destroy();
          resolve(true);
        })
        .on('error', () => resolve(false))
        .end();
    });
  // The first caller is the app itself. Each of the others breaks one rule: a foreign Origin, a
  // foreign Host, or a load from another site.
  const outcomes = [
    await isLetIn({ Origin: url }),
    await isLetIn({ Origin: 'http://evil.example' }),
    await isLetIn({ Host: `evil.example:${port}` }),
    await isLetIn({ 'Sec-Fetch-Site': 'cross-site', 'Sec-Fetch-Mode': 'no-cors' }),
  ];
  await close();
  devServer.close();
  // Compared only after both servers are closed, so a failure here leaves neither of them running.
  expect(outcomes).toEqual([true, false, false, false]);
});
