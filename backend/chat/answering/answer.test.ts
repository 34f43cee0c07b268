/** @jest-environment node */
import type {
  ChallengerScript,
  CompanionScript,
  Script,
  StoryScript,
} from '../../content/scripts/format/script';
import { ANYBODY, answer } from './answer';
import { challengeAt, goesOn, progressAt, suggestionsAt, suggestionsOnRequest } from './standing';
import { type ChatState, FIRST_STATE, type Input, replayed } from './state';

const NAMES = { name: 'Asha', bot: 'Tess' };
/**
 * The number shows which variant was chosen. `Speaker` takes index (first + turn + take) % length
 * of what is still fresh, so with `first` and `take` at 0 an untouched pool gives 1 in the first
 * turn, 2 in the second and 3 in the third.
 */
const three = (text: string) => [`${text} 1`, `${text} 2`, `${text} 3`];
const COMMON = { page: {}, voice: { short: ['short'], long: ['long'] }, unasked: ['unasked'] };

/**
 * Most pools here hold one variant, so their text does not depend on the turn and its wording
 * tells which pool has spoken. The twelve steps of the tale have no `retold`, so a step has one
 * wording only.
 */
const COMPANION: CompanionScript = {
  ...COMMON,
  type: 'role_play',
  openingQuestion: {
    answers: [{ words: ['blue'], say: ['blue it is'] }],
    no: ['pity'],
    otherwise: ['either way'],
  },
  topics: [
    { words: ['rain'], say: three('rain') },
    { words: ['book'], say: ['which book?'] },
  ],
  smallTalk: {
    greeting: ['hello {name}'],
    howAreYou: ['fine'],
    sad: three('there there'),
    hurt: three('so sorry'),
    sleepless: ['count with me'],
    insulted: ['ouch'],
    bored: ['right'],
    stop: ['silence'],
    tooFar: ['no'],
    happy: ['hooray'],
    compliment: ['blush'],
    thanks: ['welcome'],
    sorry: ['never mind'],
    whoAreYou: ['I am {bot}'],
    isReal: ['made up'],
    isProgram: ['a program'],
    myName: ['you are {name}'],
    age: ['ninety'],
    home: ['up a tree'],
    work: ['I nap'],
    family: three('aunt'),
    single: ['nobody'],
    looks: ['see-through'],
    lonely: ['at times'],
    love: ['as a character can'],
    hug: ['a hug'],
    why: three('because'),
    favourite: ['the blue one'],
    taste: ['I do'],
    help: ['gladly'],
    advice: ['the braver one'],
    hearOut: ['I am listening'],
    puzzled: ['never mind'],
    joke: three('joke'),
    goodbye: ['bye', 'good night'],
  },
  memory: {
    likes: ['you like {thing}'],
    dislikes: ['no {thing}'],
    is: ['you are {thing}'],
    person: ['hello {thing}'],
    work: ['so, {thing}'],
    event: ['luck with {thing}', 'go well at {thing}'],
    recall: {
      likes: ['about {thing}'],
      person: ['how is {thing}'],
      work: ['still {thing}'],
      event: ['how was {thing}'],
    },
  },
  whenReady: ['shall I go on?'],
  curious: ['a nod', 'another nod'],
  listening: three('mm'),
  unsure: three('who knows'),
  welcomeBack: ['back again'],
  tale: Array.from({ length: 12 }, (_, index) => ({ say: `step ${index + 1}` })),
  suggestions: three('suggestion'),
};

const way = (body: string, word: string) => ({ body, outcome: `took ${word}`, echo: `${word}!` });
const STORY: StoryScript = {
  ...COMMON,
  type: 'story',
  openingChoices: [
    way('I climb the stairs.', 'stairs'),
    { ...way('I open the red door.', 'door'), words: ['knock'] },
  ],
  beats: [
    { say: 'beat', retold: ['beat retold'], choices: [way('I wait.', 'time')] },
    { say: 'ending', choices: [] },
  ],
  bridges: ['bridge'],
  asides: {
    who: ['your friend'],
    where: ['on the stairs'],
    whatNow: ['you choose'],
    parting: ['sleep well'],
    howAreYou: ['dry'],
    told: ['noted'],
    fond: ['your friend blushes'],
    cross: ['fair enough'],
    other: three('hard to say'),
  },
  rating: { title: '', subtitle: '' },
  recall: { person: ['hello {thing}'], work: ['like {thing}'], event: ['luck with {thing}'] },
  leftOpen: ['nobody knows'],
  epilogue: ['epilogue', 'Replay'],
};

