/* Writes a story's prompt and intro around what its author has given, another way at each attempt. */
import { type Telling, tellingsOf } from '../content/studioPhrases';
import type { StudioRules } from './prerequisite';
import type { Story } from './storyStore';

export interface IntroInput {
  opening: string;
  playGuide: string;
  shortDescription: string;
}

type Limits = StudioRules['limits'];

export function writePrompt(story: Story, input: string, attempt: number, limits: Limits): string {
  const { telling, ownWords } = prepare(story, attempt);
  const { max } = limits.story_prompt;
  return wrapped(telling.role, ownWords(input), telling.direction, '\n\n', max);
}

export function writeIntro(story: Story, input: IntroInput, attempt: number, limits: Limits) {
  const { telling, ownWords } = prepare(story, attempt);
  const [firstOfGuide] = input.playGuide.match(/^[^.!?।\n]+[.!?।]?/) ?? [];
  const opening = ownWords(input.opening) || (firstOfGuide ? `*${firstOfGuide}*` : '');
  const { opening_message, short_description } = limits;
  const description = ownWords(input.shortDescription);
  const hasRoom = description.length > 0 && description.length < short_description.max;
  const sentence = hasRoom ? asSentence(description) : description;
  return {
    opening: wrapped(telling.scene, opening, telling.greeting, '\n\n', opening_message.max),
    shortDescription: wrapped('', sentence, telling.hook, ' ', short_description.max),
  };
}

function prepare({ bot, description, language }: Story, attempt: number) {
  const tellings = tellingsOf(language, { title: bot.name, description: asSentence(description) });
  const telling: Telling = tellings[attempt % tellings.length] ?? tellings[0];

  /** An earlier result comes back as the next input, and must not be wrapped a second time. */
  const ownWords = (input: string) =>
    tellings
      .flatMap<string>(Object.values)
      .reduce((rest, phrase) => rest.replaceAll(phrase, ''), input)
      .trim();

  return { telling, ownWords };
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
