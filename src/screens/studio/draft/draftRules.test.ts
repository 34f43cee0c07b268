/*
 * Tests the rules that work on a draft: validation of a step, what counts as unsaved, what can be
 * saved on leaving, and which steps can be reached. Cases usually hydrate the real store with a
 * saved story and then lay a change over a copy of its state. The rules thus compare the edited
 * fields with what the store remembers as saved.
 */
import { EMPTY_DRAFT_FIELDS, type StudioDraftFields } from '@/services/studio/draftFields';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { FIELD_LIMITS } from './constants';
import { savePlanOf } from './savePlan';
import { canGoToStep, hasUnsavedChanges, unsavedSteps } from './stepRules';
import { validateStudioStep } from './validation';

/**
 * The getter itself, not a state: it must be called again after a change, since a state taken
 * earlier does not follow.
 */
const draft = useStudioDraftStore.getState;
/**
 * A draft with its first three steps saved, so the preview step is open to it.
 */
const STORY = { botId: 's1', slug: 's1', status: 'draft', savedStep: 3, name: 'Salt' };
// The store is shared by the whole module; without the reset a case would start from the draft of
// the one before.
beforeEach(() => draft().reset());

// Lengths are taken after trimming: 31 letters fail, while 30 letters between two blanks pass. A
// blank play guide passes although its limit has a `min` of 1, so just its upper bound is
// enforced.
test.each<[Parameters<typeof validateStudioStep>[0], Partial<StudioDraftFields>, string[]]>([
  [
    'basics',
    { name: 'x'.repeat(31), description: ' \n' },
    [
      'Story name must be 1–30 characters',
      'Story description must be 1–200 characters',
      'Choose a story language',
      'Choose who this story is for',
    ],
  ],
  ['basics', { name: ` ${'x'.repeat(30)} `, description: 'd', language: '', targetGender: '' }, []],
  ['intro', { openingMessage: 'o', shortDescription: 's', playGuide: '  ' }, []],
  [
    'intro',
    { openingMessage: 'o', shortDescription: 's', playGuide: 'x'.repeat(1001) },
    ['Play guide must be 1000 characters or fewer'],
  ],
  [
    'preview',
    { name: 'n', targetGender: 'm', genre: ' ' },
    ['Choose a genre', 'Add a cover image'],
  ],
])('the errors of %s (%#)', (step, fields, messages) => {
  const errors = validateStudioStep(step, { ...EMPTY_DRAFT_FIELDS, ...fields }, FIELD_LIMITS);
  expect(errors.map(({ message }) => message)).toEqual(messages);
});

// The question is asked of the current step alone: a new name is unsaved at index 0 but not at
// index 1, where the prompt is edited. Visibility belongs to the last step, at index 3.
test.each<[string, string, number, Partial<StudioDraftFields>, boolean]>([
  ['a blank at the end of a text', 'draft', 0, { name: 'Salt ' }, false],
  ['another name', 'draft', 0, { name: 'Pepper' }, true],
  ['a change in another step', 'draft', 1, { name: 'Pepper' }, false],
  ['a cover', 'draft', 3, { banner: { key: null, url: 'u' } }, true],
  ['the visibility of a draft', 'draft', 3, { visibility: 'private' }, true],
  ['the visibility of a published story', 'live', 3, { visibility: 'private' }, true],
  ['a story under review, shown as public', 'in_review', 3, {}, false],
])('what is unsaved: %s', (_case, status, stepIndex, change, isUnsaved) => {
  // Hydrating sets the saved values to compare with. The change goes into a copy, so the store
  // still holds the saved story.
  draft().hydrate({ ...STORY, status });
  expect(hasUnsavedChanges({ ...draft(), stepIndex, ...change })).toBe(isUnsaved);
});

