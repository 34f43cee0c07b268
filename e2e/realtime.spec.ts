import type { Page, WebSocket } from '@playwright/test';
import type { Backend } from '../backend/createBackend';
import type { RealtimeClient } from '../backend/realtime/realtime';
import { chatAnswer } from './chatAnswers';
import { expect, signedInTest as test } from './fixtures';

/** The next app that reports its events, as the backend would answer it. */
const nextClient = ({ deps }: Backend) =>
  new Promise<RealtimeClient>((resolve) => {
    deps.realtime.onClientEvent('client:events', (batch, client) => {
      resolve(client);
      return { batch_id: (batch as { batch_id: string }).batch_id, accepted: true };
    });
  });

/** Each answer from a chat that is not open raises the number on the tab by one. */
const expectUnread = (page: Page, count: number) =>
  expect(page.getByRole('tab', { name: /^Chats/ })).toHaveAccessibleName(
    new RegExp(`\\b${count}\\b`),
  );

test('one connection is kept and every answer arrives once, whatever cuts it', async ({
  page,
  backend,
}) => {
  const open = new Set<WebSocket>();
  page.on('websocket', (socket) => {
    open.add(socket);
    socket.on('close', () => open.delete(socket));
  });
  const { realtime } = backend.deps;
  const endToken = () => {
    realtime.setFaults({ rejectTokens: true });
    realtime.setFaults({ rejectTokens: false });
  };

  const connected = nextClient(backend);
  await page.goto('/');
  const client = await connected;

  let sent = 0;
  const answer = () => {
    sent += 1;
    client.emit('chat:globalResponse', chatAnswer(`Answer ${sent}`));
  };
  for (const cut of [realtime.dropConnections, endToken]) {
    const closed = Promise.all([...open].map((socket) => socket.waitForEvent('close')));
    answer();
    cut();
    answer();
    await closed;
    answer();
    await expectUnread(page, sent);
    expect(open.size).toBe(1);
  }
});
