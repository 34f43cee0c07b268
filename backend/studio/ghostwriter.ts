/* Writes a story's prompt and intro around what its author has given, another way at each attempt. */
import { type Telling, tellingsOf } from '../content/studioPhrases';
import type { Story } from './storyStore';

export interface IntroInput {
  opening: string;
  playGuide: string;
  shortDescription: string;
}

export function writePrompt(story: Story, input: string, attempt: number): string {
  const { telling, ownWords } = prepare(story, attempt);
  return joined([telling.role, ownWords(input), telling.direction], '\n\n');
}

export function writeIntro(story: Story, input: IntroInput, attempt: number) {
  const { telling, ownWords } = prepare(story, attempt);
  const [firstOfGuide] = input.playGuide.match(/^[^.!?।\n]+[.!?।]?/) ?? [];
  const opening = ownWords(input.opening) || (firstOfGuide ? `*${firstOfGuide}*` : '');
  return {
    opening: joined([telling.scene, opening, telling.greeting], '\n\n'),
    shortDescription: joined([asSentence(ownWords(input.shortDescription)), telling.hook], ' '),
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

const joined = (parts: string[], gap: string) => parts.filter(Boolean).join(gap);
