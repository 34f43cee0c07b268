/*
 * Holds the wizard's steps and the built-in limits, texts and options that apply until the
 * server's document arrives. `prerequisite.ts` gathers several of them into its fallback settings,
 * and the types derived here also describe the server's version of the same values.
 */
import type { StudioStepKey } from '@/services/studio/draftFields';

export interface StudioStep {
  key: StudioStepKey;
  label: string;
}

/**
 * The order carries meaning: step indexes and the saved step of a draft count along it, so moving
 * an entry changes what stored numbers refer to. `satisfies` checks the entries while `as const`
 * keeps the literal keys.
 */
export const STUDIO_STEPS = [
  { key: 'basics', label: 'Basics' },
  { key: 'prompt', label: 'Prompt' },
  { key: 'intro', label: 'Intro' },
  { key: 'preview', label: 'Preview' },
] as const satisfies readonly StudioStep[];

export const STUDIO_STEP_COUNT = STUDIO_STEPS.length;

/** Lengths of the trimmed texts, until the server sends its own. */
export const FIELD_LIMITS = {
  story_title: { min: 1, max: 30 },
  story_description: { min: 1, max: 200 },
  story_prompt: { min: 1, max: 2000 },
  opening_message: { min: 1, max: 500 },
  play_guide: { min: 1, max: 1000 },
  short_description: { min: 1, max: 150 },
};

/**
 * `FIELD_LIMITS` is not `as const`, so `min` and `max` are plain numbers and the server's values
 * fit this type.
 */
export type StudioLimits = typeof FIELD_LIMITS;

/** Those of the previews stand in the drawn screens while their field is empty. */
export const FIELD_PLACEHOLDERS = {
  story_title: 'E.g : Detective dexter',
  story_description: "Describe the character's personality backstory, and role in the story...",
  story_prompt: 'Describe the world, Characters, and tone.',
  opening_message: 'A short public-facing description of the scene...',
  play_guide: 'Backstory shown as a collapsible card in chat',
  short_description: 'A one-line hook for your story',
  language: 'Select',
  target_gender: 'Select',
  genre: 'Pick a genre',
  preview_opening_message: 'Opening bot message\nBot says…',
  preview_short_description: 'A short public-facing description of the scene…',
  preview_name: 'Add name',
  preview_story_name: 'Add Story name',
};

/**
 * `placeholdersOf` goes through these keys, so a new one also needs an entry in the wire schema.
 */
export type StudioPlaceholders = typeof FIELD_PLACEHOLDERS;

/** Menus show the label; the draft keeps the value. */
export interface StudioOption {
  value: string;
  label: string;
}

/**
 * Plain texts: the fallback settings use each as both value and label.
 */
export const TARGET_GENDER_OPTIONS: readonly string[] = ['Male', 'Female'];

/**
 * The values are lower-case names, while the labels are written in the language itself.
 */
export const LANGUAGE_OPTIONS: readonly StudioOption[] = [
  { value: 'hindi', label: 'हिन्दी' },
  { value: 'english', label: 'English' },
];

/**
 * Genres have no separate label, here or in the server's document.
 */
export const GENRE_OPTIONS: readonly string[] = ['Action', 'Crime', 'Drama', 'Caring'];

/**
 * `title` and `subtitle` match a text tip from the server; `id` is an addition of this list.
 */
export const PROMPT_TIPS = [
  { id: 'scene', title: 'Set the scene.', subtitle: 'Where and when does this happen?' },
  {
    id: 'stakes',
    title: 'Define the stakes.',
    subtitle: "What does the user's character want, fear, or risk?",
  },
  {
    id: 'tone',
    title: 'Name the tone.',
    subtitle: 'Thriller, romance, comedy tell the engine how it should feel.',
  },
] as const;

/**
 * Names the steps in the order of `STUDIO_STEPS`, so a change there has to be repeated here.
 */
export const STUDIO_HELP_TOOLTIP =
  'Create a story in four steps: basics, prompt, intro, then preview and publish.';

/** How far the system's font size may enlarge the texts inside the drawn screens. */
export const PREVIEW_MAX_FONT_SCALE = 1.2;
