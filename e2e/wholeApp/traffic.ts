import type { Page } from '@playwright/test';

/** All that the page sends from now on, as text: calls with their headers, and the socket's frames. */
export function sentBy(page: Page): string[] {
  const sent: string[] = [];
  page.on('request', (request) => {
    if (request.resourceType() !== 'fetch') return;
    const { authorization = '' } = request.headers();
    sent.push(`${request.method()} ${request.url()} ${authorization} ${request.postData() ?? ''}`);
  });
  page.on('websocket', (socket) =>
    socket.on('framesent', ({ payload }) => sent.push(String(payload))),
  );
  return sent;
}

/** The ids of the accounts whose tokens stand in these texts. */
export function signersOf(sent: string[]): string[] {
  const claims = [...sent.join('\n').matchAll(/eyJ[\w-]+\.(eyJ[\w-]+)\./g)];
  const ids = claims.map(
    ([, text = '']) => JSON.parse(Buffer.from(text, 'base64url').toString()).sub,
  );
  return [...new Set(ids)];
}

/**
 * What is held back stays under way, however slow the machine: the app's deadlines never pass, nor
 * does the time after which it asks again.
 */
export function withoutDeadlines(page: Page) {
  return page.addInitScript(() => {
    const later = window.setTimeout;
    const repeatedly = window.setInterval;
    Object.assign(window, {
      setInterval: (action: () => void, delay = 0, ...details: unknown[]) =>
        repeatedly(action, delay === 4000 ? 3_600_000 : delay, ...details),
      setTimeout: (action: () => void, delay = 0, ...details: unknown[]) =>
        later(action, delay === 15_000 || delay === 90_000 ? 3_600_000 : delay, ...details),
    });
  });
}

/**
 * The next such call reaches the backend at once, and its answer waits for `release`. With a status,
 * the backend hears nothing and that is the late answer.
 */
export async function delayNextAnswer(page: Page, call: RegExp, status?: number) {
  const asked = signal();
  const released = signal();
  const answered = signal();
  let isTaken = false;
  await page.route(call, async (route) => {
    // A route that is removed after one call would let go of it.
    if (isTaken) return route.fallback();
    isTaken = true;
    const answer = status ? { status, json: {} } : { response: await route.fetch() };
    asked.fire();
    await released.fired;
    await route.fulfill(answer);
    answered.fire();
  });
  return {
    asked: asked.fired,
    release() {
      released.fire();
      return answered.fired;
    },
  };
}

function signal() {
  let fire = () => {};
  const fired = new Promise<void>((resolve) => {
    fire = resolve;
  });
  return { fire, fired };
}
