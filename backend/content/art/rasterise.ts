/*
 * Turns SVG content into the bytes of an encoded picture by letting a browser page load it as an
 * image, paint it on a canvas and hand the result back as base64.
 */
import type { Page } from '@playwright/test';

/** The size in pixels, and the part of the drawing that shows, as an SVG view box. */
export interface Frame {
  width: number;
  height: number;
  view: string;
}

export async function rasterise(
  page: Page,
  content: string,
  { width, height, view }: Frame,
  type = 'image/webp',
) {
  // A browser loads nothing from outside for an SVG used as an image, so fonts and pictures must
  // be embedded in the content.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${view}" width="${width}" height="${height}">${content}</svg>`;
  const encoded = await page.evaluate(
    async ({ svg, width, height, type }) => {
      const image = new Image();
      image.src = URL.createObjectURL(new Blob([svg], { type: 'image/svg+xml' }));
      // Drawing before the image is decoded would leave the canvas empty.
      await image.decode();
      const canvas = document.createElement('canvas');
      Object.assign(canvas, { width, height });
      canvas.getContext('2d')?.drawImage(image, 0, 0);
      // Only the part after the comma is data; 0.88 is the quality for WebP and JPEG.
      return canvas.toDataURL(type, 0.88).split(',')[1] ?? '';
    },
    { svg, width, height, type },
  );
  return Buffer.from(encoded, 'base64');
}
