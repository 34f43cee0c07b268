/*
 * Checks that a socket channel matches replies to its single open request and lets go of
 * everything however that request ends. The socket is a mock: frames are fed to the handler that
 * open() registered, and time is moved by fake timers. The generating flag is read from the real
 * draft store, since a flag left on would keep the wizard locked.
 */
import * as v from 'valibot';
import { socketClient } from '@/services/socket/socketClient';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { StudioSocketChannel } from './StudioSocketChannel';

jest.mock('@/services/socket/socketClient', () => ({
  socketClient: { on: jest.fn(), removeListener: jest.fn(), emitWhenConnected: jest.fn() },
}));

const socket = jest.mocked(socketClient);
const REQUEST = {
  emitEvent: 'write',
  payload: { slug: 'mine' },
  schema: v.object({ text: v.string() }),
  matchSlug: 'mine',
};
const RESULT = { success: true, slug: 'mine', data: { text: 'Once' } };

/**
 * Calls the handler from the latest registration, so the channel must be open before a frame is
 * delivered.
 */
const deliver = (frame: unknown) => socket.on.mock.lastCall?.[1](frame);
const isGenerating = () => useStudioDraftStore.getState().isGenerating;

let channel: StudioSocketChannel;
let close: () => void;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Set anew for each test, because clearing the mocks forgets their calls but not a return value
  // that an earlier test changed.
  socket.emitWhenConnected.mockReturnValue(true);
  channel = new StudioSocketChannel('written');
  close = channel.open();
});
afterEach(() => {
  close();
  jest.useRealTimers();
});

test('waits through frames that are not its own, and refuses a second request meanwhile', async () => {
  // A frame that comes before any request must not be kept for the next one.
  deliver({ ...RESULT, data: { text: 'Too early' } });
  const reply = channel.request(REQUEST);
  deliver({ ...RESULT, slug: 'theirs' });
  // Without a success field, a frame settles nothing, even with the right slug.
  deliver({ slug: 'mine', data: { text: 'No verdict' } });
  await expect(channel.request(REQUEST)).rejects.toMatchObject({
    reason: 'socket_unavailable',
    message: 'A written request is already in flight',
  });
  expect(socket.emitWhenConnected).toHaveBeenCalledTimes(1);
  expect(isGenerating()).toBe(true);

  deliver(RESULT);
  await expect(reply).resolves.toEqual({ text: 'Once' });
  expect(isGenerating()).toBe(false);
  // No timers left means that the request's timeout was cleared along with it.
  expect(jest.getTimerCount()).toBe(0);
});

// The failure frame carries no slug and still ends the request. Its message names the emitted
// event, whereas the one for a wrong shape names the channel's own event. In the cancelled case
// the channel is closed again after the test, so closing twice must do no harm.
test.each([
  ['timeout', 'Generation timed out after 90000ms', () => jest.advanceTimersByTime(90_000)],
  ['cancelled', 'Generation cancelled', () => close()],
  ['server_error', 'write failed', () => deliver({ success: false })],
  ['shape_invalid', 'Unexpected response for written', () => deliver({ ...RESULT, data: {} })],
  ['socket_unavailable', 'Signed out', () => rejectEmission(0)],
])('ends with %s', async (reason, message, end) => {
  const reply = channel.request(REQUEST);
  jest.advanceTimersByTime(1);
  end();
  await expect(reply).rejects.toMatchObject({ reason, message });
  expect(isGenerating()).toBe(false);
  expect(jest.getTimerCount()).toBe(0);
});

test('neither a refusing socket nor a closed channel leaves the wizard locked', async () => {
  socket.emitWhenConnected.mockReturnValue(false);
  await expect(channel.request(REQUEST)).rejects.toThrow('Socket refused to send write');
  expect(isGenerating()).toBe(false);

  close();
  await expect(channel.request(REQUEST)).rejects.toMatchObject({ reason: 'cancelled' });
  expect(isGenerating()).toBe(false);
});

test('the late rejection of a request that timed out leaves the next one alone', async () => {
  const first = channel.request({ ...REQUEST, timeoutMs: 10 });
  jest.advanceTimersByTime(10);
  await expect(first).rejects.toMatchObject({ reason: 'timeout' });

  const second = channel.request(REQUEST);
  // Index 0 is the first request's emission, which is already over; its rejection must neither end
  // the second request nor clear the flag.
  rejectEmission(0);
  expect(isGenerating()).toBe(true);
  deliver(RESULT);
  await expect(second).resolves.toEqual({ text: 'Once' });
});

/**
 * Plays a failed emission by calling the callback that the channel passed as fourth argument to
 * emitWhenConnected.
 */
function rejectEmission(index: number) {
  const onRejected = socket.emitWhenConnected.mock.calls[index]?.[3] as (error: Error) => void;
  onRejected(new Error('Signed out'));
}
