/*
 * Checks how a list of tips becomes rows, with their keys, drawing numbers and defaults, and which
 * icon strings count as downloads.
 */
import { isRemoteIcon, mapPromptTipRows } from './promptTipRows';

test('the built-in tips stand in for a missing document only', () => {
  expect(mapPromptTipRows(null).map(({ key }) => key)).toEqual(['scene', 'stakes', 'tone']);
  expect(mapPromptTipRows([])).toEqual([]);
});

// The texts at positions 1 and 3 get drawings 0 and 1. Their equal titles still give different
// keys, and the last video shows that an explicit false or 0 survives the defaults.
test('media do not shift the drawings, and videos start by themselves, muted, unless told', () => {
  const text = { title: 'Same', subtitle: '' };
  const rows = mapPromptTipRows([
    { type: 'video', url: 'v', autoplay: null },
    text,
    { type: 'image', url: 'p' },
    { ...text, type: 'text', icon: 'i' },
    { type: 'video', url: 'v', autoplay: false, muted: false, duration: 0, thumbnail_url: 't' },
  ]);
  expect(rows).toMatchObject([
    { key: '0-v', autoplay: true, muted: true, duration: null, thumbnailUrl: null },
    { key: '1-Same', artIndex: 0, icon: null },
    { key: '2-p', kind: 'image', aspect: null, autoplay: false },
    { key: '3-Same', artIndex: 1, icon: 'i' },
    { key: '4-v', autoplay: false, muted: false, duration: 0, thumbnailUrl: 't' },
  ]);
});

test.each([
  ['HTTPS://art.test/a.png', true],
  ['http://art.test/a.svg', true],
  ['lightbulb', false],
  ['file:///a.png?http://', false],
])('%s is an icon to download: %s', (icon, expected) => {
  expect(isRemoteIcon(icon)).toBe(expected);
});
