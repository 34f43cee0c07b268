const AGAIN_MS = 4000;

let begun = 0;
let lastAnswered = { number: 0, at: 0 };

/**
 * `fetch`, but what changes nothing is asked again while it stays silent, and the first answer counts:
 * a call whose connection died with the last network would be waited for until its deadline.
 */
export async function ask(
  url: string,
  request: RequestInit,
  changesNothing = (request.method ?? 'GET') === 'GET',
): Promise<Response> {
  begun += 1;
  const number = begun;
  const asked = changesNothing ? askRepeatedly(url, request, number) : fetch(url, request);
  const response = await asked;
  lastAnswered = { number, at: Date.now() };
  return response;
}

/** Whether no call at all has been answered since then. */
export const isSilentSince = (time: number) => lastAnswered.at < time;

/** Those who came first are being served, so it is a slow server, which more calls would slow down. */
const isInQueue = (number: number) =>
  lastAnswered.number < number && Date.now() - lastAnswered.at < AGAIN_MS;

async function askRepeatedly(url: string, request: RequestInit, number: number): Promise<Response> {
  const waiting = new Set<AbortController>();
  const giveUp = () => {
    for (const attempt of waiting) attempt.abort(request.signal?.reason);
  };
  request.signal?.addEventListener('abort', giveUp);
  let timer: ReturnType<typeof setInterval> | undefined;
  try {
    return await new Promise((resolve, reject) => {
      const attempt = (options?: RequestInit) => {
        const control = new AbortController();
        waiting.add(control);
        if (request.signal?.aborted) giveUp();
        fetch(url, { ...request, ...options, signal: control.signal }).then(
          (response) => {
            waiting.delete(control);
            resolve(response);
          },
          (error) => waiting.has(control) && reject(error),
        );
      };
      attempt();
      timer = setInterval(() => {
        if (isInQueue(number)) return;
        // Each keeps a connection, of which a browser has few. The first may just be slow.
        for (const repeated of [...waiting].slice(1)) {
          waiting.delete(repeated);
          repeated.abort();
        }
        // A browser's cache would have it wait for the one before.
        attempt({ cache: 'no-store' });
      }, AGAIN_MS);
    });
  } finally {
    clearInterval(timer);
    request.signal?.removeEventListener('abort', giveUp);
    giveUp();
  }
}
