export interface Size {
  width: number;
  height: number;
}

/** In pixels of the upright picture. */
export interface CropRect extends Size {
  originX: number;
  originY: number;
}

/** Cut out `size` at `offset`, and let it cover `displaySize`. */
export interface ImageEditorOptions {
  offset: { x: number; y: number };
  size: Size;
  displaySize: Size;
  resizeMode: 'cover';
  format: 'jpeg';
  quality: number;
}

/** Writes a new file and answers its address. */
export type CropImage = (uri: string, options: ImageEditorOptions) => Promise<string>;

/** The middle of the cut that has the result's shape, so that nothing is stretched. */
export function coveringPart({ offset, size, displaySize }: ImageEditorOptions): CropRect {
  const ratio = Math.min(size.width / displaySize.width, size.height / displaySize.height);
  const width = Math.round(displaySize.width * ratio);
  const height = Math.round(displaySize.height * ratio);
  return {
    originX: offset.x + Math.floor((size.width - width) / 2),
    originY: offset.y + Math.floor((size.height - height) / 2),
    width,
    height,
  };
}
