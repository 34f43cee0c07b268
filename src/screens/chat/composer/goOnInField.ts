import type { RefObject } from 'react';
import type { TextInput } from 'react-native';
import { fieldHabits } from '@/components/fields/fieldHabits';

/**
 * Does what a button asks for. The button goes away with that or rests, and would lose the focus of
 * whoever presses keys. A finger's press leaves the on-screen keyboard as it is.
 */
export function goOnInField<T>(inputRef: RefObject<TextInput | null>, act: () => T): T {
  const isKeyPress = fieldHabits.isKeyPress();
  const result = act();
  if (isKeyPress) inputRef.current?.focus();
  return result;
}
