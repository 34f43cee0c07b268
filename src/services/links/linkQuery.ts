/** The first four steer the navigator, the others choose what the app's own buttons open and share. */
const RESERVED_NAMES = ['screen', 'params', 'state', 'initial', 'bot_link', 'share_text'];

/** A link's query ends up among the parameters of a route, so there are names that it may not set. */
export function isReservedName(name: string): boolean {
  return RESERVED_NAMES.includes(name) || name in Object.prototype;
}

/** The parameters of a query as they are written, not decoded, without the reserved ones. */
export function readQuery(query: string): Record<string, string> {
  const pairs = query
    .trim()
    .split('&')
    .map((piece) => piece.split('='))
    .filter(([name]) => name && !isReservedName(name))
    .map(([name, value = '']) => [name, value]);
  return Object.fromEntries(pairs);
}

/** Null for a value that is not properly encoded. */
export function decodeValue(value: string): string | null {
  try {
    return decodeURIComponent(value);
  } catch {
    return null;
  }
}

/** Half of a surrogate pair cannot be encoded, neither for the address bar nor for a request. */
export function withWholeCharacters(text: string): string {
  return text.replace(/[\ud800-\udfff]/gu, '\ufffd');
}

/** Adds a parameter in front of the fragment. */
export function addQueryPair(url: string, pair: string): string {
  const { body, fragment } = splitFragment(url);
  return `${body}${body.includes('?') ? '&' : '?'}${pair}${fragment}`;
}

export function splitFragment(url: string): { body: string; fragment: string } {
  const start = url.indexOf('#');
  return start < 0
    ? { body: url, fragment: '' }
    : { body: url.slice(0, start), fragment: url.slice(start) };
}
