/*
 * Wraps the platform's field, adding the notice about shortened text and the platform's return key
 * behaviour.
 */
import type { Ref } from 'react';
import { TextInput as PlatformTextInput, type TextInputProps } from 'react-native';
import { theme } from '@/theme/theme';
import { fieldHabits } from './fieldHabits';
import { useShorteningNotice } from './useShorteningNotice';

/** The platform's text field, single-line or multi-line, in the app's dark dress. */
export function TextInput(props: TextInputProps & { ref?: Ref<PlatformTextInput> }) {
  const onChangeText = useShorteningNotice(props);
  // Order matters: callers may override the two looks, but not the return key props or the wrapped
  // `onChangeText`, which come after theirs.
  return (
    <PlatformTextInput
      keyboardAppearance="dark"
      cursorColor={theme.colors.white}
      {...props}
      {...fieldHabits.returnKeyOf(props)}
      onChangeText={onChangeText}
    />
  );
}
