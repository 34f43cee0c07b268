import { isRecord } from '@/values/records';

/** A text of a server document without the blanks around it; absent when nothing is left. */
export function trimmedText(value: unknown): string | undefined {
  return (typeof value === 'string' && value.trim()) || undefined;
}

export function recordsOf(value: unknown): Readonly<Record<string, unknown>>[] {
  return Array.isArray(value) ? value.filter(isRecord) : [];
}
