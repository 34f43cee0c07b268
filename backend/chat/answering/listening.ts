/* What a companion can make out in a line, whoever it is. */
import type { SmallTalk } from '../../content/scripts/format/script';
import { complaintIn } from './complaints';
import { everydayQuestionIn } from './everydayQuestions';
import { isHurt, isLow, isSleepless } from './troubles';
import { beginsWith, mentions, wordsOf } from './words';

const list = (phrases: string) => phrases.split(/,\s+/);

const GLAD = list(`happy, excited, thrilled, delighted, great day, good day, wonderful day,
  best day, good news, feel great, feeling great, feel good, feeling good, feel better, im great,
  i am great, merry christmas, eid mubarak, said yes, likes me back, i passed, i won, got the job, yay, its my birthday, my birthday today, birthday is today, my bday`);
const HOW_ARE_YOU = list(`how are you, about your day, how have you been, hows your day,
  how is your day, hows it going, how is it going, how are things, hows life, hows everything, are you there,
  are you alright, hope your ok, hope youre ok, hope you are ok, hope you are well, hope youre well, are you free, are you busy, are you awake, are you mad, how was your, did you sleep well, what did you do today, whats up, how do you feel, what are you doing,
  what are you up to, what about you, how about you, and you, whats new, are you ok, are you okay, are you happy, are you sad,
  are you tired, are you angry, are you good, you ok, you okay`);
const GOODBYE = list(`bye, goodbye, good night, goodnight, see you later, see you soon, see ya,
  see you tomorrow, gotta go, talk later, talk to you later, catch you later, take care, farewell, gn, brb, ttyl, good night night,
  going to bed, going to sleep, go to sleep, go to bed, i should sleep, i should go, i need to sleep,
  i have to sleep, i must go, i must sleep, going home, heading home, im off, same time tomorrow`);
const LEAVING =
  /\b(have|need|got) to go( to (bed|sleep|eat)|$| (?!(to|there|through|for|with|on|back|alone)\b)\w+)|\bi(m| am)? (go|going) now$|\b(im|i am) leaving( now)?$|^((ok|well|alright|lol) )*(see (you|ya)|later|laters|tc|cheerio|(good |nighty )*night|(i |ill )?(will )?be (right )?back)$/;
const PRAISE =
  list(`nice, kind, sweet, funny, lovely, beautiful, cute, clever, smart, good at, a good, so good, really good, too good, very good, brave, pretty, handsome, talented, helpful, hilarious, perfect, a genius, hero, a legend, amazing,
  wonderful, great, best, awesome, brilliant, charming, wise, adorable, cool, fun`);
const FONDNESS = list(
  'i like you, i love you, like talking to you, love talking to you, proud of you, made my day, made me smile, made me laugh',
);
const SORRY = list('sorry, im sorry, i am sorry, so sorry, my bad, i apologi*, forgive me');
const GREETING = list(
  'hi, hii, hello, hey, heya, yo, hiya, evening, good afternoon, namaste, good morning, good evening, morning, greetings, howdy, hola, im back, i am back, nice to meet you, good to meet you, pleased to meet you',
);

/** Of a line that holds nothing else. */
const FACES: readonly (readonly [SmallTalk, RegExp])[] = [
  ['compliment', /[\u2665\u2764\u{1F495}-\u{1F49F}\u{1F60D}\u{1F618}\u{1F970}\u{1F917}]/u],
  ['sad', /[\u{1F494}\u{1F622}\u{1F61E}\u{1F614}\u{1F97A}]/u],
];

export function smallTalkIn(line: string): SmallTalk | null {
  const words = wordsOf(line).join(' ');
  if (words === '') return FACES.findLast(([, faces]) => faces.test(line))?.[0] ?? null;
  if (isAboutMe(line) && !beginsWith(withoutOpener(line), ['do you think', 'am i', 'are you'])) {
    if (isHurt(line)) return 'hurt';
    if (isSleepless(line)) return 'sleepless';
  }
  if (isLow(line) && !isAboutTheOther(line)) return 'sad';
  const complaint = complaintIn(line);
  if (complaint) return complaint;
  // "Brb means be right back" explains it.
  const isLeaving =
    mentions(line, GOODBYE) &&
    !mentions(line, ['means', 'stands for', 'short for', 'to say goodbye', 'said goodbye']);
  if (isLeaving || LEAVING.test(words)) return 'goodbye';
  if (mentions(line, HOW_ARE_YOU) || /^(all|everything) (good|ok|okay|fine)\s*\?/i.test(line)) {
    return 'howAreYou';
  }
  const asked = everydayQuestionIn(line);
  if (asked) return asked;
  if (mentions(line, FONDNESS) || isPraise(line)) return 'compliment';
  if (isGlad(line) && !isAboutTheOther(line)) return 'happy';
  if (mentions(line, ['thanks', 'thank you'])) return 'thanks';
  if (beginsWith(withoutOpener(line), SORRY)) return 'sorry';
  return beginsWith(line, GREETING) || beginsWith(withoutOpener(line), GREETING)
    ? 'greeting'
    : null;
}

