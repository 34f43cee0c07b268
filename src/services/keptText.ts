import { keptWork } from './keptWork';

/** What stands half typed in a field, by the field's name and what it is about. */
const keptTexts = keptWork<{ text: string }>({
  kind: 'text',
  keptUntil: 'settled',
  read: ({ text }) => (typeof text === 'string' ? { text } : undefined),
});

/** Empty when nothing is kept. */
export const keptText = (subject: string): string => keptTexts.get(subject)?.text ?? '';

/** With every key; an empty text ends it. */
export function keepText(subject: string, text: string): void {
  if (text.trim()) keptTexts.keepSoon(subject, { text });
  else keptTexts.settle(subject);
}
