/*
 * Puts the name question, the field, its error line and the greeting on one page, and leaves the
 * name with the parent. Each edit goes up through onChange and comes back as name, which feeds the
 * field, the validation and the preview alike.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { forText, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { NameInput } from './NameInput';
import { NamePreviewBubble } from './NamePreviewBubble';
import { COPY } from './steps';
import { useNameValidation } from './useNameValidation';

interface NameStepProps {
  name: string;
  avatarUrl?: string | null;
  message?: string | null;
  onChange: (name: string) => void;
  onEnter: () => void;
}

export function NameStep({ name, avatarUrl, message, onChange, onEnter }: NameStepProps) {
  // The error lags behind the name: it waits for a pause of 500 ms, though emptying the field
  // drops it at once. A null error therefore does not prove the name valid, and the screen's Next
  // button relies on isStepValid instead.
  const { error } = useNameValidation(name);
  const clear = () => onChange('');

  // The live region stays mounted while empty, since screen readers announce changes inside a
  // region that is already there.
  return (
    <View style={styles.step}>
      <Text role="heading" style={styles.question}>
        {COPY.step1.question}
      </Text>
      <View style={styles.field}>
        <NameInput
          value={name}
          onChangeText={onChange}
          onClear={clear}
          onEnter={onEnter}
          hasError={error !== null}
        />
        <Text aria-live="polite" style={styles.error}>
          {error}
        </Text>
      </View>
      <NamePreviewBubble name={name} avatarUrl={avatarUrl} message={message} />
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: V(16) },
  question: { ...typographyTokens.heading1, color: palette.neutral[0] },
  // The error has its place kept, so that the greeting does not jump while the user types.
  field: { gap: V(4), marginBottom: -V(12) },
  error: {
    ...typographyTokens.body3,
    minHeight: forText(typographyTokens.body3.lineHeight),
    color: theme.colors.errorText,
  },
});
