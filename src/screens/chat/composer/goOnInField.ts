import type { RefObject } from 'react';
import type { TextInput } from 'react-native';
import { fieldHabits } from '@/components/fields/fieldHabits';

/**
 * Does what a button asks for. The button goes away with that or rests, and would lose the focus of
 * whoever has a real keyboard. A finger's press leaves the on-screen keyboard as it is.
 */
export function goOnInField<T>(inputRef: RefObject<TextInput | null>, act: () => T): T {
  const typesOn = fieldHabits.typesAtOnce || fieldHabits.isKeyPress();
  const result = act();
  if (typesOn) inputRef.current?.focus();
  return result;
}
