import { useRef } from 'react';
import { Dimensions, type View } from 'react-native';
import {
  cornerFlight,
  measureNodeInWindow,
  rectCentreInLayer,
  type WindowRect,
} from '@/components/coinFlight/flightAnchors';
import type { Point } from '@/components/coinFlight/flightPath';
import { useStoreTabCoordinateStore } from '@/navigation/storeTabCoordinateStore';
import { S } from '@/platform/display/scaling';
import { type FlightWay, useClaimFlight } from '@/screens/home/prompts/useClaimFlight';
import { TAB_BAR_HEIGHT } from '@/theme/layout';

/** The coins burst out of the view that has `sourceRef`, and fly to the store tab. */
export function useWelcomeClaimFlight(isClaimed: boolean, onComplete: () => void) {
  const sourceRef = useRef<View>(null);
  const findWay = async (layer: Point) =>
    welcomeWay(layer, await measureNodeInWindow(sourceRef.current));
  return { ...useClaimFlight(isClaimed, findWay, onComplete), sourceRef };
}

/** Without a store tab the way ends at the right of the tab bar, and never below its middle. */
export function welcomeWay(layer: Point, source: WindowRect | null): FlightWay {
  const { storeTabX, storeTabY } = useStoreTabCoordinateStore.getState();
  const fallback = cornerFlight(layer);
  const start = source && rectCentreInLayer(source, layer);
  const lowest = Dimensions.get('window').height - S(TAB_BAR_HEIGHT) / 2;
  return {
    startX: start?.x ?? fallback.startX,
    startY: start?.y ?? fallback.startY,
    targetX: storeTabX > 0 ? storeTabX - layer.x : fallback.targetX,
    targetY: (storeTabY > 0 ? Math.min(storeTabY, lowest) : lowest) - layer.y,
  };
}
