/*
 * Runs the profile page inside a real navigator and the app's own query client, with the network
 * replaced by one fetch mock. Each test sets the reply, opens the page above a blank main screen,
 * moves fake time forward and reads the screen, the route stack or the recorded events. The client
 * and the event emitter are shared by the whole run, so both are emptied after each test.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { navigationRef } from '@/navigation/navigationRef';
import type { RootParams } from '@/navigation/routes';
import { shareOnce } from '@/platform/sharing/shareOnce';
import { trackEvent } from '@/services/analytics/analytics';
import { apiService } from '@/services/api/apiService';
import { AppEvents, appEventEmitter } from '@/services/appEvents';
import { botKeys } from '@/services/bots/botKeys';
import { followLostQueries } from '@/services/lostQueries';
import { queryClient } from '@/services/queryClient';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { BotProfileScreen } from './BotProfileScreen';

jest.mock('@/services/analytics/analytics');
jest.mock('@/platform/sharing/shareOnce');
// Its pulse would be drawn for every frame of the time that is passed here.
jest.mock('@/components/skeletons/ShimmerBar', () => ({ ShimmerBar: () => null }));
jest.mock('@/services/api/requestHeaders', () => ({ getAuthHeaders: async () => ({}) }));
// The viewer's id is fixed here; a bot whose creator has the same uuid counts as the viewer's own
// and shows the edit button.
jest.mock('@/services/userConfig/userConfigQuery', () => ({
  useUserConfigQuery: () => ({ userConfig: { user: { uuid: 'viewer' } } }),
}));

const ISLA = { id: 7, name: 'Isla', slug: 'isla' };
const GONE = { error_code: 'INVALID_BOT', error_message: ' Taken down. ' };
/**
 * Given as initial metrics, because no native side measures the insets in a test and the provider
 * would otherwise hold back its children.
 */
const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const Stack = createNativeStackNavigator<RootParams>();
const Blank = () => null;
const fetchMock = jest.fn();
const toasts = jest.fn();
const progress = jest.fn();

/**
 * Stays in force for every later request until it is called again, so retries get the same reply.
 * Only 200 counts as ok.
 */
function answer(status: number, body: object) {
  fetchMock.mockResolvedValue({ ok: status === 200, status, json: async () => body });
}

/**
 * The stack starts with Main beneath the profile, which gives leaving the page somewhere to land.
 */
function open(bot: object | undefined) {
  const routes = [{ name: 'Main' }, { name: 'BotProfile', params: { bot, source: 'home' } }];
  return render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer ref={navigationRef} initialState={{ routes }}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Main" component={Blank} />
            <Stack.Screen name="Message" component={Blank} />
            <Stack.Screen name="StudioCreation" component={Blank} />
            <Stack.Screen name="BotProfile" component={BotProfileScreen} />
          </Stack.Navigator>
        </NavigationContainer>
      </QueryClientProvider>
    </SafeAreaProvider>,
    { wrapper: ThemeProvider },
  );
}

const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
/**
 * Advances timers and lets promises settle between them, inside act so that the resulting renders
 * are done before the next check.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Takes the first match, as several elements may carry the same label.
 */
const press = (label: string) => fireEvent.click(screen.getAllByLabelText(label)[0] as Element);
const refetch = () => act(() => queryClient.refetchQueries({ queryKey: botKeys.all }));

// Fake timers must be on before the page is rendered, or its delays would run on the real clock.
// Clearing the mocks resets the call counts that the tests compare.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  globalThis.fetch = fetchMock;
  appEventEmitter.addListener(AppEvents.ToastShow, toasts);
  appEventEmitter.addListener(AppEvents.ChallengeProgressUpdated, progress);
});

// Cached replies would otherwise let the next test open the same slug without asking the server.
afterEach(() => {
  appEventEmitter.removeAllListeners();
  queryClient.clear();
  jest.useRealTimers();
});

test('a failing profile is asked for four times, offers a way back, and loads at the next focus', async () => {
  answer(500, {});
  open({ slug: 'isla' });
  expect(screen.queryByLabelText('Back')).toBeNull();
  await pass(20_000);
  // The first request and three retries all fit into the twenty seconds; until they are used up
  // there is no back button.
  expect(fetchMock).toHaveBeenCalledTimes(4);
  expect(screen.getByLabelText('Back')).toBeTruthy();

  // The good reply is set before the focus changes, so the request made on return is the one that
  // succeeds.
  answer(200, ISLA);
  act(() => navigationRef.dispatch(StackActions.push('Message')));
  act(() => navigationRef.goBack());
  await screen.findByLabelText('Chat now');
});

test('without a bot nothing is asked or reported, and the back button leaves', async () => {
  open(undefined);
  await pass(1000);
  expect(fetchMock).not.toHaveBeenCalled();
  expect(trackEvent).not.toHaveBeenCalled();
  press('Back');
  expect(stack()).toEqual(['Main']);
});

