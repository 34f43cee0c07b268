import { useEffect, useState } from 'react';
import { useVisibilityTransition } from '@/components/motion/animated';

const AUTO_HIDE_MS = 2000;
const FADE = { duration: 180, slideOffset: 0 };

export interface AutoHideHandles {
  /** Shows the control, and starts its time anew. */
  reveal(): void;
  /** Keeps it in view until `release`. */
  hold(): void;
  release(): void;
}

export type AutoHideControl = ReturnType<typeof useAutoHideControl>;

/** The play button gives way to a playing video. */
export function useAutoHideControl(playing: boolean) {
  const [isVisible, setVisible] = useState(true);
  const [isHeld, setHeld] = useState(false);
  const [reveals, setReveals] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each reveal starts the time anew
  useEffect(() => {
    if (!playing || isHeld) return setVisible(true);
    if (!isVisible) return;
    const timer = setTimeout(() => setVisible(false), AUTO_HIDE_MS);
    return () => clearTimeout(timer);
  }, [playing, isHeld, isVisible, reveals]);

  const handles: AutoHideHandles = {
    reveal() {
      setVisible(true);
      setReveals((count) => count + 1);
    },
    hold: () => setHeld(true),
    release: () => setHeld(false),
  };

  const { rendered, fadeStyle } = useVisibilityTransition(isVisible, FADE);
  return { rendered, fadeStyle, handles };
}
