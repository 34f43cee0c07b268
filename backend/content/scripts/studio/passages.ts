/** Shorter than this, a passage tells nothing: "Rain." */
const TELLING_LENGTH = 40;

/** A text in sentences, the short ones with what follows, and what is said with whoever says it. */
export function passagesOf(text: string): string[] {
  const passages: string[] = [];
  for (const part of text.match(/[^.!?…।\n]+[.!?…।]*["”’*)]*/g) ?? []) {
    const before = passages.at(-1) ?? '';
    const isInside = (before.match(/["“”]/g)?.length ?? 0) % 2 === 1;
    const goesOn = isInside || before.length < TELLING_LENGTH || /^ \p{Ll}/u.test(part);
    if (goesOn) passages.pop();
    passages.push(`${goesOn ? before : ''} ${part.trim()}`.trim());
  }
  return passages.filter((passage) => /\p{L}/u.test(passage));
}