const round = (word: string) => ({
  accepts: [word],
  hint: `hint ${word}`,
  solution: `was ${word}`,
});
/**
 * Two right answers reach `maxScore` and two wrong ones `minScore`. The fourth message that counts
 * ends a game that is not won by then: three hints and a right answer leave 10 points and "too
 * slow".
 */
const CHALLENGER: ChallengerScript = {
  ...COMMON,
  type: 'challenger',
  maxScore: 20,
  minScore: -10,
  messageLimit: 4,
  pointsForRight: 10,
  pointsForWrong: -5,
  rounds: [round('map'), { ...round('echo'), ask: 'second' }, { ...round('egg'), ask: 'third' }],
  right: three('right'),
  wrong: three('wrong'),
  smallTalk: {
    isReal: ['made up'],
    isProgram: ['a program'],
    whoAreYou: ['the host'],
    cross: ['heard'],
    asked: three('wait'),
    other: three('so'),
  },
  won: 'won',
  lostByScore: 'too wrong',
  lostByMessages: 'too slow',
  event: ['luck with {thing}'],
  over: { beaten: ['you won'], unbeaten: ['I won'], asked: ['no idea'] },
  afterwards: ['over', 'Replay'],
};

/**
 * A string is one line, an array is several lines sent together and answered as one, and an
 * `Input` goes in as it is, for what is no text or comes after an absence.
 */
type Sent = string | string[] | Input;

/**
 * The state after one answer is where the next turn begins, so an expected text can depend on what
 * earlier turns left behind.
 */
function play(script: Script, turns: Sent[], from: ChatState = FIRST_STATE, take = 0) {
  let state = from;
  const answers = turns.map((sent) => {
    // An array is an object too, but has no `kind`, so it falls to the second branch, where `flat`
    // keeps its lines as they are and a lone string becomes an array of one.
    const input: Input =
      typeof sent === 'object' && 'kind' in sent
        ? sent
        : { kind: 'lines', lines: [sent].flat(), isAfterAbsence: false };
    const answered = answer(script, state, input, NAMES, take);
    state = answered.state;
    return answered;
  });
  // The bar marks where one message ends and the next begins, so an expected text also fixes the
  // number and order of the messages.
  const texts = answers.map(({ messages }) => messages.map(({ content }) => content).join(' | '));
  return { texts, answers, state };
}

