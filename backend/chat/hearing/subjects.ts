/*
 * What people tell of their day (`told/`) and ask anybody (`asked/`), and how they show that they
 * laugh or agree (`shown/`), in many words.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const FOLDER = path.join(__dirname, 'subjects');

const read = new Map<string, string[]>();

export function linesAbout(subject: string): string[] {
  const lines =
    read.get(subject) ??
    readFileSync(path.join(FOLDER, `${subject}.txt`), 'utf8')
      .trim()
      .split('\n');
  read.set(subject, lines);
  return lines;
}

let all: readonly string[] | undefined;

export function subjects(): readonly string[] {
  all ??= readdirSync(FOLDER, { recursive: true, encoding: 'utf8' })
    .filter((name) => name.includes(path.sep))
    .map((name) => name.replace('.txt', ''))
    .sort();
  return all;
}
