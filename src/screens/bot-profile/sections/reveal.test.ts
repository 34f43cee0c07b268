/*
 * Checks that the touch gate of the sticky header holds its state inside the band round the start
 * and flips beyond it.
 */
import { headerTakesTouches } from './reveal';

// With `S` as `Number` lengths stay unscaled, so the band is 12 to either side.
jest.mock('@/platform/display/scaling', () => ({ S: Number, windowWidth: 350 }));

test('the header keeps taking or passing touches while the offset hovers at its start', () => {
  const start = 300;
  let takesTouches = false;
  // Each result feeds the next call, so 11 gives true or false depending on what came before.
  const gates = [0, 11, 13, 0, -11, -13, 11].map((distance) => {
    takesTouches = headerTakesTouches(start + distance, start, takesTouches);
    return takesTouches;
  });
  expect(gates).toEqual([false, false, true, true, true, false, false]);
});