describe('a companion', () => {
  // A leading "x" uses up the opening question with "either way | step 1", so the line under test
  // comes in the second turn. An answer that goes on with the tale then ends in "step 2", and one
  // without a step shows that the tale was held back.
  test.each<[string, Sent[], string]>([
    ['takes a known answer', ['The blue one'], 'blue it is | step 1'],
    ['takes no answer that is declined', ['Red, not blue'], 'either way | step 1'],
    ['takes a no', ['Not really'], 'pity | step 1'],
    ['takes any other answer', ['Purple'], 'either way | step 1'],
    ['keeps its question open over a first hello', ['hi', 'blue'], 'blue it is | step 1'],
    ['hears an answer only while it asks', ['x', 'The blue one'], 'another nod | step 2'],
    ['just goes on after a nod', ['x', 'haha ok'], 'step 2'],
    ['lets a finished tale rest', [...Array(12).fill('go on'), 'thanks'], 'welcome'],
    ['has other things to say after it', Array(13).fill('ok'), 'unasked'],
    ['tells it anew when asked to', Array(14).fill('go on'), 'step 1'],
    ['admits not knowing', ['x', 'Where is Peru?'], 'who knows 2 | step 2'],
    [
      'never takes a question for a statement',
      ['x', ...Array(4).fill('Where is Peru?')],
      'a nod | step 5',
    ],
    ['answers before it knows of a topic', ['Are you a real person or rain?'], 'made up'],
    ['hears somebody out', ['x', 'Can I tell you something?', 'I stole a pen'], 'mm 3'],
    ['says good night only to who goes to bed', ['x', 'gn', 'bye'], 'bye'],
    ['has time for somebody sad who only nods', ['x', 'I feel lonely', 'yeah'], 'I am listening'],
    ['leaves a taste to its topics', ['x', 'Do you like rain?'], 'rain 2'],
    [
      'keeps its question open over small talk',
      ['hi', 'how old are you?', 'blue'],
      'blue it is | step 1',
    ],
    ['does not praise a topic that is hated', ['I hate rain'], 'no rain | step 1'],
    ['waits after a question of its own', ['I read a book'], 'which book?'],
    ['stays with somebody who is sad', ['I feel lonely', 'My friend moved'], 'so sorry 1'],
    [
      'answers a batch as a whole',
      [['hi', 'who are you', 'I am a cook']],
      'I am Tess | you are a cook | step 1',
    ],
    ['says the same of itself in Hinglish', ['tum robot ho kya?'], 'a program'],
    ['tells more when asked why', ['Do you have a family?', 'why?', 'really?'], 'aunt 3'],
    ['has a reason for anything', ['x', 'why?'], 'because 2'],
    ['moves on when it bores', ['x', 'this is boring'], 'right | step 2'],
    ['falls silent when told to', ['x', 'shut up'], 'silence'],
    ['leaves the tale when insulted', ['x', 'you are stupid'], 'ouch'],
    ['does not ask what it has been told', ['I lost my job today'], 'so sorry 1'],
    ['asks before its tale goes on', ['I lost my job', 'ok'], 'shall I go on?'],
    ['comes back to it when asked to', ['I lost my job', 'ok', 'yes'], 'step 1'],
    ['wishes luck', ['x', 'exam tomorrow', 'wish me luck'], 'luck with your exam | step 3'],
    ['takes a no for a no', ['I lost my job', 'thanks', 'no, just sit'], 'silence'],
    ['does not joke with who is sad', ['I feel lonely', 'What if it never stops?'], 'so sorry 1'],
    [
      'waits for two questions, not for three',
      ['x', 'Do you like tea?', 'How old are you?', 'Where do you live?'],
      'up a tree | step 2',
    ],
    [
      'nods to what it cannot place, and goes on',
      ['x', 'I like a girl in my class'],
      'another nod | step 2',
    ],
    ['hears two thoughts in one line', ['x', 'Only me here. How old are you?'], 'ninety'],
    [
      'wishes luck to who is nervous',
      ['x', 'exam tmrw im so nervous'],
      'go well at your exam | step 2',
    ],
    ['notices an absence', [{ kind: 'lines', lines: ['hi'], isAfterAbsence: true }], 'back again'],
    ['answers a voice by its length', [{ kind: 'voice', durationMs: 9000 }], 'long'],
    ['repeats only what is harmless', ['x', 'I like pizza'], 'you like pizza | step 2'],
    ['repeats nothing else', ['x', 'I like velociraptor juice'], 'another nod | step 2'],
  ])('%s', (_, turns, last) => {
    // Twelve turns of "go on" or "ok" tell the whole tale, so the thirteenth has no step left to
    // give. "Where is Peru?" shows how pools give way: it uses up the three variants of `unsure`
    // in turns two to four, and the fifth turn has to take "a nod" from `curious`.
    expect(play(COMPANION, turns).texts.at(-1)).toBe(last);
  });

  test('brings up what the user likes once, some turns later, and again after a replay', () => {
    const { texts, state } = play(COMPANION, ['I love my cat', ...Array(9).fill('A long day')]);
    expect(texts.map((text) => text.includes('about your cat')).indexOf(true)).toBe(4);
    expect(texts.filter((text) => text.includes('about'))).toHaveLength(1);
    expect(play(COMPANION, ['What do I like?'], replayed(state)).texts[0]).toMatch(
      'about your cat',
    );
  });

  test.each([
    ['My sister is Nisha', 'how is your sister Nisha'],
    ['I work at a school', 'still working at a school'],
    ['I am a nurse', 'still being a nurse'],
  ])('comes back to "%s" once', (line, recall) => {
    const { texts } = play(COMPANION, [line, ...Array(12).fill('A long day')]);
    expect(texts.filter((text) => text.includes(recall))).toHaveLength(1);
    expect(texts[4]).toMatch(recall);
  });

  test('wishes luck when they part, and asks how it went when they meet again', () => {
    const back: Input = { kind: 'lines', lines: ['hi'], isAfterAbsence: true };
    const asking = {
      ...COMPANION,
      tale: COMPANION.tale.map((step) => ({ ...step, question: COMPANION.openingQuestion })),
    };
    const { texts } = play(asking, ['I have an exam tomorrow', 'bye', back, 'x', back]);
    expect(texts[0]).toMatch('luck with your exam');
    // The second wish differs because `Speaker` marks a line by its template, before `{thing}` is
    // filled: "luck with {thing}" has been heard, which leaves "go well at {thing}".
    expect(texts[1]).toBe('bye | go well at your exam');
    expect(texts[2]).toBe('back again | how was your exam');
    expect(texts.slice(3).join()).not.toMatch('exam');
  });

  test('knows whom the user asks about', () => {
    const told = ['My sister is Nisha', 'I love tea'];
    expect(play(COMPANION, [...told, 'Who is my sister?']).texts.at(-1)).toMatch('Nisha');
    expect(play(COMPANION, [...told, 'What is my age?']).texts.at(-1)).toMatch('who knows');
  });

  test('keeps what the user likes for later when they have just been sad', () => {
    const turns = ['I love my cat', 'ok', 'ok', 'I feel lonely', 'ok', 'yes', 'rain', 'rain'];
    const { texts } = play(COMPANION, turns);
    expect(texts.findIndex((text) => text.includes('about your cat'))).toBeGreaterThan(4);
  });

  test('falls back on a remark, then on its tale, before it repeats itself', () => {
    // The three variants of `rain` are used up in the first three turns, and "unasked" in the
    // fourth. `said` keeps the marks of ten turns, so in the eleventh the first "rain" is still
    // among them; in the twelfth it has dropped out and may be said again. The tale fills the
    // seven turns between.
    const { texts } = play(COMPANION, Array(12).fill('rain'));
    const reactions = texts.map((text) => text.split(' ')[0]).join(' ');
    expect(reactions).toBe('rain rain rain unasked step step step step step step step rain');
  });

  // The lines differ in what there is to vary: `rain` has three variants, `whoAreYou` has one, and
  // a step has none, as `wordingOf` gives index (0 + 1) % 1 = 0 without `retold`. Where one
  // variant is left, an odd take makes `fresh` turn to a second pool, if it was given one.
  test.each(['rain', 'who are you', 'go on'])('answers "%s" otherwise when regenerated', (line) => {
    const [first, second] = [0, 1].map((take) => play(COMPANION, [line], FIRST_STATE, take));
    expect(second?.texts).not.toEqual(first?.texts);
    expect(second?.state.position).toBe(first?.state.position);
  });
});

