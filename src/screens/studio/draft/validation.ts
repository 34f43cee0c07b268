/*
 * Checks the fields of one wizard step against the limits and turns each broken rule into an error
 * with a field and a message. An empty list means that the step is complete. `savePlanOf` passes
 * the same list through `preventsSaving`, so a draft can be saved with gaps that matter only for
 * publishing, while `studioFieldError` picks the one message that a field shows.
 */
import type { StudioDraftFields, StudioStepKey } from '@/services/studio/draftFields';
import type { StudioLimits } from './constants';

type LimitedField = keyof StudioLimits;

export type StudioFieldKey =
  LimitedField | 'language' | 'target_gender' | 'genre' | 'visibility' | 'thumbnail';

export interface StudioFieldError {
  field: StudioFieldKey;
  message: string;
  /** Nobody can type such a text: it came so, and must say why nothing can be saved. */
  isTooLong?: boolean;
}

/** What the wizard hands to the form of a step. */
export interface StepFormProps {
  errors: readonly StudioFieldError[];
}

export const CHOOSE_LANGUAGE = 'Choose a story language';
export const CHOOSE_TARGET_GENDER = 'Choose who this story is for';

const LABELS: Record<LimitedField, string> = {
  story_title: 'Story name',
  story_description: 'Story description',
  story_prompt: 'Story prompt',
  opening_message: 'Opening message',
  play_guide: 'Play guide',
  short_description: 'Short description',
};

export function validateStudioStep(
  step: StudioStepKey,
  fields: StudioDraftFields,
  limits: StudioLimits,
): StudioFieldError[] {
  // Gives a list of one error or none, so that a step can spread its checks into one array. Their
  // order there decides which message is found first.
  const required = (
    field: StudioFieldKey,
    holds: boolean,
    message: string,
    isTooLong?: boolean,
  ): StudioFieldError[] => (holds ? [] : [{ field, message, isTooLong }]);
  // Blanks around the text do not count, and both limits are allowed values: with 3 and 10, " ab "
  // has length 2 and fails without being too long, while 11 characters fail with `isTooLong` set.
  const withinLimits = (field: LimitedField, text: string) => {
    const { min, max } = limits[field];
    const { length } = text.trim();
    const message = `${LABELS[field]} must be ${min}–${max} characters`;
    return required(field, length >= min && length <= max, message, length > max);
  };
  // Too long is the only way to fail here, hence the fixed `true`. A negative maximum counts as 0,
  // so that an empty text still passes.
  const emptyOrWithinMax = (field: LimitedField, text: string) => {
    const { max } = limits[field];
    const message = `${LABELS[field]} must be ${max} characters or fewer`;
    return required(field, text.trim().length <= Math.max(max, 0), message, true);
  };
  const targetGender = required(
    'target_gender',
    fields.targetGender !== null,
    CHOOSE_TARGET_GENDER,
  );

  switch (step) {
    case 'basics':
      return [
        ...withinLimits('story_title', fields.name),
        ...withinLimits('story_description', fields.description),
        ...required('language', fields.language !== null, CHOOSE_LANGUAGE),
        ...targetGender,
      ];
    case 'prompt':
      return withinLimits('story_prompt', fields.prompt);
    case 'intro':
      return [
        ...withinLimits('opening_message', fields.openingMessage),
        ...emptyOrWithinMax('play_guide', fields.playGuide),
        ...withinLimits('short_description', fields.shortDescription),
      ];
    case 'preview':
      return [
        ...withinLimits('story_title', fields.name),
        ...required('genre', fields.genre.trim() !== '', 'Choose a genre'),
        ...targetGender,
        ...required('visibility', fields.visibility !== '', 'Choose who can see this story'),
        ...required('thumbnail', fields.banner !== null, 'Add a cover image'),
      ];
  }
}

/** What a draft may still lack when it is saved. */
const ONLY_FOR_PUBLISHING: readonly StudioFieldKey[] = ['genre', 'thumbnail'];

/**
 * Goes by the field alone: a draft without a genre or cover can be saved, one without visibility
 * cannot.
 */
export const preventsSaving = ({ field }: StudioFieldError): boolean =>
  !ONLY_FOR_PUBLISHING.includes(field);

/** For views that show no reasons. */
export function isStudioStepComplete(
  step: StudioStepKey,
  fields: StudioDraftFields,
  limits: StudioLimits,
): boolean {
  return validateStudioStep(step, fields, limits).length === 0;
}

export function studioFieldError(
  errors: readonly StudioFieldError[],
  field: StudioFieldKey,
): string | null {
  return errors.find((error) => error.field === field)?.message ?? null;
}
