/*
 * Renders the real intro and prompt steps over a mocked socket and checks what is sent, what
 * reaches the draft and what the author sees. A test shows a step, presses its button, and plays
 * the server by calling the listener that the channel registered last. The draft store is the real
 * one and is shared, so it is reset before each test. The overwrite question is a mock too:
 * nothing is confirmed until a test calls the function that it was given.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ComponentType } from 'react';
import { socketClient } from '@/services/socket/socketClient';
import { type StudioDraft, useStudioDraftStore } from '@/services/studio/draftStore';
import { showStudioErrorToast } from '@/services/studio/studioToasts';
import { ThemeProvider } from '@/theme/ThemeProvider';
import type { StepFormProps } from '../draft/validation';
import { IntroStep } from '../steps/intro/IntroStep';
import { PromptStep } from '../steps/prompt/PromptStep';
import { StudioOverwriteConfirmProvider } from './overwriteConfirm';

jest.mock('@/services/socket/socketClient', () => ({
  socketClient: {
    on: jest.fn(),
    removeListener: jest.fn(),
    emitWhenConnected: jest.fn(() => true),
  },
}));
jest.mock('@/services/studio/studioToasts');
// The built-in settings stay in use.
jest.mock('@/services/studio/studioApi', () => ({ studioApiRequest: () => new Promise(() => {}) }));

const socket = jest.mocked(socketClient);
const askToOverwrite = jest.fn<void, [() => void]>();
const draft = useStudioDraftStore.getState;
const slug = 'salt-road';

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so the socket still accepts every
  // send and lastCall belongs to the current test.
  jest.clearAllMocks();
  draft().reset();
});

function show(Step: ComponentType<StepFormProps>, state: Partial<StudioDraft> = {}) {
  // The button is enabled only with a botId, and a press without a slug sends nothing, so both are
  // set before the step renders.
  useStudioDraftStore.setState({ botId: slug, slug, ...state });
  // An infinite gcTime schedules no clean-up timer, so none outlives a test.
  const client = new QueryClient({
    defaultOptions: { queries: { gcTime: Infinity }, mutations: { gcTime: Infinity } },
  });
  return render(
    <ThemeProvider>
      <QueryClientProvider client={client}>
        <StudioOverwriteConfirmProvider value={askToOverwrite}>
          <Step errors={[{ field: 'story_prompt', message: 'Too short' }]} />
        </StudioOverwriteConfirmProvider>
      </QueryClientProvider>
    </ThemeProvider>,
  );
}

const button = () => screen.getByRole('button', { name: /^Generate/ });
const field = (name: string) => screen.getByRole<HTMLTextAreaElement>('textbox', { name });
const sentPayloads = () => socket.emitWhenConnected.mock.calls.map(([, payload]) => payload);

/**
 * Waiting for the store's flag proves that the request sits in the channel's slot. A reply given
 * earlier would be dropped as one that nobody asked for.
 */
async function generate(start: () => void = () => fireEvent.click(button())) {
  act(start);
  await screen.findByText('Generating…');
  await waitFor(() => expect(draft().isGenerating).toBe(true));
}

/**
 * The second argument of the last subscription is the channel's listener. The slug comes first in
 * the frame, so a test could replace it with another.
 */
async function reply(frame: object) {
  act(() => socket.on.mock.lastCall?.[1]({ slug, ...frame }));
  await waitFor(() => expect(screen.queryByText('Generating…')).toBeNull());
}

const succeed = (data: object) => reply({ success: true, data: { slug, ...data } });

// Each row lacks one condition for asking: the edited prompt is only blanks, the prompt was not
// edited, the one filled text is the guide that generation leaves alone, or the intro texts were
// not edited. The blank prompt trims to nothing and is left out, so its payload is just the slug.
test.each([
  [PromptStep, { prompt: '  ', promptEditedByUser: true }, {}],
  [PromptStep, { prompt: ' Generated ' }, { bot_prompt_input: 'Generated' }],
  [IntroStep, { playGuide: ' Guide ', introEditedByUser: true }, { play_guide_input: 'Guide' }],
  [
    IntroStep,
    { openingMessage: 'Hi', shortDescription: 'Hook' },
    { intro_message_input: 'Hi', user_description_input: 'Hook' },
  ],
])(
  'nothing is asked when none of the author’s words would go (%#)',
  async (Step, state, inputs) => {
    show(Step, state);
    await generate();
    expect(askToOverwrite).not.toHaveBeenCalled();
    expect(sentPayloads()).toEqual([{ slug, ...inputs }]);
  },
);

