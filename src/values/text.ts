/** For words of the server that begin a line. Leaves the rest of the text as it is. */
export function capitalizeFirstLetter(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

/** Screens draw what comes from outside as it is, so nothing else may pass for a text. */
export function optionalText(value: unknown): string | undefined {
  return typeof value === 'string' ? value : undefined;
}

/** Empty for whatever is no text. */
export function trimmedText(value: unknown): string {
  return optionalText(value)?.trim() ?? '';
}

/** At most so many UTF-16 units, and never half of a character that takes two. */
export function cutToLength(text: string, maxLength: number): string {
  if (text.length <= maxLength) return text;
  return text.slice(0, maxLength).replace(/[\uD800-\uDBFF]$/, '');
}
