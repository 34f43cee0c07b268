/*
 * Films the streak's flame as a small moving picture into src/assets, where it is committed. Needs
 * ffmpeg: npx tsx scripts/art/flame.ts
 */
import { execFileSync } from 'node:child_process';
import path from 'node:path';
import { chromium } from '@playwright/test';
import type { LottiePlayer } from 'lottie-web';
import { flameAnimation } from '../../src/screens/home/streaks/flameAnimation';
import { findChromium } from '../chromium';

const TARGET = path.join(__dirname, '..', '..', 'src', 'assets', 'streaks', 'fire.webp');
const SIZE = 120;

async function main(): Promise<void> {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  await page.addScriptTag({ path: require.resolve('lottie-web/build/player/lottie_canvas.js') });
  // `drawFrames` travels as source text and can use only its argument and what the page has, such
  // as the player added above. The frames return as base64, since results are serialised.
  const { frames, frameRate } = await page.evaluate(drawFrames, {
    json: JSON.stringify(flameAnimation),
    size: SIZE,
  });
  await browser.close();

  // The pictures arrive on standard input one after another and carry no timing, so the rate must
  // be given before the input it applies to.
  const reading = ['-f', 'image2pipe', '-framerate', String(frameRate), '-i', '-'];
  // Loop 0 repeats without end, and `-y` replaces the committed file without asking.
  const writing = ['-c:v', 'libwebp_anim', '-quality', '70', '-loop', '0', '-y', TARGET];
  execFileSync('ffmpeg', ['-loglevel', 'error', ...reading, ...writing], {
    input: Buffer.concat(frames.map((frame) => Buffer.from(frame, 'base64'))),
  });
}

/** Runs in the page. */
function drawFrames({ json, size }: { json: string; size: number }) {
  const { lottie } = window as unknown as { lottie: LottiePlayer };
  const canvas = Object.assign(document.createElement('canvas'), { width: size, height: size });
  const player = lottie.loadAnimation<'canvas'>({
    renderer: 'canvas',
    autoplay: false,
    animationData: JSON.parse(json),
    rendererSettings: { context: canvas.getContext('2d') ?? undefined, clearCanvas: true },
  } as Parameters<typeof lottie.loadAnimation<'canvas'>>[0]);
  // `true` makes the position a frame number instead of milliseconds. The canvas is read before
  // the next frame clears it, and only the part after the comma of the data URL is base64.
  const frames = Array.from({ length: player.totalFrames }, (_, frame) => {
    player.goToAndStop(frame, true);
    return canvas.toDataURL().split(',')[1] ?? '';
  });
  return { frames, frameRate: player.frameRate };
}

void main();
