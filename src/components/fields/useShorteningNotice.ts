import { useRef } from 'react';
import type { TextInputProps } from 'react-native';
import { showSystemToast } from '@/platform/feedback/systemToast';

/**
 * The field's `onChangeText`, which says when a text was too long for the field and has been cut. A
 * phone tells only what is left of it: what is put in at once and ends at the very limit was longer.
 */
export function useShorteningNotice({
  maxLength,
  value,
  defaultValue = '',
  onChangeText,
}: TextInputProps): TextInputProps['onChangeText'] {
  const lastLengthRef = useRef(defaultValue.length);
  return (text) => {
    const added = text.length - (value?.length ?? lastLengthRef.current);
    lastLengthRef.current = text.length;
    if (maxLength && text.length >= maxLength && added > 1) {
      showSystemToast(`Shortened to ${maxLength} characters`);
    }
    onChangeText?.(text);
  };
}
