import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { registerBackgroundHandlers } from '@/notifications/pushIntake';
import { prepareDatabases } from '@/platform/sqlite';
import { withTimeout } from '@/services/session/timeouts';
import { installTokenRefresher } from '@/services/session/tokens';
import { refreshAuthTokenAction } from '@/session/tokenManager';
import { registerFonts } from '@/theme/fonts';
import { App } from './App';
import { followOtherTabs } from './otherTabs';
import { registerSignOutSteps } from './signOutSteps';

installTokenRefresher(refreshAuthTokenAction);
registerSignOutSteps();
followOtherTabs();

/** How long the messages that came while the app was closed may hold up its first view. */
const LONGEST_PUSH_WAIT_MS = 1000;

const databases = prepareDatabases();
const missedPushes = registerBackgroundHandlers(databases);

void Promise.allSettled([
  databases,
  withTimeout(missedPushes, LONGEST_PUSH_WAIT_MS),
  registerFonts(),
]).then(() => registerRootComponent(App));
