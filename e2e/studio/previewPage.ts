/*
 * Drives the cover and genre controls of a story's preview step by their accessible names. Adding
 * a cover goes through the crop screen and returns right after the press on Save, so a caller that
 * needs the finished upload has to wait for it.
 */
import type { Page } from '@playwright/test';
import { button } from '../creator/creatorPage';
import { halvedPhoto, pickFile } from '../creator/photos';

export const coverBox = (page: Page) => page.getByRole('button', { name: /cover image$/i });

/** Picks a photo for the cover, and stops on the crop screen. */
export async function pickCover(page: Page, size = { width: 1200, height: 900 }): Promise<void> {
  await pickFile(coverBox(page), await halvedPhoto(page, size));
  await page.getByRole('img', { name: 'Photo to crop' }).waitFor();
}

export async function addCover(page: Page): Promise<void> {
  await pickCover(page);
  await button(page, 'Save').click();
}

export async function chooseGenre(page: Page, genre: string): Promise<void> {
  // Only the start of the name is matched, so the button is found whatever follows the colon.
  await page.getByRole('button', { name: /^Genre:/ }).click();
  await page.getByRole('menuitem', { name: genre }).click();
}
