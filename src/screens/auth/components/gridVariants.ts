import { S, windowWidth } from '@/platform/display/scaling';
import { theme } from '@/theme/theme';
import type { GridVariant } from '../authLayout';

export const GAP = S(8);
export const TILE_WIDTH = windowWidth / 3 - GAP;
/** A column shows its pictures twice, so that the jump after one travel cannot be seen. */
export const PICTURES_IN_COLUMN = 4;

export interface GridConfig {
  imageHeight: number;
  /** The way of one loop. */
  scrollDistance: number;
  /** How far the columns are set off against each other. */
  staggerStep: number;
  gradientColors: readonly string[];
  gradientLocations: readonly number[];
}

export const GRID_CONFIGS: Record<GridVariant, GridConfig> = {
  classic: buildVariant(S(200), 0, [
    ['rgba(0,0,0,0)', 0.1],
    ['rgba(0,0,0,0.1)', 0.3],
    ['rgb(0,0,0)', 0.6],
    [theme.colors.background, 1],
  ]),
  fullBleed: buildVariant(1.5 * TILE_WIDTH, 0.4, [
    ['rgba(0,0,0,0)', 0.15],
    ['rgba(0,0,0,0.15)', 0.4],
    ['rgba(0,0,0,0.92)', 0.68],
    [theme.colors.background, 0.82],
  ]),
};

function buildVariant(
  imageHeight: number,
  staggerFactor: number,
  gradient: [color: string, location: number][],
): GridConfig {
  const step = imageHeight + GAP;
  return {
    imageHeight,
    scrollDistance: PICTURES_IN_COLUMN * step,
    staggerStep: step * staggerFactor,
    gradientColors: gradient.map(([color]) => color),
    gradientLocations: gradient.map(([, location]) => location),
  };
}

/** Where a column's pictures start and end each loop. */
export function getTravel(
  { scrollDistance }: GridConfig,
  direction: 'up' | 'down',
  initialOffset: number,
): { start: number; end: number } {
  const away = initialOffset - scrollDistance;
  return direction === 'up'
    ? { start: initialOffset, end: away }
    : { start: away, end: initialOffset };
}
