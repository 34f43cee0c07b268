/** The second tap of a double tap comes at most so long after the first. */
export const DOUBLE_TAP_MS = 400;
