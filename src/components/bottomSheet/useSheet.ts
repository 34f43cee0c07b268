/*
 * Connects React to the sheet's motion, which is created once and keeps the lifecycle state
 * outside React. Effects turn changes of `visible`, `openNonce`, the layout and the app state into
 * events for the motion; its callbacks come back as React state for mounting, closing and the
 * resting place. The lifecycle drops events that do not fit its phase, so the effects may send
 * them freely.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useReducedMotion, useSharedValue } from 'react-native-reanimated';
import { useLatest } from '@/components/lifecycle/useLatest';
import { useAnimationCleanup } from '@/components/motion/animated';
import { windowHeight } from '@/platform/display/scaling';
import { appState } from '@/platform/lifecycle/appState';
import { createSheetMotion } from './sheetMotion';

interface SheetInputs {
  visible: boolean;
  openNonce?: number | string;
  onOpenComplete?: () => void;
  onCloseStart?: () => void;
  onClose: () => void;
  closeImmediately: boolean;
  preMount: boolean;
  skipCloseAnimation: boolean;
  onBackIntercept?: () => boolean;
  onCloseIntercept?: () => boolean;
  rootHeight: number;
  /** Where the slide of an opening ends. */
  openTarget: number;
  /** Where the slide of a close ends. */
  closeTarget: number;
  /** The lower resting place; 0 for a sheet that has only one. */
  collapsedOffset: number;
}

/** Opens and closes the sheet as its host, the user and the system ask. */
export function useSheet(inputs: SheetInputs) {
  const { visible, openNonce, preMount, openTarget, collapsedOffset } = inputs;
  const reducedMotion = useReducedMotion();
  const [isContentMounted, setContentMounted] = useState(preMount);
  const [isClosing, setIsClosing] = useState(false);
  const [restingPlace, setRestingPlace] = useState(openTarget);
  // Openings count from 1, so the effect's first run with 0 changes nothing.
  const [placedOpening, setPlacedOpening] = useState(0);

  const backdropOpacity = useSharedValue(0);
  const sheetOpacity = useSharedValue(0);
  const sheetTranslateY = useSharedValue(windowHeight);
  const isMounted = useSharedValue(0);
  useAnimationCleanup(backdropOpacity, sheetOpacity, sheetTranslateY, isMounted);

  const current = {
    ...inputs,
    reducedMotion,
    mountContent: () => {
      setContentMounted(true);
      setRestingPlace(openTarget);
    },
    unmountContent: () => setContentMounted(preMount),
    // The motion reports after every event, not just on changes; comparing with the rendered
    // `isClosing` filters out repeats within one close.
    onClosingChange: (closes: boolean) => {
      setIsClosing(closes);
      if (closes && !isClosing) inputs.onCloseStart?.();
    },
    onRest: setRestingPlace,
    onPlaced: setPlacedOpening,
  };
  // The motion outlives many renders, so it reads its inputs through this ref instead of capturing
  // those of the first render.
  const latest = useLatest(current);
  const [values] = useState({ backdropOpacity, sheetOpacity, sheetTranslateY, isMounted });
  const [motion] = useState(() => createSheetMotion(values, latest));

  // With reduced motion there is no animation to wait for; the opening ends in this effect, after
  // the render that holds the content.
  useEffect(() => motion.finishOpening(placedOpening), [motion, placedOpening]);

  const close = useCallback(() => {
    const isInstant = latest.current.closeImmediately || latest.current.reducedMotion;
    motion.send({ type: isInstant ? 'closeAtOnce' : 'close' });
  }, [motion, latest]);

  const requestClose = useCallback(() => {
    if (!latest.current.onCloseIntercept?.()) close();
  }, [close, latest]);

  // Does nothing when the sheet is already at 0.
  const expand = useCallback(() => {
    if (sheetTranslateY.get() > 0) motion.slideTo(0);
  }, [motion, sheetTranslateY]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for every new collapsed place
  useEffect(() => motion.followLayout(), [motion, collapsedOffset]);

  // Null means hidden. The wrapper object keeps that apart from a sheet shown with an undefined
  // nonce.
  const shownNonce = useRef<{ nonce: SheetInputs['openNonce'] }>(null);
  useEffect(() => {
    const shown = shownNonce.current;
    shownNonce.current = visible ? { nonce: openNonce } : null;
    // Also runs on a hidden first mount and after a close by the user; the phase is 'closed' then,
    // and the event is ignored.
    if (!visible) {
      if (latest.current.skipCloseAnimation) motion.send({ type: 'closeAtOnce' });
      else close();
    } else if (!shown) {
      motion.send({ type: 'show' });
    } else if (openNonce !== undefined && openNonce !== shown.nonce) {
      motion.send({ type: 'restartOpen' });
    }
  }, [visible, openNonce, motion, close, latest]);

  useEffect(() => {
    if (!visible) return;
    return appState.subscribe((state) => {
      if (state === 'active') motion.send({ type: 'foreground' });
    });
  }, [visible, motion]);

  // Calls `close` directly, so `onCloseIntercept` has no say in a back press.
  const goBack = () => {
    if (!inputs.onBackIntercept?.()) close();
  };

  const isExpanded = restingPlace === 0;
  return { values, motion, isContentMounted, isClosing, isExpanded, goBack, requestClose, expand };
}
