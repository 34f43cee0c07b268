import * as v from 'valibot';
import { appRuns } from '@/platform/lifecycle/appRuns';
import { keptWork } from '@/services/keptWork';
import { orMissing } from '@/values/lenient';
import { withoutAbsent } from '@/values/records';
import type { StudioDraftFields } from './draftFields';
import { type StudioDraft, type UnsavedFields, useStudioDraftStore } from './draftStore';
import { changedFields, pick } from './newestText';

interface KeptDraft extends UnsavedFields {
  /** Where the author was. */
  stepIndex: number;
}

const text = orMissing(v.string());
const choice = orMissing(v.nullable(v.string()));
const banner = v.nullable(v.object({ key: v.nullable(v.string()), url: v.string() }));
const fieldsSchema = v.pipe(
  v.object({
    name: text,
    description: text,
    language: choice,
    targetGender: choice,
    prompt: text,
    openingMessage: text,
    playGuide: text,
    shortDescription: text,
    genre: text,
    visibility: text,
    banner: orMissing(banner),
  }),
  v.transform((fields): Partial<StudioDraftFields> => withoutAbsent(fields)),
);
const keptSchema = v.object({
  fields: fieldsSchema,
  known: v.array(fieldsSchema),
  stepIndex: v.fallback(v.number(), 0),
});

const keptDrafts = keptWork<KeptDraft>({
  kind: 'story',
  keptUntil: 'settled',
  read: (stored) => {
    const { success, output } = v.safeParse(keptSchema, stored);
    return success ? output : undefined;
  },
});

/** A new story has no slug yet, and every tab may write one. */
const NEW_STORY = 'new ';

const subjectOf = ({ botId }: Pick<StudioDraft, 'botId'>) => botId ?? NEW_STORY + appRuns.current;

/** Where this page keeps the open draft. */
let heldAt: string | null = null;

useStudioDraftStore.subscribe((draft, before) => {
  // What was left unsaved of the draft before stays, unless its author has given it up.
  if (draft.sessionId !== before.sessionId) heldAt = null;

  const kept = keptPartOf(draft);
  const subject = subjectOf(draft);
  if (heldAt !== null && (!kept || heldAt !== subject)) keptDrafts.settle(heldAt);
  heldAt = kept && subject;
  if (kept) keptDrafts.keepSoon(subject, kept);
});

/**
 * Puts what was kept of this story into the open draft, and answers on which step its author was.
 * Null when nothing is unsaved.
 */
export function putBackKeptDraft(): number | null {
  const draft = useStudioDraftStore.getState();
  const subject = subjectOf(draft);
  const kept = keptDrafts.get(subject);
  if (!kept) return null;
  heldAt = subject;
  draft.putBack(kept);
  return heldAt === null ? null : kept.stepIndex;
}

/** Calls back once this tab has what a closed one has left of a new story, if it still wants that. */
export function takeOverNewStory(isWanted: () => boolean, goOn: () => void): void {
  const own = NEW_STORY + appRuns.current;
  for (const subject of keptDrafts.subjects()) {
    if (subject === own || !subject.startsWith(NEW_STORY)) continue;
    appRuns.onEnd(subject.slice(NEW_STORY.length), () => {
      const left = keptDrafts.get(subject);
      if (!left || !isWanted()) return;
      keptDrafts.keep(own, left);
      keptDrafts.settle(subject);
      goOn();
    });
  }
}

/** For a story that is gone. */
export const forgetKeptDraft = (slug: string) => keptDrafts.settle(slug);

function keptPartOf(draft: StudioDraft): KeptDraft | null {
  const { known, stepIndex, isGivenUp } = draft;
  const keys = changedFields(draft, known);
  if (isGivenUp || keys.length === 0) return null;
  const fields = withLastingCover(pick(draft, keys));
  return { fields, known: known.map((had) => pick(had, keys)), stepIndex };
}

/** The local file of an upload may go with the page. */
function withLastingCover(fields: Partial<StudioDraftFields>): Partial<StudioDraftFields> {
  const { banner } = fields;
  return banner ? { ...fields, banner: { ...banner, url: banner.address ?? banner.url } } : fields;
}
