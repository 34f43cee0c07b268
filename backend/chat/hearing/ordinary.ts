import { chatLines } from './table';
import { wordsOf } from './words';

/** A slip of the finger hardly happens so often. */
const FEWEST_TIMES = 6;

let ordinary: ReadonlySet<string> | undefined;

/** Whether people use the word all the time, so that it is none that they have misspelt. */
export function isOrdinary(word: string): boolean {
  ordinary ??= ordinaryWords();
  return ordinary.has(word);
}

function ordinaryWords(): ReadonlySet<string> {
  const counts = new Map<string, number>();
  for (const each of chatLines().flatMap(wordsOf)) counts.set(each, (counts.get(each) ?? 0) + 1);
  return new Set([...counts].filter(([, count]) => count >= FEWEST_TIMES).map(([word]) => word));
}
