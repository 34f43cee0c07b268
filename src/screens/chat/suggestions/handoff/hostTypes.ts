import type { ReactNode, Ref } from 'react';

export interface LayoutReport {
  token: string;
  /** Of the list, as the host has measured it. */
  offset: number;
  /** "settled" when the layout has come to rest; with any other the list may scroll. */
  phase: string;
}

export interface CaptureAnswer {
  request: string;
  captured: boolean;
}

export interface HostHandle {
  /** False when the host cannot be addressed. Otherwise it answers, once. */
  captureSelection(request: string, sourceNativeId: string): boolean;
  /** Drops a capture that is asked for or held. */
  cancelSelection(): void;
}

export interface HostProps {
  ref: Ref<HostHandle>;
  /** Names the transition that is running. */
  transactionToken?: string;
  expectedMessageNativeId?: string;
  targetOffset: number;
  selectionMotionEnabled: boolean;
  selectionMotionDuration: number;
  /** Present until the transition cleans up. */
  style?: { minHeight: number };
  onNativeLayoutReady: (report: LayoutReport) => void;
  onNativeSelectionCaptured: (answer: CaptureAnswer) => void;
  children: ReactNode;
}
