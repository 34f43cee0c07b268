import { correctFrameTimes } from './frameTime';

test('no frame is older than what has begun before it', () => {
  const frame: FrameRequestCallback[] = [];
  window.requestAnimationFrame = (callback) => frame.push(callback);
  correctFrameTimes();
  const times: number[] = [];
  for (const _callback of [1, 2]) requestAnimationFrame((time) => times.push(time));

  const begunAt = performance.now();
  for (const callback of frame) callback(begunAt - 300);
  expect(times[0]).toBeGreaterThanOrEqual(begunAt);
  expect(times[1]).toBe(times[0]);
});
