/* What users say when they have had enough, or want too much. */
import type { SmallTalk } from '../../content/scripts/format/script';
import { wordsOf } from './words';

type Complaint = Extract<SmallTalk, 'insulted' | 'bored' | 'stop' | 'tooFar'>;

const THIS = '(?:this|that|it|its|thats|your|you|youre|u|such|so|what)';
const VERY =
  '(?:(?:are|is|was|so|such|really|just|too|very|getting|being|kinda|kind of|a|an|the|bit|little|fucking|bloody|most|absolutely|totally|all|talk) )*';
const INSULT =
  '(?:stupid|dumb|dumbo|idiot|idiotic|moron|fool|foolish|fat|useless|worthless|annoying|irritating|ugly|lame|trash|garbage|rubbish|crap|shit|pathetic|terrible|awful|horrible|disgusting|creep|creepy|weird|weirdo|cringe|loser|liar|thief|cheat|cheater|scammer|cheating|rude|bitch|asshole|bastard|bad at|not funny|not that funny|not smart|the worst)';
const DULL = '(?:boring|dull|pointless|tedious|waste of time|no fun|not fun|not interesting)';

/** The first that fits. They see the line in lower case, without punctuation. */
const COMPLAINTS: readonly (readonly [Complaint, RegExp])[] = [
  [
    'tooFar',
    /\b(nudes?|naked(?! eye)|sexting|(?<!same )sex(?! education)|horny|blow ?job|boobs?|tits|dick|pussy|turn me on|netflix and chill|take off your (clothes|dress|shirt|top))\b/,
  ],
  [
    'stop',
    /^((please|ok|okay|just|now|no) )*(stop|stop (it|this|that|now|talking|writing|texting|messaging|please)( to)?( me)?|enough|thats enough|shut up|shut it|stfu|(be )?quiet|leave me( alone)?|go away|get lost|let me go|i (dont|do not) (want to|feel like) (talk|talking|play|playing|chat|chatting)( anymore| any more| now| to you)*)( (please|now|already|idiot|you))*$/,
  ],
  [
    'bored',
    new RegExp(
      `^${VERY}${DULL}$|^${VERY}bored$|\\b(?:this|it|the story|this story|your story|this app|the app)(?: is|s)? ${VERY}(?:stupid|dumb|lame|trash|garbage|rubbish|crap|shit|cringe|terrible|awful|bad|sucks)$|\\b${THIS} (?:(?:story|tale|game|chat|talk|app|part|one) )?${VERY}${DULL}\\b|\\b(?:im|i am|am|feeling|getting|still|so) ${VERY}bored\\b`,
    ),
  ],
  [
    'bored',
    /\b(you (keep|kept|always|just) (on )?(repeat\w*|saying (that|this|it|the same))|repeating yourself|(already|just) (said|told|asked)( me)? (that|this|it|so)|(the )?same (thing|answer|line|reply|question|story) (again|every|over|all)|you (are not|arent|dont|didnt|never|did not) (even )?(listen(ing)?|answer(ed)?)|(not|isnt) (what i asked|an answer|my question)|answer (me|my question|the question)|you said that|taking forever|takes forever|taking so long|too long|hurry up|you are (so|too|very) slow|get to the point|(change|new|another|different) (the )?(topic|subject)|(talk about )?something else)\b/,
  ],
  [
    'insulted',
    new RegExp(
      `\\b(?:you|youre|your|u) ${VERY}${INSULT}\\b|^${VERY}(?:stupid|dumb|idiot|moron|useless|trash|garbage|pathetic|cringe|loser|liar|bitch|asshole|bastard)$|\\b(?:fuck|f|screw|damn) (?:you|off)\\b|\\bgo to hell\\b|\\byou suck\\b|\\b(?:whats|what is) the point of you\\b|\\b(?:you are|youre|your) (?:so |very |really |just |being )?mean$|\\bi (?:really )?(?:hate|dont like|do not like|cant stand) you\\b`,
    ),
  ],
];
/** "You are not stupid" and "You make me feel less stupid" are none. */
const NO_COMPLAINT =
  /\b(not|never|arent|isnt) (a |an |so |that |at all )?(stupid|dumb|ugly|weird|boring|useless|annoying|crazy|mad|an idiot)\b/;

export function complaintIn(line: string): Complaint | null {
  const words = wordsOf(line).join(' ');
  if (NO_COMPLAINT.test(words)) return null;
  return COMPLAINTS.find(([, pattern]) => pattern.test(words))?.[0] ?? null;
}
