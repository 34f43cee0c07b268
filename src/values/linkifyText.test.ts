/*
 * Checks how a text is cut into segments, which span wins where they overlap, and that the link
 * search agrees with a simpler pattern.
 */
import { linkifyText, stripFormattingMarkers, type TextSegment } from './linkifyText';

const text = (value: string): TextSegment => ({ type: 'text', value });
const italic = (value: string): TextSegment => ({ type: 'italic', value });
const bold = (value: string): TextSegment => ({ type: 'bold', value });
const link = (value: string, url = `https://${value}`): TextSegment => ({
  type: 'link',
  value,
  url,
});

// In "*at a.io * free*" the first two asterisks enclose a link, so that italic span is dropped
// whole, and the last asterisk finds no partner. In "**twice**" a span needs text between its
// markers, so it starts at the second asterisk.
test.each<[string | undefined, TextSegment[]]>([
  [undefined, []],
  ['', []],
  ['see mirelo.test now', [text('see '), link('mirelo.test'), text(' now')]],
  ['(www.a.io/x), ok', [text('('), link('www.a.io/x),'), text(' ok')]],
  ['3.14 e.g. U.S.A', [text('3.14 e.g. U.S.A')]],
  ['notes.md', [link('notes.md')]],
  ['HTTP://A.IO', [link('HTTP://A.IO', 'HTTP://A.IO')]],
  ['me@a.io', [text('me@'), link('a.io')]],
  ['javascript://a.io', [text('javascript://'), link('a.io')]],
  ['*waves*"hi"a.io', [italic('waves'), bold('hi'), link('a.io')]],
  ['"so *very* good"', [text('"so '), italic('very'), text(' good"')]],
  ['*says "no" softly*', [italic('says "no" softly')]],
  ['"go to a.io"', [text('"go to '), link('a.io"')]],
  ['*at a.io * free*', [text('*at '), link('a.io'), text(' * free*')]],
  ['a ** b ""', [text('a ** b ""')]],
  ['**twice**', [text('*'), italic('twice'), text('*')]],
  ['*a\nb* "c\nd"', [italic('a\nb'), text(' '), bold('c\nd')]],
])('%j', (input, segments) => {
  expect(linkifyText(input)).toEqual(segments);
});

test('it finds the links that the plain, slow pattern finds', () => {
  // States a link in one expression, as the reference for the search that starts from a dot.
  const plainPattern = /(https?:\/\/)?(www\.)?([\w-]+\.)+[a-z]{2,}\S*/gi;
  const pieces = ['a', 'Io', '1-', '.', ' ', '/', 'www.', 'http://', 'HTTPS://'];
  let texts = [''];
  // Five rounds over nine pieces give 9^5 = 59,049 texts, each of exactly five pieces.
  for (let length = 0; length < 5; length += 1) {
    texts = texts.flatMap((start) => pieces.map((piece) => start + piece));
  }
  const linksOf = (input: string) =>
    linkifyText(input).flatMap(({ type, value }) => (type === 'link' ? [value] : []));

  // No link contains a space, so the joined texts are equal only when the links are.
  const differing = texts.filter(
    (input) => linksOf(input).join(' ') !== (input.match(plainPattern) ?? []).join(' '),
  );
  expect(differing).toEqual([]);
});

test('only the markers of spans are stripped', () => {
  // The lone asterisk in "2 * 3" has no partner and stays.
  expect(stripFormattingMarkers('*nods* "Yes" 2 * 3 at a.io')).toBe('nods Yes 2 * 3 at a.io');
  expect(stripFormattingMarkers('')).toBe('');
});
