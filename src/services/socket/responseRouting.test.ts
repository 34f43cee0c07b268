/*
 * Feeds chat frames through the response routing and checks which sent batch each one answers and
 * which consumer receives it. The routing is a value that each call returns anew, so the helpers
 * pass it on from step to step, and one starting state can serve several cases. Batches get the
 * ids 1, 2, 3 in the order of sending.
 */
import * as responses from './responseRouting';

type Frame = Record<string, unknown>;

const frame = (data: Frame, rest: Frame = { success: true }) => ({ ...rest, data });
/**
 * Without an announced total, the number of messages in the frame counts as the whole answer.
 */
const answer = (slug: string | undefined, count = 1, announced?: number) =>
  frame({ slug, messages: Array(count).fill({}), n_messages: announced });

/** A conversation with "ann" on screen, and sent batches for these characters, all claimed. */
function sent(...slugs: string[]) {
  const ignore = () => {};
  let routing = responses.registerResponseConsumer(responses.NO_RESPONSES, 'ann-screen', {
    slug: 'ann',
    callback: ignore,
  });
  // No batch or frame here has the character "any", so this consumer receives frames by its claims
  // alone.
  routing = responses.registerResponseConsumer(routing, 'sender', {
    slug: 'any',
    callback: ignore,
  });
  routing = responses.setResponseConsumerFocused(routing, 'ann-screen', true);
  for (const slug of slugs) {
    // Read before the batch is admitted, because admitting it uses up this id and moves the
    // counter on.
    const id = routing.nextResponseAdmissionId;
    routing = responses.admitResponse(routing, { slug });
    routing = responses.claimResponseAdmission(routing, id, 'sender');
  }
  return routing;
}

function route(routing: responses.ResponseRouting, ...frames: unknown[]) {
  let current = routing;
  const delivered = frames.map((received) => {
    // Each frame meets the routing that the one before it left behind, so the order of the frames
    // matters.
    const routed = responses.routeResponse(current, received);
    current = routed.routing;
    const tag = (routed.frame as { __socketAdmission?: { id: number } }).__socketAdmission;
    return { id: tag?.id, to: routed.receiver?.slug };
  });
  return { delivered, pending: current.pendingResponseAdmissions, routing: current };
}

// The batches are 1 for ann, 2 for bob, 3 for ann and 4 for bob. A frame for bob therefore answers
// 2, and one that names no character answers 1.
test.each([
  ['the oldest batch of its character', answer('bob'), 2],
  ['the oldest batch of all without a character', answer(undefined), 1],
  ['the oldest batch of all with an empty character', answer(''), 1],
  ['no batch of another character', answer('cid'), undefined],
  ['no batch when it is a regeneration', frame({ slug: 'ann', is_regeneration: true }), undefined],
])('a frame answers %s', (_case, received, id) => {
  expect(route(sent('ann', 'bob', 'ann', 'bob'), received).delivered[0]?.id).toBe(id);
});

test('an answer in several frames stays with its sender until the announced total', () => {
  // The first frame sets the total to 3 and leaves 2 to come, the second leaves 1 and the third
  // completes the batch. The fourth finds no batch and goes to the conversation on screen, without
  // a tag.
  const { delivered, pending, routing } = route(
    sent('ann'),
    answer('ann', 1, 3),
    answer('ann', 1, 3),
    answer('ann', 1, 3),
    answer('ann'),
  );
  expect(delivered).toEqual([
    { id: 1, to: 'any' },
    { id: 1, to: 'any' },
    { id: 1, to: 'any' },
    { id: undefined, to: 'ann' },
  ]);
  expect(pending).toEqual([]);
  // The claim has to go with its batch, or the map would grow with each answer.
  expect(routing.responseAdmissionConsumers.size).toBe(0);
});

test('a refused token keeps a claimed batch waiting for its resend; other failures end it', () => {
  const unauthorized = frame({ slug: 'ann' }, { success: false, status_code: 401 });
  const broken = frame({ slug: 'ann' }, { success: false, status_code: 500 });
  // The refusal leaves batch 1 pending, so the answer to the resend still finds it and its sender.
  expect(route(sent('ann'), unauthorized, answer('ann')).delivered[1]).toEqual({
    id: 1,
    to: 'any',
  });
  expect(route(sent('ann'), broken).pending).toEqual([]);

  // Without a claim nobody is expected to resend, so the same 401 ends the batch.
  const released = responses.releaseResponseAdmission(sent('ann'), 1);
  expect(route(released, unauthorized).pending).toEqual([]);
});

test('what nobody claims goes to the conversation on screen, if it is of that character', () => {
  const nobody = sent();
  expect(route(nobody, answer('ann'), answer('bob'), 'no record').delivered).toEqual([
    { id: undefined, to: 'ann' },
    { id: undefined, to: undefined },
    { id: undefined, to: undefined },
  ]);
  // The screen now shows bob, so an answer for ann no longer has a taker.
  const moved = responses.updateResponseConsumerSlug(nobody, 'ann-screen', 'bob');
  expect(route(moved, answer('ann'), answer('bob')).delivered.map(({ to }) => to)).toEqual([
    undefined,
    'bob',
  ]);
  // The batch is still matched and tagged, but its claimant is gone, so the frame falls back to
  // the chat of that character.
  const gone = responses.unregisterResponseConsumer(sent('ann'), 'sender');
  expect(route(gone, answer('ann')).delivered).toEqual([{ id: 1, to: 'ann' }]);
  // Without focus the chat is still found by its character.
  const blurred = responses.setResponseConsumerFocused(nobody, 'ann-screen', false);
  expect(route(blurred, answer('ann')).delivered[0]?.to).toBe('ann');
  const closed = responses.unregisterResponseConsumer(nobody, 'ann-screen');
  expect(route(closed, answer('ann')).delivered[0]?.to).toBeUndefined();
});

test('late calls change nothing', () => {
  // One batch is pending, with id 1, claimed by the sender, while the focus is on ann's screen.
  // Comparing with toBe proves that the very same routing came back, not an equal copy.
  const routing = sent('ann');
  expect(responses.claimResponseAdmission(routing, 1, 'stranger')).toBe(routing);
  expect(responses.claimResponseAdmission(routing, 99, 'sender')).toBe(routing);
  expect(responses.setResponseConsumerFocused(routing, 'sender', false)).toBe(routing);
  expect(responses.setResponseConsumerFocused(routing, 'stranger', true)).toBe(routing);
  // The counter stays at 2 after everything is dropped, so id 1 is not given out again.
  expect(responses.dropResponses(routing).nextResponseAdmissionId).toBe(2);
});

// Each refused case breaks one condition: no lines, no list of lines, no character, or another
// event.
test.each([
  ['chat:message', { slug: 'ann', user_messages: ['Hi'] }, true],
  ['chat:message', { slug: 'ann', user_messages: [] }, false],
  ['chat:message', { slug: 'ann', s3_key: 'voice' }, false],
  ['chat:message', { user_messages: ['Hi'] }, false],
  ['chat:regenerateMessage', { slug: 'ann', user_messages: ['Hi'] }, false],
])('%s with %j awaits a matched answer: %s', (event, data, expected) => {
  expect(responses.shouldTrackResponseAdmission(event, data)).toBe(expected);
});
