/* In characters. The backend refuses longer ones. */
export const LONGEST_NAME = 50;
export const LONGEST_COMMENT = 5000;
