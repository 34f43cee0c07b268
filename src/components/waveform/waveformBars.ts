import { S } from '@/platform/display/scaling';

const GAP = S(2);

export interface WaveformBar {
  x: number;
  y: number;
  width: number;
  height: number;
  /** Its centre lies within the progress. */
  isDone: boolean;
}

export interface WaveformShape {
  /** In decibels, oldest first. */
  levels: readonly number[];
  width: number;
  height: number;
  /** How many of the newest levels are drawn. */
  maxBars?: number;
  /** The part of the width that counts as done, from 0 to 1. */
  progress?: number;
}

/** The bars share the width. A level of -40 dB takes 5 % of the height, -14 dB or more all of it. */
export function waveformBars(shape: WaveformShape): WaveformBar[] {
  const { levels, maxBars = 40, progress = 0 } = shape;
  const shown = levels.slice(-maxBars);
  const width = (shape.width - GAP * (shown.length - 1)) / shown.length;

  return shown.map((level, index) => {
    const height = Math.max(1, Math.min(dbToAmplitude(level) * 0.05, 1) * shape.height);
    const x = index * (width + GAP);
    const isDone = (x + width / 2) / shape.width <= progress;
    return { x, y: (shape.height - height) / 2, width, height, isDone };
  });
}

export function dbToAmplitude(level: number): number {
  return 10 ** ((level + 40) / 20);
}
