/*
 * Tests the wizard's hooks and `publishStory` together with the real draft store and a real query
 * client. Only the request function, the app events and the analytics are mocked. Requests are
 * kept in `calls` and stay open until a test answers them, so that it can type, reset or leave in
 * between. Timers are fake, so a test has to let time pass through `pass` or `answer` before it
 * sees what followed.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { trackEvent } from '@/services/analytics/analytics';
import { ApiError } from '@/services/api/ApiError';
import { emitToastEvent } from '@/services/appEvents';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { studioApiRequest } from '@/services/studio/studioApi';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { isStepDirty } from '../draft/stepRules';
import { publishStory } from './saving/publishStory';
import { useStepViewedEvents } from './useStepViewedEvents';
import { useStudioResume } from './useStudioResume';
import { type StudioSteps, useStudioSteps } from './useStudioSteps';

// The rest of the module stays real; only the function that sends is replaced.
jest.mock('@/services/studio/studioApi', () => ({
  ...jest.requireActual('@/services/studio/studioApi'),
  studioApiRequest: jest.fn(),
}));
jest.mock('@/services/appEvents');
jest.mock('@/services/analytics/analytics');

/**
 * A request that was sent and waits for the test to settle it.
 */
interface Call {
  path: string;
  body?: unknown;
  resolve(reply: unknown): void;
  reject(error: Error): void;
}

const draft = useStudioDraftStore.getState;
const BASICS = { name: ' Salt ', description: 'Sand', language: 'hindi', targetGender: 'male' };
const STORY = { ...BASICS, botId: 's1', slug: 's1', status: 'draft', savedStep: 3, genre: 'Crime' };
let calls: Call[];
let queryClient: QueryClient;

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
/**
 * Even with 0 ms this lets settled promises run their course, and React redraw, before the test
 * goes on.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Goes to the latest request unless another is named. An `Error` rejects it and anything else
 * resolves it; with no request at all, only time passes.
 */
const answer = (reply: unknown, call = calls.at(-1)) => {
  if (reply instanceof Error) call?.reject(reply);
  else call?.resolve(reply);
  return pass();
};
/**
 * The server's form of a story. The blank language is to be read as none, and with `prompt`
 * completed the wizard opens on step 2, although `basics` is not marked as completed.
 */
const documentOf = (slug: string, title = slug) => ({
  bot_slug: slug,
  status: 'draft',
  bot_title: title,
  bot_language: ' ',
  target_gender: 'male',
  steps_completed: { basics: false, prompt: true, intro: false },
});
/**
 * The story counts in the cached user config, which start at 1 and 1 for each test.
 */
const counts = () => queryClient.getQueryData<{ user: object }>(USER_CONFIG_QUERY_KEY)?.user;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  calls = [];
  queryClient = new QueryClient();
  queryClient.setQueryData(USER_CONFIG_QUERY_KEY, { user: { n_bots: 1, n_draft_bots: 1 } });
  // The store outlives a single test, so each one begins by emptying it.
  draft().reset();
  jest.mocked(studioApiRequest).mockImplementation(
    (path, { body }) =>
      new Promise((resolve, reject) => {
        // Prerequisite requests stay unanswered and are not recorded, so that `calls` holds only
        // what the tests count.
        if (!path.includes('prerequisite')) calls.push({ path, body, resolve, reject });
      }),
  );
});
afterEach(() => jest.useRealTimers());

