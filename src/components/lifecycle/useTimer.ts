import { useEffect, useState } from 'react';
import { Timer } from '@/platform/lifecycle/Timer';

/** A timer for event handlers to start and stop. It ends with the view. */
export function useTimer(): Timer {
  const [timer] = useState(() => new Timer());
  useEffect(() => () => timer.stop(), [timer]);
  return timer;
}
