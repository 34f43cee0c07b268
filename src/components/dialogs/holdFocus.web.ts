const FOCUSABLE =
  'a[href], button:not(:disabled), input:not(:disabled), textarea:not(:disabled), [tabindex="0"]';

/** Content that is laid out but hidden must not take the keyboard. */
export function setFocusable(overlay: HTMLElement | null, isFocusable: boolean): void {
  if (overlay) overlay.inert = !isFocusable;
}

/** Moves the focus into the sheet and keeps it there; the returned function gives it back. */
export function holdFocus(sheet: HTMLElement | null): () => void {
  if (!sheet) return () => {};
  const previous = document.activeElement;
  if (!sheet.contains(previous)) sheet.focus({ preventScroll: true });

  const wrap = (event: KeyboardEvent) => {
    if (event.key !== 'Tab') return;
    const stops = [...sheet.querySelectorAll<HTMLElement>(FOCUSABLE)];
    const [first] = stops;
    const last = stops.at(-1);
    const isAtEdge = event.shiftKey
      ? event.target === first || event.target === sheet
      : event.target === last || !last;
    if (!isAtEdge) return;
    event.preventDefault();
    (event.shiftKey ? last : first)?.focus();
  };
  sheet.addEventListener('keydown', wrap);

  return () => {
    sheet.removeEventListener('keydown', wrap);
    if (previous instanceof HTMLElement && previous.isConnected) {
      previous.focus({ preventScroll: true });
    }
  };
}
