/*
 * Pins down which socket frames settle a pending request for story `s1` and which leave it
 * waiting. `decide` fixes the options, so the rows differ in the frame alone.
 */
import * as v from 'valibot';
import { handleStudioSocketFrame } from './socketFrame';

const decide = (frame: unknown) =>
  handleStudioSocketFrame(frame, {
    emitEvent: 'ask',
    responseEvent: 'askResponse',
    matchSlug: 's1',
    schema: v.object({ text: v.string() }),
  });

// In the third row the outer slug `s2` wins over the `s1` inside `data`. The last row shows that
// the text 'true' is no success.
test.each([
  null,
  { success: false, slug: 's2', error: 'x' },
  { success: true, slug: 's2', data: { slug: 's1', text: 'a' } },
  { success: true, data: { text: 'a' } },
  { success: true, slug: 's1' },
  { success: 'true', slug: 's1', data: { text: 'a' } },
])('%j leaves the request waiting', (frame) => {
  expect(decide(frame)).toEqual({ type: 'ignore' });
});

// A refusal settles the request even without a slug.
test.each([
  [{ success: true, data: { slug: 's1', text: 'a' } }, { value: { text: 'a' } }],
  [{ success: true, slug: 's1', data: {} }, { error: { reason: 'shape_invalid' } }],
  [
    { success: false, status_code: 429, error: 'Wait' },
    { error: { reason: 'server_error', statusCode: 429, serverError: 'Wait' } },
  ],
  [
    { success: false, slug: 's1', status_code: '429' },
    { error: { message: 'ask failed', statusCode: undefined } },
  ],
])('%j settles it', (frame, decision) => {
  expect(decide(frame)).toMatchObject(decision);
});
