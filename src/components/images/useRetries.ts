import { useEffect, useState } from 'react';
import { lostPictures } from './LostPictures';

type Outcome = 'loading' | 'lost' | 'here';

/** Loads a picture again until it has come: whenever `attempt` grows. */
export function useRetries(address: string | null | undefined, firstOutcome: Outcome) {
  const [{ attempt, isScout, outcome }, setState] = useState({
    attempt: 0,
    /** Asks for the picture whether it is in view or not. */
    isScout: false,
    outcome: firstOutcome,
  });
  const settle = (outcome: Outcome) => setState((state) => ({ ...state, outcome }));

  useEffect(() => {
    if (outcome !== 'lost') return;
    const retry = (isScout: boolean) =>
      setState({ attempt: attempt + 1, isScout, outcome: 'loading' });
    return lostPictures.wait({ address, retry }, attempt === 0);
  }, [address, outcome, attempt]);

  return {
    attempt,
    isScout,
    outcome,
    onLost: () => settle('lost'),
    onHere() {
      settle('here');
      if (isScout) lostPictures.scoutReturned();
    },
  };
}
