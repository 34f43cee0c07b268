/* What kind of thing a question wants to know, whatever it is about. */
import { OPENERS } from './asks';
import { wordsOf } from './words';

export const FORMS = [
  'who',
  'name',
  'where',
  'when',
  'howLong',
  'howMany',
  'why',
  'how',
  'which',
  'what',
  'whether',
  'begs',
] as const;
export type Form = (typeof FORMS)[number];

/** Of two that begin at one word, the first: "kitne baje" comes before "kitne". */
const ASKED_IN_WORDS: readonly (readonly [Form, string])[] = [
  ['which', 'which|kaun ?s[aei]|kons[aei]|कौनसा'],
  ['when', 'when|whens|what time|kab|kitne baje|कब'],
  [
    'name',
    'whats (his|her|its|their|your|the \\w+|that \\w+) name|(what|which) name|names? of|(is|are|was|its|he|she|you|do you) (he |she |it |they |them )?(called|call (him|her|it|them|that))|naam kya|kya naam|नाम क्या|क्या नाम',
  ],
  [
    'howLong',
    'how (long|old|far|big|tall|high|deep|late|early|soon|heavy)|since when|(kitn[aei]|कितन[ाेी]) (der|saal|sal|din|door|dur|time|mahine|ghante|देर|साल|दिन|दूर)|kab se',
  ],
  ['howMany', 'how (many|much|often)|kitn[aei]|कितन[ाेी]'],
  ['who', 'who|whos|whose|whom|kaun|kon|kisne|kisk[aei]|kisko|कौन|किसने|किसक[ाेी]|किसको'],
  ['where', 'where|wheres|kahan?|kidhar|कहाँ|किधर'],
  ['why', 'why|how come|what for|kyu|kyun|kyon|क्यों|क्यूँ'],
  ['how', 'how|hows|kais[aei]|कैस[ाेी]'],
  ['what', 'what|whats'],
];
const WORDS = ASKED_IN_WORDS.map(([form, words]) => ({
  form,
  words: new RegExp(`(?:^| )(?:${words})(?= |$)`),
}));

const OPENING = new RegExp(`^((${OPENERS}) )+`);
/** "Tell me the joke", "Can I see it?" */
const BEGGING =
  /^(please )?((can|could|will|would) (you|u|i|we) (please )?(tell|sing|show|say|give|play|read|draw|recite|see|have|hear|try|get)\b|(tell|show) (me|us)\b|(sing|recite)\b|let me (see|hear|try)|i want to (see|hear)|give (me|us))|\b(sunao|sunaao|suna do|dikhao|dikha do|gao|ga do|batao|bata do)\b|सुनाओ|दिखाओ|बताओ/;
/** "Do you know where she is?" asks where. */
const YES_OR_NO =
  /^(is|are|am|was|were|do|does|did|can|could|will|would|should|have|has|had|kya|क्या)(?! ((you |u )?(know|remember|think|tell)|hua|hota|kar|kiya|karu|bol[aei]|kaha|hai|tha|chal|matlab|khaya|kha|plan)\b) /;

/** Null where a line neither asks nor begs for anything. */
export function formOf(line: string, isQuestion: boolean): Form | null {
  const words = wordsOf(line).join(' ').replace(OPENING, '');
  if (BEGGING.test(words)) return 'begs';
  if (!isQuestion) return null;
  if (/ (or(?! (not|what)\b)|ya|या) /.test(words)) return 'which';
  if (YES_OR_NO.test(words)) return 'whether';
  const places = WORDS.map(({ words: asked }) => words.search(asked)).map((at) =>
    at < 0 ? Infinity : at,
  );
  const first = Math.min(...places);
  if (first < Infinity) return WORDS[places.indexOf(first)]?.form ?? 'whether';
  return /(^| )(kya|क्या)( |$)/.test(words) ? 'what' : 'whether';
}
