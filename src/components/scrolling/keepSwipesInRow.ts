/**
 * A browser hands a swipe that begins at a row's end to the pager around it, and
 * `overscroll-behavior` would turn it into "back". So the row lets a finger pan only the way that
 * it can still go, until the returned function is called.
 */
export function keepSwipesInRow(row: HTMLElement): () => void {
  const isMirrored = getComputedStyle(row).direction === 'rtl';
  const update = () => {
    const end = row.scrollWidth - row.clientWidth;
    // A mirrored row counts its offset from the right edge, downwards from 0.
    const touchAction = touchActionAt(row.scrollLeft + (isMirrored ? end : 0), end);
    if (row.style.touchAction !== touchAction) row.style.touchAction = touchAction;
  };
  const sizes = new ResizeObserver(update);
  for (const element of [row, ...row.children]) sizes.observe(element);
  row.addEventListener('scroll', update, { passive: true });

  return () => {
    sizes.disconnect();
    row.removeEventListener('scroll', update);
    row.style.touchAction = '';
  };
}

/** A row that has nothing to scroll leaves swipes to what is around it, as it does the mouse. */
function touchActionAt(offset: number, end: number): string {
  if (end < 1) return '';
  if (offset < 1) return 'pan-right pan-y pinch-zoom';
  return end - offset < 1 ? 'pan-left pan-y pinch-zoom' : '';
}
