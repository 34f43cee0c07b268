import type { KeyboardEvent } from 'react';
import type { CarouselCommands } from './carouselKeys';

/** Left and Right turn the carousel, and not the tab around it. Enter and space open its card. */
export function carouselKeys({ onOpen, onStep }: CarouselCommands): object {
  const commands: Record<string, (() => void) | undefined> = {
    Enter: onOpen,
    ' ': onOpen,
    ArrowLeft: onStep && (() => onStep(-1)),
    ArrowRight: onStep && (() => onStep(1)),
  };
  return {
    tabIndex: 0,
    onKeyDownCapture(event: KeyboardEvent) {
      const command = commands[event.key];
      if (!command || event.altKey || event.ctrlKey || event.metaKey) return;
      event.preventDefault();
      // The gestures inside would take Enter for a touch, and press the card a second time.
      event.stopPropagation();
      command();
    },
  };
}
