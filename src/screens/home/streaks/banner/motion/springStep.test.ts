/*
 * Checks single steps of the bounded spring by hand-made numbers, then runs it frame by frame to
 * its rest.
 */
import { springStep } from './springStep';

const SPRING = { stiffness: 220, damping: 22, lower: -8, upper: 68 };
const STILL = { position: 0, velocity: 0 };

// From a standstill the damping adds nothing, so the speed is 220 * 60 * step. The 100 ms frame is
// cut to 1/30 s, which gives a speed of 440.
test.each([
  [null, 1 / 60],
  [10, 0.01],
  [100, 1 / 30],
])('a frame after %s ms moves the spring on by %f s', (elapsedMs, step) => {
  const { position, velocity } = springStep(STILL, 60, elapsedMs, SPRING);
  expect(velocity).toBeCloseTo(220 * 60 * step);
  expect(position).toBeCloseTo(velocity * step);
});

// A bound stops only outward speed: 67 at 900 would reach about 76, so it becomes 68 with speed 0.
test.each([
  ['outwards at the upper', { position: 67, velocity: 900 }, 68, false],
  ['outwards at the lower', { position: -7, velocity: -900 }, -8, false],
  ['inwards from beyond the upper', { position: 90, velocity: -10 }, 68, true],
])('speed %s bound', (_name, from, position, keepsSpeed) => {
  const next = springStep(from, 60, 16, SPRING);
  expect(next.position).toBe(position);
  expect(next.velocity !== 0).toBe(keepsSpeed);
});

test('even the stiff spring comes to rest exactly at its goal when every frame is late', () => {
  let state = { ...STILL, isResting: false };
  for (let frame = 0; frame < 60 && !state.isResting; frame++) {
    state = springStep(state, 60, 500, { ...SPRING, stiffness: 800, damping: 40 });
  }
  expect(state).toEqual({ position: 60, velocity: 0, isResting: true });
});
