/*
 * Crops a picture to the result's shape with the phones' library, then scales it, in that order so
 * that the scaling does not distort it, and answers the address of the saved JPEG.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type CropImage, coveringPart } from './imageEdit';

export const cropImage: CropImage = async (uri, options) => {
  const image = await ImageManipulator.manipulate(uri)
    .crop(coveringPart(options))
    .resize(options.displaySize)
    .renderAsync();
  const file = await image.saveAsync({ format: SaveFormat.JPEG, compress: options.quality });
  return file.uri;
};
