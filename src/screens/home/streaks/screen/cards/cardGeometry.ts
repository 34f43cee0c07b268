import { forText, heightFor, S, V } from '@/platform/display/scaling';

/** The timeline computes its offsets from these and measures no row: no content may change them. */
export const CARD_HEIGHT = forText(heightFor(75));
export const OUTRO_CARD_HEIGHT = forText(heightFor(145));
export const CARD_GAP = V(14);

export const BADGE_SIZE = S(42);
export const TIMELINE_TOP_GAP = V(16);
