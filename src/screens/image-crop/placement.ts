import type { CropRect, Size } from '@/platform/images/imageEdit';
import { clamp } from '@/values/clamp';

/** Counted from the middle of the crop window. */
export interface Point {
  x: number;
  y: number;
}

/** Where the picture's middle lies, and how much larger it is than just covering the window. */
export interface Placement extends Point {
  scale: number;
}

export interface CropFrame {
  window: Size;
  /** The picture's size in pixels. */
  resolution: Size;
}

export const CENTRED: Placement = { x: 0, y: 0, scale: 1 };
const MAX_SCALE = 6;

/** The picture's size on the screen at scale 1. */
export function coveringSize({ window, resolution }: CropFrame): Size {
  'worklet';
  const ratio = Math.max(window.width / resolution.width, window.height / resolution.height);
  return { width: resolution.width * ratio, height: resolution.height * ratio };
}

/** The nearest placement in which the picture fills the window. */
export function keptInFrame({ x, y, scale }: Placement, frame: CropFrame): Placement {
  'worklet';
  const { width, height } = coveringSize(frame);
  const roomX = (width * scale - frame.window.width) / 2;
  const roomY = (height * scale - frame.window.height) / 2;
  return {
    x: clamp(x, -roomX, roomX),
    y: clamp(y, -roomY, roomY),
    scale,
  };
}

export function moved(from: Placement, by: Point, frame: CropFrame): Placement {
  'worklet';
  return keptInFrame({ x: from.x + by.x, y: from.y + by.y, scale: from.scale }, frame);
}

/** What lies under the focus stays under it. */
export function zoomed(from: Placement, by: number, focus: Point, frame: CropFrame): Placement {
  'worklet';
  const scale = clamp(from.scale * by, 1, MAX_SCALE);
  const growth = scale / from.scale;
  const x = focus.x + (from.x - focus.x) * growth;
  const y = focus.y + (from.y - focus.y) * growth;
  return keptInFrame({ x, y, scale }, frame);
}

/** The part of the picture that shows in the window. */
export function visibleRect(placement: Placement, frame: CropFrame): CropRect {
  const { x, y, scale } = keptInFrame(placement, frame);
  const { window, resolution } = frame;
  const pixelsPerPoint = resolution.width / (coveringSize(frame).width * scale);
  const width = window.width * pixelsPerPoint;
  const height = window.height * pixelsPerPoint;
  return {
    originX: (resolution.width - width) / 2 - x * pixelsPerPoint,
    originY: (resolution.height - height) / 2 - y * pixelsPerPoint,
    width,
    height,
  };
}
