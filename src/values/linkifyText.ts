export type TextSegment =
  | { type: 'text' | 'italic' | 'bold'; value: string }
  | { type: 'link'; value: string; url: string };

interface Span {
  type: 'link' | 'italic' | 'bold';
  start: number;
  end: number;
}

const ITALIC = /\*[^*]+\*/g;
const BOLD = /"[^"]+"/g;
const LABEL_CHARACTER = /[\w-]/;
const SCHEME_AT_START = /^https?:\/\//i;
const SCHEME_AT_END = /https?:\/\/$/i;

/**
 * Cuts a text into plain text, web links, *italic* and "bold" spans. Where they overlap, a link wins
 * over both and italic over bold. It runs on every bubble, so its time grows only with the length.
 */
export function linkifyText(text?: string | null): TextSegment[] {
  if (!text) return [];
  const linksAndItalics = addWhereFree(findLinks(text), findMarked(text, ITALIC, 'italic'));
  const spans = addWhereFree(linksAndItalics, findMarked(text, BOLD, 'bold'));

  const segments: TextSegment[] = [];
  let cursor = 0;
  for (const span of spans) {
    if (span.start > cursor) segments.push({ type: 'text', value: text.slice(cursor, span.start) });
    segments.push(segmentOf(text, span));
    cursor = span.end;
  }
  if (cursor < text.length) segments.push({ type: 'text', value: text.slice(cursor) });
  return segments;
}

/** The text as it reads on the screen: without the markers of its italic and bold spans. */
export function stripFormattingMarkers(text: string): string {
  return linkifyText(text)
    .map(({ value }) => value)
    .join('');
}

/**
 * Looks for a dot between a label and two letters, and goes back from there. A pattern for the whole
 * link would read a long word again from each of its letters.
 */
function findLinks(text: string): Span[] {
  const links: Span[] = [];
  const tail = /[\w-]\.[a-z]{2}\S*/gi;
  for (let match = tail.exec(text); match; match = tail.exec(text)) {
    links.push({ type: 'link', start: startOfLink(text, match.index), end: tail.lastIndex });
  }
  return links;
}

function startOfLink(text: string, inLabel: number): number {
  let host = inLabel;
  while (isLabelAt(text, text[host - 1] === '.' ? host - 2 : host - 1)) host -= 1;
  if (text[host - 1] !== '/') return host;
  const before = text.slice(Math.max(host - 'https://'.length, 0), host);
  return host - (SCHEME_AT_END.exec(before)?.[0].length ?? 0);
}

function isLabelAt(text: string, position: number): boolean {
  return LABEL_CHARACTER.test(text.charAt(position));
}

function findMarked(text: string, pattern: RegExp, type: Span['type']): Span[] {
  return Array.from(text.matchAll(pattern), ({ 0: marked, index }) => ({
    type,
    start: index,
    end: index + marked.length,
  }));
}

/** The kept spans, and those candidates that touch none of them. All lists are in text order. */
function addWhereFree(kept: Span[], candidates: Span[]): Span[] {
  const spans: Span[] = [];
  let next = 0;
  for (const candidate of candidates) {
    let neighbour = kept[next];
    while (neighbour && neighbour.end <= candidate.start) {
      spans.push(neighbour);
      next += 1;
      neighbour = kept[next];
    }
    if (!neighbour || neighbour.start >= candidate.end) spans.push(candidate);
  }
  return spans.concat(kept.slice(next));
}

function segmentOf(text: string, { type, start, end }: Span): TextSegment {
  if (type !== 'link') return { type, value: text.slice(start + 1, end - 1) };
  const value = text.slice(start, end);
  return { type, value, url: SCHEME_AT_START.test(value) ? value : `https://${value}` };
}
