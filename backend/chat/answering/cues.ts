import { EVERY_KIND } from '../../content/scripts/everyKind';
import type { Say } from '../../content/scripts/format/lines';
import type { Effects } from './state';

/** Typed as a line, these steer any character into a state that is otherwise rare. */
const CUES = {
  '/help': 'this list',
  '/kinds': 'every kind of message',
  '/frames': 'five messages in frames of 2, 2 and 1, with a toast',
  '/fail': 'a failed answer',
  '/401': 'a refused token, once',
  '/silent': 'an answer without messages',
  '/later': 'an unasked message in a few seconds',
  '/rate': 'the episode rating',
};

export type Cue = keyof typeof CUES;

/** What follows a cue on its line is a remark that tells the line from others. */
export function cueIn(lines: readonly string[]): Cue | undefined {
  return lines
    .map((line) => line.trim().toLowerCase().split(' ', 1).join())
    .find((word): word is Cue => Object.hasOwn(CUES, word));
}

const HELP = Object.entries(CUES).map(([cue, shows]) => `- **${cue}**: ${shows}`);

/** The chat's state stays as it is. "/fail" and the first "/401" end before anything is said. */
export const CUE_ANSWERS: Record<Cue, Effects & { say: Say }> = {
  '/help': {
    say: { modality: 'markdown', content: ['Send one of these:', '', ...HELP].join('\n') },
  },
  '/kinds': { say: EVERY_KIND, frameSizes: [EVERY_KIND.length] },
  '/frames': {
    say: [
      {
        content: 'One of five.',
        toast: { text: 'All five are here', text_color: '#E9FFF6', bg_color: '#03683D' },
      },
      'Two of five.',
      'Three of five.',
      'Four of five.',
      'Five of five.',
    ],
    frameSizes: [2, 2, 1],
  },
  '/fail': { say: [] },
  '/401': { say: 'Your line came a second time, with a new token.' },
  '/silent': { say: [] },
  '/later': { say: 'I will write again in a moment.', writesLater: true },
  '/rate': { say: 'Tell me how you like it so far.', asksForRating: true },
};
