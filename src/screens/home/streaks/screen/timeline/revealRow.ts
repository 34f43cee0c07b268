import { waitAnimationFrames } from '@/platform/lifecycle/Frame';

interface Reveal {
  /** Null once the row is gone. Older days may move it meanwhile. */
  readOffset(): number | null;
  jumpTo(y: number): void;
  isDrawn(): boolean;
  isCancelled(): boolean;
}

const LEAST_FRAMES = 2;
const MOST_FRAMES = 8;

/** Keeps a row in view until the list has drawn it. */
export async function revealRow({ readOffset, jumpTo, isDrawn, isCancelled }: Reveal) {
  let lastOffset: number | null = null;
  for (let frame = 1; frame <= MOST_FRAMES && !isCancelled(); frame++) {
    const offset = readOffset();
    if (offset === null) return;
    if (offset !== lastOffset) jumpTo(offset);
    lastOffset = offset;
    await waitAnimationFrames(1);
    if (frame >= LEAST_FRAMES && isDrawn()) return;
  }
}
