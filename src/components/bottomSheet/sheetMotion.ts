import type { RefObject } from 'react';
import { Easing, type SharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  CLOSED_SHEET,
  nextSheetStep,
  type SheetAction,
  type SheetEvent,
  type SheetState,
} from './sheetLifecycle';

const OPEN_DURATION = 300;
const FADE_IN_DURATION = 200;
const CLOSE_DURATION = 200;
const OPEN_EASING = Easing.out(Easing.cubic);
const CLOSE_EASING = Easing.in(Easing.cubic);

/** A close ends after this long even if its animation has been cut short. */
const CLOSE_FAILSAFE = 300;

export interface SheetValues {
  backdropOpacity: SharedValue<number>;
  sheetOpacity: SharedValue<number>;
  /** How far the sheet is pushed down from its open place. */
  sheetTranslateY: SharedValue<number>;
  /** 1 from the start of an opening to the end of the close. */
  isMounted: SharedValue<number>;
}

export interface SheetMotionInputs {
  rootHeight: number;
  /** Where the slide of an opening ends. */
  openTarget: number;
  /** The lower resting place; 0 for a sheet that has only one. */
  collapsedOffset: number;
  /** Where the slide of a close ends. */
  closeTarget: number;
  reducedMotion: boolean;
  mountContent: () => void;
  unmountContent: () => void;
  onClosingChange: (isClosing: boolean) => void;
  /** An open sheet has been brought to a resting place. */
  onRest: (translateY: number) => void;
  /** It has opened without a motion. Its end is told to `finishOpening` once the content is drawn. */
  onPlaced: (opening: number) => void;
  onOpenComplete?: () => void;
  onClose: () => void;
}

export type SheetMotion = ReturnType<typeof createSheetMotion>;

/** Plays the openings and closings that the sheet's lifecycle asks for. */
export function createSheetMotion(
  { backdropOpacity, sheetOpacity, sheetTranslateY, isMounted }: SheetValues,
  inputs: RefObject<SheetMotionInputs>,
) {
  let state: SheetState = CLOSED_SHEET;

  const send = (event: SheetEvent) => {
    const step = nextSheetStep(state, event);
    state = step.state;
    inputs.current.onClosingChange(state.phase === 'closing');
    if (step.action) actions[step.action](state.opening);
  };
  const onOpenAnimationDone = (opening: number) => send({ type: 'opened', opening });
  const onCloseComplete = (opening: number) => send({ type: 'closed', opening });

  const place = (opacity: number, translateY: number) => {
    backdropOpacity.set(opacity);
    sheetOpacity.set(opacity);
    sheetTranslateY.set(translateY);
  };

  const animateOpen = (opening: number) => {
    const { openTarget, reducedMotion } = inputs.current;
    isMounted.set(1);
    if (reducedMotion) {
      place(1, openTarget);
      inputs.current.onPlaced(opening);
      return;
    }
    const slide = { duration: OPEN_DURATION, easing: OPEN_EASING };
    backdropOpacity.set(withTiming(1, slide));
    sheetOpacity.set(
      withTiming(1, { duration: FADE_IN_DURATION, easing: Easing.out(Easing.quad) }),
    );
    sheetTranslateY.set(
      withTiming(openTarget, slide, (finished) => {
        if (finished) scheduleOnRN(onOpenAnimationDone, opening);
      }),
    );
  };

  const scheduleCloseFailsafe = (opening: number) => {
    setTimeout(onCloseComplete, CLOSE_FAILSAFE, opening);
  };

  const animateClose = (opening: number) => {
    const slide = { duration: CLOSE_DURATION, easing: CLOSE_EASING };
    backdropOpacity.set(withTiming(0, slide));
    sheetTranslateY.set(withTiming(inputs.current.closeTarget, slide));
    sheetOpacity.set(
      withTiming(0, slide, (finished) => {
        if (finished) scheduleOnRN(onCloseComplete, opening);
      }),
    );
    scheduleCloseFailsafe(opening);
  };

  const actions: Record<SheetAction, (opening: number) => void> = {
    enterFromBelow(opening) {
      inputs.current.mountContent();
      if (inputs.current.reducedMotion) {
        animateOpen(opening);
        return;
      }
      place(0, inputs.current.rootHeight);
      isMounted.set(1);
      // The content is drawn first: its work would eat the first frames of the slide.
      requestAnimationFrame(() => {
        if (state.phase === 'opening' && state.opening === opening) animateOpen(opening);
      });
    },
    enterFromHere: animateOpen,
    reportOpen: () => inputs.current.onOpenComplete?.(),
    leave: animateClose,
    awaitEnd: scheduleCloseFailsafe,
    finish() {
      place(0, inputs.current.rootHeight);
      isMounted.set(0);
      inputs.current.unmountContent();
      inputs.current.onClose();
    },
  };

  /** A slide to a resting place also ends an opening that it has cut short. */
  const finishSlide = (translateY: number) => {
    onOpenAnimationDone(state.opening);
    inputs.current.onRest(translateY);
  };
  let thrownOpening = state.opening;
  const beginThrow = () => {
    thrownOpening = state.opening;
    send({ type: 'throwAway' });
  };
  const finishThrow = () => onCloseComplete(thrownOpening);

  return {
    send,
    finishOpening: onOpenAnimationDone,

    /** The overlay has another height, and with it the sheet another collapsed place. */
    followLayout() {
      if (state.phase === 'opening') animateOpen(state.opening);
      if (state.phase === 'open' && sheetTranslateY.get() > 0) {
        sheetTranslateY.set(inputs.current.collapsedOffset);
      }
    },

    /** Brings an open sheet to one of its resting places. */
    slideTo(translateY: number) {
      'worklet';
      const slide = { duration: CLOSE_DURATION, easing: OPEN_EASING };
      backdropOpacity.set(withTiming(1, slide));
      sheetTranslateY.set(
        withTiming(translateY, slide, (finished) => {
          if (finished) scheduleOnRN(finishSlide, translateY);
        }),
      );
    },

    /** Lets a sheet that the user has thrown down slide out at the bottom. */
    throwDown(rootHeight: number) {
      'worklet';
      const slide = { duration: CLOSE_DURATION, easing: CLOSE_EASING };
      scheduleOnRN(beginThrow);
      backdropOpacity.set(withTiming(0, slide));
      sheetTranslateY.set(
        withTiming(rootHeight, slide, (finished) => {
          if (finished) scheduleOnRN(finishThrow);
        }),
      );
    },
  };
}
