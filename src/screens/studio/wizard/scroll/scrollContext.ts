import { createContext, type RefObject, use } from 'react';
import type { View } from 'react-native';
import type { ScrollPlan } from './scrollPlans';

/** "top" brings a field to the top of the visible area, "minimal" only into it. */
export type AlignMode = 'top' | 'minimal';

export interface AlignRequest {
  blockRef: RefObject<View | null>;
  pad: number;
  keyboardInset: number;
  mode: AlignMode;
}

/** How the fields of a step reach the wizard's scroll view. */
export interface StudioScrollControls {
  /** Counts the author's own drags. */
  dragSeq(): number;
  /** Scrolls down until this place in the window shows. */
  ensureVisible(bottomY: number): void;
  /** Measures, and does not call back when the block or the scroll view is gone. */
  planAlignToTop(request: AlignRequest, onPlan: (plan: ScrollPlan) => void): void;
  scrollToOffset(y: number): void;
}

/** Takes the controls as its `value`. */
export const StudioEnsureVisibleProvider = createContext<StudioScrollControls>({
  dragSeq: () => 0,
  ensureVisible: () => {},
  planAlignToTop: () => {},
  scrollToOffset: () => {},
});

export function useStudioScrollControls(): StudioScrollControls {
  return use(StudioEnsureVisibleProvider);
}

export function useStudioEnsureVisible(): StudioScrollControls['ensureVisible'] {
  return useStudioScrollControls().ensureVisible;
}