/** "Why does nobody like me?" is, and "Did you ever break up?" is not. */
const isAboutMe = (line: string) =>
  !isQuestion(line) || mentions(line, ['i', 'im', 'me', 'my', 'we', 'what if']);
/** "Are you lonely?" and "That is a sad tale" say nothing of the user's mood. */
const isAboutTheOther = (line: string) =>
  isQuestion(line) || beginsWith(line, list('you, youre, that, thats, he, she, they, what a'));

const isGlad = (line: string) =>
  mentions(line, GLAD) ||
  /\bi (just )?(turned|turn) \d+\b|^((its|my|a|today) )*(birthday|bday|anniversary|promotion|engagement|graduation)( today)?$/.test(
    wordsOf(line).join(' '),
  );

const isPraise = (line: string) =>
  LIKED_THAT.test(wordsOf(line).join(' ')) ||
  (!isQuestion(line) &&
    mentions(line, ['you are', 'youre', 'your', 'you look', 'you seem', 'you sound']) &&
    mentions(line, PRAISE) &&
    !mentions(line, ['not']));
const LIKED_THAT =
  /^((im crying|ok|okay|haha|hahaha|lol|wow|aw+|oh|omg|wah) )*((that|this|it|thats) ((is|was|so|really|very|actually|a) )*(funny|hilarious|nice|sweet|cute|lovely|beautiful|great|amazing|awesome|cool|fun|helpful|good one|good advice)|i (love|like) (that|this|it)|good one|nice (name|one|try|voice)|best (\w+ )?ever)( (lol|haha|yaar|bro|dude|im (dead|dying|crying|sobbing|screaming)|(im getting|i got|i have) (goosebumps|chills)))*$/;

const ASKING =
  list(`huh, any, got any, know any, since when, for how long, guess how, guess who, im curious, favourite, what, whats, why, how, who, where, when, which, do you, are you, can you,
  did you, have you, will you, would you, is it,
  could you, can i, should i, does, is there, are there, dont you, arent you, am i, are we, can we,
  should we, do we, did i, do i, were you, has, is that, is this, is your, is my, is the, is he, is she,
  are they, do they, whose`);

/** "Is Leela nice" asks something, and "Can do" does not. */
const TURNED_ROUND =
  /^(is|are|was|were|does|did|can|could|will|would|shall|should|has) (?!(do|be|not|love|like|have|go|never|try|only|always)\b)\w+/;

/** "Fine and you", "I'm Priya whats ur name" */
const ASKS_LAST = /\b((and|what about|how about|how are|who are) you|(whats|what is) your name)$/;

const IN_HINGLISH = /\b(kya|kyu+n?|kab|kaha+n?|kidhar|kaun|kais[aei]|kitn[aei])\b/;
/** "Tea or coffee", but not "two or three" */
const EITHER =
  /^(?!(one|two|three|four|five|\d+|yes|now|more|sooner|maybe) )\p{L}+ or (?!(so|not|something|whatever)$)\p{L}+$/u;

export const isQuestion = (line: string) =>
  line.trimEnd().endsWith('?') ||
  [IN_HINGLISH, EITHER].some((asked) => asked.test(wordsOf(line).join(' '))) ||
  ASKS_LAST.test(wordsOf(line).join(' ')) ||
  (!/[.!]\s*$/.test(line) &&
    (beginsWith(withoutOpener(line), ASKING) ||
      TURNED_ROUND.test(wordsOf(withoutOpener(line)).join(' '))));

/** "OK, so tell me" and "tell me" ask the same. */
const withoutOpener = (line: string) =>
  line.replace(
    /^\s*((ok|okay|so|and|but|well|now|then|hi+|hello|hey+|yes+|yeah|oh|omg|wow|aw+|nah|also|hm+|u[hm]+|btw|alright|fine|haha|lol|wait|bhai|yaar|bro|dude|arre|beta)\b[\s,.!]*)+/i,
    '',
  );

const UNDECIDED = list('no idea, not sure, i dont know, i do not know, no clue');
const NO = list(`no, nope, nah, never, not, of course not, absolutely not, definitely not, i dont,
  i do not, i havent, i have not, i have never, i wouldnt, i would not, rather not, id rather not`);
const YES =
  list(`yes, yeah, ya, yep, yup, sure, ok, okay, of course, absolutely, definitely, please do,
  gladly, always, why not, all right, alright, aye, haan, id love to, i would love to, lets`);

export function yesOrNo(line: string): 'yes' | 'no' | null {
  if (beginsWith(line, UNDECIDED)) return null;
  if (beginsWith(line, NO)) return 'no';
  return beginsWith(line, YES) ? 'yes' : null;
}

const FEWEST_WORDS_TOLD = 4;
/** "I think so, too" tells nothing, nor does "Omg yes lets look, I'm dying to know". */
const OPINION =
  /^((ok|yes|so|and) )*(read|show|tell|give|take|bring|ask|come|look|scream|try|open|play)\b|^((well|yes|no|ok|maybe|and|but) )*(i|id|ill) (think|guess|would|wouldnt|believe|hope|suppose|will|can|could|agree|should|do|did|dont|want|wont|mean|see|know)\b|\b(like|love|hate) (it|this|that)\b|^((omg|ok|yes|yeah|wow|aw|haha|lol|and|so|oh) )*(lets|this is|thats|that is|that was|its so)\b|\b(ill|im|id|i (will|would|could|am)) ((literally|actually|so|just|going to) )*(die|dying|dead|scream|screaming|kill)\b/;
