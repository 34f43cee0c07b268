/** @jest-environment node */
import { answer } from '../../../chat/answering/answer';
import { FIRST_STATE } from '../../../chat/answering/state';
import { openChoices } from '../../../chat/answering/story';
import { mentions } from '../../../chat/hearing/words';
import type { StoryScript } from '../format/script';
import { OWN_SCRIPTS } from '../scripts';

/**
 * Spreading gives pairs of slug and script, the shape `test.each` needs: the slug fills `%s` in a
 * test title and the script arrives as the second argument. The type predicate is there because a
 * plain filter on `entry[1].type` would not reliably narrow the tuple, and `choicesOf` needs a
 * `StoryScript`.
 */
const STORIES = [...OWN_SCRIPTS].filter(
  (entry): entry is [string, StoryScript] => entry[1].type === 'story',
);

/**
 * Index 0 holds the opening choices, so `beats[n]` lands at index n + 1. A beat with an empty
 * `choices` keeps its place as an empty list, which stops the later numbers from shifting.
 */
const choicesOf = ({ openingChoices, beats }: StoryScript) => [
  openingChoices,
  ...beats.map(({ choices }) => choices),
];

// Choices are compared only with others offered at the same moment. Two beats may therefore use
// the same word, but two choices of one beat may not.
test.each(STORIES)('%s: no word stands for two choices of one beat', (_, script) => {
  // Each choice is held against every other one of its group, in both directions, since a word of
  // A may occur in the body of B without B listing it. Title and body count as well as `words`.
  // The reported `beat` is the index from `choicesOf`: 0 means the opening, and 3 means
  // `beats[2]`.
  const shared = choicesOf(script).flatMap((choices, beat) =>
    choices.flatMap((choice) =>
      choices
        .filter((other) => other !== choice)
        .flatMap(({ title = '', body, words = [] }) =>
          (choice.words ?? [])
            .filter((word) => [title, body, ...words].some((text) => mentions(text, [word])))
            .map((word) => ({ beat, word })),
        ),
    ),
  );
  // Comparing with an empty list, and not a count, makes a failure print the beat and the word
  // that collide.
  expect(shared).toEqual([]);
});

// These are ordinary sentences that a reader might say in any story. They are tried against the
// choices of all stories and beats at once, so a new choice word that is too common fails here
// even if it is unique within its own beat.
test.each([
  'why does he hate me',
  'nobody looks at me any more',
  'i am at home now',
  'people like that are all the same',
  'i never know what to say',
])('"%s" takes no choice by a stray word', (line) => {
  // The slug and the title go into the result so that a failure names the choice to change. A
  // choice with an empty or absent title is named by its body.
  const taken = STORIES.flatMap(([slug, script]) =>
    choicesOf(script)
      .flat()
      .filter(({ words = [] }) => mentions(line, words))
      .map(({ title, body }) => ({ slug, choice: title || body })),
  );
  expect(taken).toEqual([]);
});

// Here the whole path through `answer` is run, not just the word matching. Each row gives a slug,
// a position in the story, what the reader types, and the title of the choice it should take.
// Several lines differ from the title on purpose: "tie a rope to us" has to reach "Rope up".
test.each([
  ['the-moon-rabbit', 0, 'the water tank', 'The stairs'],
  ['the-moon-rabbit', 7, 'pound the dreams', 'Pound'],
  ['red-dust-radio', 2, 'take the rover to jo', 'I am coming'],
  ['red-dust-radio', 3, 'follow the music', 'Music'],
  ['red-dust-radio', 4, 'dig out of the dust', 'Lie flat'],
  ['zoya-case-no-9', 0, 'wake the pianist', 'The pianist'],
  ['the-last-lighthouse', 3, 'tie a rope to us', 'Rope up'],
  ['the-midnight-mail', 5, 'tell the driver to go faster', 'The driver'],
  ['queen-of-the-monsoon-sea', 4, 'whistle for wind', 'Whistle'],
])('%s, beat %i: "%s" means "%s"', (slug, position, line, title) => {
  // The check narrows the script to a story for the calls below, and an unknown slug or a script
  // of another type stops the test with the slug in the message.
  const script = OWN_SCRIPTS.get(slug);
  if (script?.type !== 'story') throw new Error(`${slug} is no story`);
  const state = { ...FIRST_STATE, position };
  const input = { kind: 'lines', lines: [line], isAfterAbsence: false } as const;
  const [first] = answer(script, state, input, { name: 'Asha', bot: 'Tess' }).messages;
  const meant = openChoices(script, state).find((choice) => choice.title === title);
  expect(first?.content).toBe(meant?.outcome);
});
