/*
 * Checks the pure rules behind the media tiles and players: which picture covers a tile, how a
 * document's address is carried to the viewer, and how a track's progress is reckoned.
 */
import { documentViewerUrl, previewOf, trackProgress } from './mediaRules';

// Each row gives the item's fields, then the cover expected in the strip and in the grid. The
// second has no kind, so isVideo decides, and a video shows its thumbnail even in the strip.
test.each([
  [{ kind: 'image', thumbnail: 'small' }, 'whole', 'small'],
  [{ isVideo: true, thumbnail: 'small' }, 'small', 'small'],
  [{ kind: 'video' }, 'whole', 'whole'],
  [{ kind: 'audio', thumbnail: 'small' }, 'small', 'small'],
  [{ kind: 'pdf' }, undefined, undefined],
] as const)('%j shows %s in the strip and %s in the grid', (fields, inStrip, inGrid) => {
  const item = { uri: 'whole', ...fields };
  expect([previewOf(item, 'strip'), previewOf(item, 'grid')]).toEqual([inStrip, inGrid]);
});

test('a document’s address reaches the viewer intact', () => {
  // Unencoded, the `&` would split this address into a second `embedded` pair and the `#` would
  // cut off its end.
  const uri = 'https://files.example/a b.pdf?x=1&embedded=no#2';
  const { searchParams } = new URL(documentViewerUrl(uri), 'https://app.example');
  expect([...searchParams]).toEqual([
    ['embedded', 'true'],
    ['url', uri],
  ]);
});

// In the first row the finger wins over the position: 0.75 of 4000 is 3000 elapsed and 1000
// remaining. In the last, 4100 of 4000 caps the share at 1 and the remainder at 0, while elapsed
// stays 4100.
test.each([
  [1000, 4000, 0.75, { share: 0.75, elapsed: 3000, remaining: 1000 }],
  [0, 0, 0.5, { share: 0.5, elapsed: 0, remaining: 0 }],
  [500, 0, null, { share: 0, elapsed: 500, remaining: 0 }],
  [4100, 4000, null, { share: 1, elapsed: 4100, remaining: 0 }],
])('at %d of %d ms, held at %s, the track shows %j', (position, duration, scrub, expected) => {
  expect(trackProgress(position, duration, scrub)).toEqual(expected);
});
