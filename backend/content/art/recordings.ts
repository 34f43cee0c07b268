/*
 * Speaks the characters' recordings into content/media, where they are committed with their
 * lengths and the narrations' word times. Needs flite and ffmpeg:
 * npx tsx backend/content/art/recordings.ts
 */

import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { SPOKEN, type Spoken } from '../scripts/spoken';
import { MEDIA } from './mediaFolder';

const SOUNDS = path.join(MEDIA, 'sounds');
const SAMPLE_RATE = 16_000;
/**
 * A sample takes two bytes, so a second is 32,000 bytes. Lengths and word times are all worked out
 * from byte counts with this number.
 */
const BYTES_A_SECOND = 2 * SAMPLE_RATE;
/**
 * Bytes to skip at the start of each WAV file, so that only samples are joined.
 */
const WAV_HEADER = 44;
/**
 * A quarter of a second of silence, 8,000 zero bytes, put after each sentence.
 */
const BREATH = Buffer.alloc(BYTES_A_SECOND / 4);

interface TimedWord {
  word: string;
  start: number;
  end: number;
}

function main() {
  mkdirSync(SOUNDS, { recursive: true });
  const folder = mkdtempSync(path.join(tmpdir(), 'recordings-'));
  const durations: Record<string, number> = {};
  for (const [name, spoken] of Object.entries<Spoken>(SPOKEN)) {
    // The same temporary file is overwritten by each sentence, which works because speak reads it
    // before the next one is spoken.
    const { sound, words } = speak(spoken, path.join(folder, 'sentence.wav'));
    execFileSync(
      'ffmpeg',
      [
        ...['-y', '-loglevel', 'error', '-f', 's16le', '-ar', String(SAMPLE_RATE), '-i', '-'],
        ...['-af', 'highpass=70,loudnorm=I=-18', '-ar', '22050', '-b:a', '32k'],
        path.join(SOUNDS, `${name}.mp3`),
      ],
      { input: sound },
    );
    // Measured on the samples before they are encoded and in milliseconds, the last breath
    // included: 80,000 bytes give 2500.
    durations[name] = Math.round((1000 * sound.length) / BYTES_A_SECOND);
    if (spoken.isNarration) writeJson(name, words);
  }
  writeJson('durations', durations);
  rmSync(folder, { recursive: true });
}

/**
 * Whole sentences are spoken, for their melody. The program tells when each sound ends, and each
 * word takes as many of the sounds as it has when spoken alone.
 */
function speak({ voice, text }: Spoken, wav: string) {
  let sound = Buffer.alloc(0);
  const words: TimedWord[] = [];
  // Splits at the space and leaves the full stop or question mark with its sentence, where the
  // voice needs it.
  for (const sentence of text.split(/(?<=[.?!])\s+/)) {
    // Where this sentence begins in the whole recording. After a first sentence of 2 seconds and
    // its breath it is 2.25, so a sound at 0.4 is noted at 2.65.
    const offset = sound.length / BYTES_A_SECOND;
    const at = (seconds: number) => Number((offset + seconds).toFixed(2));
    // Also writes the sentence to the WAV file that is read at the end of this round, so it has to
    // run first.
    const phones = phonesOf(sentence, voice, wav);
    for (const word of sentence.split(/\s+/)) {
      // Speaks the word alone just to count its sounds, and takes that many off the front of the
      // sentence's list. With words of 3 and 4 sounds, the first gets sounds 1 to 3 and the second
      // 4 to 7.
      const own = phones.splice(0, phonesOf(word, 'kal', 'none').length);
      const [first, last] = [own[0], own.at(-1)];
      if (!first || !last) throw new Error(`No sounds are left for "${word}" in "${sentence}"`);
      words.push({ word, start: at(first.start), end: at(last.end) });
    }
    // Together with the check above, this makes the counts of the words add up to the sentence;
    // otherwise the run stops before wrong times are written.
    if (phones.length > 0) throw new Error(`Sounds are left over in "${sentence}"`);
    sound = Buffer.concat([sound, readFileSync(wav).subarray(WAV_HEADER), BREATH]);
  }
  return { sound, words };
}

function phonesOf(text: string, voice: string, wav: string) {
  const options = ['-voice', voice, '--setf', 'duration_stretch=1.08', '-psdur'];
  const printed = execFileSync('flite', [...options, '-t', text, '-o', wav], { encoding: 'utf8' });
  const ends = [...printed.matchAll(/(\w+):([\d.]+)/g)];
  // Only ends are printed, so a sound starts where the one before it ended, or at 0. Pauses are
  // left out, but their end still counts: "pau:0.2 hh:0.3" gives one sound from 0.2 to 0.3.
  return ends.flatMap(([, phone, end], index) =>
    phone === 'pau' ? [] : [{ start: Number(ends[index - 1]?.[2] ?? 0), end: Number(end) }],
  );
}

function writeJson(name: string, value: unknown) {
  writeFileSync(path.join(SOUNDS, `${name}.json`), `${JSON.stringify(value)}\n`);
}

main();
