/*
 * Leads two kinds of traffic to the Metro server: a handler proxies plain HTTP requests, and a
 * listener on the Node server tunnels upgrades such as hot reload. The upgrades arrive as events
 * of the server, so the listener makes its own stranger check before it connects. The connection
 * replays the client's handshake to Metro, passes the answer back, and then pipes the two sockets
 * into each other until one closes.
 */
import { type IncomingMessage, request, type Server } from 'node:http';
import type { Duplex } from 'node:stream';
import type { MiddlewareHandler } from 'hono';
import { proxy } from 'hono/proxy';
import { ApiError } from './errors';
import type { StrangerCheck } from './strangers';

const REALTIME_PATH = '/socket.io/';

/** Hands what the backend has no answer for to the Metro server, so that all share one address. */
export function devServerRequests(devServerUrl: string): MiddlewareHandler {
  return async (c) => {
    const { pathname, search } = new URL(c.req.url);
    try {
      return await proxy(new URL(pathname + search, devServerUrl), { raw: c.req.raw });
    } catch {
      throw new ApiError(502, 'DEV_SERVER_UNREACHABLE', `No answer from ${devServerUrl}.`);
    }
  };
}

/** Hot reload and its like go to the Metro server, if there is one; the realtime socket stays. */
export function forwardUpgrades(
  server: Server,
  isStranger: StrangerCheck,
  devServerUrl: string | undefined,
): void {
  server.on('upgrade', (incoming: IncomingMessage, socket: Duplex, head: Buffer) => {
    // The socket is left untouched here, because it belongs to another listener of the same event.
    if (incoming.url?.startsWith(REALTIME_PATH)) return;
    // An error event without a listener would be thrown and could end the process.
    socket.on('error', () => socket.destroy());
    if (!devServerUrl || isStranger(incoming.headers)) socket.destroy();
    else connect(incoming, socket, head, new URL(devServerUrl));
  });
}

function connect(incoming: IncomingMessage, socket: Duplex, head: Buffer, devServer: URL): void {
  const outgoing = request({
    hostname: devServer.hostname,
    port: devServer.port,
    path: incoming.url,
    headers: incoming.headers,
  });
  outgoing.on('upgrade', (answer, devSocket, devHead) => {
    socket.write(headOf(answer));
    socket.write(devHead);
    // Node may already have read bytes that followed either handshake. They go out before the
    // pipes start, or each stream would lose its beginning.
    devSocket.write(head);
    devSocket.pipe(socket).pipe(devSocket);
    devSocket.on('error', () => socket.destroy());
    socket.on('close', () => devSocket.destroy());
  });
  // A plain response means that Metro declined the upgrade, so there is nothing to tunnel.
  outgoing.on('response', () => socket.destroy());
  outgoing.on('error', () => socket.destroy());
  outgoing.end();
}

function headOf({ statusCode, statusMessage, rawHeaders }: IncomingMessage): string {
  const lines = [`HTTP/1.1 ${statusCode} ${statusMessage}`];
  // Names and values alternate in rawHeaders, hence the step of two: ['Upgrade', 'websocket']
  // becomes "Upgrade: websocket". Repeated headers keep their own lines.
  for (let index = 0; index < rawHeaders.length; index += 2) {
    lines.push(`${rawHeaders[index]}: ${rawHeaders[index + 1]}`);
  }
  return `${lines.join('\r\n')}\r\n\r\n`;
}
