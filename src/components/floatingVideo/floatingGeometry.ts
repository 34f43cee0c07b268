import { clamp } from '@/values/clamp';
import {
  FLOATING_VIDEO_HEIGHT,
  FLOATING_VIDEO_MARGIN,
  FLOATING_VIDEO_WIDTH,
  TAB_BAR_OFFSET,
} from './videoConstants';

export interface Position {
  x: number;
  y: number;
}

/** Where the window's top left corner may be. */
export interface Bounds {
  minX: number;
  maxX: number;
  minY: number;
  maxY: number;
}

interface Screen {
  width: number;
  height: number;
  topInset: number;
  bottomInset: number;
  hasTabBar: boolean;
}

export function getBounds({ width, height, topInset, bottomInset, hasTabBar }: Screen): Bounds {
  const minX = FLOATING_VIDEO_MARGIN;
  const minY = topInset + FLOATING_VIDEO_MARGIN;
  const bottomEdge = height - bottomInset - (hasTabBar ? TAB_BAR_OFFSET : 0);
  return {
    minX,
    maxX: Math.max(minX, width - FLOATING_VIDEO_WIDTH - FLOATING_VIDEO_MARGIN),
    minY,
    maxY: Math.max(minY, bottomEdge - FLOATING_VIDEO_HEIGHT - FLOATING_VIDEO_MARGIN),
  };
}

export function clampToBounds({ x, y }: Position, { minX, maxX, minY, maxY }: Bounds): Position {
  'worklet';
  return { x: clamp(x, minX, maxX), y: clamp(y, minY, maxY) };
}

/** The nearer side, at the same height. */
export function getDockedPosition(position: Position, bounds: Bounds): Position {
  'worklet';
  const isRight = position.x > (bounds.minX + bounds.maxX) / 2;
  const { y } = clampToBounds(position, bounds);
  return { x: isRight ? bounds.maxX : bounds.minX, y };
}

/**
 * How far a window that grows about its centre has to move to stay off the edges. It changes
 * little by little between them, so that a large window does not jump while it is dragged.
 */
export function getGrowthShift({ x, y }: Position, bounds: Bounds, scale: number): Position {
  'worklet';
  const towardsMiddle = (at: number, min: number, max: number) =>
    max > min ? 1 - (2 * (at - min)) / (max - min) : 1;
  const growth = (scale - 1) / 2;
  return {
    x: FLOATING_VIDEO_WIDTH * growth * towardsMiddle(x, bounds.minX, bounds.maxX),
    y: FLOATING_VIDEO_HEIGHT * growth * towardsMiddle(y, bounds.minY, bounds.maxY),
  };
}
