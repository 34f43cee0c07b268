/**
 * Shortens large counts; the units stand largest first, because the first that fits is taken.
 */
const UNITS = [
  { size: 1e9, suffix: 'B' },
  { size: 1e6, suffix: 'M' },
  { size: 1e3, suffix: 'K' },
];

/** 1500 reads "1.5K". The unit is chosen before rounding. */
export function formatCount(count: number | null | undefined): string {
  if (typeof count !== 'number' || !Number.isFinite(count)) return '0';
  // 999,999 is below a million, so it reads "1000.0K".
  const unit = UNITS.find(({ size }) => Math.abs(count) >= size);
  if (!unit) return String(count);
  const quotient = count / unit.size;
  return `${Number.isInteger(quotient) ? quotient : quotient.toFixed(1)}${unit.suffix}`;
}
