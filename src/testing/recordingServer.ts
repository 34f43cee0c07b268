import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import * as buildConfig from '@/config/buildConfig';

export interface RecordedRequest {
  method: string;
  url: string;
  headers: IncomingMessage['headers'];
  body: string;
}

type Answer = (response: ServerResponse, request: RecordedRequest) => void;

export type RecordingServer = Awaited<ReturnType<typeof startRecordingServer>>;

/**
 * For tests: the app's backend from here on. It keeps what it was sent and answers as each test
 * says.
 */
export async function startRecordingServer() {
  const requests: RecordedRequest[] = [];
  let answer: Answer = (response) => response.end('{}');

  const server = createServer(async (message, response) => {
    let body = '';
    for await (const chunk of message.setEncoding('utf8')) body += chunk;
    const { method = '', url = '', headers } = message;
    const request = { method, url, headers, body };
    requests.push(request);
    answer(response, request);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  // The address is read anew for every request.
  Object.assign(buildConfig, { baseUrl: origin });

  return {
    origin,
    requests,
    /** Forgets the requests of the test before. */
    begin(next: Answer = (response) => response.end('{}')) {
      requests.length = 0;
      answer = next;
    },
    async close() {
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}

export function replyWith(status: number, body: unknown): Answer {
  return (response) => {
    response.writeHead(status);
    response.end(typeof body === 'string' ? body : JSON.stringify(body));
  };
}
