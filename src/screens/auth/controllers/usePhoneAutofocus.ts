/*
 * Waits for running interactions to end and then another 300 ms before it focuses the field.
 * Losing the screen's focus or `enabled` calls off whichever wait is under way.
 */
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect } from 'react';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';

const DELAY_MS = 300;

/** Brings up the keyboard for the field once the screen has come to rest. */
export function usePhoneAutofocus(
  inputRef: RefObject<{ focus(): void } | null>,
  enabled: boolean,
): void {
  const isFocused = useIsFocused();
  const isWanted = enabled && isFocused;

  useEffect(() => {
    if (!isWanted) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const task = runAfterInteractions(() => {
      timer = setTimeout(() => inputRef.current?.focus(), DELAY_MS);
    });
    // The timer exists only after the task has run, so both are cancelled; clearing an undefined
    // timer does nothing.
    return () => {
      task.cancel();
      clearTimeout(timer);
    };
  }, [isWanted, inputRef]);
}
