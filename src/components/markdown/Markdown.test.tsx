/*
 * Renders markdown through the whole chain of parsing and drawing, then checks the text, roles,
 * colours and calls that come out. The cases cover what stays as written, which pictures and links
 * are let through, very long input, and how often the lexer runs.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Lexer } from 'marked';
import { Text } from '@/components/text/Text';
import { baseUrl } from '@/config/buildConfig';
import { appLinks } from '@/platform/links/appLinks';
import { Markdown } from './Markdown';
import { storySheets } from './storyMarkdown';

// The spies sit on objects that the tests share, so they must not outlast the test that set them.
afterEach(() => jest.restoreAllMocks());

const draw = (value: string) => render(<Markdown value={value} sheet={storySheets.dark} />);

test.each([
  [
    'HTML',
    'a <b onclick="x()">b</b>\n\n<script>x()</script>',
    'a <b onclick="x()">b</b><script>x()</script>',
  ],
  [
    'entities',
    '&amp;lt; &#65;&#x42; &bogus; &constructor; &#99999999;',
    '&lt; AB &bogus; &constructor; &#99999999;',
  ],
  ['code as it is written', '`&amp; *a*`', '&amp; *a*'],
  ['a single line break', 'one\ntwo', 'one\ntwo'],
  ['escapes', '\\*not em\\*', '*not em*'],
  ['numbers from the list’s own start', '7. a\n8. b\n   - c', '7.a8.b•c'],
  ['tasks', '- [x] a\n- [ ] b', '☑a☐b'],
  ['a table', '| a | b |\n|---|---|\n| *1* | 2 |', 'ab12'],
])('shows %s', (_name, value, text) => {
  // `textContent` joins blocks and markers without a space, which is why a list reads as
  // `7.a8.b•c`.
  expect(draw(value).container.textContent).toBe(text);
});

test('a picture stands between the text around it, also from inside emphasis', () => {
  const { container } = render(
    <Markdown
      value={`before\n*![a ship](${baseUrl}/ship.png)*\nafter`}
      sheet={storySheets.dark}
      Picture={({ uri, alt }) => <Text>{`${alt} at ${uri}`}</Text>}
    />,
  );
  // The line breaks around the picture are gone: blanks before it are dropped, and the text after
  // it is trimmed at its start.
  expect(Array.from(container.children, (block) => block.textContent)).toEqual([
    'before',
    `a ship at ${baseUrl}/ship.png`,
    'after',
  ]);
});

test('a picture of another host is never asked for', () => {
  const Picture = jest.fn(() => null);
  const foreign = [
    'http://evil.example/x.png',
    `${baseUrl}.evil.example/x.png`,
    '//evil.example/x',
  ];
  const value = foreign.map((address) => `![x](${address})`).join('\n\n');
  render(<Markdown value={value} sheet={storySheets.dark} Picture={Picture} />);
  // The component is still drawn once for each picture, but with an empty address, so it has only
  // the name to show. The `undefined` is the second argument that React passes.
  expect(Picture.mock.calls).toEqual(foreign.map(() => [{ uri: '', alt: 'x' }, undefined]));
});

test.each([
  ['https://example.com/a', true],
  ['mailto:someone@example.com', false],
  ['app://mirelo/profile/account-settings', false],
  ['/settings', false],
  ['//example.com', false],
  ['JavaScript:alert(1)', false],
  ['data:text/html,x', false],
])('a link to %s opens: %s', (address, opens) => {
  const open = jest.spyOn(appLinks, 'open').mockResolvedValue();
  draw(`[here](${address})`);
  fireEvent.click(screen.getByText('here'));
  // A refused address leaves the words as a plain span, without a link role or a press handler.
  expect(screen.queryAllByRole('link')).toHaveLength(opens ? 1 : 0);
  expect(open.mock.calls).toEqual(opens ? [[address]] : []);
});

test('what overflows the parser shows as plain text', () => {
  // These 20,005 characters are above the limit of 10,000 in `parseMarkdown`, so they come back as
  // one paragraph without reaching the lexer.
  const value = `${'>'.repeat(20_000)} deep`;
  expect(draw(value).container.textContent).toBe(value);
});

test('a new look parses nothing again', () => {
  const lex = jest.spyOn(Lexer, 'lex');
  const { rerender } = draw('# Title');
  expect(getComputedStyle(screen.getByRole('heading')).color).toBe('rgb(255, 255, 255)');

  rerender(<Markdown value="# Title" sheet={storySheets.light} />);
  expect(getComputedStyle(screen.getByRole('heading')).color).toBe('rgb(0, 0, 0)');
  // Both sheets are drawn from one parse, because the blocks are remembered by their text alone.
  expect(lex).toHaveBeenCalledTimes(1);
});
