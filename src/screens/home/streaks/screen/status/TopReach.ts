export interface TopReachOptions {
  /** How much earlier than a screen before the top a pull is due. */
  lead: number;
  /** Whether a load began. */
  onPull(): boolean;
  hasMore: boolean;
  /** A pull that is due waits for this. */
  isReady: boolean;
  /** A pull that is due is dropped. */
  isBlocked: boolean;
}

const LEAST_REACH = 240;
const REARM_DISTANCE = 200;

export const topReachedPx = (viewportHeight: number) => Math.max(viewportHeight, LEAST_REACH);

/**
 * Pulls older days in when the user comes near the top: once, until these are there, or the user drags
 * anew or has been well away. Offsets count from the top.
 */
export class TopReach {
  private hasDragged = false;
  private isArmed = false;
  private lastY = 0;
  private viewportHeight = 0;
  private contentHeight = 0;

  constructor(private readonly options: { readonly current: TopReachOptions }) {}

  reset(): void {
    this.hasDragged = false;
    this.isArmed = false;
    this.lastY = 0;
  }

  onScrollBeginDrag(y: number): void {
    this.hasDragged = true;
    this.isArmed = true;
    this.lastY = y;
    this.check();
  }

  onScroll(y: number): void {
    this.lastY = y;
    if (!this.hasDragged) return;
    if (y <= this.reach) this.check();
    else if (y > this.reach + REARM_DISTANCE) this.isArmed = true;
  }

  onLayout(viewportHeight: number): void {
    this.viewportHeight = viewportHeight;
    this.fillShortContent();
  }

  onContentHeight(height: number): void {
    // The scroll that is told next says whether they have taken the top far enough away.
    if (height > this.contentHeight && this.hasDragged) this.isArmed = true;
    this.contentHeight = height;
    this.fillShortContent();
  }

  check(): void {
    const { onPull, hasMore, isReady, isBlocked } = this.options.current;
    if (!hasMore || isBlocked) this.isArmed = false;
    if (!this.isArmed || !isReady || this.lastY > this.reach) return;
    this.isArmed = !onPull();
  }

  private get reach(): number {
    return topReachedPx(this.viewportHeight) + this.options.current.lead;
  }

  /** What fits the screen cannot be scrolled to its top. */
  private fillShortContent(): void {
    const { onPull, hasMore, isBlocked } = this.options.current;
    const fits = this.contentHeight > 0 && this.contentHeight <= this.viewportHeight;
    if (fits && hasMore && !isBlocked) onPull();
  }
}
