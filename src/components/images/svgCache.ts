import { logger } from '@/platform/diagnostics/logger';
import { ask } from '@/platform/network/ask';

const MAX_ENTRIES = 50;

/** Markup by URL, the oldest first: the first in is the first out. */
const cache = new Map<string, string>();
const inFlight = new Map<string, Promise<string>>();

export function getCached(url: string): string | undefined {
  return cache.get(url);
}

export function hasCached(url: string): boolean {
  return cache.has(url);
}

/** Fetches the markup of an SVG once per URL; a failure is not remembered. */
export function loadSvg(url: string): Promise<string> {
  if (!url) return Promise.reject(new Error('Empty URI'));
  const cached = cache.get(url);
  if (cached !== undefined) return Promise.resolve(cached);

  const pending = inFlight.get(url) ?? fetchSvg(url).finally(() => inFlight.delete(url));
  inFlight.set(url, pending);
  return pending;
}

/** Always resolves; a drawing that cannot be had shows its fallback later. */
export async function preloadSvg(url: string): Promise<void> {
  if (!url || cache.has(url)) return;
  await loadSvg(url).catch((error) => logger.log('[RemoteSvg] Preload failed', url, error));
}

/** For a screen that knows what the next one draws. */
export function preloadSvgs(urls: string[]): void {
  for (const url of urls) void preloadSvg(url);
}

async function fetchSvg(url: string): Promise<string> {
  const response = await ask(url, { credentials: 'omit' });
  if (!response.ok) throw new Error(`HTTP ${response.status}`);
  const markup = await response.text();
  // A captive portal or a misplaced page answers 200 as well.
  if (!isSvgMarkup(markup)) throw new Error('Not an SVG');
  store(url, markup);
  return markup;
}

function store(url: string, markup: string): void {
  const [oldest] = cache.keys();
  if (cache.size >= MAX_ENTRIES && oldest !== undefined) cache.delete(oldest);
  cache.set(url, markup);
}

/** Whether the document's first element, after prolog and comments, is an `svg`. */
function isSvgMarkup(text: string): boolean {
  const start = text.replace(/<!--[\s\S]*?(?:-->|$)/g, '').match(/<[a-z][^\s/>]*/i);
  return start !== null && /^<(?:\w+:)?svg$/i.test(start[0]);
}
