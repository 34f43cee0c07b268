/*
 * Portals its children into a fixed layer over the whole window that lets pointer events through.
 */
import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';

export function AboveDialogs({ children }: { children: ReactNode }) {
  return createPortal(<div style={ABOVE}>{children}</div>, document.body);
}

const ABOVE = { position: 'fixed', inset: 0, zIndex: 10_000, pointerEvents: 'none' } as const;
