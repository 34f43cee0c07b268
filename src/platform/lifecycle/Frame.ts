/** A request for the next animation frame, which a new one replaces. */
export class Frame {
  private handle: number | undefined;

  request(onFrame: () => void): void {
    this.cancel();
    this.handle = requestAnimationFrame(onFrame);
  }

  cancel(): void {
    if (this.handle !== undefined) cancelAnimationFrame(this.handle);
    this.handle = undefined;
  }
}
