/** @jest-environment node */
import { existsSync } from 'node:fs';
import path from 'node:path';
import { answer } from '../../../chat/answering/answer';
import { FIRST_STATE } from '../../../chat/answering/state';
import { openChoices } from '../../../chat/answering/story';
import { BACK_CATALOGUE } from '../../samples/backCatalogue';
import { STORIES } from '../../samples/stories';
import { SAMPLE_DRAFT } from '../../samples/unlisted';
import { friendIn, type Written } from './authorsWords';
import { drawFor } from './drawn';
import { studioStory } from './studioStory';

/**
 * Each test spreads this and sets just the fields that it is about, so nothing else in the draft
 * can explain the result.
 */
const NOTHING: Written = { id: 1, name: '', tagline: '', tags: [], opening: '' };

// Besides plain speakers, the cases cover a reader who is named: in "You are Ananya" she is the
// reader, so her boss Aryan is the one who goes along. A title stays with its name, as in
// Inspector Crane.
test.each([
  ['Meera bends over the old map. "We are late," says Meera.', 'Meera'],
  ['I am Kabir, and this is my umbrella.', 'Kabir'],
  ['A detective named Zoya waits on the last train.', 'Zoya'],
  ['You meet Aarav, a painter, in Jaipur.', 'Aarav'],
  ['You are Ananya. Aryan Malhotra is your boss at the office.', 'Aryan'],
  ['You and Pooja see a light in the hostel.', 'Pooja'],
  ['Grimble the dragon has burnt the last loaf.', 'Grimble'],
  ["Dev's voice shakes. The strange letter is gone.", 'Dev'],
  ['Lord Marlowe is dead. "Nobody leaves this house," says Inspector Crane.', 'Inspector Crane'],
])('whoever the opening names goes along: %s', (opening, friend) => {
  expect(friendIn({ ...NOTHING, opening })).toBe(friend);
});

// Text that looks like an introduction but names nobody who could go along. In the case of the
// reader, both Arjun and Rao are parts of the reader's own name, so neither may be returned, even
// though one smiles and the other speaks.
test.each([
  ['nothing', ''],
  ['one letter', 'A'],
  ['emoji', '🔥🔥🔥 👩‍🚀 says 🚀'],
  ['another script', 'मीरा कहती है, "चलो।" Мира говорит. 美羅說'],
  ['markup and links', 'I am [Eve](http://x), says **Eve**. <b>Eve</b> says'],
  ['patterns', 'I am {name}, $& says $1 \\1 (((('],
  [
    'pronouns and openings of sentences',
    'She says no. Nobody smiles. Tonight, a storm. Love is near.',
  ],
  ['the reader', 'You are Arjun Rao, a thief. Arjun smiles. "Run," says Rao.'],
  ['a title in capitals', 'Lost In Love With My Best Friend In December'],
])('nobody is found in %s', (_, opening) => {
  expect(friendIn({ ...NOTHING, opening })).toBeUndefined();
});

// In a prompt "You are Bolt" speaks to the character, so it names the friend, while in an opening
// the same words name the reader. Where both say Arjun, the opening wins and Mia is the friend. A
// name that the prompt has but the opening lacks can still be found, as with Bolt.
test.each([
  ['You are Bolt, a talking dog.', '"Psst," says somebody. Sam is asleep.', 'Bolt'],
  ['You are Aryan Malhotra, 26 and shy.', 'Aryan puts down a cup. "Hi," says Mia.', 'Aryan'],
  ['You are Inspector Edith Crane.', 'Inspector Crane looks up.', 'Inspector Crane'],
  ['Tum Kabir ho, sabse shararti ladka.', 'Raat ke do baje hain.', 'Kabir'],
  ['You are AURA, the ship AI.', '"Eleven minutes of air," says AURA.', 'AURA'],
  ['You are NEVER rude. Sam is your friend.', '"Hi," says Mia.', 'Mia'],
  ['Name: Kian Mehra\nAge: 21', 'The door opens. It is Kian, in your hoodie.', 'Kian'],
  ['Dante Russo is a quiet man.', 'Dante does not look at you.', 'Dante'],
  ['be rude. His name is Rehan', 'its monday. its rehan. ur ex', 'Rehan'],
  ['You are Arjun, a thief.', 'You are Arjun. "Late again," says Mia.', 'Mia'],
  ['The butler is your friend. Julian is the killer, says Hobbs.', 'A cold house.', undefined],
])('the prompt says "you" to the character: %s', (prompt, opening, friend) => {
  expect(friendIn({ ...NOTHING, prompt, opening })).toBe(friend);
});

// The prompt shifts what the genre suggests: Action alone is danger, but with "Keep it gentle." it
// is quest. A genre that is not known does not hand over to the prompt: "A slow love story." gives
// tender without a genre and quest beside "Something new".
test.each([
  ['Caring', '', 'gentle'],
  ['Comedy', 'A bedtime story', 'comic'],
  ['Fantasy', '', 'quest'],
  ['Fantasy', 'A bedtime story. No villains.', 'gentle'],
  ['Action', '', 'danger'],
  ['Action', 'Keep it gentle.', 'quest'],
  ['Sci-fi', 'You are AURA, the ship AI. Calm.', 'danger'],
  ['Mystery', '', 'clues'],
  ['Mystery', 'A slow, frightening horror story.', 'danger'],
  ['Something new', 'A slow love story.', 'quest'],
  ['', 'A slow love story.', 'tender'],
  ['', '', 'quest'],
])('%s, "%s" goes on as %s', (genre, prompt, plot) => {
  // An empty genre becomes an empty list, not a list with an empty tag.
  expect(drawFor({ ...NOTHING, tags: genre ? [genre] : [], prompt }).plot).toBe(plot);
});

