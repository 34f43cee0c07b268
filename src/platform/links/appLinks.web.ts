import { Linking } from 'react-native';
import { LINK_PREFIXES } from '@/config/linkPrefixes';
import { currentPlace, linkInAddressBar } from './addressBar';
import type { AppLinks } from './appLinks';

const listeners = new Set<(link: string) => void>();

/**
 * In a browser the page's address is the link, unless the app wrote it there itself. The bare
 * address is the app and no link.
 */
export const appLinks: AppLinks = {
  getLaunchLink: async () => (currentPlace() === null ? linkInAddressBar() : null),
  onLink(listener) {
    if (listeners.size === 0) addEventListener('popstate', reportOutsideAddress);
    listeners.add(listener);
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
 * on every host. Other pages of these hosts open beside the app.
 */
function leadsIntoApp(link: string): boolean {
  return LINK_PREFIXES.some(
    (prefix) => (!prefix.startsWith('http') || prefix.endsWith('/k/')) && link.startsWith(prefix),
  );
}

function reportOutsideAddress(): void {
  const link = currentPlace() === null && linkInAddressBar();
  if (link) report(link);
}

function report(link: string): void {
  for (const listener of [...listeners]) listener(link);
}
