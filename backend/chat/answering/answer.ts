/*
 * Turns one input to a chat, together with the state kept so far, into the messages to send and
 * the state to keep next. A cue in the lines is answered at once. Otherwise the lines are given
 * meanings, the state takes in what they tell, and refusal and care come before any play that fits
 * the script's type. They all speak through one Speaker, so its lines are read only once the move
 * is settled. Messages leave through messagesOf, which puts in the names.
 */
import type { Line, Message } from '../../content/scripts/format/lines';
import type { Script } from '../../content/scripts/format/script';
import { inLanguage, phrasebookFor } from '../../content/scripts/languages/languages';
import type { Phrasebook } from '../../content/scripts/languages/phrasebook';
import type { ChatLanguage } from '../../users/chatLanguages';
import { nameIn } from '../hearing/told';
import { mentions } from '../hearing/words';
import { type CrisisHelp, HELP_ANYWHERE } from '../helplines';
import { answerWithCare } from './care';
import { answerAsChallenger } from './challenger';
import { answerAsCompanion } from './companion';
import { CUE_ANSWERS, cueIn } from './cues';
import { listen } from './listening';
import { remembering, withName } from './memories';
import { chatInLanguage, withLeadIn } from './otherLanguages';
import { refuse, withAge } from './refusals';
import { NO_SMALL_TALK, type Understood } from './replies';
import { linesOf, Speaker } from './Speaker';
import {
  type Answer,
  type ChatState,
  FIRST_STATE,
  type Input,
  type Move,
  type Names,
  namesIn,
} from './state';
import { answerAsStory } from './story';

/**
 * The comparison is strict: 4999 ms gets a short reply, 5000 ms already a long one.
 */
const LONG_VOICE_MS = 5000;

/** What an answer has to know of whoever reads it, besides their name. */
export interface Reader {
  language: ChatLanguage;
  help: CrisisHelp;
}

export const ANYBODY: Reader = { language: 'en', help: HELP_ANYWHERE };

/** The same arguments always give the same answer. Each regeneration raises `take` by one. */
export function answer(
  written: Script,
  kept: ChatState,
  input: Input,
  names: Names,
  take = 0,
  { language, help }: Reader = ANYBODY,
): Answer {
  const cue = input.kind === 'lines' && cueIn(input.lines);
  if (cue) {
    const { say, ...effects } = CUE_ANSWERS[cue];
    // The kept state goes back untouched, so a cue neither raises the turn nor records anything as
    // said.
    return { ...effects, state: kept, messages: messagesOf(written, linesOf(say), names) };
  }
  const book = phrasebookFor(language, written);
  const script = book ? inLanguage(written, book) : written;
  // A chat that an older version has kept knows less.
  const known = { ...FIRST_STATE, ...kept };
  const listened = listen(script, known, input.kind === 'lines' ? input.lines : [], !book);
  const { isMove } = listened;
  // Hailing the character is turned into a greeting first, so that the second step judges the line
  // by its new meaning.
  const heard = listened.heard
    .map((each) => (isHailed(names, each) ? { ...each, meaning: 'greeting' as const } : each))
    .map((each) => (book ? withoutOwnWords(each) : each));
  const before = withName(withAge(known, heard), heard);
  const speaker = new Speaker(before, take, book?.care, book ? numberOf(names.bot) : 0);
  // Care is asked only where refusal returns null. Both may speak through the speaker, and a
  // result from either keeps moveOf from running.
  const serious =
    refuse(script, before, heard, speaker) ??
    // What follows care is no small talk, however the chat began.
    answerWithCare({
      script,
      before: { ...before, isChatting: undefined },
      input,
      heard,
      isMove,
      speaker,
      help,
    });
  // Play goes on from a state without care, since it is reached only when care has returned null.
  // After a serious move this state is dropped, and with it what was remembered here.
  const playing = remembering({ ...before, care: undefined }, heard);
  const move = serious ?? moveOf(script, playing, input, heard, speaker, book);
  const said = { state: move.state, lines: speaker.lines };
  const opensIn = written.type === 'story' && written.opensIn;
  // The reader's own phrasebook comes before the language a story opens in. With neither, or after
  // a serious move, the lines stay as spoken.
  const lead = book ?? (opensIn ? phrasebookFor(opensIn, written) : null);
  const { state, lines } = lead && !serious ? withLeadIn(lead, script, said) : said;
  return {
    ...move,
    state: { ...state, turn: before.turn + 1, said: speaker.said },
    messages: messagesOf(script, lines, namesIn(state, names)),
  };
}

