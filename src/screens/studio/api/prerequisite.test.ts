/*
 * Checks how the server's studio document becomes settings and how its query retries. The document
 * cases send a small valid document with one changed key through the real schema and then through
 * `studioSettingsOf`, so lenient parsing and mapping are tested together.
 */
import { QueryClient } from '@tanstack/react-query';
import * as v from 'valibot';
import { ApiError } from '@/services/api/ApiError';
import { StudioValidationError } from '@/services/studio/studioApi';
import { FIELD_LIMITS, FIELD_PLACEHOLDERS } from '../draft/constants';
import { studioPrerequisiteQueryOptions, studioSettingsOf } from './prerequisite';
import { prerequisiteSchema } from './prerequisiteWire';

const DOCUMENT = {
  languages: [],
  genres: [],
  target_genders: [],
  visibility_options: [],
  prompt_tips_doc: { title: 'Tips', items: [] },
  limits: FIELD_LIMITS,
};
/**
 * The spread is shallow: a changed `limits` replaces the whole object, which is why the limits
 * test spreads `FIELD_LIMITS` again.
 */
const settingsWith = (change: object) =>
  studioSettingsOf(v.parse(prerequisiteSchema, { ...DOCUMENT, ...change }));

// In the last row just `genre` survives: the empty title and the number 4 fall back to the
// built-in texts, and `extra` is no known key.
test.each([
  [undefined, {}],
  [null, {}],
  ['none', {}],
  [{ genre: 'Pick one', story_title: '', language: 4, extra: 'x' }, { genre: 'Pick one' }],
])('placeholders %j replace %j', (placeholders, replaced) => {
  expect(settingsWith({ placeholders }).placeholders).toEqual({
    ...FIELD_PLACEHOLDERS,
    ...replaced,
  });
});

test('a malformed tip is dropped, and a malformed detail of one becomes null', () => {
  const text = { title: 'A', subtitle: 'B' };
  const items = [{ type: 'image', url: '' }, null, text, { type: 'video', url: 'v', duration: -1 }];
  expect(settingsWith({ prompt_tips_doc: { title: '', items } }).promptTips?.items).toEqual([
    text,
    { type: 'video', url: 'v', duration: null },
  ]);
});

test('a document needs all its limits', () => {
  expect(() => settingsWith({ limits: { ...FIELD_LIMITS, play_guide: undefined } })).toThrow();
});

// The waits of 1000, 2000 and 4000 ms add up to attempts at 0, 1000, 3000 and 7000.
test.each([
  [new ApiError('Down', 500), [0, 1000, 3000, 7000]],
  [new StudioValidationError('/', new v.ValiError([{} as v.GenericIssue])), [0]],
])('after "%s" it is fetched at %j ms', async (error, expected) => {
  jest.useFakeTimers({ now: 0 });
  const times: number[] = [];
  const queryFn = () => {
    times.push(Date.now());
    return Promise.reject(error);
  };
  // `prefetchQuery` swallows the final error, so the rejected fetch needs no catch here.
  void new QueryClient().prefetchQuery({ ...studioPrerequisiteQueryOptions(), queryFn });
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  expect(times).toEqual(expected);
});
