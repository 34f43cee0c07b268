import { type RefObject, useEffect } from 'react';

const INDIAN_NUMBER = /^(?:(?:00)?91|0)?(\d{10})$/;

/**
 * Numbers are mostly copied with their country code and blanks, for which the field has no room: it
 * would keep the beginning. `onPaste` gets the national number.
 */
export function usePastedNumber(
  inputRef: RefObject<unknown>,
  onPaste: (phoneNumber: string) => void,
): void {
  useEffect(() => {
    const field = inputRef.current;
    if (!(field instanceof HTMLInputElement)) return;
    const paste = (event: ClipboardEvent) => {
      const digits = event.clipboardData?.getData('text').replace(/\D/g, '') ?? '';
      const phoneNumber = INDIAN_NUMBER.exec(digits)?.[1];
      if (!phoneNumber) return;
      event.preventDefault();
      onPaste(phoneNumber);
    };
    field.addEventListener('paste', paste);
    return () => field.removeEventListener('paste', paste);
  }, [inputRef, onPaste]);
}
