/*
 * Checks which line a chat's newest message gives in a list, and how markdown is flattened into
 * one line.
 */
import { buildLastMessage, stripMarkdown } from './messagePreview';

// A modality other than markdown decides alone, even an unknown one, which gives an empty line.
// Otherwise the first asset comes before the text, and stars are stripped only under markdown.
test.each([
  ['a picture', { content: 'Look', modality: 'image' }, '📷 Image'],
  ['a message with a film', { content: 'Look', assets: [{ type: 'video' }] }, '▶️ Video'],
  ['a film told as markdown', { modality: 'markdown', assets: [{ type: 'video' }] }, '▶️ Video'],
  ['markdown', { content: '**Hi** *there*', modality: 'markdown' }, 'Hi there'],
  ['text', { content: 'Hi **there**', assets: [] }, 'Hi **there**'],
  ['a kind that is not known', { content: 'Hi', modality: 'sticker' }, ''],
])('the line for %s', (_, message, line) => {
  expect(buildLastMessage(message)).toBe(line);
});

test.each([
  ['# Title\n> quoted\n\nand on', 'Title quoted and on'],
  ['```\nconst a = 1;\n```', ''],
  ['See [the rules](https://a.example/rules) and ![a map](map.png)', 'See the rules and a map'],
  ['`code` with ~~old~~ __new__ words', 'code with old new words'],
  [undefined, ''],
])('markdown %j becomes one plain line', (markdown, line) => {
  expect(stripMarkdown(markdown)).toBe(line);
});
