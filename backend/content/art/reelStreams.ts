/*
 * Gives each film of reelVideos.ts a tune and cuts it into an HLS stream for the reels tab.
 * Needs ffmpeg: npx tsx backend/content/art/reelStreams.ts
 */

import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { MEDIA } from './mediaFolder';

const REELS = path.join(MEDIA, 'reels');
const SECONDS = 4;

/** Semitones above the A below middle C. */
const TUNES = {
  'riya-unplugged': [3, 10, 15, 19, 8, 12, 15, 17],
  'lord-vesper': [0, 7, 12, 15, -1, 7, 11, 14],
  'a-thousand-lanterns': [5, 12, 14, 17, 19, 17, 14, 9],
  'signal-from-saturn': [-2, 17, 5, 24, -2, 16, 5, 19],
  'the-last-lighthouse': [-7, 12, 12, 12, 8, 0, 5, 3],
};

/** Bells whose sound rings on across the end into the start, so that the loop has no seam. */
function bellsOf(notes: readonly number[]): string {
  const bells = notes.map((note, position) => {
    const age = `mod(t+${SECONDS - (position * SECONDS) / notes.length},${SECONDS})`;
    const phase = `2*PI*${220 * 2 ** (note / 12)}*${age}`;
    return `0.14*min(1,150*${age})*exp(-2.4*${age})*(sin(${phase})+0.25*sin(2*${phase}))`;
  });
  return `aevalsrc='${bells.join('+')}':s=44100:d=${SECONDS}`;
}

for (const [slug, notes] of Object.entries(TUNES)) {
  const folder = path.join(REELS, slug);
  mkdirSync(folder, { recursive: true });
  execFileSync('ffmpeg', [
    ...['-y', '-loglevel', 'error', '-i', `${folder}.mp4`, '-f', 'lavfi', '-i', bellsOf(notes)],
    ...['-c:v', 'copy', '-c:a', 'aac', '-b:a', '40k', '-f', 'hls', '-hls_playlist_type', 'vod'],
    ...['-hls_segment_type', 'fmp4', '-hls_segment_filename', path.join(folder, '%d.m4s')],
    path.join(folder, 'index.m3u8'),
  ]);
}
