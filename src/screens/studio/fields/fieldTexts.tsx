/*
 * Draws the texts around a studio field: the label with its asterisk above, and the error and
 * helper lines below.
 */
import { Text } from '@/components/text/Text';
import { studioFieldStyles as styles } from './studioFieldStyles';

export function FieldLabel({ label, required }: { label: string; required: boolean }) {
  return (
    <Text style={styles.inputLabel}>
      {label}
      {required && <Text style={styles.requiredMark}> *</Text>}
    </Text>
  );
}

interface FieldNotesProps {
  errorMessage?: string | null;
  helperText?: string;
}

/** The lines below a field. */
export function FieldNotes({ errorMessage, helperText }: FieldNotesProps) {
  return (
    <>
      {errorMessage ? (
        <Text aria-live="polite" style={styles.error}>
          {errorMessage}
        </Text>
      ) : null}
      {helperText ? <Text style={styles.helper}>{helperText}</Text> : null}
    </>
  );
}
