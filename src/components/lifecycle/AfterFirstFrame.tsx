import { type ReactNode, useDeferredValue } from 'react';

/** For what a new screen does not show at once, such as its dialogs: its first frame comes without. */
export function AfterFirstFrame({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}
