import { fetchStudioDraft } from '@/screens/studio/api/studioDraft';
import { ApiError } from '@/services/api/ApiError';
import { accountScope } from '@/services/session/accountScope';
import { STEP_FIELDS, type StudioStepKey } from '@/services/studio/draftFields';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { pick } from '@/services/studio/newestText';
import { askWhichText } from './textQuestion';

const draftNow = useStudioDraftStore.getState;

/** A save was based on older texts than the server holds. */
export const isOutdated = (error: unknown) => ApiError.hasErrorCode(error, 'OUTDATED_DRAFT');

/** Takes over what has been saved elsewhere since. Answers whether there was anything. */
export async function followNewestDraft(): Promise<boolean> {
  const account = accountScope();
  const { botId, sessionId, revision } = draftNow();
  if (!botId) return false;
  const newest = await fetchStudioDraft(botId);

  const now = draftNow();
  const isLate = now.sessionId !== sessionId || now.revision !== revision;
  if (!account.isCurrent() || isLate || newest.revision === revision) return false;
  now.follow(newest);
  return true;
}

const contestedOf = (step: StudioStepKey) => pick(draftNow().contested, STEP_FIELDS[step]);

/** Whether the step was changed elsewhere too, and the author has not chosen yet. */
export const isContested = (step: StudioStepKey) => Object.keys(contestedOf(step)).length > 0;

/** Lets the author choose between their two texts. False when they want to look at them first. */
export async function settleContested(step: StudioStepKey): Promise<boolean> {
  const contested = contestedOf(step);
  const choice = await askWhichText(contested);
  if (choice) draftNow().settle(contested, choice);
  return choice !== null;
}
