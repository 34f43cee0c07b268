/** Gives a function that accepts a tap, unless it has accepted one within the last `gapMs`. */
export function tapGuard(gapMs: number): () => boolean {
  let acceptedAt = Number.NEGATIVE_INFINITY;
  return () => {
    const now = Date.now();
    if (Math.abs(now - acceptedAt) < gapMs) return false;
    acceptedAt = now;
    return true;
  };
}
