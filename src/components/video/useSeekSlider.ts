/*
 * Extends the touch props of `useSeekArea` with a slider's role, values and keys. Touches and keys
 * both end in `onSeek`; the position itself stays with the caller, who passes it back in as
 * `elapsed`.
 */
import type { KeyboardEvent } from 'react';
import { clamp } from '@/values/clamp';
import { formatDuration } from '@/values/formatDuration';
import { type SeekListener, useSeekArea } from './useSeekArea';

const KEY_STEP_MS = 5000;

interface Track {
  /** In milliseconds, as is the duration. */
  elapsed: number;
  duration: number;
  margin?: number;
}

/** Props for a seek area that is a slider, by ear and by keyboard too. */
export function useSeekSlider(onSeek: SeekListener, { elapsed, duration, margin }: Track) {
  const seekArea = useSeekArea(onSeek, margin);

  const seekByKey = (event: KeyboardEvent) => {
    const target = {
      ArrowLeft: elapsed - KEY_STEP_MS,
      ArrowDown: elapsed - KEY_STEP_MS,
      ArrowRight: elapsed + KEY_STEP_MS,
      ArrowUp: elapsed + KEY_STEP_MS,
      Home: 0,
      End: duration,
    }[event.key];
    // Leaves other keys, and shortcuts such as Alt with an arrow, to the browser.
    if (target === undefined || event.altKey || event.ctrlKey || event.metaKey) return;
    event.preventDefault();
    // A key press holds nothing, hence `false`. At 3000 ms, ArrowLeft aims at -2000, which is
    // clamped to the start.
    if (duration > 0) onSeek(clamp(target / duration, 0, 1), false);
  };

  return {
    ...seekArea,
    role: 'slider' as const,
    'aria-label': 'Position',
    'aria-valuemin': 0,
    'aria-valuemax': Math.floor(duration / 1000),
    'aria-valuenow': Math.floor(elapsed / 1000),
    'aria-valuetext': `${formatDuration(elapsed)} of ${formatDuration(duration)}`,
    tabIndex: 0 as const,
    onKeyDown: seekByKey,
  };
}
