import { readdirSync } from 'node:fs';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { format } from 'node:util';
import type { ParamListBase } from '@react-navigation/native';
import { act, configure, fireEvent, render, screen } from '@testing-library/react-native';
import { registerRootComponent } from 'expo';
import { requestReview } from 'expo-store-review';
import { defineTask } from 'expo-task-manager';
import { AppState, BackHandler, DeviceEventEmitter, Platform } from 'react-native';
import { getInstallerPackageName } from 'react-native-device-info';
import notifee from 'react-native-notify-kit';
import type { ProfileStackParams, RootParams, TabParams } from '@/navigation/routes';
import type { SampleAccountId } from '../../backend/content/sampleAccounts';
import { type Backend, createBackend } from '../../backend/createBackend';

// The whole app with a phone's files, against a real backend. There is no `document` here, so a
// browser's call in shared code fails. The app is required only once the backend has its address.

jest.mock('expo', () => ({ ...jest.requireActual('expo'), registerRootComponent: jest.fn() }));

/** What opens a route, and a text or label that is there only once it has loaded and drawn. */
type Visits<Params> = { [Name in keyof Params]: [shows: string | RegExp, params: Params[Name]] };

const bot = { slug: 'noor-map-of-dunes' };

/** The other tab names open one of these, or a screen of the stack. */
const TABS: Visits<Omit<TabParams, 'create' | 'studio' | 'scenes' | 'profile'>> = {
  chats: ['Delete the chat with Pip', undefined],
  reels: [/^Profile of /, undefined],
  search: ['Most searched', undefined],
  home: ['Trending', undefined],
};

const SCREENS: Visits<Omit<RootParams, 'Auth' | 'Onboarding' | 'Main' | 'ProfileStack'>> = {
  Message: [/hands you the crowbar|OPTION TO CHOOSE/, { bot: { slug: 'captain-rook' } }],
  Read: [/The storm has taken the radio/, { bot: { slug: 'the-last-lighthouse' } }],
  Scenes: ['Noor: Map of Dunes', { bot }],
  StoryFlow: [/Sand all around/, { bot, scene: { description: 'Sand all around.' } }],
  PlayGuide: ['Say what you do.', { playGuide: { content: { description: 'Say what you do.' } } }],
  TutorialVideo: ['Start Chat', { bot, tutorialVideoUrl: 'https://example.com/tutorial.mp4' }],
  BotProfile: [/He has a sky ship/, { bot: { slug: 'captain-rook' }, source: 'home' }],
  SearchOverlay: ['Most searched', undefined],
  ExplorePicks: ['Say hello', undefined],
  ViewAll: ['Our picks', { sectionSlug: 'picks', sectionLabel: 'Our picks', initialData: [] }],
  DailyStreaks: [/Chat to unlock day|Claim \d+ coins/, undefined],
  StudioCreation: ['Story name', undefined],
  StudioPublishSuccess: [
    "You're live!",
    { slug: 'a-tale', botId: 'a-tale', name: 'A tale', visibility: 'live', bannerUrl: null },
  ],
  Profile: ['Tara Nair', undefined],
  CreatorProfile: ['Dev Malhotra', { uuid: 'creator-dev' }],
  BioEditor: ['Bio', undefined],
  ImageCrop: ['Move and scale', { requestId: 1 }],
};

const SETTINGS: Visits<ProfileStackParams> = {
  Account: ['tara.nair@mirelo.example', undefined],
  EditProfile: ['Avatar 1 of 8', undefined],
  DeleteAccount: ['Delete my account', undefined],
  FAQ: ['What is Mirelo?', undefined],
  MessageHistory: [/Messages sent/, undefined],
  MessageHistoryDetail: ['No character breakdown available', { date: '2020-01-05', totalCount: 0 }],
  Debug: ['Developer Tools', undefined],
};

const ROUTES = [
  ...visitsOf(TABS, 'Main'),
  ...visitsOf(SCREENS),
  ...visitsOf(SETTINGS, 'ProfileStack'),
];

const PATIENCE_MS = 120_000;

// Prompts open over the screens, as they do for any user.
configure({ defaultIncludeHiddenElements: true });

const faults: string[] = [];
let backend: Backend;

beforeAll(async () => {
  backend = await createBackend({ pace: 0 });
  process.env.EXPO_PUBLIC_BASE_URL = backend.url;
});

afterAll(async () => {
  (await import('@/services/queryClient')).queryClient.clear();
  await backend.close();
});

test('a phone starts the app, signs in and opens every route without a fault', async () => {
  watchForFaults();
  require('./entry');
  const Root = jest.mocked(registerRootComponent).mock.calls[0]?.[0];
  if (!Root) throw new Error('A phone finds nothing to draw');
  compileScreens();
  render(<Root />);
  const { navigationRef } = await import('@/navigation/navigationRef');
  const { armCropRequest } = await import('@/components/imageCrop/cropRequests');
  const { signOut } = await import('@/session/signOut');

  await shown(/Terms/);
  expectExitAtSecondBackPress();

  await signIn('kabir');
  await shown('Name');
  await signOut();

  await signIn('staff');
  await shown('Trending');
  await expectStoreReviewForFiveStars();
  await expectConversationForPushes();
  const photo = { uri: 'file:///photo.jpg', width: 800, height: 600 };
  armCropRequest({ ...photo, kind: 'avatar', title: 'Move and scale' });
  for (const { route, shows } of ROUTES) {
    // Alone on the stack, so that no other screen has the text.
    await act(async () => navigationRef.reset({ routes: [route] }));
    await shown(shows);
  }

  await signOut();
  await shown(/Terms/);
  expect(faults).toEqual([]);
}, 600_000);

