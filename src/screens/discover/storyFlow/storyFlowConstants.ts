/** The length of a step that names none of its own. */
export const AUTO_ADVANCE_MS = 5000;
/** The share of a video after which the way into the chat takes the app's colour. */
export const CTA_PRIMARY_PROGRESS_THRESHOLD = 0.15;
/** The share of the whole story after which it shows over pictures. */
export const CTA_OVERALL_THRESHOLD = 0.3;
export const CTA_ENTRANCE_MS = 280;
export const HOLD_DELAY_MS = 200;
export const COUNTDOWN_MS = 3000;
