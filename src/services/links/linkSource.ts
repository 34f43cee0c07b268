import { addQueryPair, decodeValue, splitFragment } from './linkQuery';

/** What a link came from. Its `source` parameter carries it. */
export type LinkSource = 'notification' | 'deeplink' | 'organic';

/** "organic" for a link that names no source that we know. */
export function readSourceFromUrl(url: string): LinkSource {
  const [, value] = url.match(/[?&]source=([^&#]+)/) ?? [];
  const source = value && decodeValue(value);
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
