import { execFileSync } from 'node:child_process';
import { NavigationContainer } from '@react-navigation/native';
import type { QueryKey } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react';
import { navigationRef } from '@/navigation/navigationRef';
import type { RootRoute } from '@/navigation/routes';
import { botKeys } from '@/services/bots/botKeys';
import { logError } from '@/services/crashReporting';
import { homeTabsQueryKey } from '@/services/home/homeTabsQuery';
import { homeTabDataQueryKey } from '@/services/home/tabDataQuery';
import { queryClient } from '@/services/queryClient';
import { useAuthStore } from '@/services/session/authStore';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { oddVersionsOf } from '@/testing/oddVersions';
import { Providers } from './App';
import { AuthNavigator } from './signedIn/AuthNavigator';

// The signed-in app, fed with real answers of the backend of which one field is not what it should be.

jest.mock('@/services/crashReporting', () => ({
  ...jest.requireActual('@/services/crashReporting'),
  logError: jest.fn(),
}));
jest.mock('./signedIn/useRealtimeSession', () => ({ useRealtimeSession: () => {} }));
// Its pulse would be drawn for every frame.
jest.mock('@/components/skeletons/ShimmerBar', () => ({ ShimmerBar: () => null }));
// Nothing has a size here, and the list would draw no row.
jest.mock('@shopify/flash-list', () => ({
  FlashList: ({ data, renderItem }: { data: unknown[]; renderItem: (row: object) => unknown }) =>
    data.map((item, index) => renderItem({ item, index })),
}));
jest.mock('@/components/layout/useColumnWidth', () => ({ useColumnWidth: () => 390 }));

const CONFIG = '/v1/config/app/';
const HOME = '/v1.2/home/';
const SEARCH = '/v1/bots/search/';
const PROFILE = '/v1/bots/captain-rook/profile/';
const PATHS = [CONFIG, HOME, SEARCH, PROFILE];

const answers = new Map<string, unknown>();

beforeAll(() => {
  const script = ['--import', 'tsx', 'src/testing/printAnswers.ts', ...PATHS];
  const printed = JSON.parse(execFileSync(process.execPath, script, { encoding: 'utf8' }));
  for (const [index, path] of PATHS.entries()) answers.set(path, printed[index]);
  globalThis.fetch = async (url) => {
    const body = JSON.stringify(answers.get(new URL(String(url)).pathname) ?? {});
    return {
      ok: true,
      status: 200,
      headers: new Map(),
      json: async () => JSON.parse(body),
      text: async () => body,
    } as unknown as Response;
  };
  const tokenExpiresAt = Date.now() + 3_600_000;
  useAuthStore.setState({
    isAuthenticated: true,
    isInitialized: true,
    token: 'token',
    tokenExpiresAt,
  });
});

afterEach(() => queryClient.clear());

test.each<[path: string, route: RootRoute, keys: QueryKey[], shows: RegExp]>([
  [CONFIG, { name: 'Main' }, [USER_CONFIG_QUERY_KEY], /Trending/],
  [CONFIG, { name: 'Profile' }, [USER_CONFIG_QUERY_KEY], /Tara Nair/],
  [HOME, { name: 'Main' }, [homeTabsQueryKey(), homeTabDataQueryKey('trending')], /Trending/],
  [SEARCH, { name: 'SearchOverlay' }, [['home', 'search']], /Most searched/],
  [
    PROFILE,
    { name: 'BotProfile', params: { bot: { slug: 'captain-rook' }, source: 'home' } },
    [botKeys.profile('captain-rook')],
    /He has a sky ship/,
  ],
])(
  'no odd field of %s takes down %j',
  async (path, route, keys, shows) => {
    const sound = answers.get(path);
    const { container } = render(
      <Providers>
        <NavigationContainer ref={navigationRef}>
          <AuthNavigator initialRoute="Main" />
        </NavigationContainer>
      </Providers>,
    );
    const open = () => act(async () => navigationRef.reset({ routes: [route] }));
    // Refused answers included.
    const load = () =>
      act(async () => {
        const queries = keys.flatMap((queryKey) =>
          queryClient.getQueryCache().findAll({ queryKey }),
        );
        await Promise.allSettled(
          queries.map((query) => query.fetch({ ...query.options, retry: false })),
        );
      });
    await open();
    await screen.findAllByText(shows, {}, { timeout: 60_000 });

    const faults: string[] = [];
    for (const [name, odd] of oddVersionsOf(sound)) {
      answers.set(path, odd);
      await load();
      const failed = failedBoundaries();
      if (container.textContent?.includes('[object')) faults.push(`${name} shows as an object`);
      if (failed.length === 0) continue;
      faults.push(`${name} takes down ${failed}`);
      answers.set(path, sound);
      await load();
      await open();
    }
    answers.set(path, sound);
    expect(faults).toEqual([]);
  },
  600_000,
);

function failedBoundaries(): unknown[] {
  const { calls } = jest.mocked(logError).mock;
  return calls.splice(0).flatMap(([, details]) => details?.boundary ?? []);
}
