export type FileKind = 'picture' | 'sound';

/** How each format begins, read as Latin-1. SVG is left out: it can carry scripts. */
const SIGNATURES: Record<FileKind, readonly (readonly [type: string, start: RegExp])[]> = {
  picture: [
    ['image/jpeg', /^\xFF\xD8\xFF/],
    ['image/png', /^\x89PNG\r\n/],
    ['image/gif', /^GIF8[79]a/],
    ['image/webp', /^RIFF.{4}WEBP/s],
    ['image/avif', /^.{4}ftypavi[fs]/s],
    ['image/heic', /^.{4}ftyp(hei[cx]|mif1)/s],
  ],
  sound: [
    ['audio/webm', /^.\x45\xDF\xA3/s],
    ['audio/mp4', /^.{4}ftyp(M4A |mp4|iso|3gp)/s],
    ['audio/ogg', /^OggS/],
    ['audio/wav', /^RIFF.{4}WAVE/s],
    ['audio/aac', /^\xFF[\xF0\xF1\xF8\xF9]/],
    ['audio/mpeg', /^(ID3|\xFF[\xE2\xE3\xF2\xF3\xFA\xFB])/],
  ],
};

/** Names say little: a browser records WebM or MP4, and the app calls both ".m4a". */
export function contentTypeOf(kind: FileKind, content: Uint8Array): string | null {
  const start = String.fromCharCode(...content.subarray(0, 16));
  return SIGNATURES[kind].find(([, signature]) => signature.test(start))?.[0] ?? null;
}
