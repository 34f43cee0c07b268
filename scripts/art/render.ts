/*
 * Draws the app's own pictures into src/assets, where they are committed:
 * npx tsx scripts/art/render.ts
 */
import { writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { rasterise } from '../../backend/content/art/rasterise';
import { findChromium } from '../chromium';
import { BROKEN_COIN, brokenCoin } from './brokenCoin';
import { cup, glow, hammer, rings } from './challenge';
import { HISTORY_PATTERN, historyPattern } from './historyPattern';
import { HOME_PROMPT_PICTURES } from './homePrompts';
import { introCaptionFrame, introKeyboardFrame, storyPreviewFrame } from './phoneFrames';
import {
  BADGE,
  CONFETTI,
  confetti,
  liveBadge,
  privateBadge,
  SPOTLIGHT,
  spotlight,
} from './publishSuccess';
import { TOPOGRAPHY, topography } from './topography';
import { WALLPAPER, wallpaper } from './wallpaper';
import { waveform } from './waveform';
import { WINDOW_GROUND, windowGround } from './windowGround';

/**
 * The names below are relative to this folder, so one that begins with ../../ starts at the
 * project's root.
 */
const ASSETS = path.join(__dirname, '..', '..', 'src', 'assets');
const GLOW = { width: 480, height: 320 };

/**
 * Keys are paths without their ending. The content is built while this table is evaluated, before
 * a browser starts, so a mistake in a drawing shows up first. A spread entry replaces an earlier
 * one of the same name.
 */
const PICTURES: Record<string, [content: string, size: { width: number; height: number }]> = {
  'chat/chat': [wallpaper('#FFFFFF'), WALLPAPER],
  'chat/chat-light': [wallpaper('#A89B80'), WALLPAPER],
  'chat/waveform': [waveform(), { width: 168, height: 168 }],
  'challenge/cup-with-decoration': [cup(), { width: 480, height: 420 }],
  'challenge/hammer': [hammer(), { width: 480, height: 360 }],
  'challenge/gradient-bg-win': [glow('#06C270'), GLOW],
  'challenge/fail-bg-gradient': [glow('#DF3A1E'), GLOW],
  'challenge/circular-bg': [rings(), { width: 675, height: 375 }],
  'messagehistory/breakdown-card-pattern-bg': [historyPattern(), HISTORY_PATTERN],
  'studio/story-preview-frame': storyPreviewFrame(),
  'studio/intro-caption-frame': introCaptionFrame(),
  'studio/intro-keyboard-frame': introKeyboardFrame(),
  'streaks/streak-broken-coin': [brokenCoin(), BROKEN_COIN],
  'streaks/topography': [topography(), TOPOGRAPHY],
  ...HOME_PROMPT_PICTURES,
  'studio/sparkle': [confetti(), CONFETTI],
  'studio/badge-private-lock': [privateBadge(), BADGE],
  'studio/bg-glow-publish-success': [spotlight(), SPOTLIGHT],
  // The private badge's twin is served, not bundled.
  '../../backend/content/media/studio/badge-live': [liveBadge(), BADGE],
  // The page itself shows it.
  '../../public/ground': [windowGround(), WINDOW_GROUND],
};

async function main() {
  // Without a path of ours, Playwright falls back on its own browser.
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  // The pictures share one page, so each must be finished before the next begins.
  for (const [name, [content, size]] of Object.entries(PICTURES)) {
    // The view has the same measures as the picture, so one unit of the content is one pixel: a
    // badge gets 0 0 360 360.
    const frame = { ...size, view: `0 0 ${size.width} ${size.height}` };
    // Replaces the picture that is there. The folder must exist already, since writing a file does
    // not create it.
    writeFileSync(path.join(ASSETS, `${name}.webp`), await rasterise(page, content, frame));
  }
  // The browser is a process of its own and would keep the script from ending.
  await browser.close();
}

void main();