test('what a reader asks about is answered by what the author has written of it', () => {
  // The exclamation marks inside the quotation must not cut it off from "says Mia": the first
  // expectation wants it whole, together with "Rain."
  const opening =
    'Rain. "Run! Quick! They are coming!" says Mia. Old Tom has the map, and he will not share it. "Tum yahan?" kehta hai Dev.';
  const { topics = [] } = studioStory(drawFor({ ...NOTHING, opening }));
  // Compares whole questions and takes the first text of each topic. A list of exactly one answer
  // also shows that no second passage claims the word.
  const answerTo = (question: string) =>
    topics.filter(({ words }) => words.includes(question)).map(({ say }) => `${say[0]}`);
  expect(answerTo('who is mia')).toEqual([expect.stringMatching(/\nRain. "Run! .*" says Mia.$/)]);
  expect(answerTo('about the map')).toEqual([expect.stringMatching(/\nOld Tom has the map, and/)]);
  expect(answerTo('dev kaun')).toHaveLength(1);
  // Both "the" and "tum" occur in the opening, but they are common words and so get no topic.
  expect([...answerTo('who is the'), ...answerTo('tum kaun')]).toEqual([]);
});

// The third opening is English and has Mein as a name, so that one word must not make it pass for
// Hindi.
test.each([
  ['Raat ke do baje hain, aur tum akele ho.', 1],
  ['आज रात चाँद उतर आया है।', 1],
  ['Tonight the moon has come down to Kabir and Mein.', 0],
])('a story that begins with "%s" says %d times that it goes on in English', (opening, times) => {
  const script = studioStory(drawFor({ ...NOTHING, opening }));
  const names = { name: 'Asha', bot: 'Tess' };
  const said: string[] = [];
  let state = FIRST_STATE;
  // Each turn starts from the state that the last one left. Four turns are played so that a notice
  // that came back would be counted twice.
  for (let turn = 0; turn < 4; turn += 1) {
    const answered = answer(script, state, { kind: 'continue' }, names);
    state = answered.state;
    said.push(...answered.messages.flatMap(({ content }) => content ?? []));
  }
  expect(said.filter((line) => line.includes('English'))).toHaveLength(times);
});

test.each(['Action', 'Adventure', 'Caring', 'Comedy', 'Crime', 'Drama'])(
  'every choice that is offered in a story of the genre %s leads on',
  (genre) => {
    // Collects the texts instead of stopping at the first, so a failure lists each stuck choice
    // once.
    const stuck = new Set<string>();
    for (let id = 0; id < 6; id += 1) {
      const script = studioStory(drawFor({ ...NOTHING, id, tags: [genre] }));
      for (const [position] of script.beats.entries()) {
        // Jumps straight to the beat instead of playing up to it; the rest of the state is that of
        // a new chat.
        const state = { ...FIRST_STATE, position };
        for (const { body } of openChoices(script, state)) {
          // The text of the choice is sent as if the reader had typed it, so this also checks that
          // the story recognises its own choices.
          const input = { kind: 'lines', lines: [body], isAfterAbsence: false } as const;
          const answered = answer(script, state, input, { name: 'Asha', bot: 'Tess' });
          if (answered.state.position === position) stuck.add(body);
        }
      }
    }
    expect([...stuck]).toEqual([]);
  },
);

test('is quick enough for a screen full of stories', () => {
  const opening = 'I am A. The tea seller smiles in the old station. '.repeat(10);
  const prompt = 'You are A tea seller who smiles. '.repeat(60);
  const startedAt = performance.now();
  for (let id = 0; id < 50; id += 1) studioStory(drawFor({ ...NOTHING, id, opening, prompt }));
  expect(performance.now() - startedAt).toBeLessThan(1500);
});

/** Stands in for many authors. */
const WRITTEN: Written[] = [SAMPLE_DRAFT, ...STORIES, ...BACK_CATALOGUE.map(asWritten)];

function asWritten([name, tagline, tags]: (typeof BACK_CATALOGUE)[number], index: number): Written {
  // The catalogue has no openings, so the tagline takes that place. Ids count up from 10 000, one
  // for each entry.
  const opening = `*${tagline}.*\n\nWhere do you begin?`;
  return { id: 10_000 + index, name, tagline, tags, opening };
}

test('two stories do not go on alike', () => {
  // The scenes are joined in order, so the same scenes in another order count as a different way.
  const ways = WRITTEN.map((written) => drawFor(written)).map(({ plot, scenes }) =>
    [plot, ...scenes].join(),
  );
  expect(new Set(ways).size).toBe(ways.length);
});

test('every story is whole, whatever its author wrote', () => {
  for (const written of WRITTEN) {
    const { beats, openingChoices } = studioStory(drawFor(written));
    // Eight beats: the start, the drawn scenes and the end. The last one offers no choice, as
    // nothing follows it.
    expect(beats.map(({ choices }) => choices.length)).toEqual([3, 3, 3, 3, 3, 3, 3, 0]);
    const bodies = [openingChoices, ...beats.map(({ choices }) => choices)].flat();
    expect(bodies.filter(({ body }) => body.length >= 100)).toEqual([]);
    const text = JSON.stringify(beats);
    // Looks for traces of badly filled templates: a missing value, a placeholder left as it was,
    // or "a" before a vowel, as in "a old map".
    expect(text).not.toMatch(/undefined|\$\{|\ba [aeiou]/);
    for (const [picture] of text.matchAll(/\/media\/[\w./-]+/g)) {
      // The picture begins with a slash. path.join still keeps it below the content folder, where
      // path.resolve would start again from the root of the disk.
      expect(existsSync(path.join(__dirname, '../..', picture))).toBe(true);
    }
  }
});
