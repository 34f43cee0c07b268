import { useState } from 'react';
import type { TabRoute } from './types';

interface LazyMountInputs {
  routes: readonly TabRoute[];
  index: number;
  lazy: boolean;
  /** How many pages on each side of the index are mounted with it. */
  distance: number;
}

/** The keys of the pages that have been mounted; they only become more. */
export function useLazyMountSet({ routes, index, lazy, distance }: LazyMountInputs) {
  const [mounted, setMounted] = useState<ReadonlySet<string>>(new Set());
  const added = routes
    .filter((_, position) => !lazy || Math.abs(position - index) <= distance)
    .map(({ key }) => key)
    .filter((key) => !mounted.has(key));
  // While drawing, so that the page area sees the new keys at once.
  if (added.length > 0) setMounted(new Set([...mounted, ...added]));
  return mounted;
}
