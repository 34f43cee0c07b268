import type { QueryClient } from '@tanstack/react-query';
import { logger } from '@/platform/diagnostics/logger';
import { fetchStudioDraft } from '@/screens/studio/api/studioDraft';
import { coverUploaded } from '@/screens/studio/draft/coverUpload';
import { ApiError } from '@/services/api/ApiError';
import { adjustConfigBotCounts } from '@/services/creator/botCounts';
import { creatorKeys } from '@/services/creator/creatorKeys';
import { refreshStories } from '@/services/creator/refreshStories';
import { accountScope } from '@/services/session/accountScope';
import {
  type StudioDraftFields,
  type StudioStepKey,
  signatureWithShared,
  studioStepSignature,
} from '@/services/studio/draftFields';
import { type StudioDraft, useStudioDraftStore } from '@/services/studio/draftStore';
import { isPublishedStatus } from '@/services/studio/storyStatus';
import { studioErrorToastMessage } from '@/services/studio/studioErrors';
import { studioKeys } from '@/services/studio/studioKeys';
import { showStudioErrorToastMessage } from '@/services/studio/studioToasts';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { followNewestDraft, isContested, isOutdated, settleContested } from './newestDraft';
import { runStudioStepSave, StudioSaveGuardError, type StudioStepAck } from './runStudioStepSave';

/** Both are told after the draft store holds the slug. */
export interface SlugListeners {
  /** The first save has created the story. */
  onMinted?(botId: string): void;
  onSlugChanged?(botId: string): void;
}

const log = logger.withPrefix('StudioSave');

/**
 * Saves a step as it stands now: what is typed meanwhile stays unsaved. Answers null when its new
 * cover did not arrive, when the author wants to look at what has changed elsewhere, or when another
 * draft has been opened since, unless the story is live now. Fails with an error that the author has
 * been shown.
 */
export async function saveStep(
  queryClient: QueryClient,
  step: StudioStepKey,
  { live, onMinted, onSlugChanged }: SlugListeners & { live: boolean },
): Promise<StudioStepAck | null> {
  const account = accountScope();
  const { botId, sessionId } = useStudioDraftStore.getState();

  const sent = await sendStep(step, live).catch((error: unknown) => {
    if (!account.isCurrent()) return null;
    // The server may have made or published the story all the same.
    if ((live || !botId) && isUnanswered(error)) refreshStories(queryClient);
    throw reportFailure(step, error);
  });
  const now = useStudioDraftStore.getState();
  if (!sent) return null;
  const { draft, ack } = sent;
  const isReplaced = now.sessionId !== sessionId || (botId && now.botId !== botId);
  if (isReplaced) return live ? ack : null;

  now.applyStepAck(ack);
  now.noteSaved(step, draft);
  now.markStepSaved(step, studioStepSignature(step, draft));
  // A published story gets its new address from the last step, which then has to be saved too.
  if (step === 'preview' || !isPublishedStatus(ack.status)) markSharedFieldsSaved(step, draft);
  if (step === 'preview' && live) now.setPublished(ack.slug, ack.status);

  const isMinted = !botId && ack.botId !== '';
  if (isMinted) {
    adjustConfigBotCounts(queryClient, { draftDelta: 1, totalDelta: 1 });
    onMinted?.(ack.botId);
  } else if (botId && ack.botId !== botId) {
    queryClient.removeQueries({ queryKey: studioKeys.draft(botId) });
    onSlugChanged?.(ack.botId);
  }
  // An attempt whose answer was lost may have been counted already.
  if (isMinted || live) void queryClient.invalidateQueries({ queryKey: USER_CONFIG_QUERY_KEY });
  // These two save what the author's lists show. Whoever publishes renews the lists itself.
  if (!live && (step === 'basics' || step === 'preview')) {
    void queryClient.invalidateQueries({ queryKey: creatorKeys.all });
  }
  return ack;
}

interface SentStep {
  draft: StudioDraftFields;
  ack: StudioStepAck;
}

/** What another tab or device has saved since is taken over first, and then the step sent again. */
async function sendStep(step: StudioStepKey, live: boolean): Promise<SentStep | null> {
  const waitsForCover = step === 'preview' && useStudioDraftStore.getState().isUploadingCover;
  if (waitsForCover && !(await coverUploaded())) return null;
  if (isContested(step) && !(await settleContested(step))) return null;
  const draft = useStudioDraftStore.getState();
  const { botId, savedStep, status, revision } = draft;
  draft.noteSent(draft);
  try {
    const input = { step, live, botId, savedStep, status, revision, draft };
    return { draft, ack: await runStudioStepSave(input) };
  } catch (error) {
    if (isOutdated(error) && (await followNewestDraft())) return sendStep(step, live);
    const ack = live && isUnanswered(error) ? await arrivedPublish(draft) : null;
    if (ack) return { draft, ack };
    throw error;
  }
}

/** Nobody may take a story for a draft that readers see, only because the answer was lost. */
async function arrivedPublish(sent: StudioDraft): Promise<StudioStepAck | null> {
  const newest = await fetchStudioDraft(sent.botId ?? '').catch(() => null);
  if (!newest || newest.status === sent.status || !isPublishedStatus(newest.status)) return null;
  const { botId, slug, status, savedStep, revision } = newest;
  return { botId, slug, status, savedStep, revision, slugChanged: botId !== sent.botId };
}

/** Name and audience stand on the first step and on the last, and either saves them. */
function markSharedFieldsSaved(step: StudioStepKey, saved: StudioDraftFields): void {
  const other = step === 'basics' ? 'preview' : step === 'preview' && 'basics';
  if (!other) return;
  const { savedStepSignatures, markStepSaved } = useStudioDraftStore.getState();
  markStepSaved(other, signatureWithShared(other, savedStepSignatures[other], saved));
}

const isUnanswered = (error: unknown) => error instanceof ApiError && error.statusCode === 0;

function reportFailure(step: StudioStepKey, error: unknown): Error {
  log.error(`Save failed for step ${step}`, error);
  const shown =
    error instanceof StudioSaveGuardError ? error : new Error(studioErrorToastMessage(error));
  showStudioErrorToastMessage(shown.message);
  return shown;
}
