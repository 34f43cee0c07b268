import { createNavigationContainerRef } from '@react-navigation/native';
import type { RootParams } from './routes';

/** The app's one navigation container, for code that is no screen. */
export const navigationRef = createNavigationContainerRef<RootParams>();
