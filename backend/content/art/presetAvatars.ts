/*
 * Draws the avatars that a user can choose into content/media, where they are committed:
 * npx tsx backend/content/art/presetAvatars.ts
 */

import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from '../../../scripts/chromium';
import { headphones, hoodie, jacket, squareGlasses, striped } from './figures/costumes';
import { hair } from './figures/hair';
import { garment, type Person, person, SKINS } from './figures/person';
import { beard, earrings, freckles, GOLD, hoop, roundGlasses } from './figures/wardrobe';
import { MEDIA } from './mediaFolder';
import { rasterise } from './rasterise';
import { linear, rect } from './svg';

/**
 * The files are named by position alone, so this folder holds avatar-1.webp up to one file for
 * each row of the table below.
 */
const FOLDER = path.join(MEDIA, 'avatars');
/**
 * A square window of 580 units with x = 0 in its middle, so a figure drawn round that axis comes
 * out centred; y runs from -270 to 310.
 */
const FRAME = { width: 256, height: 256, view: '-290 -270 580 580' };

/**
 * Skin, hair and outfit must be given in each row. The other parts of a person are optional here,
 * because main fills in the eyes and the expression.
 */
type Look = Pick<Person, 'skin' | 'hair' | 'outfit'> & Partial<Person>;
/**
 * SOFT and FIRM are spread at the start of a row, so a field written later in the same row wins
 * over theirs.
 */
const SOFT = { lashes: true, jaw: 'slim', tilt: -4 } as const;
const FIRM = { jaw: 'strong', tilt: 4 } as const;

// biome-ignore format: a table
const presets = (): [top: string, bottom: string, look: Look][] => [
  ['#FFC46B', '#F2784B', { ...SOFT, skin: SKINS.wheat, hair: hair('waves', 'black'), outfit: garment('#1FA89A', '#12607C', ''), worn: earrings(hoop(GOLD)) }],
  ['#7FD0FF', '#3C74E0', { ...FIRM, skin: SKINS.brown, hair: hair('swept', 'black'), outfit: hoodie('#F2B233', '#B9762A'), expression: 'grin' }],
  ['#D9B3FF', '#8352DE', { ...SOFT, skin: SKINS.deep, hair: hair('afro', 'black'), outfit: garment('#FFD056', '#D98E2B', ''), expression: 'warm' }],
  ['#9BEBC3', '#25A77C', { ...FIRM, skin: SKINS.fair, hair: hair('curly', 'ginger'), outfit: striped('#F4F0E6', '#C9C2B4', '#2F4B8C'), marks: freckles('#B5603F') }],
  ['#FFB3C9', '#E5548A', { ...SOFT, skin: SKINS.pale, hair: hair('bob', 'violet'), outfit: hoodie('#2E3358', '#191B33'), worn: roundGlasses('#3A2A4A') }],
  ['#FFE08A', '#E8A02E', { ...FIRM, skin: SKINS.wheat, hair: hair('short', 'black'), outfit: jacket('#34507E', '#1C2C4A', '#F4F0E6'), marks: beard('#3A2A34', '#1D1218'), worn: squareGlasses('#24141F') }],
  ['#8EE6E6', '#2A8FB0', { ...SOFT, skin: SKINS.brown, hair: hair('bun', 'brown'), outfit: garment('#E8506A', '#9C2A4C', ''), expression: 'grin' }],
  ['#FF9E8A', '#D63E4A', { skin: SKINS.deep, hair: hair('spiky', 'teal'), outfit: hoodie('#F4F0E6', '#B8B0A4'), worn: headphones('#3A3F66', '#1D2038'), expression: 'smirk' }],
];

/**
 * One browser page serves all the avatars, and each is awaited before the next begins. The page
 * may be closed only after the last picture has been returned.
 */
async function main() {
  mkdirSync(FOLDER, { recursive: true });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  for (const [index, [top, bottom, look]] of presets().entries()) {
    // Reaches 10 units past the view box on each side (-300 to 300 across, -300 to 320 down), so
    // no edge of the picture stays transparent.
    const ground = rect(-300, -300, 600, 620, linear([top, bottom]));
    // The defaults stand before the spread, so a row can replace them: the second avatar grins,
    // while the first names no expression and smiles.
    const figure = person({ eyes: '#5A3520', expression: 'smile', ...look });
    // The number comes from the row's position, so index 0 becomes avatar-1.webp. Moving or
    // removing a row gives the names after it other faces; a row added at the end leaves them
    // alone.
    const file = path.join(FOLDER, `avatar-${index + 1}.webp`);
    writeFileSync(file, await rasterise(page, ground + figure, FRAME));
  }
  await browser.close();
}

void main();
