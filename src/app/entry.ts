import '@expo/metro-runtime';
import { scrollListInFront } from '@/components/scrolling/listInFront';
import { registerBackgroundHandlers } from '@/notifications/pushIntake';
import { prepareDatabases } from '@/platform/database/sqlite';
import { nativeSplash } from '@/platform/launchScreen/nativeSplash';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';
import { correctFrameTimes } from '@/platform/lifecycle/frameTime';
import { wait } from '@/platform/lifecycle/Timer';
import { outlastSilentImports } from '@/platform/network/lateScripts';
import { outlastSilentMedia } from '@/platform/network/silentMedia';
import { followLostQueries } from '@/services/lostQueries';
import { queryClient } from '@/services/queryClient';
import { installTokenRefresher } from '@/services/session/tokens';
import { initializeOnboarding } from '@/session/onboarding';
import { initialize } from '@/session/startUp';
import { refreshAuthTokenAction } from '@/session/tokenManager';
import { followOtherTabs } from './account/otherTabs';
import { registerSignOutSteps } from './account/signOutSteps';
import { fontsRegistered, signInKnown } from './ahead';
import { drawApp } from './boot/drawApp';
import { preloadForRestoredSession } from './boot/SignedInApp';
// A module runs when it is first used, but these two have to see each key and each move of the focus.
import '@/components/dialogs/holdFocus';
import '@/platform/input/keyboard';

correctFrameTimes();
outlastSilentImports();
outlastSilentMedia();
scrollListInFront();
installTokenRefresher(refreshAuthTokenAction);
registerSignOutSteps();
followOtherTabs();
followLostQueries(queryClient);
preloadForRestoredSession();
void registerBackgroundHandlers();
// No screen needs a database, and in a browser its engine would hold up the first one.
nativeSplash.onHidden(() => void runAfterInteractions(prepareDatabases));

// The first render then draws the right screen, unless finding out takes long.
const sessionKnown = initialize().then(initializeOnboarding);
const firstScreenKnown = Promise.all([sessionKnown, signInKnown]);
void drawApp(Promise.allSettled([fontsRegistered, Promise.race([firstScreenKnown, wait(20)])]));
