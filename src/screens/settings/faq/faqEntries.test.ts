/*
 * Pins down when the built-in entries step in and how gaps in a list are filled.
 */
import { FALLBACK_FAQS, faqEntriesOf } from './faqEntries';

// The outer brackets hold the arguments, so the last case passes a bare object, not a list.
test.each([[undefined], [null], [0], ['soon'], [{ question: 'Why?' }]])(
  '%j brings the built-in entries',
  (faqs) => expect(faqEntriesOf(faqs)).toBe(FALLBACK_FAQS),
);

test('a list is shown as it is, with empty texts for what is missing', () => {
  expect(faqEntriesOf([])).toEqual([]);
  expect(faqEntriesOf([{ question: 'Why?', answer: {} }, null])).toEqual([
    { question: 'Why?', answer: '' },
    { question: '', answer: '' },
  ]);
});
