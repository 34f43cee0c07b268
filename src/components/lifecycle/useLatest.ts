import { useLayoutEffect, useRef } from 'react';

/**
 * The value of the latest render, for callbacks that outlive the render which made them. (React 19.2
 * has `useEffectEvent` for this, but there it misses the renders of `memo` components.)
 */
export function useLatest<T>(value: T) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
