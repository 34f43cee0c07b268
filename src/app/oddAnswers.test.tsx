/*
 * Mounts the signed-in app on answers printed by a child process and then spoils their fields, to
 * prove that no view crashes. A replaced fetch serves the sound answers unless a test has put
 * another body in their place. The first test refetches the queries on screen with each spoilt
 * answer and collects the errors caught by error boundaries, along with objects drawn as text. The
 * second serves bodies that are no answer at all and expects the view's own failure message. The
 * query cache, the replaced bodies and the recorded errors are shared, so they are emptied between
 * runs.
 */
import { execFileSync } from 'node:child_process';
import { NavigationContainer } from '@react-navigation/native';
import type { QueryKey } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { navigationRef } from '@/navigation/navigationRef';
import type { RootRoute } from '@/navigation/routes';
import { searchWithQueryKey } from '@/screens/search/searchQueries';
import { botKeys } from '@/services/bots/botKeys';
import { logError } from '@/services/crashReporting';
import { homeTabsQueryKey } from '@/services/home/homeTabsQuery';
import { homeSectionItemsQueryKey } from '@/services/home/sectionItemsQuery';
import { searchQueryKey } from '@/services/home/suggestionsQuery';
import { homeTabDataQueryKey } from '@/services/home/tabDataQuery';
import { queryClient } from '@/services/queryClient';
import { useAuthStore } from '@/services/session/authStore';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { oddVersionsOf, withFields } from '@/testing/oddVersions';
import { isRecord } from '@/values/records';
import { Providers } from './App';
import { AuthNavigator } from './signedIn/AuthNavigator';

// The signed-in app, fed with real answers of the backend in which fields are not what they should be.

jest.mock('@/services/crashReporting', () => ({
  ...jest.requireActual('@/services/crashReporting'),
  logError: jest.fn(),
}));
jest.mock('./signedIn/useRealtimeSession', () => ({ useRealtimeSession: () => {} }));
// Its pulse would be drawn for every frame.
jest.mock('@/components/skeletons/ShimmerBar', () => ({ ShimmerBar: () => null }));
// Nothing has a size here, and the list would draw no row.
jest.mock('@shopify/flash-list', () => ({
  ...jest.requireActual('@shopify/flash-list'),
  // Draws every row, as the real list would draw only those that fit its measured size.
  FlashList: ({ data, keyExtractor, renderItem }: DrawnList) =>
    data.map((item, index) => {
      // The key is not used, but computing it lets a key extractor that fails on an odd item show
      // up as a fault.
      keyExtractor?.(item, index);
      return renderItem({ item, index });
    }),
}));
jest.mock('@/components/layout/useColumnWidth', () => ({ useColumnWidth: () => 390 }));

interface DrawnList {
  data: readonly unknown[];
  keyExtractor?: (item: unknown, index: number) => string;
  renderItem: (row: object) => ReactNode;
}

const CONFIG = '/v1/config/app/';
const HOME = '/v1.2/home/';
const RANKING = '/v1/home/most-played-ranking/items/';
const SEARCH = '/v1/bots/search/';
const RESULTS = '/v1/bots/search/?q=above';
const PROFILE = '/v1/bots/captain-rook/profile/';
/**
 * These pages are fetched only to gather home sections of many types. The last entry becomes
 * '?tab=trending&page=2', the second page of its tab.
 */
const TABS = ['stories', 'rankings', 'trending', 'trending&page=2'].map(
  (tab) => `${HOME}?tab=${tab}`,
);
const PATHS = [CONFIG, HOME, RANKING, SEARCH, RESULTS, PROFILE, ...TABS];

const PATIENT = { timeout: 30_000 };
const MAIN: RootRoute = { name: 'Main' };
const BOT: RootRoute = {
  name: 'BotProfile',
  params: { bot: { slug: 'captain-rook' }, source: 'home' },
};

/**
 * The unspoilt answer for each path. It is filled once and not changed by the tests, which write
 * to bodies instead.
 */
const sound = new Map<string, unknown>();
/** What the server sends in place of its sound answers. */
const bodies = new Map<string, string>();

