import type { ReactNode, Ref } from 'react';
import { clamp } from '@/values/clamp';

export interface WheelScrollHandle {
  scrollToRow(row: number, isAnimated: boolean): void;
}

interface WheelRows {
  rowHeight: number;
  rowCount: number;
}

/** Rows that scroll and always come to rest with one of them in the middle. */
export interface WheelScrollProps extends WheelRows {
  ref?: Ref<WheelScrollHandle>;
  /** What screen readers call the wheel, and read out as its value. */
  label?: string;
  valueText?: string;
  /** Takes the keyboard's focus, and gives it back in the end. */
  autoFocus?: boolean;
  height: number;
  /** The row in the middle. */
  row: number;
  /** The user turns the wheel, by whatever means. */
  onTurnStart(): void;
  /** The wheel moves; tells the row nearest to the middle. */
  onMove(row: number): void;
  /** The wheel stands still. */
  onRest(row: number): void;
  children: ReactNode;
}

export function rowAt(offset: number, { rowHeight, rowCount }: WheelRows): number {
  return clampRow(Math.round(offset / rowHeight), rowCount);
}

export function clampRow(row: number, rowCount: number): number {
  return clamp(row, 0, rowCount - 1);
}
