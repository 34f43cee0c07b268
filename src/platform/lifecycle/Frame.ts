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

/** A frame is painted after its callbacks have run, so it takes two to know that one has been. */
export async function waitAnimationFrames(count = 2): Promise<void> {
  for (let frame = 0; frame < count; frame++) await new Promise(requestAnimationFrame);
}
