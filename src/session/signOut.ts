import { googleSignIn } from '@/platform/identity/googleSignIn';
import { identityProvider } from '@/platform/identity/identityProvider';
import { pushMessaging } from '@/platform/notifications/pushMessaging';
import { ASYNC_STORAGE_KEYS, documentStore } from '@/platform/storage/documentStore';
import { getItem, MMKV_KEYS, removeItem, storage } from '@/platform/storage/storage';
import { reset as resetAnalytics, trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { resetScreenViewTracking } from '@/services/analytics/screenViews';
import { singularUnsetCustomUserId } from '@/services/analytics/singularAnalytics';
import { getClientEventsConfig } from '@/services/clientEvents/config';
import { flushForLogout } from '@/services/clientEvents/dispatcher';
import { getClientEventsUserId, setClientEventsUserId } from '@/services/clientEvents/recorder';
import { resetSession } from '@/services/clientEvents/session';
import { deleteUserRows } from '@/services/clientEvents/store';
import { logError, setUserIdentifier } from '@/services/crashReporting';
import { useDailyCheckinStore } from '@/services/dailyCheckinStore';
import { endKeptSession } from '@/services/keptWork';
import { queryClient } from '@/services/queryClient';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { type AuthMethod, SIGNED_OUT_STATE, useAuthStore } from '@/services/session/authStore';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { socketClient } from '@/services/socket/socketClient';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { clearUserConfig } from '@/services/userConfig/userConfigCache';
import { usePreAppConfigStore } from './preAppConfig';
import { providerSignOutMark } from './providerSignOutMark';
import { forgetRunningRefresh } from './tokenManager';

export interface SignOutOptions {
  /** Also delete the user's own events that could not be sent any more. */
  purgeClientEvents?: boolean;
}

/**
 * Ends the session in a fixed order, so that nothing of this user reaches the next one. Every step
 * runs, whatever failed before it, and the store ends signed out. Never rejects.
 */
export async function signOut({ purgeClientEvents = false }: SignOutOptions = {}): Promise<void> {
  if (useAuthStore.getState().isSigningOut) return;
  const session: EndingSession = {
    authMethod: useAuthStore.getState().authMethod,
    clientEventsUserId: null,
    purgeClientEvents,
  };

  for (const { context, run } of signOutSteps()) {
    try {
      // Awaiting only what is pending keeps the steps up to the "signing out" flag in one turn.
      const pending = run(session);
      if (pending) await pending;
    } catch (error) {
      logError(error, { context });
    }
  }
}

/** Where a step of an area above this layer joins in. */
type AreaStage =
  /** At once, before anything is awaited. */
  | 'begin'
  /** With the user's other data. */
  | 'clear'
  /** When everything else is done. */
  | 'end';

type AreaStep = () => unknown;

const areaSteps: Record<AreaStage, AreaStep[]> = { begin: [], clear: [], end: [] };

/** Lets an area forget the user too. Its failures are reported and hold nothing up. */
export function addSignOutStep(stage: AreaStage, run: AreaStep): void {
  areaSteps[stage].push(run);
}

interface EndingSession {
  authMethod: AuthMethod | null;
  clientEventsUserId: string | null;
  purgeClientEvents: boolean;
}

interface SignOutStep {
  /** Names the step in the report of its failure. */
  context: string;
  run(session: EndingSession): unknown;
}

const step = (run: SignOutStep['run'], context = 'signOut'): SignOutStep => ({ context, run });

const signOutSteps = (): SignOutStep[] => [
  step(invalidateAuthSessionEpoch),
  step(() => setUserIdentifier('', null)),
  step(rememberClientEventsUser),
  ...areaSteps.begin.map((run) => step(run)),
  step(() => removeItem(MMKV_KEYS.USER_ID)),
  step(() => removeItem(MMKV_KEYS.FIREBASE_USER_ID)),
  step(providerSignOutMark.set),
  step(() => useAuthStore.setState({ isLoading: true, isSigningOut: true })),

  step(sendLastClientEvents, 'signOut_clientEvents'),
  step(startAnonymousClientEvents, 'signOut_clientEvents'),
  step(() => socketClient.handleLogout(), 'signOut_socket'),
  step(() => trackEvent(ANALYTICS_EVENTS.LOGOUT), 'signOut_analytics'),
  step(resetAnalytics, 'signOut_analytics'),
  step(singularUnsetCustomUserId),
  step(forgetRunningRefresh),
  step(() => useOnboardingStore.getState().reset()),
  step(() => removeItem(MMKV_KEYS.FCM_LAST_REGISTERED_TOKEN)),
  // Not awaited: without a network it takes long.
  step(() => void pushMessaging.deleteToken(), 'signOut_push'),
  step(removeNotificationTexts),
  step(endKeptSession),
  step(() => documentStore.removeItem(ASYNC_STORAGE_KEYS.scoreDeltaByBotId)),
  step(() => useDailyCheckinStore.getState().dismiss()),
  ...areaSteps.clear.map((run) => step(run)),
  step(() => void queryClient.cancelQueries({ queryKey: USER_CONFIG_QUERY_KEY })),
  step(() => void usePreAppConfigStore.getState().fetchConfig()),
  step(leaveGoogle, 'signOut_google'),
  step(leaveIdentityProvider, 'signOut_firebase'),

  step(clearUserConfig),
  step(() => useAuthStore.setState(SIGNED_OUT_STATE)),
  ...areaSteps.end.map((run) => step(run)),
  step(() => queryClient.clear()),
];

function rememberClientEventsUser(session: EndingSession): void {
  session.clientEventsUserId = getClientEventsUserId() || getItem(MMKV_KEYS.USER_ID);
}

async function sendLastClientEvents(session: EndingSession): Promise<void> {
  const userId = session.clientEventsUserId;
  if (!userId) return;
  await flushForLogout(userId, getClientEventsConfig().logoutFlushTimeoutMs);
  if (session.purgeClientEvents) deleteUserRows(userId);
}

function startAnonymousClientEvents(): void {
  setClientEventsUserId(null);
  resetSession();
  resetScreenViewTracking();
}

const NOTIFICATION_TEXT_PREFIXES = [
  'notification_messages_',
  'notification_cleared_',
  'notification_dismissed_',
];

function removeNotificationTexts(): void {
  for (const key of storage.getAllKeys()) {
    if (NOTIFICATION_TEXT_PREFIXES.some((prefix) => key.startsWith(prefix))) removeItem(key);
  }
}

async function leaveGoogle({ authMethod }: EndingSession): Promise<void> {
  if (authMethod === 'google' && googleSignIn.currentAccount()) await googleSignIn.signOut();
}

async function leaveIdentityProvider(): Promise<void> {
  await identityProvider.signOut();
  providerSignOutMark.clear();
}
