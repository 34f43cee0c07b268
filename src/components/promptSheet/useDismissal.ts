import { useState } from 'react';

export interface PromptProps {
  /** The owner wants the prompt up. Hiding it reports nothing, so it can come back later. */
  visible: boolean;
  /** The user has closed the prompt, and its exit has ended. The owner then hides it. */
  onDismiss: () => void;
}

export interface Dismissal<Way = true> {
  /** Wanted by the owner, and not on its way out. */
  isOpen: boolean;
  /** How the user is closing it, from the request to `finish`. */
  leaving: Way | null;
  /** The user's request to close. Does nothing unless the prompt is open. */
  leave(way: Way): void;
  /** The exit has ended. Reports it, if the user asked for it. */
  finish(): void;
}

/** Tells a prompt that the user closes from one that its owner hides. */
export function useDismissal<Way = true>({ visible, onDismiss }: PromptProps): Dismissal<Way> {
  const [leaving, setLeaving] = useState<Way | null>(null);
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setLeaving(null);
  }

  return {
    isOpen: visible && leaving === null,
    leaving,
    leave: (way) => {
      if (visible) setLeaving((current) => current ?? way);
    },
    finish: () => {
      if (leaving === null) return;
      setLeaving(null);
      onDismiss();
    },
  };
}
