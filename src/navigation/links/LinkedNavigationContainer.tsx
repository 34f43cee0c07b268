import { NavigationContainer } from '@react-navigation/native';
import type { ComponentProps, ReactNode } from 'react';
import { navigationRef } from '../navigationRef';
import type { Linking } from './linkIntake';

export interface LinkedNavigationContainerProps
  extends Pick<ComponentProps<typeof NavigationContainer>, 'theme' | 'onReady' | 'onStateChange'> {
  linking: Linking;
  /** Shown until it is known whether a link decides what comes first. */
  fallback: ReactNode;
  children: ReactNode;
}

/** The app's navigation container, which opens the links that reach the app. */
export function LinkedNavigationContainer(props: LinkedNavigationContainerProps) {
  return <NavigationContainer ref={navigationRef} {...props} />;
}
