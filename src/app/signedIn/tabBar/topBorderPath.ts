/** A line along the top edge of a bar and around its two rounded corners. */
export function topBorderPath(width: number, borderRadius: number, lineWidth: number): string {
  const r = Math.min(borderRadius, width / 2);
  const h = lineWidth / 2;
  return `M 0 ${r + h} A ${r} ${r} 0 0 1 ${r} ${h} L ${width - r} ${h} A ${r} ${r} 0 0 1 ${width} ${r + h}`;
}
