import { useEffect } from 'react';
import { useLatest } from './useLatest';

/** Calls back once `delayMs` has been a number for that long. Null stops the wait. */
export function useTimeout(delayMs: number | null, onDue: () => void): void {
  const onDueRef = useLatest(onDue);

  useEffect(() => {
    if (delayMs === null) return;
    const timer = setTimeout(() => onDueRef.current(), delayMs);
    return () => clearTimeout(timer);
  }, [delayMs, onDueRef]);
}
