import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useLayoutEffect, useRef, useState } from 'react';
import { ApiError } from '@/services/api/ApiError';
import { emitToastEvent } from '@/services/appEvents';
import { accountScope } from '@/services/session/accountScope';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { putBackKeptDraft, takeOverNewStory } from '@/services/studio/keptDraft';
import { studioErrorToastMessage } from '@/services/studio/studioErrors';
import { studioKeys } from '@/services/studio/studioKeys';
import { fetchStudioDraft } from '../api/studioDraft';
import { maxReachableIndexOf, unsavedSteps } from '../draft/stepRules';
import { isContested, settleContested } from './saving/newestDraft';

/** One turn of the wizard to a story; without a slug, to a new one. */
interface Opening {
  slug: string | undefined;
}

interface Outcome {
  of: Opening;
  sessionId: number;
  errorMessage: string | null;
}

/**
 * Empties the draft for each story that the route names, and fills it from the server. A slug that
 * the open draft has just been given is no new story.
 */
export function useStudioResume(routeBotId: string | undefined) {
  const queryClient = useQueryClient();
  const openBotId = useStudioDraftStore((draft) => draft.botId);
  const sessionId = useStudioDraftStore((draft) => draft.sessionId);
  const [named, setNamed] = useState(routeBotId);
  const [opening, setOpening] = useState<Opening>({ slug: routeBotId });
  const [outcome, setOutcome] = useState<Outcome>();
  const begunRef = useRef<Opening>(null);

  if (named !== routeBotId) {
    setNamed(routeBotId);
    if (routeBotId !== openBotId) setOpening({ slug: routeBotId });
  }

  // Before the first picture, which would show the last visit's draft.
  useLayoutEffect(() => {
    // On a phone this runs again when a covered screen returns.
    if (begunRef.current === opening) return;
    begunRef.current = opening;
    useStudioDraftStore.getState().reset();
    const { sessionId } = useStudioDraftStore.getState();
    const end = (errorMessage: string | null) =>
      setOutcome({ of: opening, sessionId, errorMessage });
    if (opening.slug) return void loadDraft(queryClient, opening.slug, end);
    let isLeft = false;
    if (!resumeWriting()) {
      takeOverNewStory(() => !isLeft && isUntouched(sessionId), resumeWriting);
    }
    end(null);
    return () => {
      isLeft = true;
    };
  }, [opening, queryClient]);

  const isLoading = outcome?.of !== opening;
  const errorMessage = isLoading ? null : (outcome?.errorMessage ?? null);
  return {
    isLoading,
    errorMessage,
    /** A sign-out empties the draft some time before the wizard goes. */
    isOpen: !isLoading && !errorMessage && outcome?.sessionId === sessionId,
    isEditing: Boolean(opening.slug),
    retry: () => setOpening({ slug: routeBotId }),
  };
}

/** Does not call back when another draft has been opened meanwhile. */
async function loadDraft(
  queryClient: QueryClient,
  slug: string,
  onEnd: (errorMessage: string | null) => void,
) {
  const account = accountScope();
  const { sessionId, hydrate, setStepIndex } = useStudioDraftStore.getState();
  const isCurrent = () =>
    account.isCurrent() && useStudioDraftStore.getState().sessionId === sessionId;
  const queryKey = studioKeys.draft(slug);

  // An earlier opening's answer knows nothing of what was saved since.
  queryClient.removeQueries({ queryKey });
  try {
    const draft = await queryClient.fetchQuery({
      queryKey,
      queryFn: ({ signal }) => fetchStudioDraft(slug, signal),
      gcTime: 0,
      retry: (failures, error) => failures < 1 && !isRefusal(error),
    });
    if (!isCurrent()) return;
    hydrate(draft);
    setStepIndex(maxReachableIndexOf(draft));
    resumeWriting();
    onEnd(null);
  } catch (error) {
    if (isCurrent()) onEnd(studioErrorToastMessage(error));
  }
}

/** Nothing has been written since that opening of a new story. */
function isUntouched(sessionId: number): boolean {
  const draft = useStudioDraftStore.getState();
  return draft.sessionId === sessionId && !draft.botId && unsavedSteps(draft).length === 0;
}

/**
 * Puts back what the author wrote here and never saved, and asks about what has changed since.
 * Answers whether there was anything.
 */
function resumeWriting(): boolean {
  const stepIndex = putBackKeptDraft();
  if (stepIndex === null) return false;
  const draft = useStudioDraftStore.getState();
  draft.setStepIndex(Math.min(stepIndex, maxReachableIndexOf(draft)));
  emitToastEvent({ message: 'Your unsaved changes are back' });
  if (isContested()) void settleContested();
  return true;
}

const isRefusal = (error: unknown) => error instanceof ApiError && error.statusCode === 403;
