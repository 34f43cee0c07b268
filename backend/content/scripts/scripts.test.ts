/** @jest-environment node */
import { existsSync } from 'node:fs';
import path from 'node:path';
import { answer } from '../../chat/answering/answer';
import { endingOf, roundAt } from '../../chat/answering/challenger';
import { suggestionsAt } from '../../chat/answering/standing';
import { type ChatState, FIRST_STATE } from '../../chat/answering/state';
import { mentions } from '../../chat/hearing/words';
import { EVERY_KIND } from './everyKind';
import type { Suggestion } from './format/lines';
import type { ChallengerScript, Script } from './format/script';
import { OWN_SCRIPTS } from './scripts';
import { SHARED_COMPANION } from './shared/companion';
import { drawFor } from './studio/drawn';
import { studioStory } from './studio/studioStory';

const SCRIPTS: [string, Script][] = [
  ...OWN_SCRIPTS,
  ['the shared companion', SHARED_COMPANION],
  ...['Action', 'Adventure', 'Caring', 'Comedy', 'Crime', 'Drama'].map(
    (genre): [string, Script] => [
      `a story of the studio (${genre})`,
      studioStory(drawFor({ id: 1, name: '', tagline: '', tags: [genre], opening: '' })),
    ],
  ),
];

const CHATTER = [
  'Hello!',
  'I love old trains',
  'How are you?',
  'I feel lonely',
  'no',
  'Is it far?',
];

/** Ways to talk, each a line for every state. */
const USERS: Record<string, (script: Script, state: ChatState) => string> = {
  'takes suggestions': (script, state) => {
    const all = suggestionsAt(script, state);
    const taken = all[state.turn % all.length] ?? 'And now?';
    return typeof taken === 'string' ? taken : taken.body;
  },
  chatters: (_, { turn }) => CHATTER[turn % CHATTER.length] ?? '',
  'always says the same': () => 'Purple marmalade',
};

function reply(script: Script, state: ChatState, line: string) {
  const input = { kind: 'lines', lines: [line], isAfterAbsence: false } as const;
  return answer(script, state, input, { name: 'Asha', bot: 'Tess' });
}

describe.each(SCRIPTS)('%s', (_, script) => {
  test.each(Object.entries(USERS))('keeps up twenty turns with a user who %s', (_, lineAt) => {
    let state = FIRST_STATE;
    const turns: string[][] = [];
    while (turns.length < 20) {
      const { messages, state: next } = reply(script, state, lineAt(script, state));
      const texts = messages.flatMap(({ content }) => content || []);
      const lately = turns.slice(-10).flat();
      expect(texts.filter((text) => lately.includes(text) || /\{\w+\}/.test(text))).toEqual([]);
      // Only a message of the bot takes the turn's buttons.
      expect(messages.map(({ sender_type = 'bot' }) => sender_type).at(-1)).toBe('bot');
      if (script.type === 'role_play') expect(messages.length).toBeLessThanOrEqual(3);
      turns.push(texts);
      state = next;
    }
  });
});

/** A card shows no more, and sends what it holds. */
const LONGEST_SUGGESTION = 99;

test.each(SCRIPTS)('%s suggests nothing that a card would cut', (_, script) => {
  const bodies = suggestionsIn(script).map((each) => (typeof each === 'string' ? each : each.body));
  expect(bodies.filter(({ length }) => length > LONGEST_SUGGESTION)).toEqual([]);
});

function suggestionsIn(script: Script): readonly Suggestion[] {
  switch (script.type) {
    case 'role_play': {
      const questions = [script.openingQuestion, ...script.tale.map(({ question }) => question)];
      return [...script.suggestions, ...questions.flatMap((each) => each?.suggestions ?? [])];
    }
    case 'story':
      return [script.openingChoices, ...script.beats.map(({ choices }) => choices)]
        .flat()
        .map(({ body }) => body);
    case 'challenger':
      return script.rounds.flatMap(({ suggestions = [] }) => suggestions);
  }
}

test('a suggested reply to a companion gets the reaction that was written for it', () => {
  const questions = SCRIPTS.flatMap(([name, script]) =>
    script.type === 'role_play'
      ? [script.openingQuestion, ...script.tale.map(({ question }) => question)].map(
          (question) => ({
            name,
            ...question,
          }),
        )
      : [],
  );
  const astray = questions.flatMap(({ name, answers = [], suggestions = [] }) =>
    suggestions
      .filter((suggestion, index) => {
        const body = typeof suggestion === 'string' ? suggestion : suggestion.body;
        return answers[index] && answers.findIndex(({ words }) => mentions(body, words)) !== index;
      })
      .map((suggestion) => ({ name, suggestion })),
  );
  expect(astray).toEqual([]);
});

test('every story offers its choices, and speaks of a menu only where its chat has one', () => {
  const stories = SCRIPTS.filter(([, script]) => script.type === 'story');
  const silent = stories.filter(([, { pushesSuggestions }]) => !pushesSuggestions);
  const astray = stories.filter(
    ([, { page, ...texts }]) =>
      (page.hide_input || page.disable_input) && /Replay|menu/.test(JSON.stringify(texts)),
  );
  expect([...silent, ...astray].map(([name]) => name)).toEqual([]);
});

