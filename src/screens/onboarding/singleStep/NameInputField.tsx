/*
 * Shows the labelled name field of the one-page form, cut off at LONGEST_NAME. The text lives in
 * the parent, which also holds the ref so that it can take the focus away.
 */
import { type Ref, useState } from 'react';
import { View } from 'react-native';
import type { TextInput } from 'react-native-gesture-handler';
import { InputField } from '@/components/fields/InputField';
import { Text } from '@/components/text/Text';
import { LONGEST_NAME } from '@/config/limits';
import { palette } from '@/theme/palette';
import { styles } from './styles';

interface NameInputFieldProps {
  value: string;
  onChangeText: (name: string) => void;
  inputRef: Ref<TextInput>;
}

/**
 * The state keeps the answer of the first render, so the first typed letter does not turn
 * autoFocus off. It also means that a stored name has to be there when the field mounts.
 */
export function NameInputField({ value, onChangeText, inputRef }: NameInputFieldProps) {
  // A name that is there already needs no keyboard.
  const [autoFocus] = useState(value === '');
  return (
    <View style={styles.field}>
      <Text style={styles.label}>Name</Text>
      <InputField
        aria-label="Name"
        value={value}
        onChangeText={onChangeText}
        inputRef={inputRef}
        autoFocus={autoFocus}
        placeholder="Add your name"
        placeholderTextColor={palette.neutral[600]}
        cursorColor={palette.neutral[0]}
        maxLength={LONGEST_NAME}
        returnKeyType="next"
        focusedInputContainerStyle={styles.focusedInput}
        inputStyle={styles.inputText}
      />
    </View>
  );
}
