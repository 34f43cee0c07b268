import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { deepLinkLogger } from '@/platform/diagnostics/logger';
import { currentPlace, linkInAddressBar } from '@/platform/links/addressBar';
import { useAuthStore } from '@/services/session/authStore';
import { navigationRef } from '../navigationRef';
import { followBrowserHistory } from './browserHistory';
import { hasCompletedOnboarding } from './deferral';
import type { LinkedNavigationContainerProps } from './LinkedNavigationContainer';
import type { Linking } from './linkIntake';
import { getStateFromAddress, getStateFromLink, type LinkedState, openByPath } from './linkState';
import { pendingLink } from './pendingLink';

/** Or the kit would turn every covered screen's parameters into an address that nobody uses. */
const WITHOUT_LINKS = { enabled: false, prefixes: [] };

/**
 * In a browser the navigation kit reads the address bar and nothing else, so the links, the address
 * and the back button are looked after here.
 */
export function LinkedNavigationContainer({
  linking,
  fallback,
  children,
  ...props
}: LinkedNavigationContainerProps) {
  const [first, setFirst] = useState(readAhead);

  useEffect(() => {
    if (readAhead) readAhead = null;
    else void readFirstState(linking).then(setFirst);
    return linking.subscribe(openByPath);
  }, [linking]);
  useEffect(() => (first ? followBrowserHistory() : undefined), [first]);

  if (!first) return fallback;
  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={first.state}
      linking={WITHOUT_LINKS}
      documentTitle={{ enabled: false }}
      {...props}
    >
      {children}
    </NavigationContainer>
  );
}

interface FirstState {
  state?: LinkedState;
}

/** For the app's first render, so that this already draws a screen. */
let readAhead: FirstState | null = null;

export async function readFirstStateAhead(linking: Linking): Promise<void> {
  readAhead = await readFirstState(linking);
}

async function readFirstState(linking: Linking): Promise<FirstState> {
  try {
    const link = await linking.getInitialURL();
    return { state: link ? getStateFromLink(link) : await readReloadedState() };
  } catch (error) {
    deepLinkLogger.error('The launch link could not be opened:', error);
    return {};
  }
}

/** After a reload the address is the app's own: it says where the user was. */
async function readReloadedState(): Promise<LinkedState | undefined> {
  const link = linkInAddressBar();
  if (!link || currentPlace() === null || pendingLink()) return undefined;
  const canReturn = useAuthStore.getState().isAuthenticated && (await hasCompletedOnboarding());
  return canReturn ? getStateFromAddress(link) : undefined;
}
