export interface PictureSize {
  width: number;
  height: number;
}

type Reader = (content: Buffer) => PictureSize | null;

const READERS: Record<string, Reader> = {
  'image/png': (png) => ({ width: png.readUInt32BE(16), height: png.readUInt32BE(20) }),
  'image/gif': largestInGif,
  'image/jpeg': sizeInJpeg,
  'image/webp': sizeInWebp,
  'image/avif': largestInBoxes,
  'image/heic': largestInBoxes,
};

/** What the header promises: a small file can unpack to more than a reader's device can hold. */
export function pictureSizeOf(contentType: string, content: Uint8Array): PictureSize | null {
  try {
    return READERS[contentType]?.(Buffer.from(content)) ?? null;
  } catch {
    // The file ends before its size.
    return null;
  }
}

/**
 * The size stands in the first frame header, C0 to CF but for three markers that mean others. Only
 * what is known to have a length is skipped by it: anything else could hide the true header.
 */
function sizeInJpeg(jpeg: Buffer): PictureSize | null {
  let at = 2;
  while (jpeg.readUInt8(at) === 0xff) {
    const marker = jpeg.readUInt8(at + 1);
    const isTable = [0xc4, 0xcc, 0xdb, 0xdd].includes(marker);
    const isNote = marker === 0xfe || (marker >= 0xe0 && marker <= 0xef);
    if (marker === 0xff) at += 1;
    else if (marker === 0x01 || (marker >= 0xd0 && marker <= 0xd7)) at += 2;
    else if (isTable || isNote) at += 2 + jpeg.readUInt16BE(at + 2);
    else if (marker < 0xc0 || marker > 0xcf || marker === 0xc8) return null;
    else return { height: jpeg.readUInt16BE(at + 5), width: jpeg.readUInt16BE(at + 7) };
  }
  return null;
}

/** Its screen has a size, and each frame its own, which browsers take where it is larger. */
function largestInGif(gif: Buffer): PictureSize | null {
  const largest = { width: gif.readUInt16LE(6), height: gif.readUInt16LE(8) };
  let at = 13 + colourTableBytes(gif.readUInt8(10));
  let hasFrame = false;
  while (at < gif.length) {
    const block = gif.readUInt8(at);
    if (block === GIF_END) break;
    if (block === GIF_FRAME) {
      hasFrame = true;
      largest.width = Math.max(largest.width, gif.readUInt16LE(at + 1) + gif.readUInt16LE(at + 5));
      largest.height = Math.max(
        largest.height,
        gif.readUInt16LE(at + 3) + gif.readUInt16LE(at + 7),
      );
      at = endOfGifData(gif, at + 11 + colourTableBytes(gif.readUInt8(at + 9)));
    } else if (block === GIF_EXTENSION) {
      at = endOfGifData(gif, at + 2);
    } else {
      return null;
    }
  }
  return hasFrame ? largest : null;
}

const [GIF_EXTENSION, GIF_FRAME, GIF_END] = [0x21, 0x2c, 0x3b];

const colourTableBytes = (flags: number) => (flags & 0x80 ? 3 * 2 ** ((flags & 7) + 1) : 0);

/** Data come in pieces of up to 255 bytes, each after its length. An empty one ends them. */
function endOfGifData(gif: Buffer, start: number): number {
  let at = start;
  while (at < gif.length && gif.readUInt8(at) > 0) at += 1 + gif.readUInt8(at);
  return at + 1;
}

function sizeInWebp(webp: Buffer): PictureSize | null {
  switch (webp.toString('latin1', 12, 16)) {
    case 'VP8 ':
      return { width: webp.readUInt16LE(26) & 0x3fff, height: webp.readUInt16LE(28) & 0x3fff };
    case 'VP8L': {
      const bits = webp.readUInt32LE(21);
      return { width: (bits & 0x3fff) + 1, height: ((bits >>> 14) & 0x3fff) + 1 };
    }
    case 'VP8X':
      return { width: webp.readUIntLE(24, 3) + 1, height: webp.readUIntLE(27, 3) + 1 };
    default:
      return null;
  }
}

/** Such a file names the size of the whole and of each of its tiles. */
function largestInBoxes(file: Buffer): PictureSize | null {
  const largest = { width: 0, height: 0 };
  for (let at = file.indexOf('ispe'); at >= 0; at = file.indexOf('ispe', at + 4)) {
    largest.width = Math.max(largest.width, file.readUInt32BE(at + 8));
    largest.height = Math.max(largest.height, file.readUInt32BE(at + 12));
  }
  return largest.width > 0 ? largest : null;
}
