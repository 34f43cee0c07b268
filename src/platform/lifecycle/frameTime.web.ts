/**
 * A browser tells a frame's callbacks when it was due. On a busy page that lies before what has begun
 * since, and an animation of a negative age overshoots by far. All callbacks of one frame get one time.
 */
export function correctFrameTimes(): void {
  const request = window.requestAnimationFrame.bind(window);
  let frame = { dueAt: Number.NaN, time: 0 };
  window.requestAnimationFrame = (callback) =>
    request((dueAt) => {
      if (dueAt !== frame.dueAt) frame = { dueAt, time: performance.now() };
      callback(frame.time);
    });
}
