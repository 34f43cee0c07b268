import { useEffect, useState } from 'react';

export const HOME_MODAL_SETTLE_MS = 1250;

/** True once nothing has blocked for a while. Every block starts the wait anew. */
export function useHomeModalSettleDelay(blocked: boolean): boolean {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    if (blocked) return;
    const timer = setTimeout(() => setIsSettled(true), HOME_MODAL_SETTLE_MS);
    return () => {
      clearTimeout(timer);
      setIsSettled(false);
    };
  }, [blocked]);
  return isSettled;
}
