/*
 * Works out from numbers alone how large the preview and the menu may be, and from where they
 * enter. The menu takes its height first, and the preview gets what remains, up to a share of the
 * usable height. The metrics come in as an argument, which keeps the arithmetic apart from the
 * styles.
 */
import type { MessagePosition } from '@/screens/chat/actions/ChatModeration';
import { clamp } from '@/values/clamp';

export interface MessageOptionsMetrics {
  horizontalMargin: number;
  verticalMargin: number;
  previewMenuGap: number;
  optionRowHeight: number;
  menuPadding: number;
  separatorHeight: number;
  previewVerticalPadding: number;
  previewLineHeight: number;
  minimumPreviewWidth: number;
  preferredMenuWidth: number;
}

interface LayoutInputs {
  windowWidth: number;
  windowHeight: number;
  insets: { top: number; bottom: number };
  /** Of the pressed bubble. */
  sourceWidth: number;
  optionCount: number;
  metrics: MessageOptionsMetrics;
}

/**
 * Caps the preview even where the menu leaves it more room.
 */
const MAX_PREVIEW_SHARE = 0.6;
const ENTRY_SHARE = 0.12;

/** The sizes of the preview and of the menu under it, which always fit the window together. */
export function getMessageOptionsLayout(inputs: LayoutInputs) {
  const { windowWidth, windowHeight, insets, sourceWidth, optionCount, metrics } = inputs;
  const contentWidth = Math.max(0, windowWidth - 2 * metrics.horizontalMargin);
  const usableHeight = Math.max(
    0,
    windowHeight - insets.top - insets.bottom - 2 * metrics.verticalMargin,
  );
  // There is one separator fewer than rows; the maximum keeps an empty list from counting -1.
  const menuHeight =
    optionCount * metrics.optionRowHeight +
    2 * metrics.menuPadding +
    Math.max(0, optionCount - 1) * metrics.separatorHeight;
  const previewMaxHeight = clamp(
    usableHeight - menuHeight - metrics.previewMenuGap,
    0,
    MAX_PREVIEW_SHARE * usableHeight,
  );
  // Can fall below zero: a maximum of 0 with a padding of 8 gives -16. The line count is then
  // raised to 1, since 0 would mean no limit to a React Native Text.
  const textHeight = previewMaxHeight - 2 * metrics.previewVerticalPadding;

  return {
    contentWidth,
    usableHeight,
    menuHeight,
    menuWidth: Math.min(metrics.preferredMenuWidth, contentWidth),
    previewMaxHeight,
    previewLineCount: Math.max(1, Math.floor(textHeight / metrics.previewLineHeight)),
    previewWidth: clamp(sourceWidth, metrics.minimumPreviewWidth, contentWidth),
  };
}

/** The content enters from a little way towards the pressed bubble. */
export function getFocusEntryOffset(
  { x, y, width, height }: MessagePosition,
  windowWidth: number,
  windowHeight: number,
  maxOffset: number,
) {
  // Keeps the sign, and so the side. With a limit of 36, a distance of 100 gives 12, and from 300
  // on the limit holds.
  const towards = (distance: number) => clamp(distance * ENTRY_SHARE, -maxOffset, maxOffset);
  return {
    x: towards(x + width / 2 - windowWidth / 2),
    y: towards(y + height / 2 - windowHeight / 2),
  };
}
