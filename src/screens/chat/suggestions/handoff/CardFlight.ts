import { replyBubbleNativeId } from '@/components/messages/bubble/InlineReplyBubbleOwner';

const EASING = 'cubic-bezier(0.4, 0, 0.2, 1)';

/** A copy of a picked card that moves onto the user's new bubble, and turns into it on the way. */
export class CardFlight {
  private readonly copy: HTMLElement;
  /** Where the card stood on the screen when it was picked. */
  private readonly from: DOMRect;
  private animations: Animation[] = [];

  constructor(private readonly source: HTMLElement) {
    this.from = source.getBoundingClientRect();
    this.copy = source.cloneNode(true) as HTMLElement;
    this.copy.inert = true;
    this.copy.setAttribute('aria-hidden', 'true');
    for (const part of [this.copy, ...this.copy.querySelectorAll('[id]')])
      part.removeAttribute('id');
  }

  get isMoving(): boolean {
    return this.animations.some(({ playState }) => playState === 'running');
  }

  /** The copy lies in the stage, which scrolls with the row: the way between them stays the same. */
  start(stage: HTMLElement, row: HTMLElement, duration: number): void {
    const bubble = row.querySelector(`[id^="${replyBubbleNativeId('')}"]`);
    const owner = this.source.parentElement;
    if (!bubble || !owner) return;
    const { from, copy } = this;
    const to = bubble.getBoundingClientRect();
    const origin = stage.getBoundingClientRect();
    Object.assign(copy.style, {
      position: 'absolute',
      top: `${from.top - origin.top}px`,
      left: `${from.left - origin.left}px`,
      width: `${from.width}px`,
      transformOrigin: 'top right',
    });
    stage.append(copy);

    const [x, y] = [to.right - from.right, to.top - from.top];
    const scale = Math.min(1, to.width / from.width);
    const timing = { duration, easing: EASING, fill: 'both' } as const;
    this.animations = [
      owner.animate({ opacity: [0, 0] }, timing),
      copy.animate({ transform: ['none', `translate(${x}px, ${y}px) scale(${scale})`] }, timing),
      bubble.animate({ transform: [`translate(${-x}px, ${-y}px)`, 'none'] }, timing),
      // The bubble is whole before the card above it is gone, so that nothing shines through.
      copy.animate({ opacity: [1, 1, 0, 0], offset: [0, 0.3, 0.85, 1] }, timing),
      bubble.animate({ opacity: [0, 1, 1], offset: [0, 0.4, 1] }, timing),
    ];
  }

  release(): void {
    for (const animation of this.animations) animation.cancel();
    this.copy.remove();
  }
}
