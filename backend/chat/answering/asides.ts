/* What a reader writes to a story that is no move in it. */
import type { Aside, SmallTalk } from '../../content/scripts/format/script';
import { asksToGoOn, isOnlyGreeting, isQuestion, isRequest, smallTalkIn } from './listening';
import { lastingIn, statementIn } from './statements';
import { beginsWith, wordsOf } from './words';

const WHERE =
  /\bwhat (is|was|are) (going on|happening|all this)\b|\bwhats (going on|happening)\b|\bwhere (are|r|am|is) (we|u|you|i|this|here)\b(?! (going|headed|heading|off to))|\bwhere exactly\b|\b(what|which) (is this )?(place|city|town|planet|country)\b/;
const WHAT_NOW =
  /\b(what|which|how) (one )?(should|shall|can|could|must|do|would) (we|i|you) (do|choose|pick|say|suggest|try|advise|think|play)\b|\bwhat now\b|\b(my|the) (options|choices)\b|^(please )?help( me| us)?$|\b(im|i am|we are|were) (lost|stuck|confused)\b|\b(dont|do not) (understand|get it|know what to do)\b|\bno idea\b|^i dont know( lol| haha)*$/;
const HOW_TO =
  /\bhow (does (this|it|the (game|story|chat)) work|do (i|you|we) (play|win|do this|use this|start))\b|\bwhat is this( app| game| story| about)?$|\bwhat (am i|are we) supposed to do\b|\bwhat are the rules\b|\b(restart|start (\w+ ){0,3}(again|over)|from the (beginning|start))\b/;
