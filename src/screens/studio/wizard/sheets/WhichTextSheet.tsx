/*
 * Asks the author which of two versions of a text to keep. The question lives in
 * `useTextQuestion`: the sheet shows while there is one, and each way out answers it, with
 * `'here'`, `'newest'`, or null when it is closed.
 */
import type { StudioDraftFields } from '@/services/studio/draftFields';
import { cutToLength } from '@/values/text';
import { useTextQuestion } from '../saving/textQuestion';
import { StudioConfirmSheet } from './StudioConfirmSheet';

const LONGEST_QUOTE = 120;

const LABELS: Record<keyof StudioDraftFields, string> = {
  name: 'Story name',
  description: 'Story description',
  language: 'Story language',
  targetGender: 'Target gender',
  banner: 'Cover image',
  prompt: 'Story prompt',
  openingMessage: 'Opening message',
  playGuide: 'Play guide',
  shortDescription: 'Short description',
  genre: 'Genre',
  visibility: 'Visibility',
};

/** The author has changed the same text in two places. */
export function WhichTextSheet() {
  const question = useTextQuestion((state) => state.question);
  // Empty while nothing is asked, as the sheet is rendered even then. A value that is no text
  // gives its label alone.
  const quotes = Object.entries(question?.newest ?? {}).map(([field, value]) => {
    const label = LABELS[field as keyof StudioDraftFields];
    return typeof value === 'string' ? `${label}: “${quoted(value)}”` : label;
  });

  return (
    <StudioConfirmSheet
      visible={question !== null}
      onClose={() => question?.answer(null)}
      title="Keep which text?"
      body={`You've changed this in another tab or on another device, too:\n\n${quotes.join('\n')}`}
      primary={{ label: 'Keep what is written here', onPress: () => question?.answer('here') }}
      secondary={{ label: 'Take the newer text', onPress: () => question?.answer('newest') }}
    />
  );
}

/**
 * The cut text differs from the whole only when something was cut off, and only then gets the
 * ellipsis.
 */
function quoted(text: string): string {
  const start = cutToLength(text, LONGEST_QUOTE);
  return start === text ? text : `${start}…`;
}