test('the confirmed generation sends the texts of the press, and locks only what it replaces', async () => {
  show(IntroStep, { shortDescription: 'Mine', introEditedByUser: true });
  fireEvent.click(button());
  expect(sentPayloads()).toEqual([]);
  // The inputs were planned at the press, so this edit must not show up in the payload, and it
  // must still be there after the reply.
  act(() => draft().editPlayGuide('Later'));
  await generate(askToOverwrite.mock.lastCall?.[0]);

  expect(sentPayloads()).toEqual([{ slug, user_description_input: 'Mine' }]);
  const fields = ['Short description', 'Opening message', 'Play guide'].map(field);
  expect(fields.map(({ readOnly }) => readOnly)).toEqual([true, true, false]);

  // The opening message comes back at 520 characters and is cut to 500. The reply has no short
  // description, so the author's own stays.
  await succeed({ intro_message: 'o'.repeat(520) });
  expect(field('Opening message').value).toBe('o'.repeat(500));
  expect(draft()).toMatchObject({
    shortDescription: 'Mine',
    playGuide: 'Later',
    introEditedByUser: false,
  });
});

// The emoji takes two UTF-16 units. After 1998 letters it ends exactly at 2000 and is kept; after
// 1999 it would end at 2001, and a cut at 2000 would split it, so the whole emoji goes and 1999
// remain.
test.each([
  [`${'p'.repeat(1998)}🐪`, 2000],
  [`${'p'.repeat(1999)}🐪`, 1999],
])(
  'a generated prompt is cut to its limit, but never inside a character (%#)',
  async (text, length) => {
    show(PromptStep);
    await generate();
    await succeed({ bot_prompt: text });
    expect(draft().prompt).toBe(text.slice(0, length));
  },
);

test('a failure keeps the text, and the field’s error waits until it is left again', async () => {
  show(PromptStep, { prompt: 'Kept' });
  // Leaving the field marks it as touched, which brings up its error. The press clears that mark,
  // so the error stays hidden even after the request has failed.
  fireEvent.blur(field('Story prompt'));
  screen.getByText('Too short');
  await generate();
  await reply({ success: false, status_code: 429 });

  expect(showStudioErrorToast).toHaveBeenCalledWith(expect.objectContaining({ statusCode: 429 }));
  expect(draft().prompt).toBe('Kept');
  expect(screen.queryByText('Too short')).toBeNull();
});

test('two presses in one moment make one request, whose result is kept', async () => {
  show(PromptStep);
  // Both clicks fall within one act, before the button can be drawn again as disabled, so only the
  // ref in useStepGeneration can stop the second.
  await generate(() => {
    button().click();
    button().click();
  });
  await succeed({ bot_prompt: 'Written' });
  expect(sentPayloads()).toHaveLength(1);
  expect(draft().prompt).toBe('Written');
});

test('leaving the step cancels without a toast', async () => {
  const { unmount } = show(PromptStep);
  await generate();
  // The async act gives the rejected promise time to run through, so a toast would have been seen
  // here.
  await act(async () => unmount());
  expect(draft().isGenerating).toBe(false);
  expect(showStudioErrorToast).not.toHaveBeenCalled();
});

test('a reply does not reach the story that has been opened since', async () => {
  show(PromptStep);
  await generate();
  // The request is still pending and the reply carries its slug, so the channel resolves it. It is
  // the changed session of the draft that keeps the text out.
  act(() => draft().reset());
  await succeed({ bot_prompt: 'For the earlier story' });
  expect(draft().prompt).toBe('');
  expect(button().getAttribute('aria-disabled')).toBe('true');
});
