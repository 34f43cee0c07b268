/** @jest-environment node */
import { type Backend, createBackend } from '../createBackend';
import { LARGEST_FILE_BYTES, storedFilePath } from './fileStore';

/**
 * Latin-1 makes one byte of each character up to `\xFF`, so the escapes below spell out file
 * contents exactly. UTF-8 would make two bytes of `\xFF`.
 */
const bytes = (text: string) => Buffer.from(text, 'latin1');
const WEBM = bytes('\x1A\x45\xDF\xA3 and a voice');
/**
 * Both sides are `\0\0\x10\0`, which is 4096: the largest picture that is still accepted.
 */
const PNG = bytes('\x89PNG\r\n\x1A\n\0\0\0\rIHDR\0\0\x10\0\0\0\x10\0');

let backend: Backend;
// One backend serves all tests here, so files saved by one are still stored during the next.
beforeAll(async () => {
  backend = await createBackend();
});
afterAll(() => backend.close());

test.each([
  ['sound', WEBM, 'audio/webm'],
  ['sound', bytes('\0\0\0\x1CftypM4A \0\0'), 'audio/mp4'],
  ['sound', bytes('\0\0\0\x24ftypisom\0\0'), 'audio/mp4'],
  ['picture', PNG, 'image/png'],
  ['picture', bytes(`RIFF\n\0\0\0WEBPVP8 ${'\0'.repeat(10)}\x10\0\x10\0`), 'image/webp'],
] as const)('a %s is served with the type of its content (%#)', async (kind, content, type) => {
  // The kind is all that the store is told; the type has to come from the first bytes of the
  // content.
  const { key } = backend.deps.files.save(7, kind, content);
  const response = await fetch(backend.url + storedFilePath(key));
  expect(response.headers.get('content-type')).toBe(type);
  expect(Buffer.from(await response.arrayBuffer())).toEqual(content);
});

test.each([
  ['a script', bytes('<svg onload="alert(1)"/>'), /no picture/],
  ['a sound', WEBM, /no picture/],
  ['a header without its size', PNG.subarray(0, 18), /no picture/],
  [
    'a JPEG whose size is hidden',
    bytes('\xFF\xD8\xFF\x02\0\x04\0\0\xFF\xC0\0\x11\x08\0\x10\0\x10'),
    /no picture/,
  ],
  ['too much', Buffer.concat([PNG, Buffer.alloc(LARGEST_FILE_BYTES)]), /10 MB/],
])('%s is refused as a picture', (_what, content, reason) => {
  // The last case exceeds the limit by the length of `PNG`. Size is checked before the format, so
  // it gets the message about megabytes.
  expect(() => backend.deps.files.save(7, 'picture', content)).toThrow(reason);
});

/**
 * Height comes before width in a JPEG frame: `\x10\x01` is 4097 and `\0\x10` is 16.
 */
const JPEG_FRAME = '\xFF\xC2\0\x11\x08\x10\x01\0\x10';
/**
 * GIF writes width, then height, low byte first: `\x10\0\x01\x10` is 16 by 4097.
 */
const gifFrame = (size: string) => `,\0\0\0\0${size}\0\x02\x01\x44\0`;

/** 16 by 4097 pixels, as each format writes it. */
test.each([
  ['PNG', '\x89PNG\r\n\x1A\n\0\0\0\rIHDR\0\0\0\x10\0\0\x10\x01'],
  ['GIF', `GIF89a\x10\0\x01\x10\0\0\0${gifFrame('\x10\0\x10\0')};`],
  [
    'GIF with a larger frame behind a smaller one',
    `GIF89a\x10\0\x10\0\x80\0\0rgbRGB!\xF9\x04\0\0\0\0\0${gifFrame('\x10\0\x10\0')}${gifFrame('\x10\0\x01\x10')};`,
  ],
  ['JPEG', `\xFF\xD8\xFF\xE1\0\x04\xFF\xC0\xFF${JPEG_FRAME}`],
  [
    'JPEG with a small size behind markers without a length',
    `\xFF\xD8\xFF\x01\xFF\xD0${JPEG_FRAME}\xFF\xC0\0\x11\x08\0\x10\0\x10`,
  ],
  ['lossy WebP', `RIFF\n\0\0\0WEBPVP8 ${'\0'.repeat(10)}\x10\0\x01\x10`],
  ['lossless WebP', 'RIFF\n\0\0\0WEBPVP8L\0\0\0\0/\x0F\0\0\x04'],
  ['extended WebP', `RIFF\n\0\0\0WEBPVP8X${'\0'.repeat(8)}\x0F\0\0\0\x10\0`],
  ['AVIF', '\0\0\0\x1CftypavifispE\0\0\0\x14ispe\0\0\0\0\0\0\0\x10\0\0\x10\x01'],
])('a %s that unpacks to a huge picture is refused', (_format, content) => {
  // The message matters: it shows that the size was read and found too large, where an unreadable
  // picture would be refused as "no picture". Some formats store a side less one, so the lossless
  // and extended WebP hold 15 and 4096 for 16 and 4097.
  expect(() => backend.deps.files.save(7, 'picture', bytes(content))).toThrow(/4096 pixels/);
});

test('a reserved key takes one file, and no other key takes any', async () => {
  const { files } = backend.deps;
  const key = files.reserve(8, 'picture');
  // The row exists from `reserve` on, but `find` skips it while it has no content type.
  expect((await fetch(backend.url + storedFilePath(key))).status).toBe(404);
  files.fill(key, PNG);
  expect(files.find(key)).toMatchObject({ ownerId: 8, size: PNG.length });
  // The first key has its file already and the second was never reserved; `fill` looks for a row
  // still without a type and finds neither.
  for (const refused of [key, 'mine.png']) expect(() => files.fill(refused, PNG)).toThrow(/key/);
  files.removeAllOf(8, 'picture');
  expect(files.find(key)).toBeNull();
});

test('stored and sample files answer range requests alike', async () => {
  const stored = storedFilePath(backend.deps.files.save(7, 'sound', WEBM).key);
  // One address is answered from the database and the other is a sample, so both ways of serving
  // go through the same cases.
  for (const url of [stored, '/media/tutorial.mp4'].map((path) => backend.url + path)) {
    const whole = Buffer.from(await (await fetch(url)).arrayBuffer());
    const size = whole.length;
    // For the 16 bytes of `WEBM`, `-3` means the last three, 13 to 15, and `1-25` is cut to 1 to
    // 15.
    for (const [range, first, last] of [
      ['2-5', 2, 5],
      ['4-', 4, size - 1],
      ['-3', size - 3, size - 1],
      [`1-${size + 9}`, 1, size - 1],
    ] as const) {
      const part = await fetch(url, { headers: { Range: `bytes=${range}` } });
      expect(part.status).toBe(206);
      expect(part.headers.get('content-range')).toBe(`bytes ${first}-${last}/${size}`);
      // The end of a range is included, that of `subarray` is not, hence `last + 1`.
      expect(whole.subarray(first, last + 1).equals(Buffer.from(await part.arrayBuffer()))).toBe(
        true,
      );
    }
    // Offsets end at `size - 1`, so a range from `size` on holds no byte and cannot be satisfied.
    expect((await fetch(url, { headers: { Range: `bytes=${size}-` } })).status).toBe(416);
  }
});
