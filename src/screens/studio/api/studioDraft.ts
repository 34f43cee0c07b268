/*
 * Loads a stored story and translates the server's field names and empty texts into the form that
 * the draft store takes. The request checks the answer against `draftSchema` first, so the mapping
 * can rely on its fields being there.
 */
import type { LoadedStudioDraft } from '@/services/studio/draftStore';
import { isPublishedStatus, visibilityFromStatus } from '@/services/studio/storyStatus';
import { studioApiRequest, studioStepPath } from '@/services/studio/studioApi';
import { draftSchema, type WireStudioDraft } from './studioWire';

export async function fetchStudioDraft(slug: string, signal?: AbortSignal) {
  // Rejects the returned promise before a request is made.
  if (!slug) throw new Error('Missing draft slug');
  // The same path that `saveStudioPreview` posts to; reading it gives the whole draft.
  const path = studioStepPath(slug, 'preview');
  return mapWireStudioDraft(await studioApiRequest(path, { responseSchema: draftSchema, signal }));
}

/**
 * A loaded cover has a `url` but no upload key, and an empty `bot_banner` means no cover.
 */
export function mapWireStudioDraft(wire: WireStudioDraft): LoadedStudioDraft {
  return {
    botId: wire.bot_slug,
    slug: wire.bot_slug,
    revision: wire.revision,
    status: wire.status,
    savedStep: savedStepFromCompleted(wire.steps_completed),
    name: wire.bot_title,
    description: wire.bot_description,
    language: choiceFromWire(wire.bot_language),
    targetGender: choiceFromWire(wire.target_gender),
    banner: wire.bot_banner ? { key: null, url: wire.bot_banner } : null,
    prompt: wire.bot_prompt,
    openingMessage: wire.intro_message,
    playGuide: wire.play_guide,
    shortDescription: wire.user_description,
    genre: wire.bot_genre,
    visibility: visibilityOf(wire),
  };
}

/**
 * The planned visibility counts for an unpublished story alone; once published, its status
 * decides.
 */
function visibilityOf({ status, bot_visibility }: WireStudioDraft): string {
  const planned = isPublishedStatus(status) ? undefined : bot_visibility;
  return planned ?? visibilityFromStatus(status);
}

/**
 * Counts up to the last finished step, gaps included: true, false, true gives 2 + 1 = 3, and none
 * finished gives -1 + 1 = 0.
 */
function savedStepFromCompleted({ basics, prompt, intro }: WireStudioDraft['steps_completed']) {
  return [basics, prompt, intro].lastIndexOf(true) + 1;
}

/**
 * Returns the trimmed text, or null for a blank one.
 */
function choiceFromWire(text: string): string | null {
  return text.trim() || null;
}