describe('the steps', () => {
  const listeners = { onMinted: jest.fn(), onSlugChanged: jest.fn() };
  const publishing = (publish: StudioSteps['publish']) => ({
    queryClient,
    publish,
    isOpen: () => true,
    showSuccess: jest.fn(),
    onRenamed: jest.fn(),
  });
  // The state is set before the first render, so the hook starts out on that step with those
  // texts.
  const renderSteps = (state: object) => {
    useStudioDraftStore.setState(state);
    return renderHook(() => useStudioSteps(listeners), { wrapper }).result;
  };

  // Both presses use the `goNext` of the same render, so a flag held in React state would still be
  // false for the second. The name is sent trimmed, as it was at the press; "Pepper" comes later
  // and must not pass for saved.
  test('two presses before a redraw make one story; what is typed meanwhile stays unsaved', async () => {
    const steps = renderSteps(BASICS);
    const { goNext } = steps.current;
    act(() => void [goNext(), goNext()]);
    act(() => draft().setName('Pepper'));
    await answer({ bot_slug: 's1' });

    expect(calls).toMatchObject([{ path: '/v1/studio/basics/', body: { bot_title: 'Salt' } }]);
    expect(draft()).toMatchObject({ botId: 's1', savedStep: 1, stepIndex: 1 });
    // A new story is also a new draft, so both counts go from 1 to 2.
    expect(counts()).toEqual({ n_bots: 2, n_draft_bots: 2 });
    expect(listeners.onMinted.mock.calls).toEqual([['s1']]);
    act(() => steps.current.goBack());
    expect(steps.current.hasUnsavedChanges).toBe(true);
  });

  // A freshly hydrated story has nothing unsaved, so `goNext` moves from step 1 to 2 at once.
  // `toBe` asks for the very same list, not just an equal one.
  test('a saved step gives way without a request, and typing keeps the list of errors', async () => {
    draft().hydrate(STORY);
    const steps = renderSteps({ stepIndex: 1 });
    await act(() => steps.current.goNext());
    expect([steps.current.stepIndex, calls]).toEqual([2, []]);

    const { stepErrors } = steps.current;
    act(() => draft().editPlayGuide('Ask'));
    expect(steps.current.stepErrors).toBe(stepErrors);
  });

  // The reset opens another draft while the save is under way. Its late answer must neither give
  // the empty draft an id nor let `goNext` move it to step 1.
  test('an answer for an earlier draft changes nothing', async () => {
    const steps = renderSteps(BASICS);
    act(() => void steps.current.goNext());
    act(() => draft().reset());
    await answer({ bot_slug: 's1' });
    expect(draft()).toMatchObject({ botId: null, stepIndex: 0 });
    expect(emitToastEvent).not.toHaveBeenCalled();
  });

  // Without a `botId` the prompt is refused before any request is needed. With one, the server
  // refuses, and its own words are shown.
  test('a refused or failed save is told, and stays on its step', async () => {
    const steps = renderSteps({ stepIndex: 1, prompt: 'Sand' });
    await act(() => steps.current.goNext());
    expect(steps.current.saveError?.message).toBe('Save the Basics step before continuing');

    act(() => useStudioDraftStore.setState({ botId: 's1' }));
    act(() => void steps.current.goNext());
    await answer(new ApiError('Refused', 400, null, 'Too sandy'));
    expect(emitToastEvent).toHaveBeenLastCalledWith({ message: 'Too sandy', durationMs: 3000 });
    expect(steps.current).toMatchObject({ stepIndex: 1, isSaving: false, hasUnsavedChanges: true });
  });

  // Name and audience count for more than the basics step once a story is live: saving step 0 then
  // leaves `preview` unsaved, while saving step 3 settles both. For a draft, saving step 0 is
  // enough.
  test.each([
    ['draft', 0, []],
    ['live', 0, ['preview']],
    ['live', 3, []],
  ])(
    'name and audience of a %s story, saved on step %i, leave unsaved: %j',
    async (status, stepIndex, left) => {
      draft().hydrate({ ...STORY, status });
      const steps = renderSteps({ name: 'Pepper', targetGender: 'Female', stepIndex });
      act(() => void steps.current.saveDraft());
      await answer({ bot_slug: 's1', bot_status: status, slug_changed: false });
      const keys = ['basics', 'prompt', 'intro', 'preview'] as const;
      expect(keys.filter((step) => isStepDirty(draft(), step))).toEqual(left);
    },
  );

  test('saving the last step keeps a draft a draft, and follows a new slug', async () => {
    draft().hydrate(STORY);
    const banner = { key: 'file:///cover.jpg', url: 'file:///cover.jpg' };
    const steps = renderSteps({ stepIndex: 3, visibility: 'private', banner });
    act(() => void steps.current.saveDraft());
    await answer({ bot_slug: 's2', bot_status: 'draft', slug_changed: true });
    expect(calls[0]?.body).toMatchObject({ bot_status: 'draft', bot_banner: undefined });
    expect(listeners.onSlugChanged.mock.calls).toEqual([['s2']]);
  });

  // The prompt is one character over the limit of 2000. The author is on step 3, so the error is
  // reported for step 1, where it has to be mended.
  test('publishing saves first what was written on other steps, or says why it cannot', async () => {
    draft().hydrate(STORY);
    const steps = renderSteps({ stepIndex: 3, prompt: 'x'.repeat(2001), playGuide: 'Ask' });
    expect(steps.current.errorLeftBehind).toEqual({
      stepIndex: 1,
      message: 'Story prompt must be 1–2000 characters',
    });

    act(() => draft().editPrompt('Sand'));
    act(() => draft().editOpeningMessage('Hi'));
    act(() => draft().editShortDescription('Go'));
    expect(steps.current.errorLeftBehind).toBeNull();
    act(() => void steps.current.publish());
    await answer({ bot_slug: 's1' });
    // The prompt is saved, but the intro fails, and the publish stops there: no preview request
    // may follow.
    await answer(new ApiError('Lost', 0));
    expect(calls.map(({ path }) => path)).toEqual([
      '/v1/studio/s1/prompt/',
      '/v1/studio/s1/intro/',
    ]);

    // The second try begins with the intro, as the prompt no longer counts as unsaved.
    act(() => void steps.current.publish());
    await answer({ bot_slug: 's1' });
    await answer({ bot_slug: 's2', bot_status: 'live', slug_changed: true });
    expect(calls.slice(2)).toMatchObject([
      { path: '/v1/studio/s1/intro/' },
      { path: '/v1/studio/s1/preview/', body: { bot_status: 'live' } },
    ]);
    expect(steps.current.isStoryUnsaved).toBe(false);
  });

  test('a first publish shows what was sent, over an empty draft', async () => {
    draft().hydrate(STORY);
    const steps = renderSteps({ stepIndex: 3, banner: { key: 'covers/1', url: 'u' } });
    // Returns the draft's id at the moment of the call, which shows whether the draft was emptied
    // before the success screen came.
    const showSuccess = jest.fn(() => draft().botId);
    const { publish } = steps.current;
    act(() => void publishStory({ ...publishing(publish), showSuccess }));
    act(() => draft().setVisibility('private'));
    await answer({ bot_slug: 's2', bot_status: 'live', slug_changed: true, share_text: ' ' });

    expect(calls[0]?.body).toMatchObject({ bot_status: 'live', bot_banner: 'covers/1' });
    // The change to private came after the request, so it is not shown. The strict comparison also
    // proves that a blank `share_text` adds no key.
    expect(showSuccess.mock.calls).toStrictEqual([
      [{ slug: 's2', botId: 's2', name: ' Salt ', visibility: 'live', bannerUrl: 'u' }],
    ]);
    expect(showSuccess).toHaveReturnedWith(null);
    // The story was already counted, so the total stays at 1 and the drafts go from 1 to 0.
    expect(counts()).toEqual({ n_bots: 1, n_draft_bots: 0 });
  });

  // At 14,999 ms the publish still holds; one more makes 15 s, and it lets go although no answer
  // has come. The answer then arrives for someone who has left, so a toast tells of it instead of
  // the success screen.
  test('a publish holds for 15 s at most, and tells of itself to who has left since', async () => {
    draft().hydrate(STORY);
    const steps = renderSteps({ stepIndex: 3 });
    const wizard = publishing(steps.current.publish);
    let isOpen = true;
    act(() => void publishStory({ ...wizard, isOpen: () => isOpen }));
    await pass(14_999);
    expect(draft().isPublishing).toBe(true);
    await pass(1);
    expect(draft().isPublishing).toBe(false);

    isOpen = false;
    act(() => draft().reset());
    await answer({ bot_slug: 's2', bot_status: 'live', slug_changed: true });
    expect(emitToastEvent).toHaveBeenCalledWith({ message: 'Salt is live' });
    expect(wizard.showSuccess).not.toHaveBeenCalled();
  });

  // Status 0 leaves open whether the publish got through. The second answer is for the request
  // that looks this up: live counts as success under the slug found there, draft as a failure.
  test.each([
    ['live', [{ slug: 's2', visibility: 'live' }], []],
    ['draft', [], [{ message: 'Something went wrong. Please try again.' }]],
  ])(
    'after a lost answer, a publish goes by what the server has: %s',
    async (status, shown, told) => {
      draft().hydrate(STORY);
      const wizard = publishing(renderSteps({ stepIndex: 3 }).current.publish);
      act(() => void publishStory(wizard));
      await answer(new ApiError('Lost', 0));
      await answer({ ...documentOf('s2'), status });
      expect(wizard.showSuccess.mock.calls).toMatchObject(shown.map((params) => [params]));
      expect(jest.mocked(emitToastEvent).mock.calls).toMatchObject(told.map((toast) => [toast]));
    },
  );

  // Leaving during the save of the prompt lets that save finish, but the preview request that
  // would make the story live is not sent.
  test('who leaves before the story itself is sent has not published it', async () => {
    draft().hydrate(STORY);
    useStudioDraftStore.setState({ stepIndex: 3, prompt: 'Sand' });
    const { result, unmount } = renderHook(() => useStudioSteps(), { wrapper });
    act(() => void publishStory(publishing(result.current.publish)));
    unmount();
    await answer({ bot_slug: 's1' });
    expect(calls.map(({ path }) => path)).toEqual(['/v1/studio/s1/prompt/']);
    expect(emitToastEvent).not.toHaveBeenCalled();
  });

  // Nothing is sent while the cover is uploading. Ending the upload with a cover sends its key;
  // ending it with null gives the publish up.
  test.each([
    [
      'waits for a new cover',
      { key: 'covers/1', url: 'u' },
      [{ body: { bot_banner: 'covers/1' } }],
    ],
    ['does not go on without one that failed', null, []],
  ])('a publish %s', async (_case, cover, sent) => {
    draft().hydrate({ ...STORY, banner: { key: null, url: 'old' } });
    const { publish } = renderSteps({ stepIndex: 3 }).current;
    act(() => draft().beginCoverUpload());
    act(() => void publishStory(publishing(publish)));
    await pass();
    expect(calls).toEqual([]);
    act(() => draft().endCoverUpload(cover));
    await pass();
    expect(calls).toMatchObject(sent);
  });

  // The success screen would come with an emptied draft and lose the new name. So the draft stays
  // open, now live under its new slug, with "Pepper" still unsaved.
  test('what is written during a first publish stays, and can be published next', async () => {
    draft().hydrate(STORY);
    const steps = renderSteps({ stepIndex: 3 });
    const { publish } = steps.current;
    const showSuccess = jest.fn();
    act(() => void publishStory({ ...publishing(publish), showSuccess }));
    act(() => draft().setName('Pepper'));
    await answer({ bot_slug: 's2', bot_status: 'live', slug_changed: true });
    expect(showSuccess).not.toHaveBeenCalled();
    expect(draft()).toMatchObject({ name: 'Pepper', slug: 's2', status: 'live' });
    expect(steps.current.isStoryUnsaved).toBe(true);
  });
});

