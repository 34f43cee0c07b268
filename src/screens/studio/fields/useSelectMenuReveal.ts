/*
 * Scrolls the studio's column so that a freshly opened select menu can be seen. Once the menu is
 * rendered, it waits for the opening to finish or the keyboard to go, measures the field's row and
 * asks for the menu's lower edge to be visible.
 */
import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';
import { getSelectMenuHeight, SELECT_MENU_GAP } from '@/components/fields/SelectDropdownMenu';
import { measureInColumn } from '@/components/layout/measureInColumn';
import { keyboard } from '@/platform/input/keyboard';
import { useStudioEnsureVisible } from '../wizard/scroll/scrollContext';

interface SelectMenuReveal {
  rendered: boolean;
  /** The view around the field's row. */
  fieldRef: RefObject<View | null>;
  optionCount: number;
  openDelayMs: number;
}

/**
 * Ends the wait if the keyboard never reports that it has hidden.
 */
const LONGEST_KEYBOARD_WAIT_MS = 500;

/** How far below its field's row an open menu reaches. */
export function getSelectMenuRevealTail(optionCount: number): number {
  return SELECT_MENU_GAP + getSelectMenuHeight(optionCount);
}

/** Scrolls an opened menu into view, after the keyboard has gone if one is up. */
export function useSelectMenuReveal(options: SelectMenuReveal): void {
  const { rendered, fieldRef, optionCount, openDelayMs } = options;
  const ensureVisible = useStudioEnsureVisible();

  useEffect(() => {
    if (!rendered) return;
    let isCurrent = true;
    const reveal = async () => {
      // Timer and listener can both fire; stopping both here lets only the first one scroll.
      stopWaiting();
      const row = await measureInColumn(fieldRef.current);
      // Measuring takes time, so the menu may have closed meanwhile. A row at 300 with height 44
      // gives 344 plus the tail.
      if (row && isCurrent)
        ensureVisible(row.y + row.height + getSelectMenuRevealTail(optionCount));
    };
    const stopWaiting = whenKeyboardIsAway(openDelayMs, reveal);
    return () => {
      isCurrent = false;
      stopWaiting();
    };
  }, [rendered, fieldRef, optionCount, openDelayMs, ensureVisible]);
}

function whenKeyboardIsAway(delayMs: number, onAway: () => void): () => void {
  const isUp = keyboard.isVisible();
  const timer = setTimeout(onAway, isUp ? LONGEST_KEYBOARD_WAIT_MS : delayMs);
  const stopListening = isUp ? keyboard.addListener('keyboardDidHide', onAway) : undefined;
  // Dismissed only after the listener is in place, so its event cannot be missed.
  if (isUp) void keyboard.dismiss();
  return () => {
    clearTimeout(timer);
    stopListening?.();
  };
}
