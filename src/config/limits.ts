/** In characters. The backend refuses a longer one. */
export const LONGEST_NAME = 50;
