/**
 * Singular for exactly 1 only, so 0 gives "0 stars".
 */
export const starsName = (count: number) => (count === 1 ? '1 star' : `${count} stars`);
