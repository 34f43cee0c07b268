import { create } from 'zustand';
import { withoutAbsent } from '@/values/records';
import {
  EMPTY_DRAFT_FIELDS,
  STEP_FIELDS,
  type StudioBanner,
  type StudioDraftFields,
  type StudioStepKey,
  selectDraftFields,
  studioStepSignature,
} from './draftFields';
import { changedFields, joinNewest, pick } from './newestText';

/** What the server says of a story with every save and load. */
export interface StudioStoryIdentity {
  botId: string;
  slug: string;
  status: string;
  savedStep: number;
  /** Names the texts that the server holds; absent where it does not tell. */
  revision?: string;
}

export type LoadedStudioDraft = StudioStoryIdentity & Partial<StudioDraftFields>;

export interface StudioDraft extends StudioDraftFields {
  /** The slug under which the draft is saved and resumed; null until its first save. */
  botId: string | null;
  /** The same slug, for chatting, sharing and cache keys. */
  slug: string | null;
  /** Grows with every reset: an answer that arrives under another number is for an earlier draft. */
  sessionId: number;
  status: string;
  /** How many steps the server holds. */
  savedStep: number;
  stepIndex: number;
  promptEditedByUser: boolean;
  introEditedByUser: boolean;
  isGenerating: boolean;
  isUploadingCover: boolean;
  /** Meanwhile no way leads out of the wizard. */
  isPublishing: boolean;
  savedStepSignatures: Readonly<Record<StudioStepKey, string>>;
  revision: string | undefined;
  /** What the server holds, as far as is known here; then what was sent and not answered yet. */
  known: readonly StudioDraftFields[];
  /** What has been saved elsewhere in fields that have changed here too, until the author chooses. */
  contested: Partial<StudioDraftFields>;
  /** The author leaves without saving. */
  isGivenUp: boolean;
}

/** What of a story was written on this device and never saved. */
export interface UnsavedFields {
  fields: Partial<StudioDraftFields>;
  /** What the server had of these fields, like the draft's `known`. */
  known: readonly Partial<StudioDraftFields>[];
}

export type TextChoice = 'here' | 'newest';

interface StudioDraftActions {
  setName(name: string): void;
  setDescription(description: string): void;
  setLanguage(language: string | null): void;
  setTargetGender(targetGender: string | null): void;
  beginCoverUpload(): void;
  /** Null when it has failed: the draft keeps the cover it had. */
  endCoverUpload(banner: StudioBanner | null): void;
  setGenre(genre: string): void;
  setVisibility(visibility: string): void;
  editPrompt(prompt: string): void;
  applyGeneratedPrompt(prompt: string): void;
  editOpeningMessage(openingMessage: string): void;
  editPlayGuide(playGuide: string): void;
  editShortDescription(shortDescription: string): void;
  applyGeneratedIntro(intro: { openingMessage: string; shortDescription?: string }): void;
  setGenerating(isGenerating: boolean): void;
  setPublishing(isPublishing: boolean): void;
  applyStepAck(ack: StudioStoryIdentity): void;
  markStepSaved(step: StudioStepKey, signature: string): void;
  setPublished(slug: string, status: string): void;
  setStepIndex(stepIndex: number): void;
  hydrate(loaded: LoadedStudioDraft): void;
  /** Takes over what has been saved elsewhere since, and keeps what has changed here. */
  follow(newest: LoadedStudioDraft): void;
  /** The author has chosen between what is written here and what was saved elsewhere. */
  settle(settled: Partial<StudioDraftFields>, choice: TextChoice): void;
  noteSent(sent: StudioDraftFields): void;
  /** The server holds what was sent of this step. */
  noteSaved(step: StudioStepKey, sent: StudioDraftFields): void;
  /** Into the draft as the server holds it now, which may have changed since. */
  putBack(unsaved: UnsavedFields): void;
  giveUp(): void;
  reset(): void;
}

const EMPTY_DRAFT: Omit<StudioDraft, 'sessionId'> = {
  ...EMPTY_DRAFT_FIELDS,
  botId: null,
  slug: null,
  status: 'draft',
  savedStep: 0,
  stepIndex: 0,
  promptEditedByUser: false,
  introEditedByUser: false,
  isGenerating: false,
  isUploadingCover: false,
  isPublishing: false,
  savedStepSignatures: signaturesOf(EMPTY_DRAFT_FIELDS),
  revision: undefined,
  known: [EMPTY_DRAFT_FIELDS],
  contested: {},
  isGivenUp: false,
};

