import { execFile } from 'node:child_process';
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';
import { tuneOf } from './tune';

const TIMEOUT_MS = 15_000;
/** Keeps the sound within what the file store takes. */
const LONGEST_TEXT = 2000;

type Program = (textFile: string, soundFile: string, isLow: boolean) => [string, ...string[]];

const PROGRAMS: readonly Program[] = [
  (text, sound, isLow) => ['flite', '-voice', isLow ? 'rms' : 'slt', '-f', text, '-o', sound],
  (text, sound, isLow) => ['espeak-ng', '-v', isLow ? 'en+m3' : 'en+f3', '-f', text, '-w', sound],
  (text, sound) => ['say', '--data-format=LEI16@22050', '-f', text, '-o', sound],
];

/** An English voice is silent where it meets Devanagari. */
const HINDI_PROGRAMS: readonly Program[] = [
  (text, sound, isLow) => ['espeak-ng', '-v', isLow ? 'hi+m3' : 'hi+f3', '-f', text, '-w', sound],
  (text, sound) => ['say', '-v', 'Lekha', '--data-format=LEI16@22050', '-f', text, '-o', sound],
];
const programsFor = (text: string) =>
  /\p{Script=Devanagari}/u.test(text) ? HINDI_PROGRAMS : PROGRAMS;

/**
 * A WAV file from the first speech program that this machine has, else a tune. The text travels in
 * a file, so neither a shell nor a program's options ever see it.
 */
export async function speak(
  whole: string,
  isLow: boolean,
  programs = programsFor(whole),
): Promise<Buffer> {
  const text = whole.slice(0, LONGEST_TEXT);
  const folder = await mkdtemp(path.join(tmpdir(), 'mirelo-speech-'));
  const textFile = path.join(folder, 'text.txt');
  const soundFile = path.join(folder, 'sound.wav');
  try {
    await writeFile(textFile, text);
    for (const program of programs) {
      const [command, ...options] = program(textFile, soundFile, isLow);
      const sound = await promisify(execFile)(command, options, { timeout: TIMEOUT_MS })
        .then(() => readFile(soundFile))
        .catch(() => null);
      if (sound) return sound;
    }
    return tuneOf(text);
  } finally {
    await rm(folder, { recursive: true, force: true });
  }
}
