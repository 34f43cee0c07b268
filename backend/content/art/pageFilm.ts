/* Films a web page whose style sheet animates it, frame by frame. Needs ffmpeg. */

import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { ringBells } from '../../../scripts/bells';
import { findChromium } from '../../../scripts/chromium';
import { MEDIA } from './mediaFolder';

/**
 * Sets both the time between two shots and the rate given to ffmpeg, which keeps the picture in
 * step with the music.
 */
const FRAME_RATE = 30;

/**
 * Built while the module loads, so importing it already reads both font files. That works above
 * their definitions only because font and dataUrl are function declarations, which are hoisted.
 */
export const FONT_FACES = `
  @font-face { font-family: Archivo; font-weight: 100 900; src: url(${font('archivo')}); }
  @font-face { font-family: Grotesk; font-weight: 100 900; src: url(${font('hanken-grotesk')}); }`;

/**
 * The size is that of the browser's viewport. For a film both numbers must be even, since yuv420p
 * halves the colour planes.
 */
interface Sheet {
  html: string;
  size: { width: number; height: number };
}

export interface PageFilm extends Sheet {
  seconds: number;
  /** The seconds at which something new appears. */
  accents: readonly number[];
}

export async function filmPage(file: string, film: PageFilm): Promise<void> {
  const folder = mkdtempSync(path.join(tmpdir(), 'film-'));
  const music = path.join(folder, 'music.wav');
  writeFileSync(music, ringBells(tune(film), film.seconds, 0.16));

  // The frames arrive as JPEGs on standard input, the music from its file. A key frame at least
  // every two seconds keeps seeking quick, and faststart puts the index first, so playback can
  // begin before the whole file has loaded.
  const encoder = spawn(
    'ffmpeg',
    [
      ...['-y', '-loglevel', 'error'],
      ...['-f', 'image2pipe', '-framerate', String(FRAME_RATE), '-i', '-', '-i', music],
      ...['-c:v', 'libx264', '-preset', 'veryslow', '-crf', '27', '-pix_fmt', 'yuv420p'],
      ...['-g', String(2 * FRAME_RATE), '-c:a', 'aac', '-b:a', '56k', '-movflags', '+faststart'],
      file,
    ],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  // Listens before the first frame is sent, so that the close event can't be missed.
  const encoded = once(encoder, 'close');

  await withPage(film, async (page) => {
    for (let frame = 0; frame < film.seconds * FRAME_RATE; frame += 1) {
      encoder.stdin.write(await shoot(page, frame / FRAME_RATE, 95));
    }
  });
  // The end of the input tells ffmpeg that no frame will follow; without it the wait below would
  // never finish. The folder goes last, as ffmpeg reads the music from it.
  encoder.stdin.end();
  await encoded;
  rmSync(folder, { recursive: true });
}

/** Writes the page as it stands at that second, as a JPEG. */
export function photographPage(file: string, sheet: Sheet, second = 0): Promise<void> {
  return withPage(sheet, async (page) => writeFileSync(file, await shoot(page, second, 82)));
}

export function cover(slug: string): string {
  return dataUrl('image/webp', path.join(MEDIA, 'characters', `${slug}-cover.webp`));
}

/**
 * Waits for the fonts before handing over the page, or the first shots could show a fallback face.
 */
async function withPage({ html, size }: Sheet, use: (page: Page) => Promise<void>) {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage({ viewport: size });
  await page.setContent(html);
  await page.evaluate(() => document.fonts.ready);
  await use(page);
  await browser.close();
}

/**
 * Stops every animation and sets it to the given time in milliseconds, so a shot doesn't depend on
 * how long the last one took. That time includes an animation's delay.
 */
async function shoot(page: Page, second: number, quality: number): Promise<Buffer> {
  await page.evaluate((time) => {
    for (const animation of document.getAnimations()) {
      animation.pause();
      animation.currentTime = time;
    }
  }, 1000 * second);
  return page.screenshot({ type: 'jpeg', quality });
}

/** A slow arpeggio, with a higher bell at each accent. */
function tune({ seconds, accents }: PageFilm) {
  const chords = [
    [261.63, 392, 523.25, 659.25],
    [220, 329.63, 440, 523.25],
    [174.61, 261.63, 349.23, 440],
    [196, 293.66, 392, 493.88],
    [261.63, 392, 523.25, 783.99],
  ];
  // Five chords of four notes make 20 beats over the whole film. In ten seconds a beat lasts 0.5,
  // and the third note of the second chord starts at 3.
  const beat = seconds / chords.length / 4;
  const arpeggio = chords.flatMap((notes, chord) =>
    notes.map((frequency, index) => ({
      startsAt: (chord * 4 + index) * beat,
      frequency,
      fadesBy: 2.2,
    })),
  );
  const bells = accents.map((startsAt) => ({
    startsAt,
    frequency: 1046.5,
    fadesBy: 5,
    loudness: 0.5,
  }));
  return [...arpeggio, ...bells];
}

function font(name: string): string {
  const file = `@fontsource-variable/${name}/files/${name}-latin-wght-normal.woff2`;
  return dataUrl('font/woff2', require.resolve(file));
}

function dataUrl(type: string, file: string): string {
  return `data:${type};base64,${readFileSync(file, 'base64')}`;
}
