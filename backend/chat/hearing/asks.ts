import { wordsOf } from './words';

const MARK = /\?["”'*_\s]*$/;
/** Few questions on a phone have a mark. "What a day" and "when I was small" are none. */
const UNMARKED = new RegExp(
  [
    '^((so|but|and|then|wait|hey|ok|okay|well|lol|btw|yes|no|hm+) )*(',
    'whats|who|whos|where|wheres|why|which|kya|kaun|kab|kaise|kahan|kyu|kyun|kitn[aei]|what(?! an? )|',
    'when (is|are|do|does|did|will|can|was|were|should)|',
    'how (is|are|do|does|did|can|would|will|was|were|come|about|to|much|many|old|long|far|big|high|deep|tall|often)|',
    '(is|are|am|was|were|do|does|did|can|could|will|would|should|have|has) ',
    '(i|you|we|he|she|it|they|there|that|this|the|your|my|any\\w*|some\\w*)',
    ')\\b',
  ].join(''),
);

export const asks = (text: string) => MARK.test(text) || UNMARKED.test(wordsOf(text).join(' '));
