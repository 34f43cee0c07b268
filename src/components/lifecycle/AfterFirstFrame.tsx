import { type ReactNode, useDeferredValue } from 'react';

interface AfterFirstFrameProps {
  /** What is in sight from the beginning does not wait. */
  isInSight?: boolean;
  children: ReactNode;
}

/** For what a new screen does not show at once, such as its dialogs: its first frame comes without. */
export function AfterFirstFrame({ isInSight = false, children }: AfterFirstFrameProps) {
  return useDeferredValue(true, isInSight) ? children : null;
}
