import { isSvgUrl } from './RemoteIcon';

test.each([
  ['https://a.b/icon.SVG?size=2', true],
  ['https://a.b/icon.svg#part', true],
  ['https://a.b/icon.svg', true],
  ['https://a.b/icon.svgz', false],
  ['https://a.b/icon.png', false],
])('%s is drawn as an SVG: %p', (url, expected) => {
  expect(isSvgUrl(url)).toBe(expected);
});
