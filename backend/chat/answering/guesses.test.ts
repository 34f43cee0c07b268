/** @jest-environment node */
import { solves } from './guesses';

test.each([
  ['FOOTSTEPS!!', 'footstep'],
  ['is it an elepant', 'elephant'],
  ['elephannt', 'elephant'],
  ['elephamt?', 'elephant'],
  ['elehpant', 'elephant'],
  ['mang', 'mango'],
  ['half past nine i think', 'half past nine'],
])('"%s" answers "%s"', (guess, answer) => {
  expect(solves(guess, ['marmalade', answer])).toBe(true);
});

test.each([
  ['is there a hint', 'three'],
  ['a gutter', 'butter'],
  ['elphnt', 'elephant'],
  ['a cap', 'map'],
  ['mop', 'map'],
  ['', 'mango'],
])('"%s" does not answer "%s"', (guess, answer) => {
  expect(solves(guess, [answer])).toBe(false);
});
