/*
 * Makes the picture, the videos and the icon of the studio's prompt tips in content/media, where
 * they are committed. Needs ffmpeg: npx tsx backend/content/art/promptTipMedia.ts
 */

import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { MEDIA } from './mediaFolder';
import { FONT_FACES, filmPage, type PageFilm, photographPage } from './pageFilm';
import { HEIGHT, WIDTH } from './places/scenery';
import { type SceneName, scenes } from './places/scenes';

const TIPS = path.join(MEDIA, 'tips');
/**
 * The films' size; the still picture of the comparison is 50 pixels lower and gives its own.
 */
const WIDE = { width: 800, height: 450 };

/**
 * The icon is cut from the portrait captain-rook.webp in content/media/characters, so that file
 * has to exist before this runs; ffmpeg fails without it, and execFileSync then throws.
 */
async function main() {
  mkdirSync(TIPS, { recursive: true });
  const inTips = (name: string) => path.join(TIPS, name);

  await photographPage(inTips('vague-and-vivid.jpg'), {
    html: vagueAndVivid(),
    size: { width: 800, height: 400 },
  });
  // Each entry gives two files of the same name, the film and a still from the same page, so a
  // change to its HTML reaches both.
  for (const [name, film] of Object.entries(FILMS)) {
    await filmPage(inTips(`${name}.mp4`), film);
    await photographPage(inTips(`${name}.jpg`), film);
  }
  // Keeps the colours and writes a round alpha channel. The middle of 144 pixels is 71.5; up to a
  // distance of 71 a pixel is opaque, from 72 on it is transparent, and in between it is partly
  // so, which smooths the rim. Pixel (0, 71) lies about 71.5 away and gets an alpha near 127. The
  // single quotes keep ffmpeg from reading the commas as the start of another filter. The 144 of
  // the scale and these numbers must change together.
  const round = `geq=r='r(X,Y)':g='g(X,Y)':b='b(X,Y)':a='255*clip(72-hypot(X-71.5,Y-71.5),0,1)'`;
  execFileSync('ffmpeg', [
    ...['-y', '-loglevel', 'error', '-i', path.join(MEDIA, 'characters', 'captain-rook.webp')],
    ...['-vf', `scale=144:144,format=rgba,${round}`, inTips('character.webp')],
  ]);
}

/** The lowest quarter stays free for the player's controls. */
const page = (body: string) => `<!doctype html>
<style>
  ${FONT_FACES}
  * { box-sizing: border-box; margin: 0; }
  body { height: 100vh; overflow: hidden; background: #0d0d0d; color: #fff; font: 500 31px/1.25 Grotesk; }
  .ground { position: absolute; inset: 0; background: center 28% / cover; }
  .ground::after { content: ''; position: absolute; inset: 0; background: linear-gradient(90deg, #0d0d0d99, #0d0d0d1a); }
  h1 { position: absolute; top: 34px; left: 40px; font: 800 42px/1 Archivo; letter-spacing: -0.02em; }
  .lines { position: absolute; top: 104px; left: 40px; right: 40px; display: grid; gap: 14px; }
  .lines > p { animation: pop 0.45s var(--at) cubic-bezier(0.2, 1.3, 0.4, 1) both; transform-origin: 0 100%; }
  .move { display: flex; align-items: center; gap: 18px; padding: 13px 18px; border-radius: 18px; background: #0d0d0dd9; }
  .move b { width: 124px; padding: 3px 0; border-radius: 12px; text-align: center; font: 700 26px/1.4 Archivo; color: #0d0d0d; background: var(--ink); }
  .move span { white-space: nowrap; animation: type 1.5s calc(var(--at) + 0.4s) steps(30) both; }
  .said { justify-self: start; padding: 14px 24px; border-radius: 26px 26px 26px 8px; background: #25282df2; }
  .lines > .mine { justify-self: end; border-radius: 26px 26px 8px; background: #1f5c9e; transform-origin: 100% 100%; }
  .pair { display: grid; grid-template-columns: 5fr 7fr; height: 100%; }
  .pair div { position: relative; display: grid; align-content: end; gap: 8px; padding: 32px; background: #242424 center 24% / cover; }
  .pair b { font: 800 34px Archivo; color: var(--ink); }
  @keyframes pop { from { opacity: 0; transform: scale(0.8); } }
  @keyframes type { from { clip-path: inset(0 100% 0 0); } to { clip-path: inset(0 0 0 0); } }
</style>
${body}`;

/**
 * Base64 keeps the drawing's quotes, brackets and "#" signs out of the CSS url() and of the style
 * attribute round it, either of which they would end early.
 */
function scenery(name: SceneName): string {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">${scenes[name]()}</svg>`;
  return `url(data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')})`;
}

/**
 * Has to come first in the body: it is positioned, as are the heading and the lines, so the later
 * elements are painted over it.
 */
const ground = (name: SceneName) =>
  `<div class="ground" style="background-image: ${scenery(name)}"></div>`;

/**
 * The gradient is listed before the scenery because the first background layer lies on top; it
 * darkens the lower part, where the words stand.
 */
const vagueAndVivid = () =>
  page(`<section class="pair">
  <div style="--ink: #919291; color: #c0c0c0"><b>Vague</b>A pirate goes on an adventure.</div>
  <div style="--ink: #34e89f; background-image: linear-gradient(#0d0d0d00 20%, #0d0d0df2 72%), ${scenery('skyHarbour')}">
    <b>Vivid</b>A sky pirate who is in your debt asks for one last favour.
  </div>
</section>`);

/**
 * The accents repeat the --at times of the lines, so a line that is moved needs both changed. The
 * length must leave time to read the last line: in the first film it appears at 6.8 s, starts to
 * unroll 0.4 s later and is complete at 8.7 s of 12. In the second the last bubble has settled by
 * about 5.05 s of 8.
 */
const FILMS: Record<string, PageFilm> = {
  'three-moves': {
    size: WIDE,
    seconds: 12,
    accents: [0.8, 3.8, 6.8],
    html: page(`${ground('lighthouse')}
<h1>A prompt in three moves</h1>
<div class="lines">
  <p class="move" style="--at: 0.8s; --ink: #7fb4ff"><b>Scene</b><span>A lighthouse, the night of the storm.</span></p>
  <p class="move" style="--at: 3.8s; --ink: #ff8a8e"><b>Stakes</b><span>Your brother's boat is still out there.</span></p>
  <p class="move" style="--at: 6.8s; --ink: #ffb866"><b>Tone</b><span>Tense and quiet, with a little hope.</span></p>
</div>`),
  },
  'prompt-at-play': {
    size: WIDE,
    seconds: 8,
    accents: [0.8, 2.8, 4.6],
    html: page(`${ground('observatory')}
<h1>See your prompt at play</h1>
<div class="lines">
  <p class="said" style="--at: 0.8s">That star was not there yesterday.</p>
  <p class="said mine" style="--at: 2.8s">Who else has seen it?</p>
  <p class="said" style="--at: 4.6s">Nobody. And it is coming closer.</p>
</div>`),
  },
};

// Must stay below the constants: main reads FILMS and the page helpers at once, and they are not
// initialised before their own lines have run.
void main();
