import { replyBubbleNativeId } from '@/components/messages/bubble/InlineReplyBubbleOwner';

/** A copy of a picked card that moves onto the user's new bubble, and turns into it on the way. */
export class CardFlight {
  private readonly card: HTMLElement;
  /** Where the card stood on the screen when it was picked. */
  private readonly from: DOMRect;
  private copies: HTMLElement[] = [];
  private animations: Animation[] = [];

  constructor(private readonly source: HTMLElement) {
    this.from = source.getBoundingClientRect();
    this.card = copyOf(source);
  }

  get isMoving(): boolean {
    return this.animations.some(({ playState }) => playState === 'running');
  }

  /**
   * The stage lies over the list and does not scroll, so the way is straight: to where the row will
   * stand once the list has moved it down by `drop`.
   */
  start(stage: HTMLElement, row: HTMLElement, drop: number, duration: number): void {
    const target = row.querySelector<HTMLElement>(`[id^="${replyBubbleNativeId('')}"]`);
    const owner = this.source.parentElement;
    if (!target || !owner) return;
    const { from, card } = this;
    const bubble = copyOf(target);
    const to = target.getBoundingClientRect();
    to.y += drop;
    layOn(stage, bubble, to);
    layOn(stage, card, from);
    this.copies = [bubble, card];

    const [x, y] = [to.right - from.right, to.top - from.top];
    const scale = Math.min(1, to.width / from.width);
    // Off at once, so that the rows which the list scrolls down do not catch up with it.
    const timing = { duration, easing: 'ease', fill: 'both' } as const;
    this.animations = [
      ...[owner, target].map((original) => original.animate({ opacity: [0, 0] }, timing)),
      card.animate({ transform: ['none', `translate(${x}px, ${y}px) scale(${scale})`] }, timing),
      bubble.animate({ transform: [`translate(${-x}px, ${-y}px)`, 'none'] }, timing),
      // The bubble is whole before the card above it is gone, so that nothing shines through.
      card.animate({ opacity: [1, 1, 0, 0], offset: [0, 0.3, 0.85, 1] }, timing),
      bubble.animate({ opacity: [0, 1, 1], offset: [0, 0.4, 1] }, timing),
    ];
  }

  release(): void {
    for (const animation of this.animations) animation.cancel();
    for (const copy of this.copies) copy.remove();
  }
}

/** Only to be looked at. */
function copyOf(element: HTMLElement): HTMLElement {
  const copy = element.cloneNode(true) as HTMLElement;
  copy.inert = true;
  copy.setAttribute('aria-hidden', 'true');
  for (const part of [copy, ...copy.querySelectorAll('[id]')]) part.removeAttribute('id');
  return copy;
}

/** Counted from the bottom, as the list's rows are: a keyboard may be going. */
function layOn(stage: HTMLElement, copy: HTMLElement, place: DOMRect): void {
  const { bottom, left } = stage.getBoundingClientRect();
  Object.assign(copy.style, {
    position: 'absolute',
    bottom: `${bottom - place.bottom}px`,
    left: `${place.left - left}px`,
    // A width that is rounded down would break a line.
    width: `${place.width + 0.1}px`,
    maxWidth: 'none',
    transformOrigin: 'top right',
  });
  stage.append(copy);
}
