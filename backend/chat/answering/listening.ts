/* What a companion can make out in a line, whoever it is. */
import type { SmallTalk } from '../../content/scripts/format/script';
import { everydayQuestionIn } from './everydayQuestions';
import { beginsWith, mentions, wordsOf } from './words';

const list = (phrases: string) => phrases.split(/,\s+/);

const GLAD = list(`happy, excited, thrilled, delighted, great day, good day, wonderful day,
  best day, good news, feel great, feeling great, feel good, feeling good, feel better, im great,
  i am great, i passed, i won, got the job, yay`);
const LOW = list(`sad, lonely, upset, unhappy, depressed, miserable, anxious, worried, stressed,
  exhausted, heartbroken, crying, cried, bad day, rough day, hard day, awful day, terrible day,
  feel down, feeling down, feel low, feeling low, feel bad, feel awful, feel terrible, i failed,
  im tired, i am tired, so tired, nervous, not ok, not okay, not well, not happy, not fine, not so good`);
const HURT = list(`a fight with my, fought with my, an argument with my, ignored me, ignores me,
  ignoring me, broke up, dumped me, hates me, shouted at me, yelled at me, laughed at me, bullied,
  i miss my, i miss her, i miss him, nobody likes me`);
const NOT_LOW = list('not sad, not lonely, not upset, not worried, not tired, never sad');
const HOW_ARE_YOU = list(`how are you, how have you been, how was your day, hows your day,
  how is your day, hows it going, how is it going, whats up, how do you feel, what are you doing,
  what are you up to, what about you, how about you, and you, whats new, are you ok, are you okay`);
const GOODBYE = list(`bye, goodbye, good night, goodnight, see you later, see you soon, see ya,
  see you tomorrow, gotta go, talk later, farewell, gn, brb, ttyl,
  going to bed, going to sleep, go to sleep, go to bed`);
const LEAVING = /\b(have|need|got) to go( now| to bed| to sleep)?$/;
const PRAISE = list(`nice, kind, sweet, funny, lovely, beautiful, cute, clever, smart, amazing,
  wonderful, great, best, awesome, brilliant, charming, wise, adorable, cool`);
const FONDNESS = list('i like you, i love you, like talking to you, love talking to you');
const SORRY = list('sorry, im sorry, i am sorry, so sorry, my bad, i apologi*, forgive me');
const GREETING = list(
  'hi, hii, hello, hey, heya, namaste, good morning, good evening, greetings, im back, i am back',
);

export function smallTalkIn(line: string): SmallTalk | null {
  const words = wordsOf(line).join(' ');
  if (mentions(line, LOW) && !mentions(line, NOT_LOW) && !isAboutTheOther(line)) return 'sad';
  if (mentions(line, HURT) && !isQuestion(line)) return 'sad';
  if (mentions(line, GOODBYE) || LEAVING.test(words)) return 'goodbye';
  if (mentions(line, HOW_ARE_YOU)) return 'howAreYou';
  const asked = everydayQuestionIn(line);
  if (asked) return asked;
  if (mentions(line, FONDNESS) || isPraise(line)) return 'compliment';
  if (mentions(line, GLAD) && !isAboutTheOther(line)) return 'happy';
  if (mentions(line, ['thanks', 'thank you'])) return 'thanks';
  if (beginsWith(line, SORRY)) return 'sorry';
  return beginsWith(line, GREETING) ? 'greeting' : null;
}

/** "Are you lonely?" and "That is a sad tale" say nothing of the user's mood. */
const isAboutTheOther = (line: string) =>
  isQuestion(line) || beginsWith(line, list('you, youre, that, thats, he, she, they, what a'));

const isPraise = (line: string) =>
  mentions(line, ['you are', 'youre', 'your']) &&
  mentions(line, PRAISE) &&
  !mentions(line, ['not']);

const ASKING = list(`what, whats, why, how, who, where, when, which, do you, are you, can you,
  did you, have you, will you, would you, is it,
  could you, can i, should i, does, is there, are there, dont you,
  arent you, am i`);

export const isQuestion = (line: string) =>
  line.trimEnd().endsWith('?') || (beginsWith(line, ASKING) && !/[.!]\s*$/.test(line));

const UNDECIDED = list('no idea, not sure, i dont know, i do not know, no clue');
const NO = list(`no, nope, nah, never, not, of course not, absolutely not, definitely not, i dont,
  i do not, i havent, i have not, i have never, i wouldnt, i would not, rather not, id rather not`);
const YES = list(`yes, yeah, yep, yup, sure, ok, okay, of course, absolutely, definitely, please do,
  gladly, always, why not, all right, alright, aye, haan, id love to, i would love to, lets`);

export function yesOrNo(line: string): 'yes' | 'no' | null {
  if (beginsWith(line, UNDECIDED)) return null;
  if (beginsWith(line, NO)) return 'no';
  return beginsWith(line, YES) ? 'yes' : null;
}

const GO_ON =
  list(`go on, tell me more, and then, then what, what happened, what happens, what next,
  continue, keep going, carry on, tell me a story, tell me something`);
const MEMORY = list(`what do i like, what i like, do you remember, remember me, know about me,
  what is my, whats my, who is my, whos my, when is my, whens my, where do i work, what do i do`);

const NOD =
  /^(yes|yeah|yep|no|nope|ok|okay|sure|right|true|cool|nice|wow|oh|ah|aw+|lol|(ha)+|hm+|mm+|really|isee|maybe|perhaps|please|great|exactly|thats|jk|good|idea|fine|fair|enough|interesting|lovely|sounds|back|why|and|so)$/;
const MOST_NODS = 3;

/** "ok", "haha", an emoji: the user is listening, and has said nothing to react to. */
export function isNod(line: string): boolean {
  const words = wordsOf(line.replace(/\bi see\b/i, 'isee'));
  return words.length <= MOST_NODS && words.every((word) => NOD.test(word));
}

export const isRequest = (line: string) => beginsWith(line, list('tell me, show me, give me, say'));
export const isOnlyGreeting = (line: string) =>
  smallTalkIn(line) === 'greeting' && wordsOf(line).length <= 2;
export const asksToGoOn = (line: string) => mentions(line, GO_ON) && wordsOf(line).length <= 6;
export const asksWhatIsRemembered = (line: string) => mentions(line, MEMORY);
