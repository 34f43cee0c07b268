/** @jest-environment node */
import { isAbout, solves } from './guesses';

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
  ['im back', 'black'],
  ['a gutter', 'butter'],
  ['elphnt', 'elephant'],
  ['a cap', 'map'],
  ['mop', 'map'],
  ['', 'mango'],
])('"%s" does not answer "%s"', (guess, answer) => {
  expect(solves(guess, [answer])).toBe(false);
});

test.each([
  ['it falls on the left side', true],
  ['I think that the egg breaks when it rolls', true],
  ['it is raining here', false],
  ['my egg is cold', false],
])('"%s" speaks of the question: %s', (line, expected) => {
  const round = {
    ask: 'A rooster lays an egg on a roof. On which side does it roll down?',
    accepts: ['neither'],
    hint: 'Have you met his wife?',
    solution: 'Neither.',
  };
  expect(isAbout(line, round)).toBe(expected);
});
