import { Dimensions, type HostInstance, type LayoutRectangle } from 'react-native';
import { measureInColumn } from '@/components/layout/measureInColumn';
import { MAX_COLUMN_WIDTH, S } from '@/platform/display/scaling';
import type { Point } from './flightPath';

/** For a flight, the window is the column that holds the app. */
export type WindowRect = LayoutRectangle;

export type FlightAnchors = Record<'layer' | 'source' | 'target', WindowRect>;

type MaybeAnchors = { [Anchor in keyof FlightAnchors]?: WindowRect | null };

const MEASURE_LIMIT_MS = 400;

/** Null for a view that is gone, has no size, or does not answer in time. */
export function measureNodeInWindow(
  view: HostInstance | null | undefined,
  limitMs = MEASURE_LIMIT_MS,
): Promise<WindowRect | null> {
  if (!view) return Promise.resolve(null);
  return new Promise((resolve) => {
    const limit = setTimeout(() => resolve(null), limitMs);
    measureInColumn(view).then((rect) => {
      clearTimeout(limit);
      resolve(rect && isDrawn(rect) ? rect : null);
    });
  });
}

function isDrawn({ x, y, width, height }: WindowRect): boolean {
  return Number.isFinite(x) && Number.isFinite(y) && width > 0 && height > 0;
}

export function rectCentreInLayer(rect: WindowRect, layer: Point): Point {
  return { x: rect.x + rect.width / 2 - layer.x, y: rect.y + rect.height / 2 - layer.y };
}

/** Fills in what could not be measured. Without any source there is no flight. */
export function coalesceFlightAnchors(
  measured: MaybeAnchors,
  cached: Omit<MaybeAnchors, 'layer'>,
): FlightAnchors | null {
  const source = measured.source ?? cached.source;
  if (!source) return null;
  const window = windowRect();
  const topRight = { x: window.width - S(64), y: S(52), width: S(28), height: S(28) };
  return {
    layer: measured.layer ?? window,
    source,
    target: measured.target ?? cached.target ?? topRight,
  };
}

/** The way of a reward that has no view to start from: from above the middle to the lower right. */
export function cornerFlight(layer: Point = { x: 0, y: 0 }) {
  const { width, height } = windowRect();
  return {
    startX: width / 2 - layer.x,
    startY: height / 2 - S(40) - layer.y,
    targetX: width - S(40) - layer.x,
    targetY: height - S(40) - layer.y,
  };
}

function windowRect(): WindowRect {
  const { width, height } = Dimensions.get('window');
  return { x: 0, y: 0, width: Math.min(width, MAX_COLUMN_WIDTH), height };
}
