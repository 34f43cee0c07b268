/*
 * Runs the reporting functions against the real crash reporter and reads the outcome from its list
 * of reports. The build flag comes from a mocked module whose property the tests change, and the
 * code reads it at each call, so one load serves both kinds of build. Before each test the flag is
 * on, collection is switched on and the old reports are gone.
 */
import { crashReporter } from '@/platform/diagnostics/crashReporter';
import * as reporting from './crashReporting';
import { recordBreadcrumb } from './diagnostics';

jest.mock('@/config/buildConfig', () => ({ devMode: false, REGISTER_CRASHES: true }));

const config = jest.requireMock('@/config/buildConfig');

beforeEach(() => {
  config.REGISTER_CRASHES = true;
  reporting.initializeCrashlytics();
  crashReporter.clearReports();
});
// Some tests make the reporter fail; the spies must not outlive them.
afterEach(() => jest.restoreAllMocks());

test('a report tells the user, the circumstances as text, and what went before', () => {
  reporting.setUserIdentifier('identity-7', 42);
  reporting.logMessage('token refreshed');
  recordBreadcrumb('http', 'Request failed', { path: '/v1/x', status: undefined });
  reporting.logError('went wrong', { retryCount: 2, timed_out: false });
  const [report] = crashReporter.getReports();
  expect(report).toMatchObject({
    error: new Error('went wrong'),
    userId: 'identity-7',
    attributes: { type: 'manual', user_id: '42', retryCount: '2', timed_out: 'false' },
  });
  // Only the last two lines are compared, so older ones do not matter. `status` is missing because
  // JSON text leaves out undefined values.
  expect(report?.log.slice(-2)).toEqual([
    'token refreshed',
    '[http] Request failed {"path":"/v1/x"}',
  ]);
});

test('an error that nobody caught is reported once, and only while reports are collected', () => {
  // `cancelable` is needed: without it, `preventDefault` in the listener below has no effect.
  const crash = (message: string) =>
    window.dispatchEvent(new ErrorEvent('error', { error: new Error(message), cancelable: true }));
  const keepFromJest = (event: Event) => event.preventDefault();
  window.addEventListener('error', keepFromJest);
  // `beforeEach` has already switched collection on. This second time must not make one crash
  // count twice.
  reporting.initializeCrashlytics();
  crash('collected');
  config.REGISTER_CRASHES = false;
  // The flag reaches the reporter only through this call; changing the property alone would leave
  // collection on.
  reporting.initializeCrashlytics();
  crash('not collected');
  window.removeEventListener('error', keepFromJest);
  // `toMatchObject` also compares the length of a list, so this proves that there is exactly one
  // report.
  expect(crashReporter.getReports()).toMatchObject([
    { error: new Error('collected'), attributes: { type: 'crash' } },
  ]);
});

test('what fails before the start has switched collection on is reported', () => {
  // Fresh modules give a reporter on which `initializeCrashlytics` was never called. Both are
  // required in here, so that they share that one instance.
  jest.isolateModules(() => {
    require('./crashReporting').logError(new Error('first render'));
    expect(require('@/platform/diagnostics/crashReporter').crashReporter.getReports()).toHaveLength(
      1,
    );
  });
});

test('signing out clears the user', () => {
  // A missing backend id must become '' and not the text 'null'.
  reporting.setUserIdentifier('', null);
  reporting.logError(new Error('later'));
  expect(crashReporter.getReports()[0]).toMatchObject({ userId: '', attributes: { user_id: '' } });
});

test('a failure of the reporter reaches nobody and stops no other step', async () => {
  const log = jest.spyOn(console, 'info').mockImplementation(() => undefined);
  // Two kinds of failure are tried: this one throws at once, `setUserId` below rejects later.
  // Three steps fail in all: the `user_id` attribute, `setUserId`, and the `type` attribute in
  // `logError`.
  jest.spyOn(crashReporter, 'setAttribute').mockImplementation(() => {
    throw new Error('at once');
  });
  const setUserId = jest.spyOn(crashReporter, 'setUserId').mockRejectedValue(new Error('later'));
  reporting.setUserIdentifier('a', 1);
  reporting.logError(new Error('x'));
  // The rejection is caught in a microtask, so the test has to yield once before it counts.
  await Promise.resolve();
  // Reached although the attribute before it failed, because each step has its own `attempt`.
  expect(setUserId).toHaveBeenCalledWith('a');
  expect(log).toHaveBeenCalledTimes(3);
});

test('a build without crash reporting reports nothing', () => {
  // Collection itself stays on from `beforeEach`, so it cannot be the reason for the silence: the
  // calls must be held back before they reach the reporter.
  config.REGISTER_CRASHES = false;
  const calls = (['setAttribute', 'setUserId', 'log', 'recordError'] as const).map((name) =>
    jest.spyOn(crashReporter, name),
  );
  reporting.logError(new Error('x'));
  reporting.logMessage('x');
  reporting.setUserIdentifier('a', 1);
  recordBreadcrumb('boot', 'x');
  for (const call of calls) expect(call).not.toHaveBeenCalled();
});
