import { useState } from 'react';
import { type StudioFieldError, type StudioFieldKey, studioFieldError } from './validation';

/**
 * A field shows its error only once the author has left it, or made a choice in it; a text that is
 * too long shows it at once.
 */
export function useTouchedFieldErrors(
  errors: readonly StudioFieldError[],
  { suppressed = false }: { suppressed?: boolean } = {},
) {
  const [touched, setTouched] = useState<readonly StudioFieldKey[]>([]);

  return {
    errorFor(field: StudioFieldKey): string | null {
      const isTooLong = errors.some((error) => error.field === field && error.isTooLong);
      const isShown = !suppressed && (isTooLong || touched.includes(field));
      return isShown ? studioFieldError(errors, field) : null;
    },
    markTouched: (field: StudioFieldKey) =>
      setTouched((fields) => (fields.includes(field) ? fields : [...fields, field])),
    clearTouched: () => setTouched((fields) => (fields.length > 0 ? [] : fields)),
  };
}