function expectExitAtSecondBackPress(): void {
  const exitApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => {});
  for (const exits of [0, 1]) {
    DeviceEventEmitter.emit('hardwareBackPress');
    expect(exitApp).toHaveBeenCalledTimes(exits);
  }
}

async function expectStoreReviewForFiveStars(): Promise<void> {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(34);
  jest.mocked(getInstallerPackageName).mockResolvedValue('com.android.vending');
  const { useRatingNudgeStore } = await import('@/services/rating/ratingNudgeStore');
  act(() => useRatingNudgeStore.getState().armOnBotMessage());
  await shown('Rate 5 stars');
  await act(async () => fireEvent.press(screen.getByLabelText('Rate 5 stars')));
  expect(requestReview).toHaveBeenCalledTimes(1);
}

/** From the task that the system runs in the background to the library that draws. */
async function expectConversationForPushes(): Promise<void> {
  const [taskName = '', runTask] = jest.mocked(defineTask).mock.calls[0] ?? [];
  const chat = { notification_type: 'chat', sender_identifier: 'pip', sender_name: 'Pip' };
  const { currentState } = AppState;
  AppState.currentState = 'background';
  for (const text of ['Hello', 'Still there?']) {
    const data = { data: { ...chat, message_text: text } };
    await runTask?.({ data, error: null, executionInfo: { eventId: text, taskName } });
  }
  AppState.currentState = currentState;
  const messages = [{ text: 'Hello' }, { text: 'Still there?' }];
  expect(jest.mocked(notifee.displayNotification).mock.lastCall).toMatchObject([
    { id: 'chat_pip', android: { style: { person: { name: 'Pip' }, messages } } },
  ]);
}

/** Compiling holds up the thread, backend included, for longer than a request under way waits. */
function compileScreens(): void {
  const folder = path.join(__dirname, '../screens');
  for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' }).sort()) {
    if (file.endsWith('Screen.tsx')) require(path.join(folder, file));
  }
}

function visitsOf(visits: Visits<ParamListBase>, navigator?: string) {
  return Object.entries(visits).map(([name, [shows, params]]) => ({
    shows,
    route: navigator ? { name: navigator, params: { screen: name, params } } : { name, params },
  }));
}

/** Gives up at the first fault, which says more than the missing text. */
async function shown(text: string | RegExp): Promise<void> {
  const deadline = Date.now() + PATIENCE_MS;
  while (screen.queryAllByText(text).length + screen.queryAllByLabelText(text).length === 0) {
    expect(faults).toEqual([]);
    if (Date.now() > deadline) {
      const texts = screen.queryAllByText(/./).flatMap(({ props }) => props.children);
      throw new Error(`${text} never showed among: ${texts.join(' | ')}`);
    }
    layOut();
    await sleep(100);
  }
}

const laidOut = new WeakSet<object>();

/** Tells each new view a size, for the screens that wait for one. */
function layOut(): void {
  const layout = { x: 0, y: 0, width: 390, height: 600 };
  const views = screen.UNSAFE_root.findAll(
    ({ type, props }) => typeof type === 'string' && props.onLayout,
  );
  // In one step: a render between two views may unmount the second.
  act(() => {
    for (const view of views.filter((one) => !laidOut.has(one))) {
      laidOut.add(view);
      view.props.onLayout({ nativeEvent: { layout }, persist() {} });
    }
  });
}

/** A phone build has no kit of Google's, so the test chooses the account in its place. */
async function signIn(account: SampleAccountId): Promise<void> {
  await shown(/Terms/);
  const chosen = await fetch(`${backend.url}/v1/identity/google/choose`, {
    method: 'POST',
    body: JSON.stringify({ account_id: account }),
  });
  const { googleSignIn } = await import('@/platform/identity/googleSignIn');
  const idToken: string = (await chosen.json()).id_token;
  jest.spyOn(googleSignIn, 'signIn').mockResolvedValue({ idToken, account: null });
  const { signInWithGoogle } = await import('@/session/signIn');
  expect(await signInWithGoogle()).toBe(true);
}

/** What React complains of, and every mistake in the code that the app caught and logged. */
function watchForFaults(): void {
  jest.spyOn(console, 'error').mockImplementation((...parts) => {
    // The app goes on by itself, on a real clock.
    if (!String(parts[0]).includes('not wrapped in act')) faults.push(format(...parts));
  });
  for (const channel of ['info', 'warn'] as const) {
    jest.spyOn(console, channel).mockImplementation((...parts) => {
      const line = format(...parts);
      if (/ReferenceError|TypeError(?!: fetch failed)/.test(line)) faults.push(line);
    });
  }
}
