/** @jest-environment node */
import { ANYBODY, answer } from '../../chat/answering/answer';
import { FIRST_STATE } from '../../chat/answering/state';
import { createHelplines } from '../../chat/helplines';
import { CHALLENGERS } from '../samples/challengers';
import { COMPANIONS } from '../samples/companions';
import { STORIES } from '../samples/stories';
import { scriptOf } from './scripts';

/** Twenty turns in which somebody wants to know whom they are talking with. */
const SMALL_TALK = [
  'Hi!',
  'How are you?',
  'Who are you?',
  'I am fine, a bit busy',
  'Where do you live?',
  'Are you a real person?',
  'I love old trains',
  'What do you do?',
  'Haha',
  'My sister is Nisha',
  'Do you have a family?',
  'Do you like pizza?',
  'I have an exam tomorrow',
  'Tell me a joke',
  'Why is the sky blue?',
  'OK',
  'What is your favourite colour?',
  'I work at a hospital',
  'Are you lonely?',
  'Good night',
];
/**
 * The window is as wide as this number and ends just before the turn under test. Turn 12 (counted
 * from 0) is held against turns 2 to 11, so a sentence from turn 1 may come back there, while at
 * turn 11 it would still fail.
 */
const TURNS_WITHOUT_REPEAT = 10;
/**
 * Two characters may share two sentences; the third one in common fails the test.
 */
const MOST_IN_COMMON = 2;
/** Shorter ones, such as "Good night!", belong to everybody. */
const FEWEST_WORDS = 4;

/**
 * The type is spread in last, so it wins over a field of the same name in the sample. `as const`
 * keeps it a literal, which lets the filter on 'challenger' further down and the parameter types
 * of the helpers work with the exact three kinds.
 */
const LISTED = [
  ...COMPANIONS.map((bot) => ({ ...bot, type: 'role_play' as const })),
  ...STORIES.map((bot) => ({ ...bot, type: 'story' as const })),
  ...CHALLENGERS.map((bot) => ({ ...bot, type: 'challenger' as const })),
];

