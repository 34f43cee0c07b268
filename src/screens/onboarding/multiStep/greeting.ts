/** A greeting around the user's name, in words, so that it can wrap between them. */
export interface Greeting {
  head: string[];
  /** What follows the name without a gap, such as a comma. */
  mark: string;
  tail: string[];
}

const PLACEHOLDER = '{{username}}';

/** Reads the greeting up to a second placeholder; one without any puts the name at its end. */
export function splitGreeting(message: string): Greeting {
  const [head = '', rest = ''] = message.split(PLACEHOLDER);
  const [, mark = '', tail = rest] = rest.match(/^([^A-Za-z0-9_\s]*)(?=[\w\s]|$)\s*(\S.*|)$/) ?? [];
  return { head: wordsOf(head), mark, tail: wordsOf(tail) };
}

const wordsOf = (text: string) => text.split(/\s+/).filter(Boolean);
