import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import { keyboard } from '@/platform/input/keyboard';

export type SheetField = ReturnType<typeof useSheetField>;

/** The one text field of a sheet. Its focus stands for the keyboard, of which browsers tell nothing. */
export function useSheetField(visible: boolean) {
  const fieldRef = useRef<TextInput>(null);

  useEffect(() => {
    if (visible) return keyboard.addListener('keyboardDidHide', () => fieldRef.current?.blur());
  }, [visible]);

  return {
    fieldRef,
    isKeyboardShown: () => fieldRef.current?.isFocused() ?? false,
    hideKeyboard: () => fieldRef.current?.blur(),
  };
}

/** Gives a field the focus a moment after it is wanted there, when the view around it stands. */
export function useDelayedFocus({ fieldRef }: SheetField, isWanted: boolean, delayMs: number) {
  useTimeout(isWanted ? delayMs : null, () => fieldRef.current?.focus());
}
