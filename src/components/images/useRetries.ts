import { useEffect, useState } from 'react';
import { lostPictures } from './LostPictures';

type Outcome = 'loading' | 'lost' | 'here';

/** A video that is lost sooner than this has a broken place, and is not worth many attempts. */
const LASTING_MS = 5000;

/** Loads a picture or a video again until it has come: whenever `attempt` grows. */
export function useRetries(address: string | null | undefined, firstOutcome: Outcome) {
  const [{ attempt, isScout, outcome, isNewlyLost }, setState] = useState({
    attempt: 0,
    /** Asks for the picture whether it is in view or not. */
    isScout: false,
    outcome: firstOutcome,
    isNewlyLost: true,
    cameAt: 0,
  });

  useEffect(() => {
    if (outcome !== 'lost') return;
    const retry = (isScout: boolean) =>
      setState((state) => ({ ...state, attempt: attempt + 1, isScout, outcome: 'loading' }));
    return lostPictures.wait({ address, retry }, isNewlyLost);
  }, [address, outcome, attempt, isNewlyLost]);

  return {
    attempt,
    isScout,
    outcome,
    onLost() {
      const now = Date.now();
      setState((state) => {
        if (state.outcome === 'lost') return state;
        const hasLasted = state.outcome === 'here' && now - state.cameAt >= LASTING_MS;
        return { ...state, outcome: 'lost', isNewlyLost: state.attempt === 0 || hasLasted };
      });
    },
    onHere() {
      const cameAt = Date.now();
      setState((state) => ({ ...state, outcome: 'here', cameAt }));
      if (isScout) lostPictures.scoutReturned();
    },
  };
}
