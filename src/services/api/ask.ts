const AGAIN_MS = 4000;

/** The last call got no answer in its time, so the network may swallow the next one as well. */
let isInDoubt = false;

export function noteSilence(): void {
  isInDoubt = true;
}

/**
 * `fetch`, but after a silence what only reads is asked again every few seconds, and the first answer
 * counts. A call that was lost on its way would be waited for until its deadline.
 */
export async function ask(url: string, request: RequestInit): Promise<Response> {
  const isRepeated = isInDoubt && (request.method ?? 'GET') === 'GET';
  const response = await (isRepeated ? askRepeatedly(url, request) : fetch(url, request));
  isInDoubt = false;
  return response;
}

async function askRepeatedly(url: string, request: RequestInit): Promise<Response> {
  const waiting = new Set<AbortController>();
  const giveUp = () => {
    for (const attempt of waiting) attempt.abort(request.signal?.reason);
  };
  const attempt = async () => {
    const control = new AbortController();
    waiting.add(control);
    if (request.signal?.aborted) giveUp();
    // A browser's cache would have it wait for the one before.
    const response = await fetch(url, { ...request, cache: 'no-store', signal: control.signal });
    waiting.delete(control);
    return response;
  };
  request.signal?.addEventListener('abort', giveUp);
  let timer: ReturnType<typeof setInterval> | undefined;
  try {
    return await new Promise((resolve, reject) => {
      const next = () => void attempt().then(resolve, reject);
      next();
      timer = setInterval(next, AGAIN_MS);
    });
  } finally {
    clearInterval(timer);
    request.signal?.removeEventListener('abort', giveUp);
    giveUp();
  }
}
