import { type MouseEvent, type ReactNode, useRef } from 'react';
import { createPortal } from 'react-dom';

/** The kit's `Modal` would bring an Escape key and a focus trap of its own, blind to other layers. */
export function DialogWindow({ children }: { children: ReactNode }) {
  // A finger whose long press opened the dialog clicks whatever lies under it when it is lifted.
  const wasTouched = useRef(false);
  const dropStrayClick = (event: MouseEvent) => {
    const isByPointer = event.detail > 0;
    if (isByPointer && !wasTouched.current) event.stopPropagation();
  };

  return createPortal(
    // React hands a click on to the views that the dialog is written in, though it lies above them.
    <div
      data-dialog-window
      role="none"
      onMouseDown={keepFocus}
      onPointerDownCapture={() => {
        wasTouched.current = true;
      }}
      onClickCapture={dropStrayClick}
      style={WINDOW}
      onClick={(event) => event.stopPropagation()}
    >
      {children}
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
