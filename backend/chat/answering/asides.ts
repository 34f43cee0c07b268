/* What a reader writes to a story that is no move in it. */
import type { Aside } from '../../content/scripts/format/script';
import { asksToGoOn, isOnlyGreeting, isQuestion, isRequest, smallTalkIn } from './listening';
import { wordsOf } from './words';

const WHERE =
  /\bwhere (are|r|am|is) (we|u|you|i|this|here)\b|\bwhere exactly\b|\b(what|which) (is this )?(place|city|town|planet|country)\b/;
const WHAT_NOW =
  /\b(what|which|how) (one )?(should|shall|can|could|must|do|would) (we|i|you) (do|choose|pick|say|suggest|try|advise|think|play)\b|\bwhat now\b|\b(my|the) (options|choices)\b|^(please )?help( me| us)?$|\b(im|i am|we are|were) (lost|stuck|confused)\b|\b(dont|do not) (understand|get it|know what to do)\b|\bno idea\b/;
const WHO = /\bwho (are|r) (you|u)\b|\bwho(s| is) (this|there)\b|\bintroduce yourself\b/;
const AFRAID =
  /\b(im|i am|i feel|i get) (so |really |very |too |a bit |a little )*(scared|afraid|frightened)\b/;
const ABOUT_THE_OTHER = ['whoAreYou', 'age', 'work', 'family'];

/** Nobody in the story says whether they are real, and sadness and fear are met as care meets sorrow. */
type Heard = Aside | 'isReal' | 'sad';

/** The last of several lines counts: a greeting comes before what somebody wants to know. */
export const asideIn = (lines: readonly string[]): Heard | undefined =>
  lines.flatMap((line) => asideOf(line) ?? []).at(-1);

function asideOf(line: string): Heard | null {
  const words = wordsOf(line).join(' ');
  const smallTalk = smallTalkIn(line);
  if (smallTalk === 'goodbye') return 'parting';
  if (AFRAID.test(words)) return 'sad';
  if (smallTalk === 'isReal' || smallTalk === 'sad') return smallTalk;
  if (WHERE.test(words) || smallTalk === 'home') return 'where';
  const isIntroduction = isOnlyGreeting(line) || ABOUT_THE_OTHER.includes(smallTalk ?? '');
  if (isIntroduction || WHO.test(words)) return 'who';
  if (WHAT_NOW.test(words) || smallTalk === 'help') return 'whatNow';
  return !asksToGoOn(line) && asksAnything(line) ? 'other' : null;
}

const asksAnything = (line: string) => isQuestion(line) || isRequest(line);

const PROPOSAL =
  /^(but |so |and |then |ok |okay |hey )*((can|could|will|would|should|shall|may|might) (i|we|you)|(what|how) (if|about)|why (not|dont)|do we|is there|are there)\b/;

/** "Where does the map lead?" wants to know something. "Can we follow the map?" is a way to go. */
export const onlyAsks = (text: string): boolean =>
  isQuestion(text) && !PROPOSAL.test(wordsOf(text).join(' '));
