import { wordsOf } from './words';

const MARK = /\?["”'*_\s]*$/;
/** "Haha wait" says nothing of what follows. */
export const OPENERS =
  'so|but|and|then|wait|hey|hi|ok|okay|well|lol|btw|yes|no|oh|ah|aww?|omg|wow|hm+|(?:ha)+h?|lma\\w*|arre|yaar|acha|accha|toh?|waise|bro|dude|mate';
const VERBS = 'is|are|am|was|were|do|does|did|can|could|will|would|should|have|has';
const SOMEBODY = 'i|you|we|he|she|it|they|there|that|this|the|your|my|any\\w*|some\\w*';
const CALLED_OUT = '(?! (baat|mast|yaar|bakwas|scene))';
/** Few questions on a phone have a mark. "What a day" and "when I was small" are none. */
const UNMARKED = new RegExp(
  [
    `^((${OPENERS}) )*(`,
    `whats|who|whos|where|wheres|why|which|kya${CALLED_OUT}|`,
    'kaun|kab|kaise|kahan|kyu|kyun|kitn[aei]|what(?! an? )|',
    'when (is|are|do|does|did|will|can|was|were|should)|',
    'how (is|are|do|does|did|can|would|will|was|were|come|about|to|much|many|old|long|far|big|high|deep|tall|often)|',
    `(${VERBS}) (${SOMEBODY})`,
    ')\\b',
  ].join(''),
);
/** "A parking meter why is he crying", and in Hindi the word that asks may stand anywhere. */
const AMID = new RegExp(
  [
    ` (why|what|where|who|how|when) (${VERBS}) (${SOMEBODY}) |`,
    ' (do|did|are|were|can|could|would) you \\w+ \\w+|',
    `(^| )(kya${CALLED_OUT}|kaun|kisne|kab|kahan?|kidhar|kyu|kyun|kyon|kaise|kitn[aei]|kauns[aei])( |$)`,
  ].join(''),
);

/** "I dont know what is the point" wants no answer. */
const AT_A_LOSS = /\b(dont know|no idea|not sure|pata nahi|samajh nahi|samajh me nahi)\b/;

export function asks(text: string): boolean {
  const words = wordsOf(text).join(' ');
  if (MARK.test(text) || UNMARKED.test(words)) return true;
  return AMID.test(words) && !AT_A_LOSS.test(words);
}
