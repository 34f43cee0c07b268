import type { Page, Route } from '@playwright/test';

/** The whole path of a call, whatever its query; or a pattern for path and query. */
type Call = string | RegExp;
/** Lets the backend answer again. */
type Mend = () => Promise<void>;

interface Failure {
  status?: number;
  code?: string;
  /** Without one the app shows its own text. */
  message?: string;
}

/** Keeps the answers back until the returned function is called: slow, without a clock. */
export async function holdAnswers(page: Page, call: Call): Promise<() => void> {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await intercept(page, call, (route) => released.then(() => route.fallback()));
  return release;
}

/** Connections are dead: nothing ever answers what they took. */
export const swallowCalls = (page: Page, call: Call): Promise<Mend> =>
  intercept(page, call, () => undefined);

/** Refuses as the backend would, or lets the call fail on its way. */
export function failAnswers(
  page: Page,
  call: Call,
  failure: Failure | 'network' = {},
): Promise<Mend> {
  if (failure === 'network') return intercept(page, call, (route) => route.abort());
  const { status = 500, code, message } = failure;
  const json = { success: false, error_code: code, error_message: message };
  return intercept(page, call, (route) => route.fulfill({ status, json }));
}

/** Answers with what `change` makes of the real answer; without it, with something that is no JSON. */
export function malformAnswers(
  page: Page,
  call: Call,
  change?: (real: Record<string, unknown>) => unknown,
): Promise<Mend> {
  return intercept(page, call, async (route) => {
    if (!change) return route.fulfill({ contentType: 'text/html', body: '<h1>Welcome</h1>' });
    const response = await route.fetch();
    await route.fulfill({ status: response.status(), json: change(await response.json()) });
  });
}

async function intercept(page: Page, call: Call, answer: (route: Route) => unknown): Promise<Mend> {
  const matches = ({ pathname, search }: URL) =>
    typeof call === 'string' ? pathname === call : call.test(pathname + search);
  let isMended = false;
  // The route stays: without one, the browser would let go of what is under way.
  await page.route(matches, (route) => (isMended ? route.fallback() : answer(route)));
  return async () => {
    isMended = true;
  };
}
