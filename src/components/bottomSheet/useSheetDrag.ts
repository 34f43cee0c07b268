import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { V } from '@/platform/display/scaling';
import { getBackdropOpacity, getReleaseTarget } from './sheetGeometry';
import type { SheetMotion, SheetValues } from './sheetMotion';

const ACTIVATION_DISTANCE = V(8);

interface SheetDragInputs {
  values: SheetValues;
  motion: SheetMotion;
  rootHeight: number;
  /** 0 for a sheet with a single resting place. */
  collapsedOffset: number;
  /** Only this much of the top of the dragged view takes the finger; all of it when absent. */
  areaHeight?: number;
}

/** The drag between a sheet's resting places, or down to dismiss it; it runs on the UI thread. */
export function useSheetDrag({
  values: { backdropOpacity, sheetTranslateY },
  motion: { slideTo, throwDown },
  rootHeight,
  collapsedOffset,
  areaHeight,
}: SheetDragInputs) {
  const dragStartTranslateY = useSharedValue(0);

  return useMemo(() => {
    const drag = Gesture.Pan()
      .onStart(() => {
        dragStartTranslateY.set(sheetTranslateY.get());
      })
      .onUpdate(({ translationY }) => {
        const translateY = Math.max(0, dragStartTranslateY.get() + translationY);
        sheetTranslateY.set(translateY);
        backdropOpacity.set(getBackdropOpacity(translateY, collapsedOffset, rootHeight));
      })
      .onEnd(({ velocityY }) => {
        const target = getReleaseTarget({
          start: dragStartTranslateY.get(),
          current: sheetTranslateY.get(),
          velocity: velocityY,
          collapsedOffset,
        });
        if (target === null) throwDown(rootHeight);
        else slideTo(target);
      });

    return areaHeight === undefined
      ? drag.activeOffsetY([-ACTIVATION_DISTANCE, ACTIVATION_DISTANCE])
      : drag.activeOffsetY(ACTIVATION_DISTANCE).hitSlop({ top: 0, height: areaHeight });
  }, [
    backdropOpacity,
    sheetTranslateY,
    dragStartTranslateY,
    slideTo,
    throwDown,
    rootHeight,
    collapsedOffset,
    areaHeight,
  ]);
}
