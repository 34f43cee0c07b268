import * as v from 'valibot';
import { listOf } from '@/values/lenient';

/** A word of a narration, with its times in seconds. */
export interface KaraokeWord {
  word: string;
  start: number;
  end: number;
}

const wordsSchema = listOf(v.object({ word: v.string(), start: v.number(), end: v.number() }));

/** A plain request: the user's token must not go to the host of the file. */
export async function fetchWordTimings(url: string, signal: AbortSignal): Promise<KaraokeWord[]> {
  const answer = await fetch(url, { signal });
  if (!answer.ok) throw new Error(`Word timings failed with status ${answer.status}`);
  return v.parse(wordsSchema, await answer.json());
}
