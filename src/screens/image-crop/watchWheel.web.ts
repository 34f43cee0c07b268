import type { WatchWheel } from './watchWheel';

/** Wheel distance for each doubling. A touchpad's pinch arrives as a wheel with Ctrl, in small steps. */
const WHEEL_PER_DOUBLING = 400;
const PINCH_PER_DOUBLING = 70;
const PIXELS_PER_LINE = 32;

export const watchWheel: WatchWheel = (stage, onZoom) => {
  if (!(stage instanceof HTMLElement)) return undefined;

  const onWheel = (event: WheelEvent) => {
    event.preventDefault();
    const distance = event.deltaY * (event.deltaMode === 0 ? 1 : PIXELS_PER_LINE);
    const { left, top, width, height } = stage.getBoundingClientRect();
    onZoom(2 ** (-distance / (event.ctrlKey ? PINCH_PER_DOUBLING : WHEEL_PER_DOUBLING)), {
      x: event.clientX - left - width / 2,
      y: event.clientY - top - height / 2,
    });
  };

  stage.addEventListener('wheel', onWheel, { passive: false });
  return () => stage.removeEventListener('wheel', onWheel);
};