describe('resuming', () => {
  // The slug plays the part of the route's param: `rerender` with another one is a change of route
  // on the same screen.
  const open = (slug?: string) => renderHook(useStudioResume, { wrapper, initialProps: slug });

  // Both openings share one query client, so a cached "Old" could be shown at once. The second
  // must load again, over an empty draft.
  test('each opening waits for an answer of its own', async () => {
    const first = open('s1');
    await answer(documentOf('s1', 'Old'));
    first.unmount();

    const { result } = open('s1');
    await pass();
    expect([result.current.isLoading, draft().name]).toEqual([true, '']);
    await answer(documentOf('s1', 'New'));
    expect(draft()).toMatchObject({ name: 'New', language: null, stepIndex: 2 });
  });

  // Here `s2` is answered first and `s1` after it; the late answer belongs to a draft that is no
  // longer open.
  test('the story that was named last wins, whichever answers last', async () => {
    open('s1').rerender('s2');
    await answer(documentOf('s2'));
    await answer(documentOf('s1'), calls[0]);
    expect(draft().botId).toBe('s2');
  });

  // Setting the id without a reset is what a first save does. The route then names the story that
  // is already open, so nothing is loaded and it still counts as a new one.
  test('the slug of a first save is adopted, and a route without one starts anew', () => {
    const { result, rerender } = open();
    act(() => useStudioDraftStore.setState({ botId: 's1', name: 'Salt' }));
    rerender('s1');
    expect(result.current).toMatchObject({ isLoading: false, isEditing: false });
    expect([draft().name, calls]).toEqual(['Salt', []]);
    rerender(undefined);
    expect(draft()).toMatchObject({ botId: null, name: '' });
  });

  // The story opens on step 2, so the intro is reported first, then the prompt; the return to step
  // 2 adds nothing. The reset puts the index back to 0, but `isOpen` is false by then, so the
  // basics go unreported.
  test('each step that is shown is reported once, and none after a sign-out', async () => {
    renderHook(
      () => {
        const stepIndex = useStudioDraftStore((state) => state.stepIndex);
        useStepViewedEvents(useStudioResume('s1').isOpen ? stepIndex : null);
      },
      { wrapper },
    );
    await answer(documentOf('s1'));
    act(() => draft().setStepIndex(1));
    act(() => draft().setStepIndex(2));
    act(() => draft().reset());

    const story = { bot_id: 's1', bot_slug: 's1' };
    expect(jest.mocked(trackEvent).mock.calls).toEqual([
      ['ugc_intro_screen_viewed', story],
      ['ugc_prompt_screen_viewed', story],
    ]);
  });

  // A 403 is final, while a 500 is tried once more. The slug `..` fails before anything is sent,
  // so `answer` finds no request there.
  test.each([
    ['s1', 403, 1, 'This draft is no longer available.'],
    ['s1', 500, 2, 'Something went wrong. Please try again.'],
    ['..', 500, 0, 'Something went wrong. Please try again.'],
  ])('%s answered with %i fails after %i requests', async (slug, status, requests, message) => {
    const { result } = open(slug);
    // One round more than the highest number expected, each long enough for a retry to start, so
    // that a third request would show up in the count.
    for (let round = 0; round < 3; round += 1) {
      await answer(new ApiError('Failed', status));
      await pass(5000);
    }
    expect([calls.length, result.current.errorMessage]).toEqual([requests, message]);
  });
});