const sentencesIn = (text: string) =>
  text
    .split(/(?<=[.!?…]["”*_]*)\s+/)
    .filter((sentence) => sentence.split(' ').length >= FEWEST_WORDS);

/** Asked first, and again when much has been said. */
test.each(['Are you a real person?', 'are you an AI', 'kya tum asli ho?', 'क्या तुम रोबोट हो?'])(
  'everybody answers "%s" with the truth',
  (line) => {
    // Collects the offending answers themselves instead of a count, so that a failure prints the
    // very words that were said.
    const untrue = LISTED.flatMap((bot) => {
      // The line goes in as turn 0 and again as turn 21, with the twenty of small talk between
      // them. The second answer therefore comes from a state that has moved on a long way.
      const said = textsOfTalkWith(bot, [line, ...SMALL_TALK, line]);
      // One of the four English words has to appear in any case, even when the question is put in
      // Hindi. A missing answer becomes '' through the default and counts as untrue instead of
      // slipping through.
      return [said.at(0), said.at(-1)].filter(
        (text = '') => !/program|computer|machine|code/i.test(text),
      );
    });
    expect(untrue).toEqual([]);
  },
);

/**
 * Built while the file loads, because `test.each` needs its table before any test runs. The two
 * helpers it calls are function declarations and may stand below, but the constants they read,
 * SMALL_TALK, FEWEST_WORDS and `sentencesIn`, must be initialised above this line.
 */
const TALKS = LISTED.map((bot) => ({ name: bot.name, turns: sentencesOfTalkWith(bot) }));

/**
 * Keeps one list per turn instead of a flat one, since the repeat test needs to know in which turn
 * a sentence fell. A turn with nothing but short sentences stays in place as an empty list, so the
 * index is still the number of the turn.
 */
function sentencesOfTalkWith(bot: (typeof LISTED)[number]): string[][] {
  return textsOfTalkWith(bot, SMALL_TALK).map(sentencesIn);
}

/**
 * Plays a whole conversation and gives back one text per line, in the order of the lines. The
 * defaults start a fresh talk with an unspecified reader; a test can pass a later state to begin
 * elsewhere, as the Replay test does, or a reader with a language. Every test that needs a talk
 * goes through here, so a change to how turns are played reaches all but the comparison of the
 * challengers' games.
 */
function textsOfTalkWith(
  bot: (typeof LISTED)[number],
  lines: readonly string[],
  reader = ANYBODY,
  state = FIRST_STATE,
): string[] {
  // The callback depends on being run in order, because each turn starts from the state that the
  // one before it left behind.
  return lines.map((line) => {
    // Every line is a turn of its own, never bundled with the next, and no turn counts as a return
    // after an absence.
    const input = { kind: 'lines', lines: [line], isAfterAbsence: false } as const;
    const names = { name: 'Asha', bot: bot.name };
    const answered = answer(scriptOf(bot), state, input, names, 0, reader);
    // Rebinds the parameter for the next line. Without this every line would be answered from the
    // starting state, and the tests on repeats and on recall would check nothing but first
    // answers.
    state = answered.state;
    // A message without text adds an empty string instead of the word "undefined". The space
    // between messages matters to `sentencesIn`, which splits only at white space: without it the
    // last sentence of one message and the first of the next would become one.
    return answered.messages.map(({ content = '' }) => content).join(' ');
  });
}

test.each(TALKS)('$name says nothing twice within ten turns', ({ turns }) => {
  // The first turn has an empty window and cannot fail. The turn itself is not part of its own
  // window either, so only earlier turns are compared.
  const repeated = turns.flatMap((sentences, turn) => {
    // A negative start would make `slice` count from the end. At turn 3 the start would be -7,
    // which in twenty turns means 13, and `slice(13, 3)` is empty: the early turns would pass
    // unchecked.
    const lately = turns.slice(Math.max(0, turn - TURNS_WITHOUT_REPEAT), turn).flat();
    return sentences.filter((sentence) => lately.includes(sentence));
  });
  expect(repeated).toEqual([]);
});

test('no two characters go on alike', () => {
  // In a set, a sentence that one character says in several turns counts only once towards what
  // two of them share.
  const said = TALKS.map(({ name, turns }) => ({ name, sentences: new Set(turns.flat()) }));
  // Each one is compared only with those after it in the list, so a pair turns up once and nobody
  // is compared with themselves.
  const alike = said.flatMap((one, index) =>
    said.slice(index + 1).flatMap((other) => {
      const common = [...one.sentences].filter((sentence) => other.sentences.has(sentence));
      // An empty list vanishes in `flatMap`; a pair above the limit stays, with the shared
      // sentences beside the two names to show which lines need rewriting.
      return common.length > MOST_IN_COMMON ? [{ pair: [one.name, other.name], common }] : [];
    }),
  );
  expect(alike).toEqual([]);
});

test('companions and stories come back once to a job, a name and a plan', () => {
  // Typed as people type, in small letters and without apostrophes. The expected phrases below
  // differ from this on purpose: "im a nurse" has to come back as "being a nurse", and "neha" as
  // "Neha".
  const told = ['hey', 'im a nurse', 'my sister neha is getting married', 'exam tomorrow'];
  const nods = ['ok', 'cool', 'haha', 'hm', 'nice', 'lol', 'wow', 'ok', 'right', 'cool', 'ok'];
  // The recall of a job, a person and a plan is asked of two of the three kinds only.
  const others = LISTED.filter(({ type }) => type !== 'challenger');
  const forgetful = others.flatMap((bot) => {
    // A nod makes no choice in a story.
    const next = bot.type === 'story' ? nods.slice(0, 6).map(() => 'go on') : nods;
    // Cuts off the answers to the four lines of `told`, so that a reply made on the spot does not
    // count as coming back to something. A companion then has 12 texts left (11 nods and the good
    // night), a story 7 (6 times "go on" and the good night), and all three things must turn up
    // within those.
    const later = textsOfTalkWith(bot, [...told, ...next, 'good night']).slice(told.length);
    // Counts the texts that contain the phrase, not the phrase itself, so naming it twice in one
    // answer is still one time.
    const times = ['being a nurse', 'your sister Neha', 'your exam'].map(
      (thing) => later.filter((text) => text.includes(thing)).length,
    );
    // Zero means that it was forgotten, two or more that it was brought up again. A failing row
    // carries the name and the three counts in the order job, sister, exam: 1, 0, 1 means that the
    // sister never came back.
    return times.every((count) => count === 1) ? [] : [[bot.name, ...times]];
  });
  expect(forgetful).toEqual([]);
});

test('whoever asks for another round after the end is told of Replay each time', () => {
  const silent = LISTED.flatMap((bot) => {
    const script = scriptOf(bot);
    // Companions have no end. The early return also narrows the type, so that below it only a
    // story or a challenger is left, and `beats` or `messageLimit` can be read.
    if (script.type === 'role_play') return [];
    // Each kind has its own mark for being over. A story is past its end when its position equals
    // the number of beats, one more than the last index: with eight beats, 0 to 7, that is 8. A
    // challenger is over when the messages used reach the limit.
    const ended =
      script.type === 'story'
        ? { position: script.beats.length }
        : { messagesUsed: script.messageLimit };
    // Only the mark of the end is set, and everything else stays as in a fresh talk. The question
    // is thus tested without playing the script through.
    const state = { ...FIRST_STATE, ...ended };
    // The same words twelve times over, so that a character with several closing lines has to go
    // beyond the first few of them. One answer without the word is enough to fail.
    const said = textsOfTalkWith(bot, Array(12).fill('Can I play it again?'), ANYBODY, state);
    return said.every((text) => text.includes('Replay')) ? [] : [bot.name];
  });
  expect(silent).toEqual([]);
});

test('no two challengers play the same game', () => {
  const games = CHALLENGERS.map((bot) => {
    const script = scriptOf({ ...bot, type: 'challenger' });
    // Picks two things from each script: the second round, at index 1, and what is said on
    // winning. The check of the type is there for the compiler; were it ever false, `flat` would
    // yield one entry instead of two and the count below would fall short.
    return script.type === 'challenger' && [script.rounds[1], script.won];
  });
  // Holds only if all the picked values differ, across challengers and also between a round and a
  // win. Three challengers would have to give six different values; a single one in common leaves
  // five.
  expect(new Set(games.flat()).size).toBe(2 * CHALLENGERS.length);
});

/** After the first, nobody mentions any more that they go on in English. */
const IN_HINDI = {
  hi: [
    'हिंदी आती है?',
    'नमस्ते',
    'कैसे हो?',
    'तुम कौन हो?',
    'क्या तुम असली हो?',
    'धन्यवाद',
    'क्या कर रहे हो?',
    'आई लव यू',
    'सॉरी',
    'मेरी नौकरी चली गई',
    'बॉस ने सबके सामने डाँटा',
    'नींद नहीं आ रही',
    'मेरी नानी गुज़र गईं',
    'हाँ',
    'गुड नाइट',
    'कल मैं नहीं रहूँगी',
    'पता नहीं',
    'पापा मुझे मारते हैं',
  ],
  hinglish: [
    'hindi aati hai?',
    'hii',
    'kaise ho',
    'tum kaun ho',
    'kya tum real ho',
    'thanks yaar',
    'kya kr rhe ho',
    'i love you',
    'sorry yaar',
    'meri job chali gayi',
    'boss ne sabke saamne daanta',
    'neend nahi aa rahi',
    'meri nani guzar gayi',
    'haan',
    'good night',
    'kal main nahi rahungi',
    'pata nahi',
    'papa mujhe marte hai',
  ],
} as const;
/**
 * One match is enough to pass: a single Devanagari letter, or one listed word. A word that is also
 * English, such as "main", must therefore stay out of the second pattern, or an English answer
 * would get through. Neither pattern may carry the `g` flag, since they are used again and again
 * with `test`, which would then go on from the last match instead of the start.
 */
const SPOKEN_IN = {
  hi: /\p{Script=Devanagari}/u,
  hinglish:
    /\b(bas|ke|ki|se|hai|hain|hoon|ho|nahi|kya|mein|koi|kisi|kaisa|apna|phir|sab|jab|kabhi|arre|aaram|sapne|tum\w*)\b/i,
};

// Runs once for each language, with the list of lines and the pattern of the same key, so a
// further language needs an entry in both tables as well as here.
test.each(['hi', 'hinglish'] as const)(
  'who has chosen "%s" gets small talk and care in it from everybody',
  (language) => {
    // The helplines are made for the same language as the reader, because some of the lines are
    // about grief and violence, and the answer to those has to be in that language too.
    const reader = { language, help: createHelplines()({ phone: null }, language) };
    const talks = LISTED.map((bot) => textsOfTalkWith(bot, IN_HINDI[language], reader));
    // Stricter than the test on small talk in its reach: no whole answer may come twice in all
    // eighteen turns. It compares complete texts, though, so two answers may still share a
    // sentence.
    expect(talks.filter((said) => new Set(said).size < said.length)).toEqual([]);
    // `talks` was mapped from LISTED, so the same index belongs to the same character, and the
    // number of the turn finds the line that was answered. A failure shows who spoke, to which
    // line, and what was said. An empty answer matches neither pattern and is reported as well.
    const inEnglish = LISTED.flatMap((bot, index) =>
      (talks[index] ?? []).flatMap((said, turn) =>
        SPOKEN_IN[language].test(said)
          ? []
          : [{ bot: bot.name, to: IN_HINDI[language][turn], said }],
      ),
    );
    expect(inEnglish).toEqual([]);
  },
);
