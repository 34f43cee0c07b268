/*
 * Draws and films what the characters send into content/media, where it is committed. Needs ffmpeg:
 * npx tsx backend/content/art/chatPictures.ts
 */

import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { ringBells } from '../../../scripts/bells';
import { findChromium } from '../../../scripts/chromium';
import { FILMS, type Film } from './films';
import { MEDIA } from './mediaFolder';
import { HEIGHT, WIDTH } from './places/scenery';
import { type SceneName, scenes } from './places/scenes';
import { type Frame, rasterise } from './rasterise';

/**
 * The view is in the units of the scene, while width and height are the pixels of the result.
 */
const WHOLE: Frame = { width: WIDTH, height: HEIGHT, view: `0 0 ${WIDTH} ${HEIGHT}` };
const TALL: Frame = { ...WHOLE, width: 600, height: 900 };
/**
 * Cuts a strip 500 units high across the full width: `wide(70)` shows heights 70 to 570. At 960 by
 * 600 pixels, the proportions hold for a scene 800 units wide.
 */
const wide = (top: number): Frame => ({ width: 960, height: 600, view: `0 ${top} ${WIDTH} 500` });

/**
 * The key becomes the file name. A scene may serve more than one picture, as the lighthouse does
 * with a wide and a tall frame.
 */
const PICTURES: Record<string, readonly [SceneName, Frame]> = {
  airship: ['skyHarbour', wide(70)],
  aurora: ['aurora', wide(130)],
  bazaar: ['bazaar', wide(0)],
  caravan: ['dunes', wide(270)],
  'city-at-night': ['noirCity', wide(80)],
  comic: ['comic', wide(420)],
  'clock-tower': ['clockTower', TALL],
  'full-moon': ['moonField', wide(100)],
  greenhouse: ['greenhouse', TALL],
  jungle: ['jungle', wide(300)],
  keep: ['dragonKeep', wide(130)],
  lanterns: ['lanterns', wide(30)],
  lighthouse: ['lighthouse', wide(170)],
  'lighthouse-tall': ['lighthouse', TALL],
  manor: ['manor', wide(60)],
  mars: ['mars', wide(180)],
  'night-train': ['nightTrain', wide(60)],
  palace: ['palace', TALL],
  pass: ['himalaya', wide(120)],
  reef: ['reef', wide(100)],
  saturn: ['orbit', wide(0)],
  ships: ['monsoonSea', wide(400)],
  stage: ['concert', wide(0)],
  sunflowers: ['sunflowers', wide(480)],
  'sunrise-dunes': ['sunriseDunes', wide(430)],
  'sunrise-land': ['sunriseLand', wide(440)],
  'sunrise-sea': ['sunriseSea', wide(410)],
  'sunrise-town': ['sunrisePark', wide(230)],
};

/**
 * One browser page draws everything, so the pictures and films are made one after another.
 */
async function main() {
  for (const folder of ['pictures', 'films']) {
    mkdirSync(path.join(MEDIA, folder), { recursive: true });
  }
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  for (const [name, [scene, frame]] of Object.entries(PICTURES)) {
    const picture = await rasterise(page, scenes[scene](), frame);
    writeFileSync(path.join(MEDIA, 'pictures', `${name}.webp`), picture);
  }
  for (const film of FILMS) await shoot(page, film);
  await browser.close();
}

/**
 * Saves each frame of the film as a numbered JPEG in a temporary folder, has ffmpeg join them,
 * then draws a thumbnail if the film names a moment for it.
 */
async function shoot(page: Page, { file, scene, frame, seconds, thumbnailAt, draw }: Film) {
  const target = path.join(MEDIA, 'films', file);
  const isGif = file.endsWith('.gif');
  // Frames per second. Three seconds make 36 frames of a GIF and 72 of a video.
  const rate = isGif ? 12 : 24;
  // The scenery's blurs are slow to draw, so it is drawn once.
  const still = await rasterise(page, scenes[scene](), WHOLE);
  // Embeds the finished scenery as an image, so that each frame only adds what `draw` returns on
  // top of it.
  const ground = `<image width="${WIDTH}" height="${HEIGHT}" href="data:image/webp;base64,${still.toString('base64')}"/>`;

  const folder = mkdtempSync(path.join(tmpdir(), 'film-'));
  // Numbering from 0 without gaps is what the `%d` pattern of ffmpeg needs. `draw` gets the time
  // in seconds: frame 36 of a video is 1.5.
  for (let index = 0; index < seconds * rate; index += 1) {
    const shot = await rasterise(page, ground + draw(index / rate), frame, 'image/jpeg');
    writeFileSync(path.join(folder, `${index}.jpg`), shot);
  }
  // Waits for ffmpeg to end and throws if it fails. `-y` lets a new run replace the films of the
  // last one.
  execFileSync('ffmpeg', [
    ...['-y', '-loglevel', 'error', '-framerate', String(rate), '-i', path.join(folder, '%d.jpg')],
    ...(isGif ? GIF : videoWithBells(folder, seconds)),
    target,
  ]);
  // Has to come after ffmpeg, which reads the frames and the music from here.
  rmSync(folder, { recursive: true });

  if (thumbnailAt === undefined) return;
  const thumbnail = await rasterise(page, ground + draw(thumbnailAt), frame);
  // Puts the thumbnail beside the film under the same name. Only the ending `.mp4` is swapped, so
  // `thumbnailAt` is for videos.
  writeFileSync(target.replace(/\.mp4$/, '.webp'), thumbnail);
}

/**
 * Builds a palette of 128 colours from the film itself and then applies it. The stream is split
 * because both steps need all the frames.
 */
const GIF = ['-vf', 'split[a][b];[a]palettegen=128[p];[b][p]paletteuse=bayer:diff_mode=rectangle'];
const TUNE = [261.63, 329.63, 392, 440, 392, 329.63, 293.66, 392];

/**
 * Also writes the music into the folder of frames, so call it before ffmpeg starts and before the
 * folder is removed.
 */
function videoWithBells(folder: string, seconds: number): string[] {
  const music = path.join(folder, 'music.wav');
  // One stroke a second, but none in the last, which is left for the sound to fade: six seconds
  // get strokes at 0 to 4. The tune starts over after eight.
  const strokes = Array.from({ length: seconds - 1 }, (_, second) => ({
    startsAt: second,
    frequency: TUNE[second % TUNE.length] ?? 0,
    fadesBy: 2.2,
  }));
  writeFileSync(music, ringBells(strokes, seconds, 0.16));
  // The music must stay first, because ffmpeg applies the options after the last input to the
  // output. `+faststart` moves the index to the front, so that playback can begin before the whole
  // file has arrived.
  return [
    ...['-i', music, '-c:v', 'libx264', '-crf', '29', '-g', '72'],
    ...['-vf', 'scale=out_range=tv,format=yuv420p'],
    ...['-c:a', 'aac', '-b:a', '32k', '-movflags', '+faststart'],
  ];
}

void main();
