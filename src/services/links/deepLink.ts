import {
  ATTRIBUTION_LINK_DOMAIN,
  INTERNAL_SCHEME,
  LINK_PREFIXES,
  PRODUCT_WORD,
} from '@/config/linkPrefixes';
import { deepLinkLogger } from '@/platform/diagnostics/logger';
import { decodeValue, readQuery, withWholeCharacters } from './linkQuery';

/**
 * A link in its parts. Of `<screen>/<slug>` the query is dropped, of `mirelo/<screen>` it stays at
 * the end of `screen`: compare only what stands before the "?".
 */
export interface ParsedDeepLink {
  screen?: string;
  action?: string;
  slug?: string;
  /** As written in the link, not decoded. */
  queryParams: Record<string, string>;
}

export function parseDeepLink(url: string): ParsedDeepLink {
  const internal = toInternalForm(withWholeCharacters(unwrap(url)));
  deepLinkLogger.log('Processed pending URL:', internal);
  const segments = internal.replace(INTERNAL_SCHEME, '').split('/');
  deepLinkLogger.log('Raw URL parts:', segments);
  const parsed = readSegments(segments);
  deepLinkLogger.log('Parsed pending URL parts:', parsed);
  return parsed;
}

/** Takes the link out of an attribution link, together with the wrapper's own parameters. */
export function resolveSingularDeepLink(url: string): string {
  if (!url || !isSingularWrapperUrl(url)) return url;
  const pairs = parseQueryPairs(url);
  const inner = extractSingularDeepLink(pairs);
  if (!inner) return url;

  const others = pairs.filter(([name]) => name && !WRAPPER_PARAMETERS.has(name));
  const query = others.map(([name, value]) => `${name}=${value}`).join('&');
  const resolved = query ? `${inner}${inner.includes('?') ? '&' : '?'}${query}` : inner;
  deepLinkLogger.log('Resolved Singular deeplink at ingestion:', resolved);
  return resolved;
}

/** The character whose chat the link opens. */
export function getSlugFromChatUrl(url: string): string | null {
  const [location = ''] = url.split(/[?#]/);
  const segments = toInternalForm(location).replace(INTERNAL_SCHEME, '').split('/');
  if (segments.length === 3 && segments[0] === PRODUCT_WORD) segments.shift();
  const [screen, slug] = segments;
  return segments.length === 2 && screen === 'chat' && slug ? slug : null;
}

export function isChatNotification(url: string): boolean {
  return url.includes('/chat');
}

type QueryPair = readonly [name: string, value: string];

const WRAPPER_PARAMETERS: ReadonlySet<string> = new Set(['_dl', '_ddl', '_smtype']);

function isSingularWrapperUrl(url: string): boolean {
  return url.includes(ATTRIBUTION_LINK_DOMAIN) || /[?&]_d?dl=/.test(url);
}

function unwrap(url: string): string {
  if (!isSingularWrapperUrl(url)) return url;
  const inner = extractSingularDeepLink(parseQueryPairs(url));
  if (inner) {
    deepLinkLogger.log('Extracted Singular _dl deeplink:', inner);
    return inner;
  }
  deepLinkLogger.log('Singular link detected but no _dl/_ddl param found:', url);
  return url;
}

function parseQueryPairs(url: string): QueryPair[] {
  const start = url.indexOf('?');
  if (start < 0) return [];
  return url
    .slice(start + 1)
    .split('&')
    .filter((piece) => piece.includes('='))
    .map((piece) => {
      const equals = piece.indexOf('=');
      return [piece.slice(0, equals), piece.slice(equals + 1)];
    });
}

function extractSingularDeepLink(pairs: readonly QueryPair[]): string | null {
  const [, encoded] =
    pairs.findLast(([name]) => name === '_dl') ?? pairs.findLast(([name]) => name === '_ddl') ?? [];
  return encoded ? decodeValue(encoded) : null;
}

function toInternalForm(url: string): string {
  if (url.startsWith(INTERNAL_SCHEME)) return url;
  const prefix = LINK_PREFIXES.find((candidate) => url.startsWith(candidate));
  return prefix ? INTERNAL_SCHEME + url.slice(prefix.length) : url;
}

function readSegments(segments: readonly string[]): ParsedDeepLink {
  const [first, second = '', third = ''] = segments;
  if (segments.length < 2) return { queryParams: {} };
  if (segments.length === 2) {
    return first === PRODUCT_WORD
      ? { screen: second.trim(), queryParams: {} }
      : { screen: first, slug: slugIn(second), queryParams: {} };
  }
  const [, query = ''] = third.split('?');
  return { action: first, screen: second, slug: slugIn(third), queryParams: readQuery(query) };
}

function slugIn(segment: string): string | undefined {
  return segment.split('?')[0]?.trim() || undefined;
}
