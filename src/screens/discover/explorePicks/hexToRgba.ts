/** Six hexadecimal digits, with or without "#". Any other text counts as black. */
export function hexToRgba(color: string, alpha: number): string {
  const [, ...digits] = /^#?([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i.exec(color.trim()) ?? [];
  const bytes = digits.length > 0 ? digits.map((pair) => Number.parseInt(pair, 16)) : [0, 0, 0];
  return `rgba(${bytes.join(',')},${alpha})`;
}
