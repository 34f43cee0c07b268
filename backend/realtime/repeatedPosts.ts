import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Server } from 'socket.io';

/**
 * Where no WebSocket comes about, what an app sends comes by POST. A browser whose connection breaks
 * before the answer silently sends the same request once more, and what it carries would happen
 * twice. Each request has a mark of its own, and an app waits for one's answer before the next.
 */
export function ignoreRepeatedPosts({ engine }: Pick<Server, 'engine'>): void {
  const lastMarks = new Map<string, string | null>();
  engine.on('connection', (connection: Connection) => {
    lastMarks.set(connection.id, null);
    connection.once('close', () => lastMarks.delete(connection.id));
  });
  engine.use((request: IncomingMessage, response: ServerResponse, next: () => void) => {
    const { searchParams } = new URL(request.url ?? '', 'http://localhost');
    const id = searchParams.get('sid') ?? '';
    const mark = searchParams.get('t');
    if (request.method !== 'POST' || mark === null || !lastMarks.has(id)) return next();
    if (lastMarks.get(id) === mark) {
      response.writeHead(200, { 'Content-Type': 'text/html' }).end('ok');
      return;
    }
    // One that has come in part did not happen.
    request.once('end', () => lastMarks.has(id) && lastMarks.set(id, mark));
    next();
  });
}

interface Connection {
  id: string;
  once(event: 'close', run: () => void): void;
}
