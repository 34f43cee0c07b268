import { useLayoutEffect, useState } from 'react';
import {
  type CSSTransitionProperties,
  type EasingFunction,
  linear,
  useReducedMotion,
} from 'react-native-reanimated';
import { type DialogMotion, poseOf, SOFT, styleAt } from './dialogMotion';

/** The browser makes these motions by itself, so they run on while the page is busy. */
export function useDialogStyles(isOpen: boolean, motion: DialogMotion) {
  const isStill = useReducedMotion();
  const [isPlaced, setPlaced] = useState(false);
  useLayoutEffect(() => {
    // Without a style to come from, the browser would show the open dialog at once.
    document.body.getBoundingClientRect();
    setPlaced(true);
  }, []);

  const progress = isOpen && isPlaced ? 1 : 0;
  const transition: CSSTransitionProperties = {
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: isStill ? 0 : isOpen ? motion.openMs : motion.closeMs,
    transitionTimingFunction: curveOf((isOpen ? motion.openEasing : motion.closeEasing) ?? SOFT),
  };
  return {
    backdrop: { opacity: progress, ...transition },
    panel: {
      ...styleAt(poseOf(motion, isOpen), progress),
      // Else its style is the content's own to move.
      ...(motion.from && transition),
    },
  };
}

const CURVE_STEPS = 30;

function curveOf(easing: EasingFunction) {
  return linear(
    ...Array.from({ length: CURVE_STEPS + 1 }, (_, step) => easing(step / CURVE_STEPS)),
  );
}
