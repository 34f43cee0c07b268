import { type Telling, tellingsOf } from '../content/studioPhrases';
import type { StudioRules } from './prerequisite';
import type { Story } from './storyStore';

export interface IntroInput {
  opening: string;
  playGuide: string;
  shortDescription: string;
}

type Limits = StudioRules['limits'];
type Part = keyof Telling | 'premise';

const LINE = /\n+|[^\n]+/g;
const SENTENCE = /\n+|[^\n]*?[.!?।]+["*”')]*[ \t]*|[^\n]+/g;

/** How much of two sentences must be the same for one to be a version of the other. */
const ALIKE = 0.7;
const ALIKE_IN_TONE = 0.6;

/**
 * Writes one story's prompt or intro around what its author has given, another way at each attempt.
 * An earlier result comes back as the next input, often with some words changed, or about a story that
 * had another name. What is ours in it gives way to the new text, but for a tone that the author chose.
 */
export class Ghostwriter {
  private attempts = 0;
  /** Every sentence that it may have written so far. */
  private readonly phrases = new Map<string, { part: Part; words: Set<string> }>();

  constructor(private readonly limits: Limits) {}

  writePrompt(story: Story, input: string): string {
    const { role, direction, tone, premise } = this.nextTelling(story);
    const own = this.ownWords(input, SENTENCE);
    const hasOwnTone = piecesOf(own, SENTENCE).some((piece) => this.isAlike(piece, 'tone'));
    const after = hasOwnTone ? direction : `${direction}\n\n${tone}`;
    return wrapped(`${role} ${premise}`, own, after, '\n\n', this.limits.story_prompt.max);
  }

  writeIntro(story: Story, input: IntroInput) {
    const { scene, greeting, hook } = this.nextTelling(story);
    const { opening_message, short_description } = this.limits;
    const [firstOfGuide] = input.playGuide.match(/^[^.!?।\n]+[.!?।]?/) ?? [];
    const opening = this.ownWords(input.opening, LINE) || (firstOfGuide ? `*${firstOfGuide}*` : '');
    const description = this.ownWords(input.shortDescription, SENTENCE);
    const hasRoom = description.length > 0 && description.length < short_description.max;
    const sentence = hasRoom ? asSentence(description) : description;
    return {
      opening: wrapped(scene, opening, greeting, '\n\n', opening_message.max),
      shortDescription: wrapped('', sentence, hook, ' ', short_description.max),
    };
  }

  private nextTelling({ bot, description, language }: Story): Telling & { premise: string } {
    const premise = asSentence(description);
    const tellings = tellingsOf(language, { title: bot.name, description: premise });
    for (const telling of tellings) this.learn({ ...telling, premise });
    const telling = tellings[this.attempts % tellings.length] ?? tellings[0];
    this.attempts += 1;
    return { ...telling, premise };
  }

  private learn(parts: Record<Part, string>): void {
    for (const part of Object.keys(parts) as Part[]) {
      const pieces = part === 'scene' || part === 'greeting' ? LINE : SENTENCE;
      for (const piece of piecesOf(parts[part], pieces)) {
        if (piece.trim()) this.phrases.set(piece.trim(), { part, words: wordsOf(piece) });
      }
    }
  }

  private ownWords(input: string, pieces: RegExp): string {
    const isOurs = (piece: string) => {
      const isTone = this.isAlike(piece, 'tone');
      return this.phrases.has(piece.trim()) || (!isTone && this.isAlike(piece));
    };
    return piecesOf(input, pieces)
      .filter((piece) => !isOurs(piece))
      .join('')
      .replace(/\n{3,}/g, '\n\n')
      .trim();
  }

  private isAlike(piece: string, part?: Part): boolean {
    const words = wordsOf(piece);
    const least = part === 'tone' ? ALIKE_IN_TONE : ALIKE;
    // What is like the premise may well be the author's.
    const isMeant = (other: Part) => (part ? other === part : other !== 'premise');
    return [...this.phrases.values()].some(
      (phrase) => isMeant(phrase.part) && likeness(words, phrase.words) >= least,
    );
  }
}

const piecesOf = (text: string, pieces: RegExp): string[] => text.match(pieces) ?? [];

const wordsOf = (text: string) => new Set(text.toLowerCase().match(/[\p{L}\p{M}\p{N}]+/gu));

/** From 0 to 1, for no word and every word in common. */
function likeness(one: Set<string>, other: Set<string>): number {
  const common = [...one].filter((word) => other.has(word)).length;
  return common === 0 ? 0 : (2 * common) / (one.size + other.size);
}

const asSentence = (text: string) => (/[\p{L}\p{M}\p{N}]$/u.test(text) ? `${text}.` : text);

/** The author's words stay whole: what is put around them is left out until the text fits. */
function wrapped(before: string, own: string, after: string, gap: string, max: number): string {
  const texts = [
    [before, own, after],
    [before, own],
    [own, after],
  ].map((parts) => parts.filter(Boolean).join(gap));
  return texts.find((text) => text.length <= max) ?? own;
}
