/** A longer glide, in heights of the list, would cross rows that are not drawn. */
const LONGEST_GLIDE = 4;
const SHORTENED_GLIDE = 2;

/** Where a glide to an offset begins: far away the list jumps until shortly before it. */
export function glideStart(from: number, to: number, height: number): number {
  const distance = from - to;
  if (Math.abs(distance) <= LONGEST_GLIDE * height) return from;
  return to + Math.sign(distance) * SHORTENED_GLIDE * height;
}
