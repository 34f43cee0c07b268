import { useState } from 'react';
import type { TabRoute } from './types';

interface LazyMountInputs {
  routes: readonly TabRoute[];
  index: number;
  lazy: boolean;
  /** How many pages on each side of the index are mounted with it. */
  distance: number;
}

/** The keys of the pages that have been mounted; one set, which only grows. */
export function useLazyMountSet({ routes, index, lazy, distance }: LazyMountInputs) {
  const [mounted] = useState(() => new Set<string>());
  // While drawing, so that the page area sees the new keys at once.
  routes.forEach(({ key }, position) => {
    if (!lazy || Math.abs(position - index) <= distance) mounted.add(key);
  });
  return mounted as ReadonlySet<string>;
}
