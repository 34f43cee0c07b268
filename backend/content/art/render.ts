/*
 * Draws the pictures of the sample characters into content/media, where they are committed:
 * npx tsx backend/content/art/render.ts
 */

import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from '../../../scripts/chromium';
import { CHALLENGERS } from '../samples/challengers';
import { figureOf, groundOf, portraits } from './figures/portraits';
import { ICONS } from './icons';
import { MEDIA } from './mediaFolder';
import { HEIGHT, WIDTH } from './places/scenery';
import { rasterise } from './rasterise';

/**
 * The whole drawing; the avatar and the challenge cover below are cut from the same one.
 */
const COVER = { width: 720, height: 1080, view: `0 0 ${WIDTH} ${HEIGHT}` };
/** A challenge's page shows only the upper part of its picture, so this one has less sky. */
const CHALLENGE_COVER = { width: 720, height: 900, view: `0 ${HEIGHT - 1000} ${WIDTH} 1000` };
/**
 * A square of 660 units from x = 70 and y = 300, so only this part of the figure is shown, at a
 * larger scale.
 */
const AVATAR = { width: 512, height: 512, view: '70 300 660 660' };

async function main() {
  // Both folders must exist before the first write, as writeFileSync does not create them.
  for (const folder of ['characters', 'icons']) {
    mkdirSync(path.join(MEDIA, folder), { recursive: true });
  }
  // Icons stay SVG text, so they are written before a browser is started.
  for (const [name, draw] of Object.entries(ICONS)) {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${draw()}</svg>\n`;
    writeFileSync(path.join(MEDIA, 'icons', `${name}.svg`), svg);
  }

  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  for (const [slug, portrait] of Object.entries(portraits())) {
    // Ground first, so that the figure is painted over it. The text is built once and rasterised
    // twice, with another view box each time.
    const content = groundOf(portrait) + figureOf(portrait);
    // An empty ending names the avatar, "<slug>.webp"; "-cover" names the tall picture.
    const file = (ending: string) => path.join(MEDIA, 'characters', `${slug}${ending}.webp`);
    writeFileSync(file(''), await rasterise(page, content, AVATAR));
    // Characters listed among the challengers get the lower 1000 units of the drawing, the others
    // all of it.
    const cover = CHALLENGERS.some((bot) => bot.slug === slug) ? CHALLENGE_COVER : COVER;
    writeFileSync(file('-cover'), await rasterise(page, content, cover));
  }
  await browser.close();
}

void main();
