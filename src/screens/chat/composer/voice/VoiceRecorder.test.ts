/*
 * Runs VoiceRecorder against a fake microphone that reports positions and levels on demand. The
 * helper brings a recorder to a chosen position, and the tests then end it and check the result,
 * the state and whether the file's blob URL was revoked, which is how a deletion shows here.
 */
import { microphone } from '@/testing/fakeMicrophone';
import { VoiceRecorder } from './VoiceRecorder';

jest.mock('@/platform/audio/soundRecorder', () => require('@/testing/fakeMicrophone'));

const revoke = jest.fn();
beforeEach(() => {
  microphone.reset();
  URL.revokeObjectURL = revoke.mockClear();
});

async function recordedFor(positionMs: number) {
  const recorder = new VoiceRecorder();
  const onAutoStop = jest.fn();
  recorder.attach(onAutoStop);
  await recorder.startRecording();
  microphone.report({ positionMs });
  return { recorder, onAutoStop };
}

// The two rows sit on either side of the shortest length that is kept.
test.each([
  [2999, null, 1],
  [3000, { filePath: 'blob:take', duration: 3000 }, 0],
])('a stop at %d ms gives %j, and only once', async (position, result, deletions) => {
  const { recorder } = await recordedFor(position);
  // All three calls are made before the first has settled. The first claims the take; the others
  // find none and delete nothing.
  const ends = [recorder.stopRecording(), recorder.stopRecording(), recorder.cancelRecording()];
  expect(await Promise.all(ends)).toEqual([result, null, undefined]);
  expect(revoke).toHaveBeenCalledTimes(deletions);
});

test('it stops by itself once, at a minute, and keeps the file', async () => {
  const { recorder, onAutoStop } = await recordedFor(60_040);
  // This report comes after the limit has already ended the recording, so it must not end it
  // again.
  microphone.report({ positionMs: 60_140 });
  await recorder.startRecording();
  expect(onAutoStop.mock.calls).toEqual([['blob:take', 60_040]]);
  expect(revoke).not.toHaveBeenCalled();
});

test('it keeps the newest 50 levels, an unmeasured one as quiet', async () => {
  const { recorder } = await recordedFor(0);
  // Of these 52 reports the undefined one adds nothing, which leaves 51 levels. The oldest -30
  // falls out, so 46 of the 47 remain.
  for (const level of [...Array(47).fill(-30), 0, null, undefined, -12.5, -80]) {
    microphone.report({ positionMs: 100, level });
  }
  expect(recorder.store.getState().audioLevels).toEqual([
    ...Array(46).fill(-30),
    ...[-60, -60, -12.5, -80],
  ]);
});

test('a stop that fails gives nothing, and the next recording starts', async () => {
  const { recorder } = await recordedFor(5000);
  microphone.failsToStop = true;
  expect(await recorder.stopRecording()).toBeNull();
  await recorder.startRecording();
  expect(recorder.store.getState()).toMatchObject({ isRecording: true, recordingDuration: 0 });
});
