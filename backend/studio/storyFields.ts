import { invalidParameter } from '../http/errors';
import { seenText } from '../http/readableText';
import type { StudioRules } from './prerequisite';

type LimitedField = keyof StudioRules['limits'];

const NAMES: Record<LimitedField, string> = {
  story_title: 'story name',
  story_description: 'story description',
  story_prompt: 'story prompt',
  opening_message: 'opening message',
  play_guide: 'play guide',
  short_description: 'short description',
};

/** The trimmed text. Only the play guide may be shorter than its limit says, or missing. */
export function readLimitedText(value: unknown, field: LimitedField, rules: StudioRules): string {
  const { min, max } = rules.limits[field];
  const least = field === 'play_guide' ? 0 : min;
  const given = value ?? '';
  const text = typeof given === 'string' ? seenText(given) : null;
  if (text === null || text.length < least || text.length > max) {
    throw invalidParameter(`The ${NAMES[field]} must have ${least} to ${max} characters.`);
  }
  return text;
}

/** `name` reads on from "one of the offered": "languages". */
export function readChoice(
  value: unknown,
  options: readonly { value: string }[],
  name: string,
): string {
  const chosen = options.find((option) => option.value === value);
  if (!chosen) throw invalidParameter(`Please choose one of the offered ${name}.`);
  return chosen.value;
}
