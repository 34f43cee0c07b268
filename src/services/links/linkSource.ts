/** What a link came from. Its `source` parameter carries it. */
export type LinkSource = 'notification' | 'deeplink' | 'organic';

/** "organic" for a link that names no source that we know. */
export function readSourceFromUrl(url: string): LinkSource {
  const [, value] = url.match(/[?&]source=([^&#]+)/) ?? [];
  const source = value && decoded(value);
  return source === 'notification' || source === 'deeplink' ? source : 'organic';
}

export function stripSourceFromUrl(url: string): string {
  if (!url.includes('source=')) return url;
  const { body, fragment } = splitFragment(url);
  const start = body.indexOf('?');
  if (start < 0) return url;
  const kept = body
    .slice(start + 1)
    .split('&')
    .filter((piece) => !piece.startsWith('source=') && piece !== 'source');
  return body.slice(0, start) + (kept.length > 0 ? `?${kept.join('&')}` : '') + fragment;
}

/** A link that names a source already keeps it. */
export function tagUrlWithSource(url: string, source: string): string {
  return !url || /[?&]source=/.test(url) ? url : addQueryPair(url, `source=${source}`);
}

/** Adds a parameter in front of the fragment. */
export function addQueryPair(url: string, pair: string): string {
  const { body, fragment } = splitFragment(url);
  return `${body}${body.includes('?') ? '&' : '?'}${pair}${fragment}`;
}

function splitFragment(url: string): { body: string; fragment: string } {
  const start = url.indexOf('#');
  return start < 0
    ? { body: url, fragment: '' }
    : { body: url.slice(0, start), fragment: url.slice(start) };
}

function decoded(text: string): string | null {
  try {
    return decodeURIComponent(text);
  } catch {
    return null;
  }
}
