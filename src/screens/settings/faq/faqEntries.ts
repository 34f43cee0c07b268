/*
 * Makes question and answer texts out of a value of unknown shape. Anything but an array is
 * answered with the built-in list, while an array keeps its length and order.
 */
import { asRecord } from '@/values/records';
import { optionalText } from '@/values/text';

export interface FaqEntry {
  question: string;
  answer: string;
}

/** The server's list, even an empty one; the built-in entries for whatever is no list. */
export function faqEntriesOf(faqs: unknown): readonly FaqEntry[] {
  if (!Array.isArray(faqs)) return FALLBACK_FAQS;
  // `asRecord` has to come first, since null cannot be destructured. A null element still counts:
  // [null] gives one entry with two empty texts.
  return faqs.map(asRecord).map(({ question, answer }) => ({
    question: optionalText(question) ?? '',
    answer: optionalText(answer) ?? '',
  }));
}

/**
 * Callers get this very array, not a copy, so a change to it would show in every later answer.
 */
export const FALLBACK_FAQS: readonly FaqEntry[] = [
  {
    question: 'What is Mirelo?',
    answer: 'A place to chat with AI characters and to play stories that change with what you say.',
  },
  {
    question: 'How is it different from other AI chat apps?',
    answer:
      'You meet characters, not an assistant. Each has a voice and a world of its own, with stories to steer and challenges to win.',
  },
  {
    question: 'Can I choose the characters I talk to?',
    answer: 'Yes. Pick anyone from the home feed, and keep as many chats going as you like.',
  },
  {
    question: 'Is Mirelo safe and private?',
    answer:
      'Other users never see your chats. You can report a message at any time, and erase all your chats in the account settings.',
  },
  {
    question: 'Where does the name come from?',
    answer:
      'It plays on “mirror” and “hello”: a greeting from somebody who answers to your imagination.',
  },
];
