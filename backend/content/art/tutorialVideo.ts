/*
 * Films the sample tutorial into content/media, where it is committed. Needs ffmpeg:
 * npx tsx backend/content/art/tutorialVideo.ts
 */

import path from 'node:path';
import { MEDIA } from './mediaFolder';
import { cover, FONT_FACES, filmPage } from './pageFilm';

/**
 * Feeds both the page's CSS height and the frame handed to `filmPage`, so the two can't drift
 * apart. The layout is in fixed pixels made for this frame: the cards start at 314 and are 450
 * high, so they end at 764 of 960, and `left: 50%` puts the row's edge at 270. Another size needs
 * new offsets, font sizes and card shifts.
 */
const SIZE = { width: 540, height: 960 };

/** Three shots, each for the time that its `--from` and `--to` say. */
function film(): string {
  // Times are seconds from the start of the page. Sections overlap: the second fades in from 3s,
  // over the first, which leaves from 3.1s. The first has no `show`, so the opening frame is
  // already full. In `browse`, -150px centres the first card, half its 300, and each further card
  // adds 300 + 22: -472, then -794. It comes to rest at 66% of 3.2s, about 2.1s, before `choose`
  // starts at 2.45s. `.picked` repeats `pop` because a new `animation` value replaces the
  // inherited rule's whole list.
  return `<!doctype html>
<style>
  ${FONT_FACES}
  * { box-sizing: border-box; margin: 0; }
  body { height: ${SIZE.height}px; overflow: hidden; background: #0d0d0d; color: #fff; font: 500 25px/1.3 Grotesk; }
  section, .ground { position: absolute; inset: 0; }
  section { animation: show 0.5s var(--from) both, leave 0.4s var(--to) forwards; }
  section:first-of-type { animation: leave 0.4s var(--to) forwards; }
  .ground { background: center / cover; animation: drift 5s var(--from) linear both; }
  .ground::after {
    content: ''; position: absolute; inset: 0;
    background: linear-gradient(#0d0d0dd9, #0d0d0d33 30%, #0d0d0d33 55%, #0d0d0de6);
  }
  h1 {
    position: absolute; top: 138px; left: 60px; right: 60px; text-align: center;
    font: 800 50px/1.08 Archivo; letter-spacing: -0.02em; text-shadow: 0 2px 24px #0009;
    animation: rise 0.6s calc(var(--from) + 0.15s) cubic-bezier(0.2, 0.8, 0.2, 1) both;
  }
  .cards { position: absolute; top: 314px; left: 50%; display: flex; gap: 22px; animation: browse 3.2s both; }
  .cards div {
    width: 300px; height: 450px; border-radius: 28px; background: center / cover;
    box-shadow: 0 18px 50px #000a; outline: 2px solid #ffffff26; outline-offset: -2px;
  }
  .chosen { animation: choose 0.5s 2.45s both; }
  .talk { position: absolute; left: 64px; right: 64px; bottom: 64px; display: grid; gap: 16px; }
  .talk p, .talk b {
    padding: 16px 22px; border-radius: 26px; font-weight: 500;
    animation: pop 0.45s var(--at) cubic-bezier(0.2, 1.4, 0.4, 1) both;
  }
  .talk p { justify-self: start; max-width: 350px; background: #25282df2; border-bottom-left-radius: 8px; transform-origin: 0 100%; }
  .talk .mine { justify-self: end; background: #1f5c9e; border-radius: 26px 26px 8px; transform-origin: 100% 100%; }
  .talk b { text-align: center; background: #ffffff24; outline: 2px solid #ffffff40; outline-offset: -2px; }
  .talk .picked { animation: pop 0.45s var(--at) cubic-bezier(0.2, 1.4, 0.4, 1) both, pick 0.35s 8.5s forwards; }
  @keyframes show { from { opacity: 0; } }
  @keyframes leave { to { opacity: 0; } }
  @keyframes drift { from { transform: translateY(-8%) scale(1.17); } to { transform: translateY(-9%) scale(1.25); } }
  @keyframes rise { from { opacity: 0; transform: translateY(26px); } }
  @keyframes pop { from { opacity: 0; transform: scale(0.7); } }
  @keyframes pick { to { background: #ea292d; outline-color: #ff8a8e; transform: scale(1.05); } }
  @keyframes choose { 50% { transform: scale(0.95); } to { transform: scale(1.07); } }
  @keyframes browse {
    0%, 12% { transform: translateX(-150px); animation-timing-function: cubic-bezier(0.5, 0, 0.2, 1); }
    36%, 42% { transform: translateX(-472px); animation-timing-function: cubic-bezier(0.5, 0, 0.2, 1); }
    66%, 100% { transform: translateX(-794px); }
  }
</style>
<section style="--from: 0s; --to: 3.1s">
  <div class="ground" style="background-image: url(${cover('captain-rook')}); filter: blur(22px)"></div>
  <h1 style="animation: none">Pick who you want to meet</h1>
  <div class="cards">
    <div style="background-image: url(${cover('fennick-riddle-fox')})"></div>
    <div style="background-image: url(${cover('captain-rook')})"></div>
    <div class="chosen" style="background-image: url(${cover('meera-stargazer')})"></div>
  </div>
</section>
<section style="--from: 3s; --to: 6.4s">
  <div class="ground" style="background-image: url(${cover('meera-stargazer')})"></div>
  <h1>Say hello</h1>
  <div class="talk">
    <p style="--at: 3.7s">I saved you a seat under the stars.</p>
    <p class="mine" style="--at: 4.8s">Which one is mine?</p>
    <p style="--at: 5.5s">The one that just blinked.</p>
  </div>
</section>
<section style="--from: 6.3s; --to: 11s">
  <div class="ground" style="background-image: url(${cover('the-last-lighthouse')})"></div>
  <h1>Decide what happens next</h1>
  <div class="talk">
    <b style="--at: 7.1s">Wait for the storm to pass</b>
    <b class="picked" style="--at: 7.3s">Answer the light</b>
    <b style="--at: 7.5s">Wake the keeper</b>
  </div>
</section>`;
}

// Filming starts as soon as this module is loaded, so importing it has that effect too. The
// accents repeat moments of the page by hand and must move with them: 0.4 is about when the cards
// set off (12% of 3.2s), 3.7 and 4.8 are the first two chat lines, 7.3 is the entry of the choice
// that gets picked, and 8.5 is its turning red. The last section would leave only at 11s, past the
// 10 seconds filmed, so the film ends with it in full view.
void filmPage(path.join(MEDIA, 'tutorial.mp4'), {
  html: film(),
  size: SIZE,
  seconds: 10,
  accents: [0.4, 3.7, 4.8, 7.3, 8.5],
});
