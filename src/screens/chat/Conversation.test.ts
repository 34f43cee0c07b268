/** @jest-environment node */
import { useChatListStore } from '@/services/chat/chatListStore';
import { queryClient } from '@/services/queryClient';
import { useAuthStore } from '@/services/session/authStore';
import { installTokenRefresher } from '@/services/session/tokens';
import { initializeSocketConnection } from '@/services/socket/connection';
import { socketClient } from '@/services/socket/socketClient';
import { fillChat } from '../../../backend/chat/seeding';
import { sampleUser } from '../../../backend/content/sampleAccounts';
import { type Backend, createBackend } from '../../../backend/createBackend';
import { Conversation } from './Conversation';
import { useStorySuggestionsStore } from './replies/storySuggestionsStore';

// Sound and the keyboard are replaced by empty functions, since these tests run in node, without a
// device.
jest.mock('@/notifications/notificationSound', () => ({ playNotificationSound() {} }));

jest.mock('@/platform/input/keyboard', () => ({ keyboard: { dismiss() {} } }));

/**
 * Jest lifts the mock factories above the imports and lets them use an outer variable only if its
 * name starts with mock. It is an object so that a later change of url reaches functions that
 * already exist.
 */
const mockOrigin = { url: '' };
jest.mock('@/services/api/endpoints', () => ({
  ...jest.requireActual('@/services/api/endpoints'),
  // The address is joined at each call, so a request goes to the backend of the running test even
  // though the module loads only once.
  buildUrl: (path: string) => mockOrigin.url + path,
}));
// A plain property would keep the empty address it had at load time. The getter is added after the
// spread, because spreading would have read it once and copied the value.
jest.mock('@/config/buildConfig', () =>
  Object.defineProperty({ ...jest.requireActual('@/config/buildConfig') }, 'socketUrl', {
    get: () => mockOrigin.url,
  }),
);

let backend: Backend;
let opened: Conversation | undefined;
const user = () => sampleUser(backend.deps, 'ishaan');

beforeEach(async () => {
  backend = await createBackend({ pace: 0 });
  mockOrigin.url = backend.url;
  // It signs in at the start and is also the refresher. Each call issues a token and stores it
  // before returning it, valid for 3,600,000 ms, which is one hour.
  const signIn = async () => {
    const token = backend.deps.tokens.issueIdToken(user().uid);
    const tokenExpiresAt = Date.now() + 3_600_000;
    useAuthStore.setState({ isAuthenticated: true, isInitialized: true, token, tokenExpiresAt });
    return { status: 'refreshed', token, tokenExpiresAt } as const;
  };
  installTokenRefresher(signIn);
  await signIn();
  socketClient.beginAuthenticatedSession();
  await initializeSocketConnection();
});

// The backend closes last, after the chat and the socket that use it. The stores and the query
// cache outlive a test, so they are emptied here.
afterEach(async () => {
  opened?.chat.close();
  socketClient.handleLogout();
  queryClient.clear();
  useChatListStore.getState().reset();
  await backend.close();
});

/**
 * It looks before it waits, then again every 10 ms. It has no limit of its own, so a condition
 * that never holds ends with Jest's timeout.
 */
async function until(condition: () => unknown): Promise<void> {
  while (!condition()) await new Promise((resolve) => setTimeout(resolve, 10));
}

async function open(slug: string): Promise<Conversation> {
  opened?.chat.close();
  opened = new Conversation({ slug });
  const { chat } = opened;
  chat.open();
  chat.focus();
  await until(() => !chat.store.getState().isInitializing);
  return opened;
}

/**
 * Called without lines, it only pushes out what already waits, as after a chosen suggestion.
 */
async function say({ input, cycles }: Conversation, ...lines: string[]): Promise<void> {
  for (const line of lines) input.handleSend(line);
  input.forceSendPendingMessages();
  await until(() => !cycles.isGenerating());
}

/**
 * Only texts are returned, so two chats may differ in ids or times and still compare as equal.
 */
async function wholeChat({ chat, history: { paging } }: Conversation): Promise<string[]> {
  while (paging.store.getState().hasMore) {
    await paging.handleLoadMore();
    await until(() => !paging.store.getState().isLoadingMore);
  }
  return chat.messages.map(({ text }) => text);
}

test('what a long chat shows after frames, failures and a refused token is what was stored', async () => {
  fillChat(backend.deps, user(), 'meera-stargazer', 70);
  const meera = await open('meera-stargazer');
  await say(meera, 'Hello', 'How are you?');
  for (const cue of ['/frames', '/fail', '/401', '/silent', '/kinds']) await say(meera, cue);
  await say(meera, 'Still there?');
  meera.regenerate.onRegeneratePress();
  await until(() => !meera.regenerate.isRunning);

  const shown = await wholeChat(meera);
  expect(shown).toContain('Your line came a second time, with a new token.');
  // A second Conversation loads the chat afresh, so any row lost, doubled or misplaced while the
  // frames arrived shows up as a difference.
  expect(shown).toEqual(await wholeChat(await open('meera-stargazer')));
});

test('a smart-reply chat offers replies until its limit', async () => {
  const kabir = await open('kabir-after-rain');
  const chips = () => kabir.suggestions.store.getState().messageSuggestions;
  for (let pick = 0; pick < 3; pick += 1) {
    expect(kabir.suggestions.isSmartReplyMode).toBe(true);
    await until(() => chips().length > 0);
    kabir.input.handleSuggestionSelect(chips()[0] ?? '');
    await say(kabir);
  }
  expect(kabir.suggestions.isSmartReplyMode).toBe(false);
});

test('a story goes on and offers new cards', async () => {
  const story = await open('the-last-lighthouse');
  const cards = () => useStorySuggestionsStore.getState().suggestions;
  await until(() => cards().length > 0);
  const first = cards();
  story.exchange.handlePlayButtonPress();
  // The old cards alone would meet the second condition, so the end of the generation is awaited
  // too.
  await until(() => !story.cycles.isGenerating() && cards().length > 0);
  expect(cards()).not.toEqual(first);
  expect(story.chat.messages.filter((row) => row.showPlayButton)).toEqual([story.chat.messages[0]]);
});

test.each(['withdrawn-story', 'nobody'])('%s is unavailable', async (slug) => {
  expect((await open(slug)).chat.store.getState().unavailableDoc).not.toBeNull();
});
