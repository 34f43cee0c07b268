import { Linking } from 'react-native';
import { LINK_PREFIXES } from '@/config/linkPrefixes';
import { currentPlace, linkInAddressBar } from './addressBar';
import type { AppLinks } from './appLinks';

/** Each listener with the links that it has a screen for. */
const listeners = new Map<(link: string) => void, (link: string) => boolean>();

/**
 * In a browser the page's address is the link, unless the app wrote it there itself. The bare
 * address is the app and no link.
 */
export const appLinks: AppLinks = {
  getLaunchLink: async () => (currentPlace() === null ? linkInAddressBar() : null),
  onLink(listener, hasScreen = () => false) {
    if (listeners.size === 0) addEventListener('popstate', reportOutsideAddress);
    listeners.set(listener, hasScreen);
    return () => {
      listeners.delete(listener);
      if (listeners.size === 0) removeEventListener('popstate', reportOutsideAddress);
    };
  },
  async open(link) {
    if (leadsIntoApp(link)) report(link);
    else await Linking.openURL(link);
  },
};

/**
 * No other program of the computer knows the app's own schemes, and what lies under "/k/" is the app's
 * on every host. Pages of these hosts that the app has no screen for open beside it.
 */
function leadsIntoApp(link: string): boolean {
  const prefix = LINK_PREFIXES.find((candidate) => link.startsWith(candidate));
  if (!prefix) return false;
  if (!prefix.startsWith('http') || prefix.endsWith('/k/')) return true;
  return [...listeners.values()].some((hasScreen) => hasScreen(link));
}

function reportOutsideAddress(): void {
  const link = currentPlace() === null && linkInAddressBar();
  if (link) report(link);
}

function report(link: string): void {
  for (const listener of [...listeners.keys()]) listener(link);
}
