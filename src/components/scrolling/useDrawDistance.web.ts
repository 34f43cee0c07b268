import { useEffect, useState } from 'react';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';

/** What follows the list's first frame, which has just the rows in sight, and when. */
const LEADS = [
  { afterMs: 0, px: 250 },
  { afterMs: 1500, px: 1000 },
];

/**
 * A browser scrolls without waiting for the page, and shows nothing where no row has been drawn. So
 * much ahead would hold up the list's opening.
 */
export function useDrawDistance(): number | undefined {
  const [distance, setDistance] = useState(0);
  useEffect(() => {
    const endings = LEADS.map(({ afterMs, px }) => {
      let task: ReturnType<typeof runAfterInteractions> | undefined;
      const timer = setTimeout(() => {
        task = runAfterInteractions(() => setDistance(px));
      }, afterMs);
      return () => {
        clearTimeout(timer);
        task?.cancel();
      };
    });
    return () => {
      for (const end of endings) end();
    };
  }, []);
  return distance;
}
