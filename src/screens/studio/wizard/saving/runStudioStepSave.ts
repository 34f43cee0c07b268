/*
 * Turns the draft into the save request of one step and the reply into an acknowledgement of a
 * common shape. Required values are checked while the request's fields are being built, so a
 * refusal rejects the promise before anything is sent. Texts are trimmed on the way out; the draft
 * itself is left unchanged.
 */
import {
  saveStudioBasics,
  saveStudioIntro,
  saveStudioPreview,
  saveStudioPrompt,
} from '@/screens/studio/api/stepSaves';
import { STUDIO_STEPS } from '@/screens/studio/draft/constants';
import { CHOOSE_LANGUAGE, CHOOSE_TARGET_GENDER } from '@/screens/studio/draft/validation';
import type { StudioBanner, StudioDraftFields, StudioStepKey } from '@/services/studio/draftFields';
import type { StudioStoryIdentity } from '@/services/studio/draftStore';
import { isPublishedStatus } from '@/services/studio/storyStatus';

export interface StudioSaveInput {
  step: StudioStepKey;
  /** Publishes the story; for the last step only. */
  live: boolean;
  botId: string | null;
  /**
   * The highest step saved so far, counted from 1.
   */
  savedStep: number;
  status: string;
  /** Of the texts that the draft is based on. */
  revision?: string;
  draft: StudioDraftFields;
}

export interface StudioStepAck extends StudioStoryIdentity {
  slugChanged?: boolean;
  shareText?: string;
}

/** A save that was refused before any request. Its message is for the author. */
export class StudioSaveGuardError extends Error {
  override readonly name = 'StudioSaveGuardError';
}

/** One request, whichever the step. */
export async function runStudioStepSave(input: StudioSaveInput): Promise<StudioStepAck> {
  const { draft, revision } = input;
  switch (input.step) {
    case 'basics':
      return saveBasicsStep(input);
    case 'prompt': {
      const prompt = { slug: requireSlug(input), revision, botPrompt: draft.prompt.trim() };
      return toStepAck(input, await saveStudioPrompt(prompt));
    }
    case 'intro': {
      const intro = {
        slug: requireSlug(input),
        revision,
        introMessage: draft.openingMessage.trim(),
        playGuide: draft.playGuide.trim(),
        userDescription: draft.shortDescription.trim(),
      };
      return toStepAck(input, await saveStudioIntro(intro));
    }
    case 'preview':
      return savePreviewStep(input);
  }
}

async function saveBasicsStep(input: StudioSaveInput): Promise<StudioStepAck> {
  // This step needs no earlier save: a null botId becomes undefined, where the other steps refuse.
  const { draft, botId, revision } = input;
  const reply = await saveStudioBasics({
    slug: botId ?? undefined,
    revision,
    botTitle: draft.name.trim(),
    botDescription: draft.description.trim(),
    botLanguage: draft.language ?? refuse(CHOOSE_LANGUAGE),
    targetGender: draft.targetGender ?? refuse(CHOOSE_TARGET_GENDER),
  });
  return toStepAck(input, reply);
}

async function savePreviewStep(input: StudioSaveInput): Promise<StudioStepAck> {
  const { draft, revision } = input;
  // Fields are evaluated in order, so with both missing the author hears about the target gender
  // before the Basics step. A published story sends no botVisibility.
  const reply = await saveStudioPreview({
    targetGender: draft.targetGender ?? refuse(CHOOSE_TARGET_GENDER),
    slug: requireSlug(input),
    revision,
    botTitle: draft.name.trim(),
    botGenre: draft.genre,
    botStatus: previewBotStatus(input),
    botVisibility: isPublishedStatus(input.status) ? undefined : draft.visibility,
    botBanner: optionalBannerKey(draft.banner),
  });
  // A blank text trims to an empty string, and the key is then left out. The status below must
  // follow the spread, because toStepAck only repeats the one from the input.
  const shareText = reply.share_text?.trim();
  return {
    ...toStepAck(input, reply),
    status: reply.bot_status,
    slugChanged: reply.slug_changed,
    ...(shareText && { shareText }),
  };
}

function toStepAck(
  input: StudioSaveInput,
  reply: { bot_slug: string; revision?: string },
): StudioStepAck {
  // Saving an earlier step again never lowers the progress: the second step has rank 2, so a
  // savedStep of 3 stays 3, while 1 becomes 2.
  const rank = STUDIO_STEPS.findIndex(({ key }) => key === input.step) + 1;
  return {
    botId: reply.bot_slug,
    slug: reply.bot_slug,
    revision: reply.revision,
    status: input.status,
    savedStep: Math.max(input.savedStep, rank),
  };
}

/** Only publishing changes who can see a story. */
function previewBotStatus({ live, status, draft }: StudioSaveInput): string {
  // Going live sends the chosen visibility as the status. Otherwise a published story keeps its
  // status and anything else is sent as a draft.
  if (live) return draft.visibility;
  return isPublishedStatus(status) ? status : 'draft';
}

/**
 * A key of another form is dropped silently, and the save goes on without it.
 */
function optionalBannerKey(banner: StudioBanner | null): string | undefined {
  return banner?.key && isS3Key(banner.key) ? banner.key : undefined;
}

/**
 * Full URLs and rooted paths are ruled out: "covers/a.png" passes, "/covers/a.png" does not.
 */
function isS3Key(key: string): boolean {
  return !key.includes('://') && !key.startsWith('/');
}

/**
 * An empty botId is refused just like null.
 */
function requireSlug({ botId }: StudioSaveInput): string {
  return botId || refuse('Save the Basics step before continuing');
}

/**
 * Returning never lets it stand after ?? or ||, leaving the expression's type without null.
 */
function refuse(message: string): never {
  throw new StudioSaveGuardError(message);
}
