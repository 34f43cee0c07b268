import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { registerBackgroundHandlers } from '@/notifications/pushIntake';
import { prepareDatabases } from '@/platform/database/sqlite';
import { installTokenRefresher } from '@/services/session/tokens';
import { refreshAuthTokenAction } from '@/session/tokenManager';
import { registerFonts } from '@/theme/fonts';
import { App } from './App';
import { followOtherTabs } from './account/otherTabs';
import { registerSignOutSteps } from './account/signOutSteps';
import { lazyScreen } from './routes/lazyScreen';

installTokenRefresher(refreshAuthTokenAction);
registerSignOutSteps();
followOtherTabs();

const databases = prepareDatabases();
void registerBackgroundHandlers(databases);
const ready = Promise.allSettled([databases, registerFonts()]);

// A phone draws the root view as soon as this file has run, and fails without one.
registerRootComponent(
  lazyScreen(async () => {
    await ready;
    return App;
  }, null),
);