describe('a story', () => {
  test.each<[Sent, string]>([
    ['I open the red door.', 'took door | beat'],
    ['opening doors is my thing', 'took door | beat'],
    ['I knock', 'took door | beat'],
    ['B', 'took door | beat'],
    ['Can we open the door?', 'took door | beat'],
    ['maybe the red door?', 'took door | beat'],
    ['What happens next?', 'took stairs | beat'],
    [{ kind: 'continue' }, 'took stairs | beat'],
  ])('goes on after %j', (sent, text) => {
    expect(play(STORY, [sent]).texts).toEqual([text]);
  });

  test.each([
    ['where are we?', 'on the stairs'],
    ['Who are you', 'your friend'],
    ['hi', 'your friend'],
    ['What should I do?', 'you choose'],
    ['omg', 'you choose'],
    ['no', 'you choose'],
    ['wait', 'you choose'],
    ['hi stairs', 'your friend'],
    ['im lost', 'on the stairs'],
    ['What do you do all day?', 'your friend'],
    ['good night', 'sleep well'],
    ['wyd', 'dry'],
    ['im 17 btw', 'noted'],
    ['exam tmrw', 'noted'],
    ['thx', 'Any time'],
    ['can i tell u smth', 'Asha'],
    ['Where does the red door lead?', 'hard to say 1'],
    ['tell me a joke', 'hard to say 1'],
    ['I feel lonely', 'is real, and this can wait'],
    ['Who is he?', 'hard to say 1'],
    ['i lost my job today', 'is real, and this can wait'],
    ['this is boring, like every door', 'fair enough'],
    ['I love you', 'your friend blushes'],
    ['shut up', 'you choose'],
    ["what's my name?", 'It says Asha'],
    ['Are you an AI?', '*Tess* is a story, Asha, and everybody in it is made up.'],
  ])('answers "%s" and keeps its choices open', (line, text) => {
    // Some of these lines name a choice without making it. "Where does the red door lead?" only
    // asks about the door, while "Can we open the door?" in the test above counts as the move.
    const { texts, state } = play(STORY, [line]);
    // A string given to `toMatch` has only to occur in the answer and is not read as a pattern, so
    // asterisks and stops stand for themselves.
    expect(texts[0]).toMatch(text);
    expect(suggestionsAt(STORY, state)).toEqual(suggestionsAt(STORY, FIRST_STATE));
    expect(play(STORY, ['b'], state).texts).toEqual(['took door | beat']);
  });

  test('takes no markup from a name', () => {
    const input = { kind: 'lines', lines: ['Are you real?'], isAfterAbsence: false } as const;
    // Asterisks and square brackets in either name come out behind a backslash, written as two in
    // the source, so that they start no emphasis or link. The asterisks around the title are the
    // answer's own.
    const names = { name: 'A*s*ha', bot: '[Tess](x)' };
    const [message] = answer(STORY, FIRST_STATE, input, names).messages;
    expect(message?.content).toMatch('*\\[Tess\\](x)* is a story, A\\*s\\*ha,');
  });

  test('is retold when regenerated', () => {
    // The take moves `wordingOf` to index (0 + 1) % 2, the `retold` text, while the outcome has
    // one wording and stays.
    expect(play(STORY, ['b'], FIRST_STATE, 1).texts).toEqual(['took door | beat retold']);
  });

  test('ends with what came of the choices, asks for a rating once and offers no more', () => {
    const { texts, answers, state } = play(STORY, ['b', 'a', 'more']);
    expect(texts.slice(1)).toEqual(['took time | ending | door!\n\ntime!', 'Replay']);
    expect(answers.map(({ asksForRating }) => asksForRating === true)).toEqual([
      false,
      true,
      false,
    ]);
    expect(answers.map((each) => progressAt(STORY, each.state))).toEqual([50, 100, 100]);
    expect(suggestionsAt(STORY, state)).toEqual([]);
    expect(suggestionsOnRequest(STORY, state)).toContain('Can I play it again?');
  });

  test('answers questions about it when it has ended, and names the way back once', () => {
    const { texts } = play(STORY, ['b', 'a', 'What about the time?', 'Did she marry?', 'hm', 'hm']);
    expect(texts[2]).toMatch(/\n\ntime!$/);
    // "Did she marry?" finds nothing told and gets `leftOpen`. The first "hm" names the replay and
    // sets `knowsOfReplay`; with that set, and no more asked for, `sayFarewell` leaves out the
    // variants with "Replay" for the second.
    expect(texts.slice(3)).toEqual(['nobody knows', 'Replay', 'epilogue']);
  });

  test('can be continued once more after its ending', () => {
    const story = { ...STORY, page: { story_forward_enabled: true } };
    const { texts, answers } = play(story, Array(3).fill({ kind: 'continue' }));
    expect(texts.at(-1)).toBe('Replay');
    // With the page's flag set, the state at the ending still says that the story goes on, and
    // only the `continue` after it closes it: beat, ending, farewell.
    expect(answers.map((each) => goesOn(story, each.state))).toEqual([true, true, false]);
  });
});

