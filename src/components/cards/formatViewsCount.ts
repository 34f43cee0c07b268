/**
 * Shortens a count to millions or thousands, so 2000 gives 2K and 1150 gives 1.2K. The larger unit
 * stands first because the first match wins.
 */
const UNITS = [
  { size: 1_000_000, suffix: 'M' },
  { size: 1000, suffix: 'K' },
];

export function formatViewsCount(count: number): string {
  const unit = UNITS.find(({ size }) => count >= size);
  if (!unit) return String(count);
  if (count % unit.size === 0) return `${count / unit.size}${unit.suffix}`;
  // `toFixed` alone would make 1.1 of 1150.
  const tenths = Math.round(count / (unit.size / 10));
  return `${(tenths / 10).toFixed(1)}${unit.suffix}`;
}
