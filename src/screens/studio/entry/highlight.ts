export interface HighlightSegment {
  text: string;
  highlighted: boolean;
}

/** Cuts a text at its *marked words*; marks in the text win over the words named beside it. */
export function highlightSegments(text: string, highlight?: string): HighlightSegment[] {
  const marked = parseHighlightSegments(text);
  return marked.some(({ highlighted }) => highlighted)
    ? marked
    : splitHighlightSubstring(text, highlight);
}

export function parseHighlightSegments(text: string): HighlightSegment[] {
  // With a group in the pattern, every second piece is what the group matched.
  return withoutEmpty(
    text.split(/\*([^*]+)\*/).map((piece, index) => segment(piece, index % 2 === 1)),
  );
}

export function splitHighlightSubstring(text: string, highlight?: string): HighlightSegment[] {
  const needle = highlight?.trim();
  const exact = needle ? text.indexOf(needle) : -1;
  const start = needle && exact < 0 ? text.toLowerCase().indexOf(needle.toLowerCase()) : exact;
  if (!needle || start < 0) return [segment(text, false)];

  const end = start + needle.length;
  return withoutEmpty([
    segment(text.slice(0, start), false),
    segment(text.slice(start, end), true),
    segment(text.slice(end), false),
  ]);
}

const segment = (text: string, highlighted: boolean): HighlightSegment => ({ text, highlighted });

const withoutEmpty = (segments: HighlightSegment[]) => segments.filter(({ text }) => text !== '');