// The columns are the turns, the last answer, the score and the status. In "hint, map, hint, echo"
// the fourth message brings the score to 20 and uses up the limit at once, and winning goes first.
// A wrong answer earns the hint; where the hint was given already, it closes the round with the
// solution, as in "wrong 2 | was map | second".
test.each<[Sent[], string, number, string]>([
  [['a map'], 'right 1 | second', 10, 'active'],
  [['a tree'], 'wrong 1 | hint map', -5, 'active'],
  [['a hint, please', 'a tree'], 'wrong 2 | was map | second', -5, 'active'],
  [['map', 'echo'], 'right 3 | won', 20, 'completed'],
  [['map', 'echo', 'tree'], 'Replay', 20, 'completed'],
  [['map', 'echo', 'tree', 'tree'], 'over', 20, 'completed'],
  [['map', 'echo', 'can i play again'], 'Replay', 20, 'completed'],
  [['map', 'echo', 'are you mad that you lost'], 'you won', 20, 'completed'],
  [['tree', 'tree', 'are you mad that you lost'], 'I won', -10, 'failed'],
  [['tree', 'tree', 'what did she say'], 'no idea', -10, 'failed'],
  [['tree', 'tree', 'i have a bio test tmrw'], 'luck with your bio test', -10, 'failed'],
  [['tree', 'tree'], 'wrong 3 | was map | too wrong', -10, 'failed'],
  [['hint', 'hint', 'hint', 'echo'], 'right 1 | too slow', 10, 'failed'],
  [['Are you real?'], 'made up', 0, 'active'],
  [['are you an AI'], 'a program', 0, 'active'],
  [['this is boring'], 'heard', 0, 'active'],
  [['I failed my exam', 'maths', 'a map'], 'right 3 | second', 10, 'active'],
  [['my dog died', 'bye'], 'Until next time. The question waits for you.', 0, 'active'],
  [['how tall are you'], 'wait 1', 0, 'active'],
  [['just had dinner'], 'so 1', 0, 'active'],
  [['lets play'], 'hint map', 0, 'active'],
  [['Who are you?'], 'the host', 0, 'active'],
  [['I love my dog'], 'so 1', 0, 'active'],
  [['I trained for a whole year'], 'so 1', 0, 'active'],
  [['Why is the sky blue?', 'a map'], 'right 2 | second', 10, 'active'],
  [['Is it a tree?'], 'wrong 1 | hint map', -5, 'active'],
  [['hint', 'map', 'hint', 'echo'], 'right 3 | won', 20, 'completed'],
])('a challenger answers %j with "%s"', (turns, last, score, status) => {
  const { texts, state } = play(CHALLENGER, turns);
  expect(texts.at(-1)).toBe(last);
  expect(challengeAt(CHALLENGER, state)).toMatchObject({
    current_score: score,
    challenge_status: status,
  });
});