test('a bot that vanishes under another screen leaves on return, and can come back later', async () => {
  answer(200, ISLA);
  const { unmount } = open({ slug: 'isla' });
  await screen.findByLabelText('Chat now');
  press('Chat now');
  answer(404, GONE);
  await refetch();
  await pass(20_000);
  // One request for the opening and one for the refetch: the 404 is not retried, however long the
  // wait. The toast is held back as well while the chat covers the page.
  expect(fetchMock).toHaveBeenCalledTimes(2);
  expect(toasts).not.toHaveBeenCalled();

  act(() => navigationRef.goBack());
  await waitFor(() => expect(stack()).toEqual(['Main']));
  // Exactly one toast, with the server's text trimmed of its outer spaces.
  expect(toasts.mock.calls).toEqual([[{ message: 'Taken down.', durationMs: 3000 }]]);

  // Opened again for the same slug, the page must stay, which shows that the earlier disappearance
  // isn't remembered against the bot.
  unmount();
  answer(200, ISLA);
  open({ slug: 'isla' });
  await pass(1000);
  expect(stack()).toEqual(['Main', 'BotProfile']);
});

test('a bot that becomes unavailable takes the owner’s pending choice with it', async () => {
  answer(200, { ...ISLA, creator: { name: 'Me', uuid: 'viewer' } });
  open({ slug: 'isla' });
  await screen.findByLabelText('Edit');
  press('Edit');
  press('Edit Story');
  // The reply arrives with the edit choice still unfinished. Afterwards the page shows the
  // unavailable view and the stack has gained no editor screen.
  answer(200, { bot_unavailable_doc: {} });
  await refetch();
  await pass(10);
  await pass(1000);
  expect(screen.getByTestId('bot_unavailable_profile').textContent).toContain('?Story unavailable');
  expect(stack()).toEqual(['Main', 'BotProfile']);
});

test('the view is reported, and a burst of presses shares once under the newer slug', async () => {
  answer(200, { ...ISLA, slug: 'isla-2', share_text: ' Meet Isla ' });
  open({ id: 0, slug: 'isla' });
  await screen.findByLabelText('Chat now');
  // The opener's id was 0, so the reported 7 can only come from the server's reply.
  expect(trackEvent).toHaveBeenLastCalledWith('bot_profile_viewed', { bot_id: 7, source: 'home' });
  expect(screen.queryByLabelText('Edit')).toBeNull();

  // The presses fall at 0, 200 and 400 ms, and a single share may come of the three.
  for (const pause of [200, 200, 0]) {
    press('Share');
    await pass(pause);
  }
  const url = expect.stringMatching(/\/k\/chat\/isla-2$/);
  expect(jest.mocked(shareOnce).mock.calls).toEqual([
    [{ message: 'Meet Isla', url, title: 'Share on Mirelo' }],
  ]);
});

// In the first row a maximum of 0 is a real score and is shown as 0, while the absent threshold
// becomes a dash. The second row brings no id, and the opener's 0 doesn't count as one, so no
// progress event is expected although the chat still opens.
test.each([
  [{ id: 5, max_score: 0 }, '0Points—Message', [{ botId: 5, botSlug: 'fox', max_score: 0 }]],
  [{ challenge_message_threshold: 12 }, '—Points12Message', []],
])('the challenge %j shows %s and starts once', async (bot_doc, score, events) => {
  jest.spyOn(apiService, 'getBotScenes').mockResolvedValue({ bot_doc });
  open({ id: 0, slug: 'fox', bot_type: 'challenger' });
  expect((await screen.findByTestId('challenge_score')).textContent).toBe(score);
  expect(screen.queryByText('Your Mission')).toBeNull();
  expect(screen.queryByLabelText('Share')).toBeNull();

  // Two clicks in a row must give one event at most and one Message route, which replaces the
  // profile instead of lying on top of it.
  fireEvent.click(screen.getByText('START CHALLENGE'));
  fireEvent.click(screen.getByText('START CHALLENGE'));
  await pass(1000);
  const fresh = { challenge_message_count: 0, challenge_status: 'active', current_score: 0 };
  expect(progress.mock.calls).toEqual(events.map((event) => [{ ...event, ...fresh }]));
  expect(stack()).toEqual(['Main', 'Message']);
  expect(fetchMock).not.toHaveBeenCalled();
});

test('a reply with an odd detail is refused, and the screen says so and asks anew', async () => {
  followLostQueries(queryClient);
  // A number where the avatar's address belongs makes the whole reply count as failed, though its
  // status is 200.
  answer(200, { ...ISLA, avatar: 5 });
  open({ slug: 'isla' });
  await pass(20_000);
  expect(screen.getByRole('heading').textContent).toBe('Something Went Wrong');
  answer(200, ISLA);
  fireEvent.click(screen.getByText('Tap to retry'));
  await screen.findByLabelText('Chat now');
});
