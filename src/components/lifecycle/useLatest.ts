import { useLayoutEffect, useRef } from 'react';

/**
 * The value of the latest render, for callbacks that outlive the render which made them. (React 19.2
 * has `useEffectEvent` for this, but there it misses the renders of `memo` components.)
 *
 * Give the result a name that ends in `Ref` where such a callback must keep its identity: under any
 * other name the compiler takes `.current` for a dependency.
 */
export function useLatest<T>(value: T) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
