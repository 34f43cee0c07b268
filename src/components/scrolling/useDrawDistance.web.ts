import { useEffect, useState } from 'react';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';

const LEAD_PX = 1000;
const OPENING_MS = 1500;

/**
 * A browser scrolls without waiting for the page, and shows nothing where no row has been drawn. The
 * lead comes after the list's opening, which it would hold up.
 */
export function useDrawDistance(): number | undefined {
  const [distance, setDistance] = useState<number>();
  useEffect(() => {
    let lead: ReturnType<typeof runAfterInteractions> | undefined;
    const timer = setTimeout(() => {
      lead = runAfterInteractions(() => setDistance(LEAD_PX));
    }, OPENING_MS);
    return () => {
      clearTimeout(timer);
      lead?.cancel();
    };
  }, []);
  return distance;
}
