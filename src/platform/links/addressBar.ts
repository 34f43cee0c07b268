/*
 * The browser's address bar and the list of addresses behind its back button. The app numbers the
 * entries that it writes; an entry without a number came from outside.
 */

export function currentPlace(): number | null {
  const place: unknown = history.state?.place;
  return typeof place === 'number' ? place : null;
}

export function pushAddress(place: number, address: string): void {
  history.pushState({ place }, '', address);
}

export function replaceAddress(place: number, address: string): void {
  history.replaceState({ place }, '', address);
}

/**
 * The page's address as a link; the bare address is the app itself and no link. Links are read as they
 * are written, so what the app has encoded for an address of its own is decoded again.
 */
export function linkInAddressBar(): string | null {
  const { origin, pathname, search } = location;
  if (pathname === '/') return null;
  return origin + (currentPlace() === null ? pathname : decodeURI(pathname)) + search;
}
