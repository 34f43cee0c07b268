/*
 * Films the reels of home, with their posters, into content/media, where they are committed.
 * Needs ffmpeg: npx tsx backend/content/art/reelVideos.ts
 */

import { execFileSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { findChromium } from '../../../scripts/chromium';
import { REEL_BOTS } from '../../home/showcase';
import { figureOf, groundOf, portraitOf } from './figures/portraits';
import { MEDIA } from './mediaFolder';
import { glow, HEIGHT, WIDTH } from './places/scenery';
import { rasterise } from './rasterise';
import { circle, group, seeded, times } from './svg';

const REELS = path.join(MEDIA, 'reels');
/**
 * The whole drawing, for the layers that are drawn once.
 */
const WHOLE = { width: 600, height: 900, view: `0 0 ${WIDTH} ${HEIGHT}` };
/**
 * Shows less than the whole drawing. The margin of 62 units on the left is wider than the 22 that
 * the scene drifts, so its edge does not come into view there.
 */
const REEL = { width: 400, height: 680, view: '62 20 676 1150' };
const FRAME_RATE = 24;
/**
 * Four seconds, which makes 96 frames.
 */
const FRAMES = 4 * FRAME_RATE;

async function main() {
  mkdirSync(REELS, { recursive: true });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  for (const slug of REEL_BOTS) await filmReel(page, slug);
  await browser.close();
}

/** A loop without a seam: the scene drifts, the character sways, and lights rise. */
async function filmReel(page: Page, slug: string) {
  const portrait = portraitOf(slug);
  const ground = await flattened(page, groundOf(portrait));
  const figure = await flattened(page, figureOf(portrait));
  // Draws the moment "turn" of the loop, from 0 to 1. Everything that moves must be back at its
  // start when turn reaches 1, or the film would jump.
  const shotAt = (turn: number) => {
    // The sway swings once in a loop and the breath twice. At a turn of 0.25 the sway is 1 and the
    // breath 0: the scene stands 22 units to the left while the figure leans 1.6 degrees to the
    // right, which gives depth.
    const [sway, breath] = [Math.sin(2 * Math.PI * turn), Math.sin(4 * Math.PI * turn)];
    return (
      group(ground, `transform="translate(${-22 * sway} 0)"`) +
      group(figure, `transform="translate(0 ${7 * breath}) rotate(${1.6 * sway} 400 1200)"`) +
      risingLights(turn, portrait.light.color)
    );
  };

  const frames: Buffer[] = [];
  // Ends at 95/96 and not at 1, because turn 1 looks like turn 0 and the same picture would be
  // shown twice in a row.
  for (let frame = 0; frame < FRAMES; frame += 1) {
    frames.push(await rasterise(page, shotAt(frame / FRAMES), REEL, 'image/jpeg'));
  }
  // The poster is the first frame, so nothing jumps when the film takes its place.
  writeFileSync(path.join(REELS, `${slug}.webp`), await rasterise(page, shotAt(0), REEL));
  execFileSync(
    'ffmpeg',
    [
      ...['-y', '-loglevel', 'error', '-f', 'image2pipe', '-framerate', `${FRAME_RATE}`, '-i', '-'],
      ...['-vf', 'scale=out_range=tv', '-c:v', 'libx264', '-preset', 'slow', '-crf', '28'],
      ...['-pix_fmt', 'yuv420p', '-movflags', '+faststart', path.join(REELS, `${slug}.mp4`)],
    ],
    { input: Buffer.concat(frames) },
  );
}

/** Drawn once, so that no frame pays for its filters. */
async function flattened(page: Page, content: string): Promise<string> {
  // Uses the default WebP type, which the data address in the next line names. The image is
  // stretched back to the drawing's own units, so later transforms can go on using them.
  const picture = (await rasterise(page, content, WHOLE)).toString('base64');
  return `<image width="${WIDTH}" height="${HEIGHT}" href="data:image/webp;base64,${picture}"/>`;
}

function risingLights(turn: number, color: string): string {
  // Started afresh for each frame, so every light keeps its place and phase from frame to frame.
  // The calls below must keep their number and order for the same reason.
  const random = seeded(3);
  return times(22, () => {
    // Each light has its own phase: with a random 0.5, a turn of 0.75 gives an age of 0.25.
    const age = (turn + random()) % 1;
    // A light climbs 260 units in its life, from 150 below its random height to 110 above it.
    const [x, y] = [WIDTH * random() + 16 * Math.sin(6 * age), HEIGHT * random() + 150 - 260 * age];
    // Zero at both ends of the age, so the leap from the top back to the bottom is not seen.
    const light = Math.sin(Math.PI * age);
    return glow(x, y, 26, color, 0.6 * light) + circle(x, y, 3.5, '#FFFFFF', `opacity="${light}"`);
  });
}

void main();
