import { type ReactNode, useDeferredValue } from 'react';

interface AfterFirstFrameProps {
  /** What is in sight from the beginning does not wait. */
  isInSight?: boolean;
  /** A module runs when its name is first read. In a function that waits too. */
  children: ReactNode | (() => ReactNode);
}

/** For what a new screen does not show at once, such as its dialogs: its first frame comes without. */
export function AfterFirstFrame({ isInSight = false, children }: AfterFirstFrameProps) {
  if (!useDeferredValue(true, isInSight)) return null;
  return typeof children === 'function' ? children() : children;
}
