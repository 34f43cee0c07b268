import type { LayoutRectangle } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';
import { forText, S, V } from '@/platform/display/scaling';

export const COMMENT_MENU_CARD_WIDTH = S(184);
export const COMMENT_MENU_ROW_HEIGHT = forText(V(30));
export const COMMENT_MENU_CARD_PADDING = V(4);
export const MENU_SURFACE = '#262626';

const SIDE_MARGIN = S(12);
const END_MARGIN = V(12);
const ROW_GAP = V(4);

export interface CommentMenuLayout {
  cardHeight: number;
  left: number;
  top: number;
  spotlight: LayoutRectangle;
  /** The card's corner next to the row, out of which it grows. */
  transformOrigin: [x: number, y: number, z: number];
}

/** Pulls the pressed row inside the margins, and puts the card below it, or above if it must. */
export function getCommentMenuLayout(
  anchor: LayoutRectangle,
  actionCount: number,
  windowWidth: number,
  windowHeight: number,
  insets: EdgeInsets,
): CommentMenuLayout {
  const cardHeight = COMMENT_MENU_ROW_HEIGHT * actionCount + 2 * COMMENT_MENU_CARD_PADDING;
  const minLeft = insets.left + SIDE_MARGIN;
  const rightLimit = windowWidth - insets.right - SIDE_MARGIN;
  const minTop = insets.top + END_MARGIN;
  const bottomLimit = windowHeight - insets.bottom - END_MARGIN;

  const x = clamp(anchor.x, minLeft, rightLimit - anchor.width);
  const y = clamp(anchor.y, minTop, bottomLimit - anchor.height);
  const belowTop = y + anchor.height + ROW_GAP;
  const isAbove = belowTop + cardHeight > bottomLimit;

  return {
    cardHeight,
    left: clamp(x, minLeft, rightLimit - COMMENT_MENU_CARD_WIDTH),
    top: clamp(isAbove ? y - ROW_GAP - cardHeight : belowTop, minTop, bottomLimit - cardHeight),
    spotlight: { ...anchor, x, y },
    transformOrigin: [0, isAbove ? cardHeight : 0, 0],
  };
}

/** Where the bounds cross, the lower one holds. */
const clamp = (value: number, lowest: number, highest: number) =>
  Math.max(Math.min(value, highest), lowest);
