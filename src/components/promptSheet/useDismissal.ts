import { useState } from 'react';

export interface PromptProps {
  /** The owner wants the prompt up. Hiding it reports nothing, so it can come back later. */
  visible: boolean;
  /** The user has closed the prompt, and its exit has ended. The owner then hides it. */
  onDismiss: () => void;
}

/** A prompt slides or fades away when it is closed; when it is claimed, coins fly too. */
type Exit = 'close' | 'claim';

export interface Dismissal {
  /** Wanted by the owner, and not on its way out. */
  isOpen: boolean;
  /** The exit that the user has asked for, from the request to `finish`. */
  exit: Exit | null;
  /** The user's request to close. One that is hidden meanwhile needs no exit, and does not return. */
  leave(exit: Exit): void;
  /** The exit has ended. Reports it, if the user asked for it. */
  finish(): void;
}

/**
 * Tells a prompt that the user closes from one that its owner hides. With `exitOnHide`, hiding
 * counts as that request too.
 */
export function useDismissal({ visible, onDismiss }: PromptProps, exitOnHide?: Exit): Dismissal {
  const [phase, setPhase] = useState<'open' | Exit | 'dismissed'>('open');
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setPhase('open');
    else if (phase === 'open' && exitOnHide) setPhase(exitOnHide);
  }
  const exit = phase === 'open' || phase === 'dismissed' ? null : phase;

  return {
    isOpen: visible && phase === 'open',
    exit,
    leave: (asked) => {
      if (phase !== 'open') return;
      setPhase(visible ? asked : 'dismissed');
      if (!visible) onDismiss();
    },
    finish: () => {
      if (exit === null) return;
      setPhase('dismissed');
      onDismiss();
    },
  };
}
