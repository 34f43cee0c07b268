/*
 * Loads the pre-app configuration module afresh for each simulated app start, with the network
 * call and the clock's offset replaced. Storage outlives such a start within a test, which shows
 * what a fetch leaves behind for the next one. The cases cover the built-in defaults, a good
 * reply, unusable replies and unusable stored copies.
 */
import { MMKV_KEYS, setItem } from '@/platform/storage/storage';

const mockApiFetch = jest.fn();
// Jest lifts this call above the constants and lets its factory refer to outer variables only if
// their names begin with `mock`. The wrapper looks mockApiFetch up at call time.
jest.mock('@/services/api/apiFetch', () => ({
  apiFetch: (...call: unknown[]) => mockApiFetch(...call),
}));

const phone = { type: 'phone', is_primary: false };
const truecaller = { type: 'truecaller', is_primary: true, badge: { label: 'Fast' } };
const document = (login_options: unknown) => ({ login_options, phone_country_suggestions: ['IN'] });

/**
 * Offsets are minutes from local time to UTC, so places east of it are negative: five and a half
 * hours ahead gives -330.
 */
function useClock(offsetIn2000: number): void {
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(offsetIn2000);
}

/** The store reads the device once, when its module loads. */
function start(): typeof import('./preAppConfig') {
  let loaded: typeof import('./preAppConfig') | undefined;
  // The callback runs synchronously with a module registry of its own, so `loaded` is set on
  // return and each start gets a new store.
  jest.isolateModules(() => {
    loaded = jest.requireActual('./preAppConfig');
  });
  return loaded as typeof import('./preAppConfig');
}

beforeEach(() => {
  mockApiFetch.mockReset();
  // A configuration stored by an earlier test would otherwise be read at the next start.
  localStorage.clear();
});

afterEach(() => jest.restoreAllMocks());

test.each([
  ['India', -330, ['phone', 'google']],
  ['Sri Lanka', -360, ['google']],
  ['Germany', -60, ['google']],
])('a first start in %s without a connection', async (_country, offsetIn2000, types) => {
  useClock(offsetIn2000);
  mockApiFetch.mockRejectedValue(new Error('No connection'));
  const { usePreAppConfigStore, hasConfirmedPreAppConfig } = start();
  await usePreAppConfigStore.getState().fetchConfig();

  const { config, error, isLoading } = usePreAppConfigStore.getState();
  expect(config.login_options.map(({ type }) => type)).toEqual(types);
  expect({ error, isLoading }).toEqual({ error: 'No connection', isLoading: false });
  // The built-in configuration is in force here, but it does not count as a stored one.
  expect(hasConfirmedPreAppConfig).toBe(false);
});

test('a fetched configuration holds from now on and at the next start', async () => {
  // null and the unknown 'email' are dropped, even though the latter is marked primary; truecaller
  // then becomes the primary option.
  mockApiFetch.mockResolvedValue(
    document([null, { type: 'email', is_primary: true }, truecaller, phone]),
  );
  const first = start();
  await first.usePreAppConfigStore.getState().fetchConfig();

  for (const { usePreAppConfigStore } of [first, start()]) {
    expect(usePreAppConfigStore.getState()).toMatchObject({
      config: { login_options: [truecaller, phone] },
      primaryLoginOption: truecaller,
      suggestedCountryCodes: ['IN'],
    });
  }
  // The flag is fixed when the module loads, so the first start keeps false even after its fetch
  // has stored a reply.
  expect(first.hasConfirmedPreAppConfig).toBe(false);
  expect(start().hasConfirmedPreAppConfig).toBe(true);
});

// Each of these makes readConfig return null: there is no list, or no known option is left in it.
test.each([
  ['no list', { phone_country_suggestions: [] }],
  ['only unknown ways', document([{ type: 'email', is_primary: true }])],
  ['nothing', null],
])('a reply with %s counts as a failed fetch and replaces nothing', async (_name, reply) => {
  // Outside the Indian offset the default is Google alone, which the first expectation relies on.
  useClock(-60);
  const { usePreAppConfigStore } = start();
  const fetched = async (answer: unknown) => {
    mockApiFetch.mockResolvedValueOnce(answer);
    await usePreAppConfigStore.getState().fetchConfig();
    return usePreAppConfigStore.getState();
  };

  await expect(fetched(reply)).resolves.toMatchObject({
    config: { login_options: [{ type: 'google' }] },
    error: expect.any(String),
  });
  await fetched(document([truecaller]));
  // After a good reply the fallback is the stored copy, no longer the default.
  await expect(fetched(reply)).resolves.toMatchObject({ primaryLoginOption: truecaller });
});

// The partial copy lacks phone_country_suggestions, which a stored copy must have, while a fresh
// reply may come without it.
test.each([
  ['damaged', '{"login_options":'],
  ['partial', JSON.stringify({ login_options: [phone] })],
])('a %s stored copy is ignored', (_name, stored) => {
  setItem(MMKV_KEYS.PRE_APP_CONFIG, stored);
  expect(start().hasConfirmedPreAppConfig).toBe(false);
});

test('a way to sign in without the flag is offered, and not first', async () => {
  mockApiFetch.mockResolvedValue(document([{ type: 'phone' }, truecaller]));
  const { usePreAppConfigStore: store } = start();
  await store.getState().fetchConfig();
  // The missing flag was filled in as false, which makes the first option equal to `phone`; the
  // server's order is kept.
  expect(store.getState().config.login_options).toEqual([phone, truecaller]);
});
