/** @jest-environment node */
import { type Backend, createBackend } from '../../backend/createBackend';

jest.mock('@/platform/identity/vendorDialog', () => ({
  ...jest.requireActual('@/platform/identity/vendorDialog'),
  /** Chooses the first account, or accepts. */
  openVendorDialog: jest.fn(),
}));

// Each start loads the app's modules anew.
jest.setTimeout(120_000);

const PHONE = '9000000042';
const backendLog: string[] = [];
let backend: Backend;

beforeAll(async () => {
  backend = await createBackend({ log: (line) => backendLog.push(line) });
  // What a page finds in its browser, and finds again after a reload.
  Object.assign(globalThis, { location: new URL(backend.url), localStorage: createLocalStorage() });
});

afterAll(() => backend.close());

/** The app after a start of its process, with whatever the device has kept. */
async function startApp() {
  jest.resetModules();
  const app = {
    ...jest.requireActual<typeof import('./signIn')>('./signIn'),
    ...jest.requireActual<typeof import('./signOut')>('./signOut'),
    ...jest.requireActual<typeof import('./startUp')>('./startUp'),
    ...jest.requireActual<typeof import('@/services/session/tokens')>('@/services/session/tokens'),
    ...jest.requireActual<typeof import('@/services/api/apiService')>('@/services/api/apiService'),
    ...jest.requireActual<typeof import('@/services/session/authStore')>(
      '@/services/session/authStore',
    ),
    ...jest.requireActual<typeof import('./tokenManager')>('./tokenManager'),
    ...jest.requireActual<typeof import('./preAppConfig')>('./preAppConfig'),
  };
  app.installTokenRefresher(app.refreshAuthTokenAction);
  await app.initialize();
  return { ...app, auth: () => app.useAuthStore.getState() };
}

type App = Awaited<ReturnType<typeof startApp>>;

/** Also waits for the configuration of the sign-in screen, which a sign-out only asks for. */
async function signOutOf({ signOut, usePreAppConfigStore }: App): Promise<void> {
  const configuration = new Promise<void>((resolve) => {
    usePreAppConfigStore.subscribe(({ isLoading }) => {
      if (!isLoading) resolve();
    });
  });
  await Promise.all([signOut(), configuration]);
}

async function requestCode(app: App): Promise<string> {
  await app.apiService.sendOTP(`+91${PHONE}`);
  const codes = backendLog.flatMap((line) => /: (\d{4}) is your/.exec(line)?.[1] ?? []);
  return codes.at(-1) ?? 'no code';
}

test('a session starts, is renewed, survives a restart and ends', async () => {
  const app = await startApp();
  expect(app.auth()).toMatchObject({ isAuthenticated: false, isInitialized: true });

  const code = await requestCode(app);
  const wrongCode = code === '0000' ? '1111' : '0000';
  await expect(app.signInWithOTP(PHONE, wrongCode)).rejects.toThrow('This code is wrong');
  await expect(app.signInWithOTP(PHONE, code)).resolves.toBe(true);
  await expect(app.apiService.getUserConfig()).resolves.toMatchObject({
    user: { phone: `+91${PHONE}`, uuid: app.auth().user?.uid },
  });

  const restarted = await startApp();
  expect(restarted.auth()).toMatchObject({
    isAuthenticated: true,
    authMethod: 'otp',
    lastLoginAt: app.auth().lastLoginAt,
    user: { phoneNumber: `+91${PHONE}` },
  });
  restarted.useAuthStore.setState({ token: 'expired', tokenExpiresAt: Date.now() });
  await expect(restarted.apiService.getUserConfig()).resolves.toHaveProperty('user');
  expect(restarted.auth().token).not.toBe('expired');

  await signOutOf(restarted);
  expect(restarted.auth().isAuthenticated).toBe(false);
  expect((await startApp()).auth().isAuthenticated).toBe(false);
});

test.each([
  ['signInWithGoogle', true, 'google'],
  ['signInWithTruecaller', { status: 'success' }, 'truecaller'],
] as const)('%s works with the windows of its vendor', async (method, result, authMethod) => {
  const app = await startApp();
  const dialog = jest.requireMock('@/platform/identity/vendorDialog');
  dialog.openVendorDialog.mockImplementation(async () =>
    authMethod === 'google' ? { id: 'asha', name: 'Asha', email: 'a@example.com' } : 'accepted',
  );

  await expect(app[method]()).resolves.toEqual(result);

  expect(app.auth()).toMatchObject({ isAuthenticated: true, authMethod });
  await expect(app.apiService.getUserConfig()).resolves.toHaveProperty('user.user_id');
  await signOutOf(app);
});

/** Entries are its own properties, as in a browser. */
function createLocalStorage(): Storage {
  const methods = {
    getItem(this: Record<string, string>, key: string) {
      return this[key] ?? null;
    },
    setItem(this: Record<string, string>, key: string, value: string) {
      this[key] = value;
    },
    removeItem(this: Record<string, string>, key: string) {
      delete this[key];
    },
  };
  return Object.create(methods);
}