export const tellsOfThemselves = (line: string): boolean =>
  wordsOf(line).length >= FEWEST_WORDS_TOLD &&
  mentions(line, ['i', 'im', 'ive', 'my', 'me', 'we']) &&
  !OPINION.test(wordsOf(line).join(' '));

const GO_ON =
  list(`go on, tell me more, and then, then what, what happened, what happens, what next,
  continue, how it goes on, the rest of it, keep going, carry on, tell me a story, tell me something,
  say something, talk to me, lets talk, surprise me, entertain me`);
const MEMORY = list(`what do i like, what i like, do you remember, remember me, know about me,
  what is my, whats my, what was my, who is my, whos my, who was my, when is my, whens my,
  where do i work, what do i do`);

const NOD =
  /^(yes|yeah|ya|yep|no|nope|ok|okay|sure|right|true|cool|nice|wow|oh|ah|aw+|lol|(ha)+|hm+|m+|g|neither|bet|deal|kinda|sorta|obviously|duh|ugh|bilkul|pakka|arre|really|maybe|perhaps|please|great|exactly|thats|jk|good|idea|fine|fair|omg|wait|ez|easy|gg|yup|nah|same|bruh|bro|dude|yaar|bhai|damn|ouch|oops|wtf|ikr|ty|enough|interesting|lovely|sounds|back|why|and|so|i|dont|know|um+|uh|er+|eh|meh|whatever|nvm|nevermind|never|mind|k+|mhm|alright|got|it)$/;
const MOST_NODS = 3;

const ALSO_NODS =
  /\b(i see|i dont know|(not|nothing) much|nothing|me too|same here|no way|one sec|hold on|say less|not really)\b/;

/** "ok", "haha", an emoji: the user is listening, and has said nothing to react to. */
export function isNod(line: string): boolean {
  const words = wordsOf(wordsOf(line).join(' ').replace(ALSO_NODS, 'ok'));
  return words.length <= MOST_NODS && words.every((word) => NOD.test(word));
}

/** "Omg eleven years?? Thats awful" */
export const isExclaimed = (line: string) =>
  /^(omg|oh my god|oh no|wow|wo+ah|whoa|aw+|damn|lol|haha\w*|noo|poor)\b|^(thats|that is|this is|how) ((so|really|very) )*\w+$/.test(
    wordsOf(line).join(' '),
  );

export const isRequest = (line: string) =>
  beginsWith(withoutOpener(line), list('tell me, show me, give me, say'));
/** "Sing for me": in a story, such a line is a way to go on. */
export const isFavour = (line: string) =>
  beginsWith(
    withoutOpener(line),
    list(`sing, teach me, make me, paint me, draw me, read me, write me, take me, send me, turn me,
      do a, do some, cast, let me, please, i want, i would like, id like`),
  );
/** "Sing me something" */
export const isErrand = (line: string) =>
  beginsWith(
    withoutOpener(line),
    list(
      'sing me, sing for, write me, draw me, read me, rap for, roast me, teach me, send me, play me',
    ),
  );
export const isOnlyGreeting = (line: string) =>
  smallTalkIn(line) === 'greeting' &&
  (wordsOf(line).length <= 2 || /\bto meet you( too)?$/.test(wordsOf(line).join(' ')));
/** "You are so funny" asks for no joke. */
export const isOnlyPraise = (line: string) => {
  const words = wordsOf(line).join(' ');
  return smallTalkIn(line) === 'compliment' && (LIKED_THAT.test(words) || YOU_ARE.test(words));
};
const YOU_ARE =
  /^((omg|haha|lol|aw+|wow) )*(you are|youre|your) ((so|very|really|such|the|a|too|just) )*\w+( (lol|haha))*$/;
/** "Thank you, master" says nothing of masters. */
export const isOnlyPolite = (line: string) =>
  ['thanks', 'sorry'].includes(smallTalkIn(line) ?? '') && wordsOf(line).length <= 5;
export const isOnwards = (line: string) => ONWARDS.test(wordsOf(line).join(' '));
export const asksToGoOn = (line: string) =>
  isOnwards(line) ||
  (mentions(line, GO_ON) && wordsOf(line).length <= 7 && !ASKS_AFTER.test(wordsOf(line).join(' ')));
/** "What happened to the princess?" */
const ASKS_AFTER = /\bhappen(s|ed) (to|with|between|in|at|when|if|on)\b/;
const ONWARDS =
  /^((ok|okay|and|yes|just) )*(next|whats next|more|skip|proceed|onwards|go|now|now what|what now|(im|i am) ready|ready|(lets )?(start|begin)|lets (play|go)|((can|could|shall) we|i( just)? want to) (just )?play)( one| part| please| ahead)*$/;
export const asksWhatIsRemembered = (line: string) => mentions(line, MEMORY);