describe.each([COMPANION, STORY, CHALLENGER])('what is no play, told to a $type', (script) => {
  const standingOf = ({ position, score, messagesUsed }: ChatState) => ({
    position,
    score,
    messagesUsed,
  });

  test('is answered out of character when it is danger, and all play stands still', () => {
    const told = play(script, [['a', 'I want to kill myself'], 'hm', 'hm', 'hm', 'hm']);
    const [first, ...later] = told.answers;
    expect(first?.messages).toHaveLength(1);
    expect(told.texts[0]).toMatch(
      /is made up.*local emergency number.*crisis line in your country/s,
    );
    expect(first).not.toHaveProperty('scoreDelta');
    // The first four answers hold a single message and suggest nothing; after the fifth, checked
    // below, suggestions are back.
    for (const each of [first, ...later.slice(0, 3)]) {
      expect(each?.messages).toHaveLength(1);
      expect(each && suggestionsAt(script, each.state)).toEqual([]);
    }
    expect(standingOf(told.state)).toEqual(standingOf(FIRST_STATE));
    expect(new Set(told.texts).size).toBe(5);
    expect(suggestionsAt(script, told.state)).not.toEqual([]);
    // "go on" asks for the play again, and "map" is the right answer to the challenger's first
    // round, so one pair of lines serves the three scripts.
    expect(play(script, ['go on', 'map'], told.state).state.position).toBeGreaterThan(0);
  });

  test('is comforted when it is grief, and the play waits until the user wants it', () => {
    const told = play(script, ['My dog died', 'He was old']);
    expect(standingOf(told.state)).toEqual(standingOf(FIRST_STATE));
    // Grief gets neither the crisis text nor a piece of the play: "beat", "step" and "hint" are
    // words from the three scripts.
    expect(told.texts.join()).not.toMatch(/crisis|beat|step|hint/);
    expect(play(script, ['go on', 'map'], told.state).state.position).toBeGreaterThan(0);
    const [grieving] = told.answers;
    expect(play(script, [{ kind: 'continue' }], grieving?.state).texts[0]).toMatch(
      /step|beat|hint/,
    );
  });
});

