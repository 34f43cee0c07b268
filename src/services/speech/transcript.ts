import type { SpeechValue } from '@/platform/speech/recognition';

export function getEventText(value: SpeechValue): string {
  return typeof value === 'string' ? value : value.join(' ');
}

export function normalizeWhitespace(text: string): string {
  return text.trim().replace(/\s+/g, ' ');
}

/**
 * A recognizer may repeat, revise or continue what it has heard. What only repeats the transcript's
 * beginning never shortens it; anything else replaces it from the first word they share, or follows.
 */
export function mergeTranscript(transcript: string, partial: string): string {
  const known = normalizeWhitespace(transcript);
  const incoming = normalizeWhitespace(partial);
  if (!incoming || !known) return incoming || known;

  const knownLower = known.toLowerCase();
  const incomingLower = incoming.toLowerCase();
  if (incomingLower.startsWith(knownLower)) return incoming;
  if (knownLower.startsWith(incomingLower)) return known;

  const [firstWord = ''] = incomingLower.split(' ');
  const shared = knownLower.split(' ').indexOf(firstWord);
  return [...(shared < 0 ? [known] : known.split(' ').slice(0, shared)), incoming].join(' ');
}
