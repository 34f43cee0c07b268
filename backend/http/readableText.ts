/** Blanks, controls, marks without a letter, and the fillers that count as letters or signs. */
const UNSEEN = /[\p{Z}\p{C}\p{M}\u115F\u1160\u2800\u3164\uFFA0]/gu;

const seenOf = (text: string) => text.replace(UNSEEN, '');

/** Without the blanks around it. A text of invisible characters says nothing, and is empty. */
export const seenText = (text: string): string => (seenOf(text) === '' ? '' : text.trim());

/** A name has a letter or a digit. */
export const isReadable = (text: string): boolean => /[\p{L}\p{N}]/u.test(seenOf(text));