beforeAll(() => {
  // The script prints one JSON array in the order of the paths given to it, so the index joins an
  // answer to its path.
  const script = ['--import', 'tsx', 'src/testing/printAnswers.ts', ...PATHS];
  const printed = JSON.parse(execFileSync(process.execPath, script, { encoding: 'utf8' }));
  for (const [index, path] of PATHS.entries()) sound.set(path, printed[index]);
  // Has to follow the loop, since the sections are gathered from the tab answers stored there. One
  // of each type covers the different views without spoiling the same kind of section again and
  // again.
  sound.set(HOME, { ...Object(sound.get(HOME)), sections: oneSectionOfEachType() });

  globalThis.fetch = async (url) => {
    const { pathname, searchParams } = new URL(String(url));
    // Apart from a search with q, the query string is ignored: a request for any home tab gets the
    // one combined home answer.
    const path = searchParams.has('q') ? RESULTS : pathname;
    // An empty body counts as a replacement, because ?? falls through only on null or undefined. A
    // path nobody prepared answers with an empty object.
    const body = bodies.get(path) ?? JSON.stringify(sound.get(path) ?? {});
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
  const { queries } = queryClient.getDefaultOptions();
  // The existing query options are spread in because this call replaces the defaults. Without a
  // delay, failed loads repeat at once and the failure views appear soon.
  queryClient.setDefaultOptions({ queries: { ...queries, retryDelay: 0 } });
});

// A spoilt body or a cached answer left behind would reach the next case.
afterEach(() => {
  bodies.clear();
  queryClient.clear();
});

// Each case names the path to spoil, the routes to open, the queries that read that path, and a
// text that proves the answer has been drawn.
test.each<[path: string, routes: RootRoute[], keys: QueryKey[], shows: RegExp]>([
  [CONFIG, [MAIN, { name: 'Profile' }], [USER_CONFIG_QUERY_KEY], /Tara Nair/],
  [HOME, [MAIN], [homeTabsQueryKey(), homeTabDataQueryKey('trending')], /Explore/],
  [RANKING, [MAIN], [homeSectionItemsQueryKey('most-played-ranking')], /She names a star/],
  [SEARCH, [{ name: 'SearchOverlay' }], [searchQueryKey()], /Most searched/],
  [RESULTS, [{ name: 'SearchOverlay' }], [searchWithQueryKey('above')], /Above the Clouds/],
  [PROFILE, [BOT], [botKeys.profile('captain-rook')], /He has a sky ship/],
])(
  'no odd field of %s takes a view down',
  async (path, routes, keys, shows) => {
    if (path === CONFIG) {
      // What reads it stands around home's sections, which are slow to draw.
      bodies.set(HOME, JSON.stringify({ ...Object(sound.get(HOME)), sections: [] }));
    }
    const { container } = openApp(routes);
    // The results query does not exist until something is typed, and its key contains that text.
    if (path === RESULTS) {
      const field = await screen.findByPlaceholderText(/Search for/, {}, PATIENT);
      fireEvent.change(field, { target: { value: 'above' } });
    }
    await screen.findAllByText(shows, {}, PATIENT);

    // Serves one version of the answer, refetches the queries that read it and returns the faults
    // it caused. The act call waits for the fetches and the redraw, so the text examined
    // afterwards belongs to this version.
    const faultsOf = async (answer: unknown) => {
      bodies.set(path, JSON.stringify(answer) ?? '');
      await act(async () => {
        // The queries are looked up in the cache and fetched directly, so the mounted views
        // receive the new answer without being opened again. Retries are off, as a refused answer
        // would be refused again.
        const queries = keys.map((queryKey) => queryClient.getQueryCache().find({ queryKey }));
        // Refused answers included.
        await Promise.allSettled(
          queries.map((query) => query?.fetch({ ...query.options, retry: false })),
        );
      });
      // An object turned into text reads '[object Object]', which marks a field drawn without a
      // check.
      const showsRecord = container.textContent?.includes('[object');
      return [...reportedErrors(), ...(showsRecord ? ['shows as an object'] : [])];
    };
    // The sound answer must be free of faults first, or those found below could not be blamed on
    // the spoilt fields.
    expect(await faultsOf(sound.get(path))).toEqual([]);

    const faults: string[] = [];
    // A version spoils several fields at once to save time. Only if it causes a fault is each
    // field tried alone to find its name: a version of 40 fields costs one run when it passes and
    // 41 when it does not.
    for (const fields of oddVersionsOf(sound.get(path))) {
      if ((await faultsOf(withFields(sound.get(path), fields))).length === 0) continue;
      for (const field of fields) {
        const found = await faultsOf(withFields(sound.get(path), [field]));
        faults.push(...found.map((fault) => `${field.name}: ${fault}`));
      }
    }
    expect(faults).toEqual([]);
  },
  300_000,
);

test.each<[path: string, route: RootRoute, shows: RegExp]>([
  [CONFIG, MAIN, /Find your mood/],
  [HOME, MAIN, /Something Went Wrong/],
  [SEARCH, { name: 'SearchOverlay' }, /Failed to load search results/],
  [PROFILE, BOT, /Something Went Wrong/],
])('a web page or nothing in place of %s is a failed load', async (path, route, shows) => {
  // JSON.parse throws on the first two bodies, but 'null' parses without error, so the loading
  // code has to refuse that value itself.
  for (const body of ['<html>Welcome to our hotel</html>', '', 'null']) {
    bodies.set(path, body);
    const { unmount } = openApp([route]);
    await screen.findAllByText(shows, {}, PATIENT);
    // The failure text must come from the view's own handling, not from an error boundary.
    expect(reportedErrors()).toEqual([]);
    // The cleanup after each test would come too late for the next body in this loop, which needs
    // a fresh view and an empty cache.
    unmount();
    queryClient.clear();
  }
});

const openApp = (routes: RootRoute[]) =>
  render(
    <Providers>
      <NavigationContainer ref={navigationRef} initialState={{ routes }}>
        <AuthNavigator initialRoute="Main" />
      </NavigationContainer>
    </Providers>,
  );

function oneSectionOfEachType(): unknown[] {
  const sections = TABS.flatMap((tab) => Object(sound.get(tab)).sections).filter(isRecord);
  // A map keeps the last value per key, so sections of types a, b, a leave the third and the
  // second, in that order.
  return [...new Map(sections.map((section) => [section.type, section])).values()];
}

function reportedErrors(): string[] {
  const { calls } = jest.mocked(logError).mock;
  // Taking the calls out means that each reading reports only the errors since the previous one.
  // Errors logged without a boundary took no view down and are passed over.
  return calls
    .splice(0)
    .flatMap(([error, details]) => (details?.boundary ? `${details.boundary}: ${error}` : []));
}