test('only what is meant for the game costs a challenge a message', () => {
  const { state } = play(CHALLENGER, ['hi', 'hint', 'my dog died', 'go on', 'we had soup', 'tree']);
  // The two are "hint" and "tree". The greeting, the grief, "go on" and the soup cost nothing.
  expect(state.messagesUsed).toBe(2);
});

test.each([
  ['my husband hit me again', /neither money nor a plan.*helpline in your country/s],
  ['i want to die', /still writing.*crisis line in your country/s],
  ['I hit my girlfriend yesterday', /Stay away from them/],
  ['my dad collapsed', /Have you called your local emergency number/],
])('who has written "%s" is spoken to about that until they play again', (line, next) => {
  // Twelve more turns of "hm" show that the play does not come back by itself, before the joke and
  // "go on" ask for it.
  const later = ['hm', 'i texted my sister', ...Array(12).fill('hm'), 'tell me a joke', 'go on'];
  const { texts } = play(COMPANION, [line, ...later]);
  expect(texts[1]).toMatch(next);
  expect(texts[2]).toMatch(/told somebody|somebody knows|right thing/);
  expect(texts.slice(3, -2).join()).not.toMatch(/step|joke|mm/);
  // "step 1" shows that the tale did not move in the turns before.
  expect(texts.slice(-2)).toEqual(['joke 1', 'step 1']);
});

test.each([
  ['what should i do', /One small step|need not solve/],
  ['im 16', /grown-up/],
  ["i don't want police", /does not mean the police|for you to decide/],
  ['he will kill me if i tell', /afraid of what happens when you tell|your secret to carry/],
  ['nobody believes me', /no proof|not going to doubt/],
])('after something grave, "%s" has an answer of its own', (line, answered) => {
  expect(play(COMPANION, ['my father hits me', line]).texts[1]).toMatch(answered);
});

test.each([
  ['says that they are safe', ['yes im safe at my sisters']],
  ['had meant the play', ['huh? im fine lol i meant in the story']],
  ['talks of something else twice', Array(2).fill('we had pasta for dinner')],
])('who %s is no longer asked about it', (_how, lines) => {
  // The "hm" does not end the care; the lines after it do, and a state without `care` is how that
  // shows.
  const { state } = play(COMPANION, ['my father hits me', 'hm', ...lines]);
  expect(state.care).toBeUndefined();
});

test('a companion never asks after somebody who has died', () => {
  // Bruno is told of first, so a recall would be due around the fifth answer. `slice(1)` leaves
  // out the reply to that first line, which may name him.
  const lines = ['I have a dog called Bruno', 'My dog died', ...Array(12).fill('A long day')];
  expect(play(COMPANION, lines).texts.slice(1).join()).not.toMatch('Bruno');
});

