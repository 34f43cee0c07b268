import { use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { create } from 'zustand';
import { InWindowContext, useWhileScreenShown } from '@/components/dialogs/useLayer';
import { S } from '@/platform/display/scaling';
import { OFFLINE_RIBBON_HEIGHT } from '@/theme/layout';

/** In which the offline ribbon comes and goes. */
export const RIBBON_SLIDE_MS = 300;

const MESSAGE_GAP = S(8);

interface Standing {
  kind: 'bar' | 'toast';
  /** How far it reaches up from the bottom edge. */
  top: number;
  /** In the window of a dialog, which lies over the ribbon and the app's toast. */
  isInWindow: boolean;
}

interface BottomEdge {
  /** How far the offline ribbon reaches up; 0 while it is away. */
  ribbonTop: number;
  standing: readonly Standing[];
}

/** What stands at the window's bottom edge, so that no two things there lie on each other. */
const useBottomEdge = create<BottomEdge>(() => ({ ribbonTop: 0, standing: [] }));

export function setRibbonTop(ribbonTop: number): void {
  useBottomEdge.setState({ ribbonTop });
}

/** What the ribbon takes from the end of a layer that lies over the tabs, or over any screen. */
export function useRibbonTop(): number {
  const isInWindow = use(InWindowContext);
  const ribbonTop = useBottomEdge((edge) => edge.ribbonTop);
  return isInWindow ? 0 : ribbonTop;
}

/** What it takes from the end of a screen without tabs. */
export function useRibbonRoom(): number {
  return useRibbonTop() > 0 ? OFFLINE_RIBBON_HEIGHT : 0;
}

/** Keeps toasts off what reaches up to `top`, while its screen is shown. 0 is nothing. */
export function useStandsAtBottom(top: number, kind: Standing['kind'] = 'bar'): void {
  const isInWindow = use(InWindowContext);
  useWhileScreenShown(() => {
    if (top <= 0) return;
    const own: Standing = { kind, top, isInWindow };
    useBottomEdge.setState(({ standing }) => ({ standing: [...standing, own] }));
    return () =>
      useBottomEdge.setState(({ standing }) => ({
        standing: standing.filter((other) => other !== own),
      }));
  });
}

/**
 * Where a message stands that belongs at `lowest`: above whatever is there. One that shows over dialogs
 * also keeps off their bars, and off the app's toast.
 */
export function useMessagePlace(lowest: number, isOverDialogs = false): number {
  const { bottom } = useSafeAreaInsets();
  const top = useBottomEdge(({ standing }) =>
    standing
      .filter(({ kind, isInWindow }) => isOverDialogs || (kind === 'bar' && !isInWindow))
      .reduce((highest, other) => Math.max(highest, other.top), 0),
  );
  return top === 0 ? lowest : Math.max(lowest, bottom + top + MESSAGE_GAP);
}