/** "Hiya Amara" tells the name of the character, and not that of the user. */
function isHailed({ bot }: Names, { meaning, line }: Understood): boolean {
  const name = meaning === 'callMe' && nameIn(line);
  return name ? mentions(bot, [name]) : false;
}

/** The character's own words are in English. Small talk is answered in the reader's language. */
const withoutOwnWords = ({ meant, inAnyCase, ...heard }: Understood): Understood =>
  NO_SMALL_TALK.includes(heard.meaning) ? { ...heard, meant, inAnyCase } : heard;

/**
 * The same name always gives the same number: "Al" is 65 + 108 = 173. Names with the same letters
 * in another order share it.
 */
const numberOf = (name: string) =>
  [...name].reduce((sum, letter) => sum + (letter.codePointAt(0) ?? 0), 0);

/** `written` is the bot's opening in the catalogue. */
export function openingOf(
  script: Script,
  written: string,
  sceneId: string | null,
  names: Names,
): Message[] {
  // Only blank lines part paragraphs, so "Hi.\n\nReady?" becomes two and a single line break stays
  // inside one. If nothing but white space is left, the fixed greeting stands in.
  const paragraphs = written.split(/\n\s*\n/).filter((paragraph) => paragraph.trim() !== '');
  const own = paragraphs.length > 0 ? paragraphs : 'Hello, {name}. Shall we begin?';
  // A known scene wins over the script's opening, and that over the catalogue's text. An unknown
  // sceneId falls through to these.
  const scene = hasScene(script, sceneId) ? script.scenes?.[sceneId] : undefined;
  return messagesOf(script, linesOf(scene ?? script.opening ?? own), names);
}

/**
 * Looks at own keys only, so an id such as "toString" is no scene.
 */
export const hasScene = ({ scenes = {} }: Script, sceneId: string | null): sceneId is string =>
  sceneId !== null && Object.hasOwn(scenes, sceneId);

function moveOf(
  script: Script,
  state: ChatState,
  input: Input,
  heard: readonly Understood[],
  speaker: Speaker,
  book: Phrasebook | null,
): Move {
  if (input.kind === 'unasked') {
    speaker.say(input.say ?? speaker.any(script.unasked));
    return { state };
  }
  if (input.kind === 'voice') {
    const { short, long } = script.voice;
    speaker.say(speaker.any(input.durationMs < LONG_VOICE_MS ? short : long));
    return { state };
  }
  const chat = book && chatInLanguage(book, state, heard, speaker);
  if (chat) return chat;
  // The length check matters because `every` is true of an empty list: without it, input with
  // nothing heard would count as repetition.
  if (heard.length > 0 && heard.every(({ meaning }) => meaning === 'saidBefore')) {
    speaker.say(speaker.any(speaker.care.saidBefore));
    return { state };
  }
  const { lines, isAfterAbsence } =
    input.kind === 'lines' ? input : { lines: [], isAfterAbsence: false };
  switch (script.type) {
    case 'role_play':
      return answerAsCompanion(script, state, heard, isAfterAbsence, speaker);
    case 'story':
      return answerAsStory(script, state, heard, speaker);
    case 'challenger':
      return answerAsChallenger(script, state, heard, lines, speaker);
  }
}

export function messagesOf(script: Script, lines: readonly Line[], names: Names): Message[] {
  return lines.map((line) => {
    const message = typeof line === 'string' ? { content: line } : line;
    // A message that names no sender counts as the bot's.
    const isProse = script.type === 'story' && (message.sender_type ?? 'bot') === 'bot';
    // The order of the spreads decides: a modality set on the message replaces the markdown
    // default, while the content with names filled in replaces the raw one. Header and toast take
    // the names unescaped, even in a story.
    return {
      ...(isProse && message.content && { modality: 'markdown' }),
      ...message,
      content: withNames(message.content ?? '', isProse ? asPlainText(names) : names),
      ...(message.header && { header: withNames(message.header, names) }),
      ...(message.toast && {
        toast: { ...message.toast, text: withNames(message.toast.text, names) },
      }),
    };
  });
}

/** People choose their names, and those of their stories: in markdown, they stay as written. */
const asPlainText = ({ name, bot }: Names): Names => ({ name: escaped(name), bot: escaped(bot) });
/**
 * "Sam_*" becomes "Sam\_\*".
 */
const escaped = (text: string) => text.replace(/[\\`*_~[\]<>]/g, '\\$&');

/**
 * One pass with a function as replacement: a name that itself contains "{bot}" or "$&" is put in
 * literally. Other words in braces stay as they are.
 */
export const withNames = (text: string, names: Names) =>
  text.replace(/\{(name|bot)\}/g, (_, which: keyof Names) => names[which]);
