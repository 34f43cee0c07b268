import type { RefObject } from 'react';
import { Frame } from '@/platform/lifecycle/Frame';
import { CardFlight } from './CardFlight';
import type { HostHandle, HostProps } from './hostTypes';

/** Offsets and heights are rounded here and there. */
const TOLERANCE = 1.5;

/** What the host does in a browser, on the page's own elements. */
export class BrowserHost implements HostHandle {
  private element: HTMLElement | null = null;
  private flight: CardFlight | null = null;
  private isChanging = false;
  /** Of the transition whose start has been dealt with. */
  private begunToken: string | undefined;
  /** How far the content is drawn from its place. */
  private pin = 0;

  constructor(private readonly props: RefObject<Omit<HostProps, 'ref' | 'children'>>) {}

  attach(element: HTMLElement | null): void {
    this.element = element;
  }

  captureSelection(request: string, sourceNativeId: string): boolean {
    if (!this.element) return false;
    this.cancelSelection();
    const source = findById(this.element, sourceNativeId);
    this.flight = source ? new CardFlight(source) : null;
    this.props.current.onNativeSelectionCaptured({ request, captured: source !== undefined });
    return true;
  }

  cancelSelection(): void {
    this.flight?.release();
    this.flight = null;
  }

  /** The page still shows what was; by the microtask every render of this change is through. */
  beforeChange(): void {
    if (!this.element || this.isChanging) return;
    this.isChanging = true;
    const top = this.element.getBoundingClientRect().top + this.pin;
    queueMicrotask(() => {
      this.isChanging = false;
      if (this.element) this.afterChange(this.element, top);
    });
  }

  /** Reports that the layout is ready, then that it has settled. Returns the way to stop. */
  report(token: string, target: number, isHolding: boolean): () => void {
    const frame = new Frame();
    let isReady = !isHolding;
    const look = () => {
      const scroller = this.element && scrollerOf(this.element);
      const offset = offsetOf(scroller);
      const tell = (phase: string) =>
        this.props.current.onNativeLayoutReady({ token, offset, phase });
      const reach = scroller ? scroller.scrollHeight - scroller.clientHeight : 0;
      const hasArrived = Math.abs(offset - Math.min(target, reach)) < TOLERANCE;

      if (!isHolding || (isReady && hasArrived && !this.flight?.isMoving)) return tell('settled');
      frame.request(look);
      // A target short of the emptied room was worked out before the app heard of the new layout.
      if (isReady || target < this.emptiedHeight() - TOLERANCE) return;
      isReady = true;
      tell('ready');
    };
    // The list makes up for a new row behind the first frame's callbacks.
    frame.request(() => frame.request(look));
    return () => frame.cancel();
  }

  private afterChange(element: HTMLElement, topBefore: number): void {
    const props = this.props.current;
    if (!props.style || this.emptiedHeight() < TOLERANCE) this.pinContent(0);
    if (!props.style || props.transactionToken === this.begunToken) return;
    this.begunToken = props.transactionToken;
    // A new message has pushed the header down; what is leaving must leave from where it stood.
    this.pinContent(topBefore - element.getBoundingClientRect().top);

    const scroller = scrollerOf(element);
    const row = findById(scroller, props.expectedMessageNativeId);
    if (!row || !scroller?.parentElement || !props.selectionMotionEnabled) return;
    const scrollAhead = props.targetOffset - offsetOf(scroller);
    // Only the emptied room is scrolled away. A reader further up is never taken towards the end.
    const isReadingAbove = props.targetOffset > this.emptiedHeight() + TOLERANCE;
    const drop = isReadingAbove ? Math.max(0, scrollAhead) : scrollAhead;
    this.flight?.start(scroller.parentElement, row, drop, props.selectionMotionDuration);
  }

  private pinContent(distance: number): void {
    const content = this.element?.firstElementChild;
    if (distance === this.pin || !(content instanceof HTMLElement)) return;
    this.pin = distance;
    content.style.translate = distance === 0 ? '' : `0 ${distance}px`;
  }

  private emptiedHeight(): number {
    const { element } = this;
    return element ? element.clientHeight - (element.firstElementChild?.clientHeight ?? 0) : 0;
  }
}

/** Ids come from the server, so none goes into a selector; and a covered chat may have the same. */
function findById(within: HTMLElement | null, id: string | undefined): HTMLElement | undefined {
  return Array.from(within?.querySelectorAll<HTMLElement>('[id]') ?? []).find(
    (element) => element.id === id,
  );
}

function offsetOf(scroller: HTMLElement | null): number {
  return 0 - (scroller?.scrollTop ?? 0);
}

function scrollerOf({ parentElement: parent }: HTMLElement): HTMLElement | null {
  return !parent || getComputedStyle(parent).overflowY === 'auto' ? parent : scrollerOf(parent);
}
