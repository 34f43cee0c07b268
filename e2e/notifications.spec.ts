import type { Page } from '@playwright/test';
import { sampleUser } from '../backend/content/sampleAccounts';
import type { Backend } from '../backend/createBackend';
import { createSubscriptions } from '../backend/creators/subscriptions';
import type { PushMessage } from '../backend/notifications/pushMessages';
import { addWrittenDraft, WRITTEN_DRAFT } from '../backend/studio/seeding';
import { sendChatAnswer } from './chatAnswers';
import { expect, signedInTest as test } from './fixtures';

test.beforeEach(async ({ page }) => {
  await page.addInitScript(rememberNotifications);
  await page.goto('/');
});

test('a chat has one notification, which grows and opens the chat', async ({ page, backend }) => {
  await send(backend, chatMessage('Are you there?'));
  await expect.poll(() => shownNotifications(page)).toEqual(['Kabir: Are you there?']);
  await send(backend, chatMessage('I made tea.'));
  await expect.poll(() => shownNotifications(page)).toEqual(['Kabir: Are you there?\nI made tea.']);

  await pressNotification(page);
  await expect(page).toHaveURL('/chat/kabir-after-rain');
  await expect.poll(() => shownNotifications(page)).toEqual([]);

  // An open chat gets no notifications.
  await page.getByTestId('chat_header_back').click();
  await expect(page.getByTestId('chat_header_back')).not.toBeAttached();
  await send(backend, chatMessage('Mind the step.'));
  await expect.poll(() => shownNotifications(page)).toEqual(['Kabir: Mind the step.']);
});

test('a pressed web link of a chat opens the chat and no other tab', async ({ page, backend }) => {
  await page.evaluate(() => {
    window.open = () => {
      throw new Error('Another tab was opened');
    };
  });
  const { data } = chatMessage('Are you there?');
  await send(backend, { data: { ...data, uri: 'https://mirelo.com/chat/kabir-after-rain' } });
  await expect.poll(() => shownNotifications(page)).toHaveLength(1);
  await pressNotification(page);
  await expect(page).toHaveURL('/chat/kabir-after-rain');
});

test('a subscriber hears of a new story, and a tap opens it', async ({ page, backend, user }) => {
  const author = sampleUser(backend.deps, 'kabir');
  createSubscriptions(backend.deps.database).set(user.userId, author.userId, true);
  const cover = '/media/characters/nani-tara-cover.webp';
  const { slug, name } = addWrittenDraft(backend.deps, author.userId, { cover });
  await expect.poll(() => backend.deps.pushMessages.devices()).toHaveLength(1);
  const token = backend.deps.tokens.issueIdToken(author.uid);
  await page.request.post(`/v1/studio/${slug}/preview/`, {
    headers: { Authorization: `Bearer ${token}` },
    data: { bot_title: name, target_gender: 'everyone', bot_genre: 'Drama', bot_status: 'live' },
  });

  await expect
    .poll(() => shownNotifications(page))
    .toEqual([`${author.name} has a new story: ${name}`]);
  await pressNotification(page);
  await expect(page.getByText(WRITTEN_DRAFT.opening)).toBeVisible();
});

test('after a sign-out the device shows nothing of the account', async ({ page, backend }) => {
  await expect.poll(() => backend.deps.pushMessages.devices()).toHaveLength(1);
  // A token that is refused and cannot be renewed raises the dialog that signs out.
  await page.route(/\/v1\/(config\/app|identity)\//, (route) =>
    route.fulfill({ status: 401, json: { error_message: 'Revoked' } }),
  );
  await page.reload();
  await send(backend, chatMessage('Between us.'));
  await expect.poll(() => shownNotifications(page)).toHaveLength(1);
  const [device] = backend.deps.pushMessages.devices();
  await page.getByRole('button', { name: 'Sign Out' }).click();
  await expect.poll(() => shownNotifications(page)).toEqual([]);
  await expect.poll(() => backend.deps.pushMessages.devices()).toEqual([]);
  // Whoever still writes to it reaches nobody, also after a new start.
  const asked = page.waitForRequest(/\/v1\/config\/pre-app\//);
  backend.deps.pushMessages.send(device?.pushToken ?? '', {
    messageId: 'late',
    sentTime: Date.now(),
    data: {},
    notification: { title: 'Kabir', body: 'Still there?' },
  });
  await page.reload();
  await asked;
  await page.getByRole('link', { name: 'Terms' }).waitFor();
  expect(await shownNotifications(page)).toEqual([]);
});

test('what is sent while no page is open shows at the next visit', async ({ page, backend }) => {
  await expect.poll(() => backend.deps.pushMessages.devices()).toHaveLength(1);
  await page.goto('about:blank');
  await send(backend, chatMessage('Where did you go?'));
  await send(backend, {
    data: { uri: 'app://mirelo/chats' },
    notification: { title: 'News', body: 'Three new characters' },
  });

  await page.goto('/');
  await expect
    .poll(async () => (await shownNotifications(page)).sort())
    .toEqual(['Kabir: Where did you go?', 'News: Three new characters']);
});

test('an answer from another chat shows as a banner, which opens the chat', async ({
  page,
  backend,
}) => {
  const banners = page.getByTestId('notification_card');

  await expect(async () => {
    sendChatAnswer(backend, 'The rain has stopped.');
    await expect(banners.first()).toBeVisible({ timeout: 500 });
  }).toPass();
  await banners.first().getByText('The rain has stopped.').tap();
  await expect(page).toHaveURL('/chat/kabir-after-rain');
  await expect(banners).toHaveCount(0);
});

function chatMessage(text: string): Partial<PushMessage> {
  return {
    data: {
      notification_type: 'chat',
      sender_identifier: 'kabir-after-rain',
      sender_name: 'Kabir',
      message_text: text,
      uri: 'app://mirelo/chat/kabir-after-rain',
    },
  };
}

let sent = 0;

/** Sends to the page's device as soon as it has registered. */
async function send(backend: Backend, message: Partial<PushMessage>): Promise<void> {
  const { pushMessages } = backend.deps;
  await expect.poll(() => pushMessages.devices()).toHaveLength(1);
  sent += 1;
  for (const { pushToken } of pushMessages.devices()) {
    pushMessages.send(pushToken, {
      messageId: `push-${sent}`,
      sentTime: Date.now(),
      data: {},
      ...message,
    });
  }
}

type WithNotifications = typeof globalThis & { openNotifications: Map<string, Notification> };

/** A page cannot ask its browser what it shows, so this keeps it by tag. */
function rememberNotifications(): void {
  const openNotifications = new Map<string, Notification>();
  Object.assign(globalThis, { openNotifications });
  globalThis.Notification = class extends Notification {
    constructor(title: string, options?: NotificationOptions) {
      super(title, options);
      openNotifications.set(this.tag, this);
    }
    override close() {
      super.close();
      openNotifications.delete(this.tag);
    }
  };
}

function shownNotifications(page: Page): Promise<string[]> {
  return page.evaluate(() => {
    const { openNotifications } = globalThis as WithNotifications;
    return [...openNotifications.values()].map(({ title, body }) => `${title}: ${body}`);
  });
}

function pressNotification(page: Page): Promise<void> {
  return page.evaluate(() => {
    const [notification] = (globalThis as WithNotifications).openNotifications.values();
    notification?.dispatchEvent(new Event('click'));
  });
}
