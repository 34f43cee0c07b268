/** The parameters of a query as they are written, not decoded. */
export function readQuery(query: string): Record<string, string> {
  const pairs = query
    .trim()
    .split('&')
    .map((piece) => piece.split('='))
    .filter(([name]) => name)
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
