/** A text of a server document without the blanks around it; absent when nothing is left. */
export function trimmedText(value: unknown): string | undefined {
  return (typeof value === 'string' && value.trim()) || undefined;
}

export function recordsOf(value: unknown): Record<string, unknown>[] {
  if (!Array.isArray(value)) return [];
  return value.filter((entry) => typeof entry === 'object' && entry !== null);
}
