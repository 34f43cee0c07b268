import { BackHandler } from 'react-native';

/** Null where an app cannot end itself. */
export const exitApp: (() => void) | null = () => BackHandler.exitApp();