// Looks at the whole draft, unlike the cases above. The current step comes first and the others
// follow in the wizard's order, so from index 2 the result is intro, then prompt. The name belongs
// to both basics and preview: at index 3 preview alone is reported, at index 1 basics.
test.each<[string, string, number, Partial<StudioDraftFields>, string[]]>([
  ['nothing', 'draft', 2, {}, []],
  ['texts of two steps', 'draft', 1, { prompt: 'p', openingMessage: 'o' }, ['prompt', 'intro']],
  ['the current step first', 'draft', 2, { prompt: 'p', openingMessage: 'o' }, ['intro', 'prompt']],
  ['a name, which the last step saves too', 'draft', 3, { name: 'Pepper' }, ['preview']],
  ['a name that no current step saves', 'draft', 1, { name: 'Pepper' }, ['basics']],
  ['the visibility of a published story', 'live', 1, { visibility: 'private' }, ['preview']],
])('what leaving would lose: %s', (_case, status, stepIndex, change, keys) => {
  draft().hydrate({ ...STORY, status });
  expect(unsavedSteps({ ...draft(), stepIndex, ...change }).map(({ key }) => key)).toEqual(keys);
});

/**
 * Has its basics filled in, so a changed name is not held back by other missing fields of that
 * step.
 */
const WRITTEN = { ...STORY, description: 'd', language: 'hindi', targetGender: 'Male' };
/**
 * Enough to make the prompt and intro steps valid; the play guide may stay empty.
 */
const TEXTS = { prompt: 'p', openingMessage: 'o', shortDescription: 's' };
const NO_HOOK = 'Short description must be 1–150 characters';

// The last two columns are the steps to save and the reasons for what is left out. A half-filled
// intro does not hold back a finished prompt. A draft's preview is saved without a cover, though
// validation of that step asks for one, and a published story's new visibility waits for
// publishing.
test.each<[string, string, number, Partial<StudioDraftFields>, string[], string[]]>([
  ['all that is finished', 'draft', 1, TEXTS, ['prompt', 'intro'], []],
  [
    'all but a half-filled step',
    'draft',
    2,
    { ...TEXTS, shortDescription: '' },
    ['prompt'],
    [NO_HOOK],
  ],
  ['nothing', 'draft', 2, { openingMessage: 'o' }, [], [NO_HOOK]],
  ['a new name, though there is no cover yet', 'draft', 3, { name: 'Pepper' }, ['preview'], []],
  [
    'no name that no step can have',
    'draft',
    3,
    { name: '' },
    [],
    ['Story name must be 1–30 characters'],
  ],
  [
    'what needs no publishing',
    'live',
    1,
    { prompt: 'p', visibility: 'private' },
    ['prompt'],
    ['"Publish Changes" saves it'],
  ],
])('leaving can keep %s', (_case, status, stepIndex, change, keys, reasons) => {
  draft().hydrate({ ...WRITTEN, status });
  // The limits are passed in because the plan checks the steps against them before it takes them
  // up.
  const { steps, leftOut } = savePlanOf({ ...draft(), stepIndex, ...change }, FIELD_LIMITS);
  expect(steps.map(({ key }) => key)).toEqual(keys);
  expect(leftOut.map(({ reason }) => reason)).toEqual(reasons);
});

// Going back does not depend on what is saved: from index 2 with nothing saved, 0 and 1 are open.
// Going forward does: from index 0 with one step saved, just 1 is.
test('steps are reached backwards, and forwards as far as they are saved', () => {
  // Tries -1 and 4 as well, which lie outside the four steps and must be refused even when
  // `savedStep` is 4. The current step is no target either.
  const reachable = (stepIndex: number, savedStep: number) =>
    [-1, 0, 1, 2, 3, 4].filter((to) => canGoToStep({ ...draft(), stepIndex, savedStep }, to));
  expect(reachable(0, 1)).toEqual([1]);
  expect(reachable(2, 0)).toEqual([0, 1]);
  expect(reachable(1, 4)).toEqual([0, 2, 3]);
});

// Hydrating replaces the whole draft, so the genre set before is gone. Even a blank loaded prompt
// counts as edited by the author.
test('loaded texts count as the author’s own, generated ones do not', () => {
  draft().setGenre('Crime');
  draft().hydrate({ ...STORY, prompt: ' ', shortDescription: 'Mine' });
  expect(draft()).toMatchObject({ genre: '', promptEditedByUser: true, introEditedByUser: true });
  // Gives one of the intro's texts: the other keeps its value, yet the flag for the whole step is
  // cleared.
  draft().applyGeneratedIntro({ openingMessage: 'Hello' });
  expect(draft()).toMatchObject({ shortDescription: 'Mine', introEditedByUser: false });
});
