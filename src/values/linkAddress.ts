const ENDS_SENTENCE = /[.,;:!?'"*…]/;
const OPENINGS: Readonly<Record<string, string>> = { ')': '(', ']': '[', '}': '{', '>': '<' };

/**
 * Where a link in a text leads. It reads on to the next space, but the address has neither the end of
 * its sentence nor a bracket that was opened before it.
 */
export function linkAddress(url: string): string {
  let end = url.length;
  while (ENDS_SENTENCE.test(url.charAt(end - 1)) || closesEarlierBracket(url.slice(0, end))) {
    end -= 1;
  }
  return url.slice(0, end);
}

function closesEarlierBracket(url: string): boolean {
  const closing = url.charAt(url.length - 1);
  const opening = OPENINGS[closing];
  return opening !== undefined && countOf(closing, url) > countOf(opening, url);
}

const countOf = (character: string, text: string) => text.split(character).length - 1;
