import type { WebSocket } from '@playwright/test';
import { sendChatAnswer } from './chatAnswers';
import { expect, test } from './fixtures';
import { createProfile, signIn } from './signIn';

test('one realtime connection is kept, whatever cuts it', async ({ page, request, backend }) => {
  const open = new Set<WebSocket>();
  page.on('websocket', (socket) => {
    open.add(socket);
    socket.on('close', () => open.delete(socket));
  });
  const { realtime } = backend.deps;
  const chats = page.getByRole('tab', { name: /^Chats/ });

  /** Each answer from a chat that is not open raises the number on the tab. */
  const expectAnswersToArrive = async () => {
    const before = await chats.getAttribute('aria-label');
    await expect(async () => {
      sendChatAnswer(backend);
      await expect(chats).not.toHaveAttribute('aria-label', before ?? '', { timeout: 500 });
    }).toPass();
    expect(open.size).toBe(1);
  };

  const untilClosed = async (cut: () => void) => {
    const closed = [...open].map((socket) => socket.waitForEvent('close'));
    cut();
    await Promise.all(closed);
  };

  await createProfile(request);
  await page.goto('/');
  await signIn(page);
  await expectAnswersToArrive();

  await untilClosed(realtime.dropConnections);
  await expectAnswersToArrive();

  await untilClosed(() => {
    realtime.setFaults({ rejectTokens: true });
    realtime.setFaults({ rejectTokens: false });
  });
  await expectAnswersToArrive();
});
