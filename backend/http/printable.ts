/** All that a terminal obeys instead of showing, but for the line breaks of a stack. */
const OBEYED = /(?!\n {4}at )[\p{Cc}\p{Cf}\p{Zl}\p{Zp}]/gu;

/** For the log: what strangers send can neither steer the terminal nor begin a line of its own. */
export function printable(text: string): string {
  return text.replace(OBEYED, (character) => {
    const code = character.codePointAt(0) ?? 0;
    return character === '\n' ? '\\n' : `\\u{${code.toString(16)}}`;
  });
}