/** The one story that is being written. It is never persisted: the server keeps what was saved. */
export const useStudioDraftStore = create<StudioDraft & StudioDraftActions>()((set) => ({
  ...EMPTY_DRAFT,
  sessionId: 0,

  setName: (name) => set({ name }),
  setDescription: (description) => set({ description }),
  setLanguage: (language) => set({ language }),
  setTargetGender: (targetGender) => set({ targetGender }),
  beginCoverUpload: () => set({ isUploadingCover: true }),
  endCoverUpload: (banner) =>
    set((draft) => ({ isUploadingCover: false, banner: banner ?? draft.banner })),
  setGenre: (genre) => set({ genre }),
  setVisibility: (visibility) => set({ visibility }),

  editPrompt: (prompt) => set({ prompt, promptEditedByUser: true }),
  applyGeneratedPrompt: (prompt) => set({ prompt, promptEditedByUser: false }),
  editOpeningMessage: (openingMessage) => set({ openingMessage, introEditedByUser: true }),
  editPlayGuide: (playGuide) => set({ playGuide, introEditedByUser: true }),
  editShortDescription: (shortDescription) => set({ shortDescription, introEditedByUser: true }),
  applyGeneratedIntro: ({ openingMessage, shortDescription }) =>
    set((draft) => ({
      openingMessage,
      shortDescription: shortDescription ?? draft.shortDescription,
      introEditedByUser: false,
    })),
  setGenerating: (isGenerating) => set({ isGenerating }),
  setPublishing: (isPublishing) => set({ isPublishing }),

  applyStepAck: ({ botId, slug, status, savedStep, revision }) =>
    set((draft) => ({
      botId,
      slug,
      status,
      revision,
      savedStep: Math.max(draft.savedStep, savedStep),
    })),
  markStepSaved: (step, signature) =>
    set((draft) => ({ savedStepSignatures: { ...draft.savedStepSignatures, [step]: signature } })),
  setPublished: (slug, status) => set({ slug, status }),
  setStepIndex: (stepIndex) => set({ stepIndex }),

  hydrate(loaded) {
    const { botId, slug, status, savedStep, revision } = loaded;
    const fields = loadedFields(loaded);
    set({
      ...fields,
      botId,
      slug,
      status,
      savedStep,
      revision,
      promptEditedByUser: fields.prompt !== '',
      introEditedByUser: fields.openingMessage + fields.playGuide + fields.shortDescription !== '',
      savedStepSignatures: signaturesOf(fields),
      known: [fields],
      contested: {},
    });
  },
  follow: (newest) =>
    set((draft) => {
      const held = loadedFields(newest);
      const { taken, contested, known } = joinNewest(draft, draft.known, held);
      return {
        ...taken,
        contested,
        known,
        status: newest.status,
        savedStep: Math.max(draft.savedStep, newest.savedStep),
        revision: newest.revision,
        promptEditedByUser: draft.promptEditedByUser || 'prompt' in taken,
        introEditedByUser: draft.introEditedByUser || STEP_FIELDS.intro.some((key) => key in taken),
        savedStepSignatures: signaturesOf(held),
      };
    }),
  settle: (settled, choice) =>
    set(({ contested, known }) => ({
      ...(choice === 'newest' && settled),
      contested: pick(
        contested,
        Object.keys(contested).filter((key) => !(key in settled)),
      ),
      known: known.map((fields) => ({ ...fields, ...settled })),
    })),
  noteSent: (sent) =>
    set(({ known }) =>
      // Whoever is offline presses more than once.
      changedFields(sent, known.slice(-1)).length > 0
        ? { known: [...known, selectDraftFields(sent)] }
        : {},
    ),
  noteSaved: (step, sent) =>
    set(({ known: [before = EMPTY_DRAFT_FIELDS] }) => ({
      known: [{ ...before, ...pick(sent, STEP_FIELDS[step]) }],
    })),
  putBack: ({ fields, known }) =>
    set((draft) => {
      const held = selectDraftFields(draft);
      const earlier = known.map((had) => ({ ...held, ...had }));
      const { taken, ...joined } = joinNewest({ ...held, ...fields }, earlier, held);
      return {
        ...fields,
        ...taken,
        ...joined,
        promptEditedByUser: true,
        introEditedByUser: true,
      };
    }),
  giveUp: () => set({ isGivenUp: true }),
  reset: () => set((draft) => ({ ...EMPTY_DRAFT, sessionId: draft.sessionId + 1 })),
}));

/** Another story is opened, or the draft is given up. */
export function onDraftReplaced(listener: () => void): () => void {
  return useStudioDraftStore.subscribe((draft, before) => {
    if (draft.sessionId !== before.sessionId) listener();
  });
}

function loadedFields(loaded: LoadedStudioDraft): StudioDraftFields {
  return selectDraftFields({ ...EMPTY_DRAFT_FIELDS, ...withoutAbsent(loaded) });
}

function signaturesOf(fields: StudioDraftFields): Record<StudioStepKey, string> {
  return {
    basics: studioStepSignature('basics', fields),
    prompt: studioStepSignature('prompt', fields),
    intro: studioStepSignature('intro', fields),
    preview: studioStepSignature('preview', fields),
  };
}
