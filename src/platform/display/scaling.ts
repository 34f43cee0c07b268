import { Dimensions } from 'react-native';
import { textScale } from './textScale';

/** A wider window shows the app in a centred column of this width. */
export const MAX_COLUMN_WIDTH = 430;

/** The phone that sizes are written for. */
const REFERENCE_WIDTH = 350;
const REFERENCE_HEIGHT = 680;
/** A window that is lower still, such as one that is zoomed into, scrolls: its texts do not shrink. */
const LOWEST_HEIGHT = 540;

const { width, height } = Dimensions.get('window');

/** Width of the column that holds the app. */
export const windowWidth = Math.min(width, MAX_COLUMN_WIDTH);
export const windowHeight = height;

/** Grows with the width. */
export function S(size: number): number {
  return (size * windowWidth) / REFERENCE_WIDTH;
}

/** Grows with the height. */
export function V(size: number): number {
  return (size * Math.max(windowHeight, LOWEST_HEIGHT)) / REFERENCE_HEIGHT;
}

/** Grows with the height, and in a low window with the width, like the texts and pictures that it holds. */
export function heightFor(size: number): number {
  return Math.max(V(size), S(size));
}

/** For a height that holds text and has to be known before it is drawn: larger texts make it grow. */
export function forText(size: number): number {
  return size * Math.max(1, textScale);
}

/** For a text of so many lines: enlarged, it needs more, and breaks them earlier. */
export function linesFor(lines: number): number {
  return Math.ceil(lines * forText(1) ** 2);
}

/** For a grid of cards with texts: larger ones leave room for fewer beside each other, but for two. */
export function columnsFor(columns: number): number {
  return Math.max(Math.min(columns, 2), Math.ceil(columns / forText(1)));
}

/** Grows half as much as with `S`. */
export function M(size: number): number {
  return (size + S(size)) / 2;
}
