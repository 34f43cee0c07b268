/** Letters, flags and direction marks, and the marks of writing that only Arabic and Hebrew have. */
const STRONG =
  /[\p{L}\p{Regional_Indicator}\u200e\u200f\u05be\u05c0\u05c3\u05f3\u05f4\u061b-\u061f\u06d4]/u;

/** The blocks of the scripts that are written from right to left, and their mark. */
const FROM_THE_RIGHT =
  /[\u0590-\u08ff\u200f\ufb1d-\ufdff\ufe70-\ufeff\u{10800}-\u{10fff}\u{1e800}-\u{1efff}]/u;

/**
 * Where a text or paragraph begins, by the rule of browsers and phones: the first character that has
 * a direction decides. Digits, punctuation and emoji have none.
 */
export function beginsRightToLeft(text: string): boolean {
  return FROM_THE_RIGHT.test(STRONG.exec(text)?.[0] ?? '');
}
