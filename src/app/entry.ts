import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { lazyView } from '@/components/loader/lazyView';
import { registerBackgroundHandlers } from '@/notifications/pushIntake';
import { prepareDatabases } from '@/platform/database/sqlite';
import { nativeSplash } from '@/platform/launchScreen/nativeSplash';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';
import { correctFrameTimes } from '@/platform/lifecycle/frameTime';
import { wait } from '@/platform/lifecycle/Timer';
import { followLostQueries } from '@/services/lostQueries';
import { queryClient } from '@/services/queryClient';
import { installTokenRefresher } from '@/services/session/tokens';
import { initializeOnboarding } from '@/session/onboarding';
import { configAtFirst, hasConfirmedPreAppConfig } from '@/session/preAppConfig';
import { initialize } from '@/session/startUp';
import { refreshAuthTokenAction } from '@/session/tokenManager';
import { registerFonts } from '@/theme/fonts';
import { App } from './App';
import { followOtherTabs } from './account/otherTabs';
import { registerSignOutSteps } from './account/signOutSteps';
import { preloadForRestoredSession } from './boot/SignedInApp';
// A module runs when it is first used, but these two have to see each key and each move of the focus.
import '@/components/dialogs/holdFocus';
import '@/platform/input/keyboard';

correctFrameTimes();
installTokenRefresher(refreshAuthTokenAction);
registerSignOutSteps();
followOtherTabs();
followLostQueries(queryClient);
preloadForRestoredSession();
void registerBackgroundHandlers();
// No screen needs a database, and in a browser its engine would hold up the first one.
nativeSplash.onHidden(() => void runAfterInteractions(prepareDatabases));

// The first render then draws the right screen, unless finding out takes a request.
const sessionKnown = initialize().then(initializeOnboarding);
// The first start's screen waits for the answer, so it is asked for before that is drawn.
if (!hasConfirmedPreAppConfig) void configAtFirst();
const ready = Promise.allSettled([registerFonts(), Promise.race([sessionKnown, wait(20)])]);

// A phone draws the root view as soon as this file has run, and fails without one.
registerRootComponent(
  lazyView(async () => {
    await ready;
    return App;
  }),
);