const WHO = /\bwho (are|r) (you|u)\b|\bwho(s| is) (this|there)\b|\bintroduce yourself\b/;
/** "My sister is Nisha", "I have an exam tomorrow", but not "I tell him that I am a doctor". */
function isLasting(line: string): boolean {
  const statement = statementIn(line);
  if (statement?.kind === 'is') return SAYS_WHO.test(line) && lastingIn(statement) !== null;
  return ['person', 'work', 'event'].includes(statement?.kind ?? '');
}
const SAYS_WHO = /^((hi|hey|hello|well|btw|and|so|ok|actually),? )*i('?m| am) /i;

/** "I'm 17", "Call me Sam": true of whoever holds the phone, and no way to go on. */
const OF_THE_READER =
  /^((hi|hey|hello|well|and|btw|ok) )*((im |i am )?(only |just )?\d\d( years?( old)?| yrs?( old)?| yo| y o| m| f)?|(im|i am|i live|i come) (in|from) (?!(the|a|an|my|your|another|this|here|there|love)\b)\w+|(im|i am) in (class|grade|std|year) \w+|my name is \w+|(you can |just )?call me \w+|i (just )?turned \d+( today)?|(im|i am) (just )?an? (girl|boy|guy|student)|i study .*|i have \d+ \w+|(im|i am) (safe|(at|with) my \w+)\b.*|(im|i am) (so |very )?(hungry|thirsty|sleepy|free|busy|home|(at|in) (home|school|work|college|uni|the office|bed|class|bio|maths?)|on (the|a|my) (bus|train|metro|way \w+)|(eating|having|watching|listening|doing) .*)|(i )?just (had|ate|woke up|got home|got back|finished) ?.*)( (btw|lol|haha|now))*$/;
const AFRAID =
  /\b(im|i am|i feel|i get) (so |really |very |too |a bit |a little )*(scared|afraid|frightened)\b/;

const EVERYDAY_LIFE =
  /\b(job|work|boss|fired|exams?|tests?|maths?|marks|grades?|school|college|class|homework|teacher|girlfriend|boyfriend|husband|wife|friends?|parents|mom|mum|mother|dad|father|sister|brother|broke up|break ?up|divorced?|likes me|loves me|no one|nobody|everyone|everybody|sleep|insomnia|nightmare|call(s|ed)? me|i feel|im (so )?(stupid|ugly|fat|a failure))\b/;

/** Nobody in the story says whether they are real, and sadness and fear are met as care meets sorrow. */
type Heard =
  | Aside
  | 'greeting'
  | 'hearOut'
  | 'isReal'
  | 'myName'
  | 'howTo'
  | 'sad'
  | 'afraid'
  | 'hurt'
  | 'sleepless'
  | 'stop';

const HEARD_AS: Readonly<Partial<Record<SmallTalk, Heard>>> = {
  goodbye: 'parting',
  isReal: 'isReal',
  isProgram: 'isReal',
  myName: 'myName',
  sad: 'sad',
  hurt: 'hurt',
  sleepless: 'sleepless',
  stop: 'stop',
  insulted: 'cross',
  bored: 'cross',
  tooFar: 'cross',
  home: 'where',
  help: 'whatNow',
  advice: 'whatNow',
  hearOut: 'hearOut',
  joke: 'other',
  howAreYou: 'howAreYou',
  love: 'fond',
  hug: 'fond',
  compliment: 'fond',
  whoAreYou: 'who',
  age: 'who',
  work: 'who',
  family: 'who',
  single: 'who',
};

/** The last of several lines counts: a greeting comes before what somebody wants to know. */
export const asideIn = (lines: readonly string[]): Heard | undefined =>
  lines.flatMap((line) => asideOf(line) ?? []).at(-1);

function asideOf(line: string): Heard | null {
  const words = wordsOf(line).join(' ');
  const smallTalk = smallTalkIn(line);
  if (AFRAID.test(words)) return 'afraid';
  const heard = smallTalk && HEARD_AS[smallTalk];
  // In a story, somebody lies to the reader on every other page.
  if (heard === 'hurt' && !EVERYDAY_LIFE.test(words)) return null;
  if (asksHowTo(line)) return 'howTo';
  if (WHERE.test(words)) return 'where';
  if (heard && heard !== 'whatNow') return heard;
  if (isOnlyGreeting(line)) return 'greeting';
  if (OF_THE_READER.test(words) || isLasting(line)) return 'told';
  if (WHO.test(words)) return 'who';
  if (WHAT_NOW.test(words) || heard) return 'whatNow';
  // "That makes no sense" complains, and "What?" asks.
  if (smallTalk === 'puzzled') return isQuestion(line) ? 'whatNow' : 'cross';
  return !asksToGoOn(line) && asksAnything(line) ? 'other' : null;
}

export const asksHowTo = (line: string) => HOW_TO.test(wordsOf(line).join(' '));

/** These are no way to go on, whatever words they share with one. */
export const isOutside = (heard?: Heard): boolean =>
  heard !== undefined &&
  [
    'isReal',
    'myName',
    'howTo',
    'hurt',
    'sleepless',
    'stop',
    'cross',
    'fond',
    'howAreYou',
    'told',
    'hearOut',
  ].includes(heard);

/** "I have a ladder?" */
const SUGGESTS =
  /^((but|so|and|then|ok|okay|um+|uh|er|well|hm+|lol|haha) )*(i|ill|we|lets|maybe|perhaps)\b/;
const asksAnything = (line: string) =>
  (isQuestion(line) && !SUGGESTS.test(wordsOf(line).join(' '))) ||
  (isRequest(line) && !beginsWith(line, ['say']));

const PROPOSAL =
  /^(but |so |and |then |ok |okay |hey )*((can|could|will|would|should|shall|may|might) (i|we|you)|(what|how) (if|about)|why (not|dont)|do we|is there|are there)\b/;

/** "Where does the map lead?" wants to know something. "Can we follow the map?" is a way to go. */
export const onlyAsks = (text: string): boolean =>
  isQuestion(text) && ![PROPOSAL, SUGGESTS].some((way) => way.test(wordsOf(text).join(' ')));
