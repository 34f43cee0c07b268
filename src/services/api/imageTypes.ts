/**
 * Matches file extensions with image MIME types; whatever the table lacks counts as a JPEG, so
 * both exported functions have an answer for any text.
 */
const IMAGE_TYPES = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
} as const;

export type ImageExtension = keyof typeof IMAGE_TYPES;

/** The extension under which the picture at an address is uploaded. */
export function imageExtensionFor(uri: string): ImageExtension {
  // The query goes first, as it may hold dots: "photo.PNG?size=2.5" would otherwise end in "5" and
  // not "png".
  return knownOrJpg(uri.replace(/\?.*$/s, '').split('.').pop()?.toLowerCase() ?? '');
}

export function imageMimeFor(extension: string): string {
  return IMAGE_TYPES[knownOrJpg(extension)];
}

function knownOrJpg(extension: string): ImageExtension {
  // `hasOwn` ignores inherited names; with `in`, "constructor" would pass for an extension.
  return Object.hasOwn(IMAGE_TYPES, extension) ? (extension as ImageExtension) : 'jpg';
}
