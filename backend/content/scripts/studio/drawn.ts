import { createHash } from 'node:crypto';
import type { Drawn } from '../format/script';
import { friendIn, type Written } from './authorsWords';
import type { Plot } from './plot';
import { clues } from './plots/clues';
import { comic } from './plots/comic';
import { danger } from './plots/danger';
import { gentle } from './plots/gentle';
import { quest } from './plots/quest';
import { tender } from './plots/tender';

const PLOTS = { gentle, tender, comic, quest, clues, danger };
type PlotName = keyof typeof PLOTS;

const SCENES = 5;

/** No other genre has a plot of its own: it takes a quest, in which nobody comes to harm. */
const OF_GENRE: Readonly<Partial<Record<string, PlotName>>> = {
  Action: 'danger',
  Caring: 'gentle',
  Comedy: 'comic',
  Crime: 'clues',
  Drama: 'tender',
  Mystery: 'clues',
  Romance: 'tender',
  'Sci-fi': 'danger',
};

/** What a draft is likely to become while its genre is still missing, so that its trial fits. */
const LIKELY: readonly (readonly [words: RegExp, plot: PlotName])[] = [
  [/\b(?:detective|murder\w*|suspects?|clues?)\b/i, 'clues'],
  [/\b(?:romance|romantic|in love|love story|lovers?|crush|flirt\w*|pyaar|family)\b/i, 'tender'],
  [/\b(?:comfort\w*|calm|cosy|cozy|soothing)\b/i, 'gentle'],
  [/\b(?:thriller|survival|survive|zombies?|gang|bomb|spy)\b/i, 'danger'],
];

/** Where authors say more of the tone than a genre does. The last that applies counts. */
const TONES: readonly (readonly [words: RegExp, instead: readonly PlotName[], plot: PlotName])[] = [
  [
    /\b(?:horror|haunted|terrifying|frightening|scary|creepy|bhoot\w*)\b/i,
    ['quest', 'clues'],
    'danger',
  ],
  [/\b(?:funny|comedy|silly|hilarious)\b/i, ['quest', 'clues', 'danger'], 'comic'],
  [/\b(?:peaceful|gentle|cosy|cozy|soothing|wholesome|relaxing)\b/i, ['danger'], 'quest'],
  [
    /\b(?:bedtime|lullab(?:y|ies)|no (?:villains?|danger|violence)|for (?:\w+ )?(?:children|kids))\b/i,
    ['danger', 'quest', 'clues'],
    'gentle',
  ],
];

/** What is left to chance depends on the story: its author's trial is what readers will get. */
export function drawFor(written: Written): Drawn {
  const plot = plotFor(written);
  const friend = friendIn(written);
  return {
    plot,
    scenes: shuffled(Object.keys(scenesOf(plot)), written.id).slice(0, SCENES),
    ...(friend && { friend }),
    opening: written.opening,
    guide: written.playGuide ?? '',
  };
}

/** A later version may have other plots than the one in which a chat began. */
export const plotNamed = (name: string): Plot =>
  Object.hasOwn(PLOTS, name) ? PLOTS[name as PlotName] : quest;

function plotFor({ tags, name, tagline, description = '', prompt = '' }: Written): PlotName {
  const told = [name, tagline, description, prompt, ...tags].join('\n');
  const [ofGenre] = tags.flatMap((genre) => OF_GENRE[genre] ?? []);
  const likely = tags.length === 0 && LIKELY.find(([words]) => words.test(told))?.[1];
  return TONES.reduce<PlotName>(
    (plot, [words, instead, other]) => (instead.includes(plot) && words.test(told) ? other : plot),
    ofGenre ?? (likely || 'quest'),
  );
}

const scenesOf = (plot: PlotName) => PLOTS[plot]({ friend: '', Friend: '', meeting: '' }).scenes;

function shuffled(all: readonly string[], seed: number): string[] {
  const rankOf = (name: string) => createHash('sha1').update(`${name} ${seed}`).digest('hex');
  return [...all].sort((one, other) => (rankOf(one) < rankOf(other) ? -1 : 1));
}
