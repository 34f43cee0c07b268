/*
 * Holds the sizes of a crop: the window on the screen, the rectangle in the picture and the file
 * that is written. The window and the file both take their shape from CROP_OUTPUT, so what the
 * user frames is what the file keeps. A rectangle should go through clampCropRect before
 * toImageEditorOptions, which does not check its bounds.
 */
import type { CropKind } from '@/components/imageCrop/cropRequests';
import type { CropRect, ImageEditorOptions, Size } from '@/platform/images/imageEdit';
import { clamp } from '@/values/clamp';

/** The largest result of each kind, in pixels. */
const CROP_OUTPUT: Record<CropKind, Size> = {
  avatar: { width: 800, height: 800 },
  banner: { width: 800, height: 1000 },
};
const JPEG_QUALITY = 0.95;

export const isCircle = (kind: CropKind) => kind === 'avatar';

const windowAspect = (kind: CropKind) => CROP_OUTPUT[kind].height / CROP_OUTPUT[kind].width;

/** As wide as the margins allow, unless that is too high. A height of 0 is not yet measured. */
export function cropWindowSize(
  kind: CropKind,
  availableWidth: number,
  availableHeight: number,
  margin = 0,
): Size {
  const aspect = windowAspect(kind);
  // Margins wider than the space would give a negative width, so it stops at 1.
  const width = Math.max(1, Math.floor(availableWidth - 2 * Math.max(0, margin)));
  const height = Math.max(1, Math.round(width * aspect));
  if (availableHeight <= 0 || height <= availableHeight) return { width, height };
  const fitting = Math.max(1, Math.floor(availableHeight));
  // Here the height sets the limit and the width follows from it: 500 high gives a banner 500 /
  // 1.25 = 400 wide.
  return { width: Math.max(1, Math.round(fitting / aspect)), height: fitting };
}

/** Whole pixels inside the image, at least one. */
export function clampCropRect(rect: CropRect, imageSize: Size): CropRect {
  const imageWidth = Math.max(1, Math.floor(imageSize.width));
  const imageHeight = Math.max(1, Math.floor(imageSize.height));
  // The origin stops one pixel short of the edge, so that the width below has at least one pixel
  // left. In an image 1000 wide, an origin of 999.7 rounds to 1000, becomes 999 and leaves a width
  // of 1.
  const originX = clamp(Math.round(rect.originX), 0, imageWidth - 1);
  const originY = clamp(Math.round(rect.originY), 0, imageHeight - 1);
  return {
    originX,
    originY,
    width: clamp(Math.round(rect.width), 1, imageWidth - originX),
    height: clamp(Math.round(rect.height), 1, imageHeight - originY),
  };
}

export function toImageEditorOptions(rect: CropRect, kind: CropKind): ImageEditorOptions {
  return {
    offset: { x: rect.originX, y: rect.originY },
    size: { width: rect.width, height: rect.height },
    displaySize: cropOutputSize(rect, kind),
    resizeMode: 'cover',
    format: 'jpeg',
    quality: JPEG_QUALITY,
  };
}

/** Of the kind's shape; a small crop is not enlarged. */
function cropOutputSize(rect: Size, kind: CropKind): Size {
  const largest = CROP_OUTPUT[kind];
  const width = Math.min(rect.width, largest.width);
  const height = Math.min(rect.height, largest.height);
  // Compares the two shapes by cross multiplication, without a division. A banner of 700 × 800
  // gives 700,000 against 640,000: it is too wide, keeps its height and becomes 640 wide. Rounding
  // down keeps the result within the crop.
  return width * largest.height <= height * largest.width
    ? { width, height: Math.max(1, Math.floor((width * largest.height) / largest.width)) }
    : { width: Math.max(1, Math.floor((height * largest.width) / largest.height)), height };
}
