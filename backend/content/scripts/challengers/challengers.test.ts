/** @jest-environment node */
import { answer } from '../../../chat/answering/answer';
import { FIRST_STATE } from '../../../chat/answering/state';
import { OWN_SCRIPTS } from '../scripts';

// Each row gives a slug, a player's line and a pattern for the reply. The title uses the first
// two, so a failure names the script and the question. Patterns without the i flag also check the
// case of the letters.
test.each([
  ['haggle-with-farooq', 'whats the price', /eight hundred and twenty for every hole/],
  ['haggle-with-farooq', 'how much is that carpet', /six thousand/i],
  ['professor-hoot', 'do u ever sleep', /by day/i],
  ['get-past-sir-odo', 'can i bribe you', /castle/],
])('%s answers "%s", and it costs no points', (slug, line, said) => {
  const script = OWN_SCRIPTS.get(slug);
  // Covers two cases at once: a slug with no script, where get returns undefined, and a script of
  // another type. After the throw, TypeScript knows that script is a challenger.
  if (script?.type !== 'challenger') throw new Error(`${slug} is no challenge`);
  // Without as const, kind would widen from 'lines' to any string.
  const input = { kind: 'lines', lines: [line], isAfterAbsence: false } as const;
  // Starting from FIRST_STATE keeps the rows independent of each other, as no row carries on from
  // the state another has reached.
  const answered = answer(script, FIRST_STATE, input, { name: 'Asha', bot: 'Tess' });
  // With no message at all, the value is undefined and the match fails, so an empty answer cannot
  // pass.
  expect(answered.messages[0]?.content).toMatch(said);
  // Zero shows that the question changed the score neither as a right answer nor as a wrong one.
  expect(answered.scoreDelta).toBe(0);
});
