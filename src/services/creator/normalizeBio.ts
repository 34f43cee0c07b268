export const BIO_MAX_LINES = 5;

/** Single spaces, no empty lines; whatever follows the last allowed line joins it. */
export function normalizeBio(text: string): string {
  const lines = text
    .split(/\r\n?|\n/)
    .map((line) => line.replace(/\s+/g, ' ').trim())
    .filter((line) => line !== '');
  if (lines.length <= BIO_MAX_LINES) return lines.join('\n');
  const last = BIO_MAX_LINES - 1;
  return [...lines.slice(0, last), lines.slice(last).join(' ')].join('\n');
}
