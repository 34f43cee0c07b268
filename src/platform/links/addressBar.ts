import { logger } from '@/platform/diagnostics/logger';

/*
 * The browser's address bar and the list of addresses behind its back button. The app numbers the
 * entries that it writes; an entry without a number came from outside.
 */

export function currentPlace(): number | null {
  const place: unknown = history.state?.place;
  return typeof place === 'number' ? place : null;
}

export function pushAddress(place: number, address: string): void {
  write('pushState', place, address);
}

export function replaceAddress(place: number, address: string): void {
  write('replaceState', place, address);
}

/** A browser refuses some addresses, and too many in a row. The app goes on without. */
function write(how: 'pushState' | 'replaceState', place: number, address: string): void {
  try {
    history[how]({ place }, '', address);
  } catch (error) {
    logger.warn('The address could not be written', error);
  }
}

/** The page's address as a link; the bare address is the app itself and no link. */
export function linkInAddressBar(): string | null {
  const { origin, pathname, search } = location;
  return pathname === '/' ? null : origin + pathname + search;
}
