/*
 * Draws the pictures of home into content/media, where they are committed:
 * npx tsx backend/content/art/homeArt.ts
 */

import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from '../../../scripts/chromium';
import { homePictures, NEW_BADGE } from './homePictures';
import { MEDIA } from './mediaFolder';
import { promptPictures } from './promptPictures';
import { rasterise } from './rasterise';

const HOME = path.join(MEDIA, 'home');

/**
 * The badge is written as the SVG it is; the others are turned into WebP one after another, since
 * they share a single page. A prompt picture would replace a home picture of the same name.
 */
async function main() {
  mkdirSync(HOME, { recursive: true });
  writeFileSync(path.join(HOME, 'badge-new.svg'), NEW_BADGE);
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  // Both sets are built in full before the first is rasterised, so an unknown slug stops the run
  // before any WebP is written.
  for (const [name, { content, frame }] of Object.entries({
    ...homePictures(),
    ...promptPictures(),
  })) {
    writeFileSync(path.join(HOME, `${name}.webp`), await rasterise(page, content, frame));
  }
  await browser.close();
}

void main();
