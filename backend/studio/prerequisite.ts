/*
 * Holds the studio's options and limits and merges a caller's overrides over them. The saves check
 * against studioRules, and the document for the app is built from the same merge, so what is
 * offered and what is accepted agree as long as both get the same overrides.
 */
import { promptTipsDocument } from '../content/promptTips';

const OPTIONS = {
  languages: [
    { value: 'english', label: 'English' },
    { value: 'hindi', label: 'हिन्दी' },
    { value: 'hinglish', label: 'Hinglish' },
  ],
  target_genders: [
    // As the app offers them by itself, until it has these.
    { value: 'Male', label: 'Male' },
    { value: 'Female', label: 'Female' },
    { value: 'everyone', label: 'Everyone' },
  ],
  genres: [
    'Action',
    'Adventure',
    'Caring',
    'Comedy',
    'Crime',
    'Drama',
    'Fantasy',
    'Folklore',
    'Mystery',
    'Romance',
    'Sci-fi',
  ],
  visibility_options: [
    { value: 'live', label: 'Public', subtitle: 'Anyone can find and play your story.' },
    { value: 'private', label: 'Private', subtitle: 'Only you can see and play it.' },
  ],
};

const LIMITS = {
  story_title: { min: 1, max: 40 },
  story_description: { min: 1, max: 200 },
  story_prompt: { min: 1, max: 2000 },
  opening_message: { min: 1, max: 500 },
  play_guide: { min: 1, max: 1000 },
  short_description: { min: 1, max: 150 },
};

/** What the app offers an author, and what the saves hold them to. */
export type StudioRules = typeof OPTIONS & { limits: typeof LIMITS };

export interface StudioOverrides {
  /** Its options and limits bind the saves too. */
  studioPrerequisite?: Partial<StudioRules> & Record<string, unknown>;
}

/**
 * The merge is shallow: an override of limits or genres replaces the whole entry, so limits with
 * just a story_title would lose the other five.
 */
export function studioRules({ studioPrerequisite }: StudioOverrides): StudioRules {
  return { ...OPTIONS, limits: LIMITS, ...studioPrerequisite };
}

/**
 * The rules are spread last, so an override can also replace the tips or placeholders, or add
 * further fields.
 */
export function prerequisiteDocument(overrides: StudioOverrides, origin: string) {
  return {
    prompt_tips_doc: promptTipsDocument(origin),
    placeholders: { story_title: 'E.g. The Last Train to Shimla' },
    ...studioRules(overrides),
  };
}
