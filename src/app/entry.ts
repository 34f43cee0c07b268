import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { prepareDatabases } from '@/platform/sqlite';
import { installTokenRefresher } from '@/services/session/tokens';
import { refreshAuthTokenAction } from '@/session/tokenManager';
import { registerFonts } from '@/theme/fonts';
import { App } from './App';
import { registerSignOutSteps } from './signOutSteps';

installTokenRefresher(refreshAuthTokenAction);
registerSignOutSteps();

void Promise.all([prepareDatabases(), registerFonts()]).finally(() => registerRootComponent(App));
