/*
 * Draws and prints the media libraries' own items into content/media, where they are committed:
 * npx tsx backend/content/art/profileMedia.ts
 */

import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from '../../../scripts/chromium';
import { MEDIA } from './mediaFolder';
import { WIDTH } from './places/scenery';
import { type SceneName, scenes } from './places/scenes';
import { rasterise } from './rasterise';

const FOLDER = path.join(MEDIA, 'library');

/** Upright, as the picture viewer shows them. */
const PICTURE = { width: 720, height: 960, view: `0 40 ${WIDTH} ${(WIDTH * 4) / 3}` };
/**
 * The key becomes the file's name and the value picks the scene, so the two may differ:
 * caravan.webp shows the scene "dunes".
 */
const PICTURES: Record<string, SceneName> = {
  airship: 'skyHarbour',
  aurora: 'aurora',
  bazaar: 'bazaar',
  caravan: 'dunes',
  reef: 'reef',
  saturn: 'orbit',
  ships: 'monsoonSea',
};

/**
 * Pairs of a time and a text, printed in this order as rows of the table. Both go into the HTML as
 * they are, so a "<" or "&" would have to be written as an entity.
 */
const ENTRIES = [
  ['4.12 pm', 'Lamp lit. Wind south-west, rising. Glass falling faster than I like.'],
  ['5.30 pm', 'The clerk from the mainland has counted the chairs twice. There are still four.'],
  ['7.05 pm', 'Radio gone. Boat gone. The clerk will be staying for supper.'],
  ['9.40 pm', 'Rain from every side, and some from below. Wound the clockwork.'],
  ['11.50 pm', 'A light beyond the reef. Three short, one long. As every year.'],
];

/**
 * The page numbers these by their order, since they become items of an ordered list.
 */
const RULES = [
  'The light is lit at sunset and put out at sunrise. Nothing in between excuses it.',
  'There are a hundred and twelve steps. If you count more, go back down.',
  'Every vessel that signals is to be entered in this book, afloat or not.',
  'No keeper leaves the rock after dark, whoever may be calling.',
  'The kettle is never to be left empty.',
];

/**
 * Each section is as high as the 170 mm page, so the two sections fill two pages. What does not
 * fit is cut off by the hidden overflow and does not run on to a third page, so longer entries or
 * rules need checking in the print. The picture takes about 59 mm of the first page (105 mm wide
 * at 16:9). Cells, rows and list items have no end tags, because the HTML parser closes them
 * itself.
 */
const documentWith = (picture: string) => `
  <title>The keeper's log</title>
  <style>
    @page { size: 105mm 170mm; margin: 0 }
    body { margin: 0; background: #f3ead6; color: #12303c; font: 11pt / 1.4 Georgia, serif }
    section { height: 170mm; overflow: hidden }
    img { display: block; width: 100% }
    h1 { margin: 7mm 9mm 0; font-size: 20pt }
    h1 + p { margin: 0 9mm 3mm; color: #a8352c; font-style: italic }
    table { margin: 0 9mm; border-collapse: collapse; font-size: 9.5pt }
    td { padding: 1.6mm 0; border-top: 0.2mm solid #cdbf9f; vertical-align: top }
    td:first-child { width: 20mm; font-weight: bold }
    ol { margin: 6mm 9mm; padding-left: 6mm }
    li { margin-bottom: 4mm }
  </style>
  <section>
    <img src="data:image/jpeg;base64,${picture}">
    <h1>The keeper's log</h1>
    <p>Skerry Rock, the ninth of November</p>
    <table>${ENTRIES.map(([time, text]) => `<tr><td>${time}<td>${text}`).join('')}</table>
  </section>
  <section>
    <h1>Standing orders</h1>
    <p>To be read aloud to every visitor</p>
    <ol>${RULES.map((rule) => `<li>${rule}`).join('')}</ol>
  </section>`;

async function main() {
  mkdirSync(FOLDER, { recursive: true });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  // A scene is a function, called here to draw it when its turn comes; the same page turns each
  // one into pixels.
  for (const [name, scene] of Object.entries(PICTURES)) {
    writeFileSync(
      path.join(FOLDER, `${name}.webp`),
      await rasterise(page, scenes[scene](), PICTURE),
    );
  }

  // A lying 16:9 strip from the middle of the scene. Its 450 units of height fill the frame
  // exactly when WIDTH is 800; with another ratio the SVG would be centred and leave empty bands.
  const frame = { width: 960, height: 540, view: `0 190 ${WIDTH} 450` };
  // JPEG has to be asked for, as rasterise makes WebP by default and the document declares its
  // embedded picture as image/jpeg.
  const picture = await rasterise(page, scenes.lighthouse(), frame, 'image/jpeg');
  // The picture must be ready by now, since it travels inside the HTML as base64. Playwright waits
  // for the load event here, so the image is there before the page is printed.
  await page.setContent(documentWith(picture.toString('base64')));
  const file = path.join(FOLDER, 'keepers-log.pdf');
  await page.pdf({ path: file, preferCSSPageSize: true, printBackground: true });
  await browser.close();
}

void main();
