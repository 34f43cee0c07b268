import type { QueryClient } from '@tanstack/react-query';
import { logger } from '@/platform/diagnostics/logger';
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
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { isPublishedStatus } from '@/services/studio/storyStatus';
import { studioErrorToastMessage } from '@/services/studio/studioErrors';
import { studioKeys } from '@/services/studio/studioKeys';
import { showStudioErrorToastMessage } from '@/services/studio/studioToasts';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { runStudioStepSave, StudioSaveGuardError, type StudioStepAck } from './runStudioStepSave';

/** Both are told after the draft store holds the slug. */
export interface SlugListeners {
  /** The first save has created the story. */
  onMinted?(botId: string): void;
  onSlugChanged?(botId: string): void;
}

const log = logger.withPrefix('StudioSave');

/**
 * Saves a step as it stands now: what is typed meanwhile stays unsaved. Answers null when another
 * draft has been opened since, and fails with an error that the author has been shown.
 */
export async function saveStep(
  queryClient: QueryClient,
  step: StudioStepKey,
  { live, onMinted, onSlugChanged }: SlugListeners & { live: boolean },
): Promise<StudioStepAck | null> {
  const account = accountScope();
  const draft = useStudioDraftStore.getState();
  const { botId, savedStep, status } = draft;

  const ack = await runStudioStepSave({ step, live, botId, savedStep, status, draft }).catch(
    (error: unknown) => {
      if (!account.isCurrent()) return null;
      // The server may have made or published the story all the same.
      if ((live || !botId) && isUnanswered(error)) refreshStories(queryClient);
      throw reportFailure(step, error);
    },
  );
  const now = useStudioDraftStore.getState();
  if (!ack || now.sessionId !== draft.sessionId || (botId && now.botId !== botId)) return null;

  now.applyStepAck(ack);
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
