import { fetchStudioDraft } from '@/screens/studio/api/studioDraft';
import { ApiError } from '@/services/api/ApiError';
import { accountScope } from '@/services/session/accountScope';
import {
  STEP_FIELDS,
  type StudioDraftFields,
  type StudioStepKey,
} from '@/services/studio/draftFields';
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

/** Whether texts of this step, or of any, have changed both here and elsewhere. */
export function isContested(step?: StudioStepKey): boolean {
  return Object.keys(contestedFields(step)).length > 0;
}

/** Lets the author choose between their texts. False when they want to look at them first. */
export async function settleContested(step?: StudioStepKey): Promise<boolean> {
  const newest = contestedFields(step);
  const choice = await askWhichText(newest);
  if (choice) draftNow().settle(newest, choice);
  return choice !== null;
}

function contestedFields(step: StudioStepKey | undefined): Partial<StudioDraftFields> {
  const { contested } = draftNow();
  return step ? pick(contested, STEP_FIELDS[step]) : contested;
}
