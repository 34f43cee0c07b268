type Name = string | null | undefined;

const FALLBACK_NAME = 'Mirelo User';

/** Blanks, controls, marks without a letter, and the fillers that count as letters or signs. */
const UNSEEN = /[\p{Z}\p{C}\p{M}\u115F\u1160\u2800\u3164\uFFA0]/gu;
const seenOf = (name: Name) => (name ?? '').replace(UNSEEN, '');

/** A lone "." is what the server is sent for a user without a name. */
export function hasDisplayName(name: Name): boolean {
  return !['', '.'].includes(seenOf(name));
}

/** What may be entered as a name: others have to read it. */
export const isReadableName = (name: Name): boolean => /[\p{L}\p{N}]/u.test(seenOf(name));

export function getDisplayName(name: Name): string {
  return name && hasDisplayName(name) ? name.trim() : FALLBACK_NAME;
}

export function getNameInitial(name: Name): string {
  const [initial = ''] = getDisplayName(name);
  return initial.toUpperCase();
}
