/* What everybody asks a character sooner or later. */
import type { EverydayQuestion } from '../../content/scripts/format/script';
import { wordsOf } from './words';

/** The first that fits. They see the line in lower case, without punctuation. */
const ASKED: readonly (readonly [EverydayQuestion, RegExp])[] = [
  [
    'isReal',
    /\bare you (really |actually |even |just |like )*(an? )?(real|human|person|ai|bot|robot|fake|alive|machine|chatbot|made up|fictional|program|computer)\b/,
  ],
  [
    'isReal',
    /\b(am i (talking|chatting|speaking) (to|with)|is this) (an? |even |really )*(real|human|person|ai|bot|robot|machine|computer)\b|\bdo you (really |even )?exist\b|\bwho (made|created|built|wrote|invented) you\b/,
  ],
  [
    'whoAreYou',
    /\bwho are you\b|\bwhat are you called\b|\b(whats|what is) your name\b|\babout (yourself|you)$|\bintroduce yourself\b/,
  ],
  ['age', /\bhow old are you\b|\byour age\b|\bwhen (is|s) your birthday\b/],
  [
    'home',
    /\bwhere are you( from| now| right now| at| living| based)?$|\bwhere do you (live|stay|come from)\b|^where you from$/,
  ],
  [
    'work',
    /\bwhat do you do( for (a living|work|money|fun)| all day| every day)?$|\byour hobbies\b|\b(whats|what is) your (job|work|profession)\b|\bdo you (work|have a job)\b|\bwhere do you work\b/,
  ],
  [
    'family',
    /\b(do you have|have you( got)?|tell me about|how is|hows|who is in|what about) (any |an? |your |the )?(big |little |older |younger |best )?(family|brothers?|sisters?|siblings?|parents|mother|mum|mom|father|dad|kids|children|wife|husband|girlfriend|boyfriend|friends?)\b|\bare you (single|married)\b/,
  ],
  ['lonely', /\b(are|r|do|dont|arent) you (ever |get |feel |not |never |all )*(lonely|alone)\b/],
  [
    'love',
    /\b(do|dont|will|could|can|would) you (really |even |ever |also )*(love|like|miss|marry|date) me\b|\b(are you|you are) in love with me\b|\bwhat do you think (of|about) me\b|^(please )?marry me\b|\bbe my (girlfriend|boyfriend)\b/,
  ],
  [
    'hearOut',
    /\b(can|could|may) i (tell|ask|share|confess|talk)\b|\bi (want|need|wanted|have) to (tell|ask) you\b|\bi (want|need|would like) to talk\b|\bi have a (secret|confession)\b|^guess what$/,
  ],
  [
    'advice',
    /\b(what|how|which|who|when|where) (should|shall|do) i (do|say|wear|tell|choose|answer|write|ask|give|go|start|pick)\b|^(so |but |and |then )*should i\b|\bwhat (would|do) you (do|think|suggest|advise)$|\bwhat would you do\b/,
  ],
  [
    'puzzled',
    /\bwhat (do|did) you mean\b|\bwhat does that mean\b|\bi (dont|do not|didnt) (get|understand|follow)( it| that| you| this)?$|^(huh|what|wdym|im (lost|confused))$/,
  ],
  ['favourite', /\b(what|whats|which|who|whos|do you have|tell me)\b.*\bfavourite\b/],
  ['taste', /^(so |and |but |hey )*(do|dont) you (also |really |even )*(like|love|enjoy)\b/],
  [
    'help',
    /\b(can|could|will|would) you (please )?(help|advise|give me (some |an? )?(advice|tip))\b|\bi need (your |some )?(help|advice)\b|^(please )?help me\b/,
  ],
  [
    'joke',
    /\b(tell|know|say|have|got|another|give|crack|hear|want|any)\b.*\bjokes?\b|\bmake me laugh\b|\b(say|tell me) something funny\b/,
  ],
];

export function everydayQuestionIn(line: string): EverydayQuestion | null {
  const words = wordsOf(line).join(' ');
  return ASKED.find(([, pattern]) => pattern.test(words))?.[0] ?? null;
}
