import type { CSSProperties } from 'react';
import topography from '@/assets/streaks/topography.webp';

/** A background, since the image view lays the page out to measure itself: once for every row. */
export function StreakTexture() {
  return <div style={LAYER} />;
}

const LAYER: CSSProperties = {
  position: 'absolute',
  inset: 0,
  opacity: 0.3,
  pointerEvents: 'none',
  // In a browser's build a picture reads as its address.
  background: `url(${topography}) center / cover`,
};
