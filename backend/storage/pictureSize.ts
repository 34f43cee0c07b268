export interface PictureSize {
  width: number;
  height: number;
}

type Reader = (content: Buffer) => PictureSize | null;

const READERS: Record<string, Reader> = {
  'image/png': (png) => ({ width: png.readUInt32BE(16), height: png.readUInt32BE(20) }),
  'image/gif': (gif) => ({ width: gif.readUInt16LE(6), height: gif.readUInt16LE(8) }),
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

/** The size stands in the first frame header, C0 to CF but for three markers that mean others. */
function sizeInJpeg(jpeg: Buffer): PictureSize | null {
  let at = 2;
  while (jpeg.readUInt8(at) === 0xff) {
    const marker = jpeg.readUInt8(at + 1);
    if (marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker)) {
      return { height: jpeg.readUInt16BE(at + 5), width: jpeg.readUInt16BE(at + 7) };
    }
    at += marker === 0xff ? 1 : 2 + jpeg.readUInt16BE(at + 2);
  }
  return null;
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
