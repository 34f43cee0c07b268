export type StudioStepKey = 'basics' | 'prompt' | 'intro' | 'preview';

export interface StudioBanner {
  /** The storage key of an upload made in this visit; a cover that came with the draft has none. */
  key: string | null;
  url: string;
  /** Where an upload can be seen once its local file has gone, if the server tells. */
  address?: string;
}

/** What each step shows and saves. */
export const STEP_FIELDS: Readonly<Record<StudioStepKey, readonly (keyof StudioDraftFields)[]>> = {
  basics: ['name', 'description', 'language', 'targetGender'],
  prompt: ['prompt'],
  intro: ['openingMessage', 'playGuide', 'shortDescription'],
  preview: ['name', 'genre', 'targetGender', 'visibility', 'banner'],
};

/** What the author writes and chooses. */
export interface StudioDraftFields {
  name: string;
  description: string;
  language: string | null;
  targetGender: string | null;
  banner: StudioBanner | null;
  prompt: string;
  openingMessage: string;
  playGuide: string;
  shortDescription: string;
  genre: string;
  visibility: string;
}

export const EMPTY_DRAFT_FIELDS: StudioDraftFields = {
  name: '',
  description: '',
  language: null,
  targetGender: null,
  banner: null,
  prompt: '',
  openingMessage: '',
  playGuide: '',
  shortDescription: '',
  genre: '',
  visibility: 'live',
};

export function selectDraftFields(draft: StudioDraftFields): StudioDraftFields {
  return {
    name: draft.name,
    description: draft.description,
    language: draft.language,
    targetGender: draft.targetGender,
    banner: draft.banner,
    prompt: draft.prompt,
    openingMessage: draft.openingMessage,
    playGuide: draft.playGuide,
    shortDescription: draft.shortDescription,
    genre: draft.genre,
    visibility: draft.visibility,
  };
}

const PART_END = '\u0001';

/** A step's content as one text: the step has changed when this differs from that of its last save. */
export function studioStepSignature(step: StudioStepKey, fields: StudioDraftFields): string {
  return signedParts(step, fields).join(PART_END);
}

/** Where the name and the audience stand, which the first step and the last one both save. */
const SHARED_PARTS = { basics: [0, 3], prompt: [], intro: [], preview: [0, 2] };

/** The signature of a step whose name and audience another step saves. */
export function signatureWithShared(
  step: StudioStepKey,
  signature: string,
  fields: StudioDraftFields,
): string {
  const shared = new Set<number>(SHARED_PARTS[step]);
  const saved = signedParts(step, fields);
  const parts = signature.split(PART_END);
  return parts.map((part, at) => (shared.has(at) ? saved[at] : part)).join(PART_END);
}

function signedParts(step: StudioStepKey, fields: StudioDraftFields): string[] {
  const { name, description, language, targetGender, banner, genre } = fields;
  switch (step) {
    case 'basics':
      return [name.trim(), description.trim(), language ?? '', targetGender ?? ''];
    case 'prompt':
      return [fields.prompt.trim()];
    case 'intro':
      return [fields.openingMessage, fields.playGuide, fields.shortDescription].map((text) =>
        text.trim(),
      );
    case 'preview':
      return [
        name.trim(),
        genre,
        targetGender ?? '',
        banner ? `${banner.key ?? ''}\u0000${banner.url}` : '',
      ];
  }
}
