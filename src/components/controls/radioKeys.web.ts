import type { KeyboardEvent } from 'react';

const STEPS: Readonly<Record<string, number>> = {
  ArrowUp: -1,
  ArrowLeft: -1,
  ArrowDown: 1,
  ArrowRight: 1,
};

/** For a radio group: the arrow keys choose the option beside the one in focus. */
export const radioKeys = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const options = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="radio"]')];
    const focused = options.indexOf(event.target as HTMLElement);
    const step = STEPS[event.key];
    if (focused < 0 || step === undefined) return;
    event.preventDefault();
    const option = options[(focused + step + options.length) % options.length];
    option?.focus();
    option?.click();
  },
};