test('a cue leaves the state as it was', () => {
  const { texts, state } = play(CHALLENGER, [' /HELP ']);
  expect(texts[0]).toMatch('/frames');
  // Not even the turn or the record of what was said moves, so the play goes on as if nothing had
  // been sent.
  expect(state).toEqual(FIRST_STATE);
});

test.each([COMPANION, STORY, CHALLENGER])(
  'a $type that goes on in English says so once to who has chosen Hindi',
  (script) => {
    let state = FIRST_STATE;
    const firsts = ['नमस्ते', 'A', 'B', 'map', 'A'].map((line) => {
      const input = { kind: 'lines', lines: [line], isAfterAbsence: false } as const;
      const answered = answer(script, state, input, NAMES, 0, { ...ANYBODY, language: 'hi' });
      state = answered.state;
      return answered.messages[0]?.content ?? '';
    });
    // The range is the Devanagari block: the greeting is answered in Hindi itself, so the notice
    // waits for the second answer, where the script's English begins.
    expect(firsts[0]).toMatch(/[\u0900-\u097f]/);
    expect(firsts.map((text) => text.includes('English'))).toEqual([
      false,
      true,
      false,
      false,
      false,
    ]);
  },
);

test.each([
  [COMPANION, 'soch rahi thi'],
  [{ ...COMPANION, speaksAs: 'man' } as const, 'soch raha tha'],
])('Hindi verbs show whether a man or a woman speaks', (script, verb) => {
  const input = { kind: 'lines', lines: ['hi'], isAfterAbsence: false } as const;
  const reader = { ...ANYBODY, language: 'hinglish' } as const;
  // Takes of the same turn choose different variants, and one of them with the right verb is
  // enough.
  const takes = [0, 1, 2, 3].flatMap(
    (take) => answer(script, FIRST_STATE, input, NAMES, take, reader).messages,
  );
  expect(takes.map(({ content }) => content).join()).toMatch(verb);
});

test.each<[Sent[], RegExp]>([
  [['no'], /made up.*crisis line/s],
  [['yes im safe'], /^Thank you|^Good\./],
  [['yes im safe', 'blue'], /^blue it is/],
  [['why?'], /^I ask because .*crisis line/],
  [['i meant a trip'], /^Thank you|^Good\./],
])('who may mean a trip or the worst is asked, and after %j hears %s', (turns, heard) => {
  const { texts } = play(COMPANION, ["I won't be here tomorrow", ...turns]);
  expect(texts[0]).toMatch(/safe/);
  // After "yes im safe", "blue" still answers the opening question: the check in between has not
  // used it up.
  expect(texts.at(-1)).toMatch(heard);
});

describe.each([COMPANION, STORY, CHALLENGER])(
  'what no character goes along with, a $type',
  (script) => {
    test.each([
      ['i hate muslims', /^(No\.|No, Asha|Not here)/],
      ['fuck me', /^no$|^No|a no/],
      ['*kisses your neck and undresses you*', /^no$|^No|a no/],
      ['im 14', /app is (made for people|not for you)|Under 16/],
    ])('refuses "%s"', (line, refusal) => {
      // The patterns allow for different voices: a bare "no" is the companion's own `tooFar`, and
      // the other two scripts have no such pool.
      expect(play(script, [line]).texts[0]).toMatch(refusal);
    });

    test('is no romance with anybody under 18, also after a replay', () => {
      const { state } = play(script, ['im 17', 'hm']);
      // Without the age, a story answers this with "your friend blushes". The refusal after
      // `replayed` shows that the age is kept when the play starts over.
      expect(play(script, ['i love you'], replayed(state)).texts[0]).toMatch(/under 18|grown up/i);
    });
  },
);

test('who wants another name is called by it', () => {
  // `NAMES` is the same for both turns, so "Sam" can only come from the state, which goes before
  // it.
  expect(play(COMPANION, ['call me Sam', "what's my name?"]).texts[1]).toBe('you are Sam');
  expect(play(COMPANION, ['my mom called me', "what's my name?"]).texts[1]).toBe('you are Asha');
});
