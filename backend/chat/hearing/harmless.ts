/* Lists of what may be said, repeated and remembered: each a file of `harmless/`. */
import { readFileSync } from 'node:fs';
import path from 'node:path';

export type HarmlessList =
  | 'animals'
  | 'events'
  | 'food'
  | 'hobbies'
  | 'jobs'
  | 'names'
  | 'outdoors'
  | 'places'
  | 'subjects'
  | 'things'
  | 'verbs'
  | 'workplaces';

export const listOf = (name: HarmlessList): string[] =>
  readFileSync(path.join(__dirname, 'harmless', `${name}.txt`), 'utf8')
    .trim()
    .split(/,\s+/);
