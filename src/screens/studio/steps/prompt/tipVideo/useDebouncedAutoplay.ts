import { useEffect, useState } from 'react';

export const AUTOPLAY_DEBOUNCE_MS = 400;

/** A video starts a moment after it may, so that one that is only passed by never does. */
export function useDebouncedAutoplay(isAllowed: boolean, autoplay: boolean) {
  const [isUserPaused, setUserPaused] = useState(!autoplay);
  const [isArmed, setArmed] = useState(false);

  useEffect(() => {
    if (!isAllowed) return setArmed(false);
    const timer = setTimeout(() => setArmed(true), AUTOPLAY_DEBOUNCE_MS);
    return () => clearTimeout(timer);
  }, [isAllowed]);

  const showsPaused = isUserPaused || !isArmed;

  const toggle = () => {
    if (showsPaused) setArmed(true);
    setUserPaused(!showsPaused);
  };

  return { playing: isAllowed && !showsPaused, showsPaused, toggle };
}
