/*
 * Loads the picture, draws its covering part scaled onto a canvas of the result's size, and
 * answers an object URL for the encoded copy. That URL keeps the copy in memory until it is
 * revoked or the page goes away.
 */
import { type CropImage, coveringPart } from './imageEdit';

/** One draw on a canvas: the phones' library would resize pixel by pixel here. */
export const cropImage: CropImage = async (uri, options) => {
  const image = new Image();
  image.src = uri;
  // Drawing needs the decoded pixels; a picture that cannot be decoded rejects here.
  await image.decode();

  const canvas = Object.assign(document.createElement('canvas'), options.displaySize);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser has no canvas to draw on');
  // A cut of 400 by 300 at 0, 0 for a result of 200 by 200 gives a part of 300 by 300 that starts
  // at x 50.
  const { originX, originY, width, height } = coveringPart(options);
  context.imageSmoothingQuality = 'high';
  context.drawImage(image, originX, originY, width, height, 0, 0, canvas.width, canvas.height);

  const file = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, `image/${options.format}`, options.quality),
  );
  if (!file) throw new Error('The browser could not write the picture');
  return URL.createObjectURL(file);
};