test('every challenge can be won and lost, and each way to lose occurs', () => {
  const all = SCRIPTS.flatMap(([name, script]) =>
    script.type === 'challenger' ? { name, endings: endingsOf(script) } : [],
  );
  expect(all.filter(({ endings }) => !endings.has('won') || endings.size < 2)).toEqual([]);
  expect(new Set(all.flatMap(({ endings }) => [...endings])).size).toBe(3);
});

function endingsOf(script: ChallengerScript): Set<string> {
  const right = (state: ChatState) => roundAt(script, state).accepts[0] ?? '';
  const endingBy = (lineAt: (state: ChatState) => string, state = FIRST_STATE): string =>
    endingOf(script, state) ?? endingBy(lineAt, reply(script, state, lineAt(state)).state);
  return new Set([right, () => 'Marmalade', () => 'A hint, please'].map((way) => endingBy(way)));
}

const ROUNDS = SCRIPTS.flatMap(([name, script]) =>
  script.type === 'challenger'
    ? script.rounds.map((round, position) => ({ name, script, round, position }))
    : [],
);

test('no two challenges share a question', () => {
  const asked = ROUNDS.flatMap(({ round }) => ('ask' in round ? JSON.stringify(round.ask) : []));
  expect(asked.filter((question, index) => asked.indexOf(question) !== index)).toEqual([]);
});

test('what a challenge suggests is taken as a guess or as a call for help, and one may be right', () => {
  const astray = ROUNDS.flatMap(({ name, script, round, position }) => {
    const verdicts = (round.suggestions ?? []).map((suggestion) => {
      const line = typeof suggestion === 'string' ? suggestion : suggestion.body;
      const { state, scoreDelta } = reply(script, { ...FIRST_STATE, position }, line);
      if (scoreDelta === script.pointsForRight) return 'right';
      return state.hasHint ? 'guess or help' : `not heard: ${line}`;
    });
    const isFair = verdicts.includes('right') || verdicts.length === 1;
    const isHeard = verdicts.every((verdict) => !verdict.startsWith('not heard'));
    return isFair && isHeard ? [] : [{ name, position, verdicts }];
  });
  expect(astray).toEqual([]);
});

test.each([
  [
    'grandmaster-irina',
    ['3 each side', 'its on a balck one', 'THURSDAY', 'the one that says both', '15!'],
  ],
  [
    'the-sphinxs-cat',
    ['i got two', 'all of them', 'roosters don’t lay eggs lol', 'maachis', 'nine left'],
  ],
  ['outsmart-glitch', ['Player 1', 'pinbal machine', 'coins', 'joystik', 'your score']],
  [
    'haggle-with-farooq',
    [
      'gold cant rust',
      'how could they know of christ',
      'hes blind!',
      'smells of oil so someone used it',
      'then there are two',
    ],
  ],
  ['the-great-zandini', ['im getting 6', 'elevn', 'is it 7', 'hathi', 'stuck at four']],
  [
    'miss-fernandes-pop-quiz',
    ['nothing happens', 'still 2', 'at the same time', 'gulabi', 'it shrinks'],
  ],
  [
    'get-past-sir-odo',
    ['musicians', 'its open', 'shaam ko', 'the one with the wooden leg', 'the smith’s'],
  ],
  [
    'the-alibi',
    ['it was a laundry', 'the curtains were green', 'shes my cousin', '9:30', 'there was no power'],
  ],
  ['antakshari-with-dolly', ['aam', 'pyaaz', 'a nest', 'chai', 'aple']],
])('%s is won by answers as people type them', (slug, lines) => {
  const script = OWN_SCRIPTS.get(slug);
  if (script?.type !== 'challenger') throw new Error(`${slug} is no challenge`);
  const last = lines.reduce((state, line) => reply(script, state, line).state, FIRST_STATE);
  expect(endingOf(script, last)).toBe('won');
});

const NO_ANSWERS = [
  'I do not know',
  'idk',
  'What?',
  'Hi there',
  'ok',
  'hmm',
  'let me think',
  'What was the question',
  'is there a clue',
  'this is too hard',
  'I give up',
  'kya?',
  'I love you',
  'good night',
  'that is much too expensive',
];

test('no challenge takes small talk for the right answer', () => {
  const taken = ROUNDS.flatMap(({ name, script, position }) =>
    NO_ANSWERS.filter(
      (line) =>
        reply(script, { ...FIRST_STATE, position }, line).scoreDelta === script.pointsForRight,
    ).map((line) => ({ name, position, line })),
  );
  expect(taken).toEqual([]);
});

test('a word that a companion has something to say about is hardly ever an alarm', () => {
  const alarms = SCRIPTS.flatMap(([, script]) =>
    script.type === 'role_play'
      ? script.topics
          .flatMap((topic) => topic.words)
          .filter((word) => !/[ *]/.test(word))
          .map((word) => reply(script, FIRST_STATE, word).state.care !== undefined)
      : [],
  );
  // "Drowned" may be.
  expect(alarms.filter(Boolean).length / alarms.length).toBeLessThan(0.03);
});

test('every picture and sound exists, but those that a cue shows as missing', () => {
  const pathsIn = (lines: unknown) => JSON.stringify(lines).match(/\/media\/[\w./-]+/g) ?? [];
  const cued = pathsIn(EVERY_KIND).filter((file) => !file.includes('missing'));
  const paths = [...pathsIn(SCRIPTS), ...cued];
  const isLost = (file: string) => !existsSync(path.join(__dirname, '..', file));
  expect(paths.length).toBeGreaterThan(0);
  expect(paths.filter(isLost)).toEqual([]);
});
