import { type SnapProps, snapPoints } from './snapping';

/**
 * Brings whatever the keyboard's focus comes to wholly into the row, as far from its edge as the row's
 * ends are, until the returned function is called. A browser is content with a strip of it.
 */
export function revealFocused(row: HTMLElement, readSnap: () => SnapProps): () => void {
  const reveal = ({ target }: FocusEvent) => {
    if (!(target instanceof Element) || !target.matches(':focus-visible')) return;
    const offset = offsetShowing(target, row);
    const points = snapPoints(readSnap(), row.scrollWidth - row.clientWidth);
    const isFurther = offset > row.scrollLeft;
    const rest = isFurther
      ? points.find((point) => point >= offset)
      : points.findLast((point) => point <= offset);
    if (offset !== row.scrollLeft) row.scroll({ left: rest ?? offset, behavior: 'instant' });
  };
  row.addEventListener('focusin', reveal);
  return () => row.removeEventListener('focusin', reveal);
}

function offsetShowing(target: Element, row: HTMLElement): number {
  const { paddingLeft, paddingRight } = getComputedStyle(row.firstElementChild ?? row);
  const [seen, box] = [row.getBoundingClientRect(), target.getBoundingClientRect()];
  const beyondStart = box.left - seen.left - Number.parseFloat(paddingLeft);
  const beyondEnd = box.right - seen.right + Number.parseFloat(paddingRight);
  // Of what is wider than the row, the beginning shows.
  return row.scrollLeft + Math.min(beyondStart, Math.max(beyondEnd, 0));
}
