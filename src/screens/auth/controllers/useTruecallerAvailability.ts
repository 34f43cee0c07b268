import { useEffect, useState } from 'react';
import { isTruecallerUsable, resetTruecallerUsableProbe } from '@/session/truecaller';
import type { TruecallerAvailability } from '../authLayout';

/** Asks the phone only when the server offers Truecaller. */
export function useTruecallerAvailability(offered: boolean): TruecallerAvailability {
  const [isUsable, setIsUsable] = useState<boolean | null>(null);

  useEffect(() => {
    if (!offered) return;
    let isCurrent = true;
    void isTruecallerUsable().then((answer) => {
      if (isCurrent) setIsUsable(answer);
    });
    return () => {
      isCurrent = false;
      setIsUsable(null);
    };
  }, [offered]);

  // A later sign-in screen asks again: the other app may have come or gone.
  useEffect(() => resetTruecallerUsableProbe, []);

  if (!offered) return 'unavailable';
  if (isUsable === null) return 'pending';
  return isUsable ? 'available' : 'unavailable';
}
