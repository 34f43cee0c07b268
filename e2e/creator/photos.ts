import type { Locator, Page } from '@playwright/test';

export interface PickedFile {
  name: string;
  mimeType: string;
  buffer: Buffer;
}

/** An Exif block that says only: turn this a quarter to the right. */
const TURN_RIGHT_TAG = Buffer.from(
  'ffe10022457869660000' + '4d4d002a00000008' + '0001011200030000000100060000' + '00000000',
  'hex',
);

/** A JPEG whose left half is red and whose right half is blue; when turned, red is its top. */
export async function halvedPhoto(
  page: Page,
  size: { width: number; height: number },
  { isTurned = false } = {},
): Promise<PickedFile> {
  const encoded = await page.evaluate(({ width, height }) => {
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    const context = canvas.getContext('2d');
    if (!context) throw new Error('There is no canvas.');
    context.fillStyle = '#f00';
    context.fillRect(0, 0, width, height);
    context.fillStyle = '#00f';
    context.fillRect(width / 2, 0, width, height);
    return canvas.toDataURL('image/jpeg').split(',')[1] ?? '';
  }, size);
  const jpeg = Buffer.from(encoded, 'base64');
  const parts = isTurned ? [jpeg.subarray(0, 2), TURN_RIGHT_TAG, jpeg.subarray(2)] : [jpeg];
  return { name: 'photo.jpg', mimeType: 'image/jpeg', buffer: Buffer.concat(parts) };
}

export async function pickFile(opener: Locator, file: PickedFile): Promise<void> {
  const chooser = opener.page().waitForEvent('filechooser');
  await opener.click();
  await (await chooser).setFiles(file);
}

/** A picture's size, and its corners row by row: "r" for red, "b" for blue. */
export function lookAt(page: Page, address: string) {
  return page.evaluate(async (url) => {
    const image = await createImageBitmap(await (await fetch(url)).blob());
    const context = new OffscreenCanvas(10, 10).getContext('2d');
    context?.drawImage(image, 0, 0, 10, 10);
    const corners = [0, 9].flatMap((y) =>
      [0, 9].map((x) => ((context?.getImageData(x, y, 1, 1).data[0] ?? 0) > 127 ? 'r' : 'b')),
    );
    return { width: image.width, height: image.height, corners: corners.join('') };
  }, address);
}
