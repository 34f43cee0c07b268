export const NAVIGATION_WINDOW_MS = 600;

let lastAcceptedAt = 0;

/**
 * Whether a chat or profile may be opened now. One gate for the whole app, so that a tap that
 * arrives twice, by whichever road, opens its screen once.
 */
export function messageNavGuard(windowMs = NAVIGATION_WINDOW_MS): boolean {
  const now = Date.now();
  // The device's clock may have been set back.
  if (Math.abs(now - lastAcceptedAt) < windowMs) return false;
  lastAcceptedAt = now;
  return true;
}
