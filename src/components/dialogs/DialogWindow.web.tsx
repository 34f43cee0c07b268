import type { MouseEvent, ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { StrayClickShield } from './StrayClickShield';

/** The kit's `Modal` would bring an Escape key and a focus trap of its own, blind to other layers. */
export function DialogWindow({ children }: { children: ReactNode }) {
  return createPortal(
    // React hands a click on to the views that the dialog is written in, though it lies above them.
    <div
      data-dialog-window
      role="none"
      onMouseDown={keepFocus}
      style={WINDOW}
      onClick={(event) => event.stopPropagation()}
    >
      <StrayClickShield>{children}</StrayClickShield>
    </div>,
    document.body,
  );
}

/**
 * A press on a closing dialog must not take the focus from where it has just been handed back, and
 * no press takes it from a field with `holdsDialogFocus`.
 */
function keepFocus(event: MouseEvent): void {
  const isOnOpenDialog = event.target instanceof Element && event.target.closest('[aria-modal]');
  const field = document.activeElement;
  const isHeld = field !== event.target && field?.matches('[data-holds-focus]');
  if (!isOnOpenDialog || isHeld) event.preventDefault();
}

const WINDOW = { position: 'fixed', inset: 0, zIndex: 9999, overflow: 'clip' } as const;
